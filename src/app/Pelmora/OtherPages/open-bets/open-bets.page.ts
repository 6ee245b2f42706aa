/*
 * Loads the player's undecided wagers and gives them to the template in order. PlayerLoad passes
 * in the IdPlayer, the answer goes through listed, and OpenBetList is derived from whatever answer
 * is stored. Apart from that path, whileShown sets off a refresh of the balances.
 */
import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { OpenBetItem } from '../../../models/history';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { ReplacePipe } from '../../../Pipes/replace.pipe';
import { listed } from '../../../Services/api';
import { Balances } from '../../../Services/balances';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { newestFirst, ReplaceDescription, ReplaceHours } from '../../../ui/bet-texts';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { whileShown } from '../../../ui/while-shown';

/** The wagers that are not decided yet, the newest first. */
@Component({
  selector: 'app-open-bets',
  imports: [AmountPipe, LoadProgress, PlainPage, ReplacePipe, TranslatePipe],
  templateUrl: './open-bets.page.html',
})
export class OpenBetsPage {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly bets = new PlayerLoad<readonly OpenBetItem[]>(
    ({ IdPlayer }) =>
      this.requests.send(this.players.GetPlayerOpenBets, { IdPlayer }).pipe(map(listed)),
    { followsBets: true },
  );
  /**
   * Without an answer the fallback is an empty list, so newestFirst gets an array in either case.
   * As a computed it sorts again only after the answer signal has changed.
   */
  protected readonly OpenBetList = computed(() => newestFirst(this.bets.answer() ?? []));

  constructor() {
    // What is missing here has been decided: the balance has changed with it.
    const balances = inject(Balances);
    // The callback may run after construction, where inject would throw, so it uses the instance
    // fetched above.
    whileShown(() => balances.refresh());
  }

  protected readonly ReplaceDescription = ReplaceDescription;
  protected readonly ReplaceHours = ReplaceHours;
}
