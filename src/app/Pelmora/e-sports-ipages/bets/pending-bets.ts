import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { OpenBetItem } from '../../../models/history';
import { listed } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { BetTable } from './bet-table';

/** The player's e-sports bets that are not decided yet. */
@Component({
  selector: 'app-pending-bets',
  imports: [BetTable, LoadProgress, TranslatePipe],
  template: `
    <app-load-progress [load]="bets" />
    @if (bets.answer(); as found) {
      @if (found.length) {
        <app-bet-table [bets]="found" />
      } @else {
        <p class="nothing">{{ 'OpenBets.NoBets' | translate }}</p>
      }
    }
  `,
  host: { class: 'inset graded' },
})
export class PendingBets {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly bets = new PlayerLoad<readonly OpenBetItem[]>(
    ({ IdCall }) =>
      this.requests
        .send(this.players.GetPlayerOpenBets, { IdCall, IdSport: 'ESPRT' })
        .pipe(map(listed)),
    { followsBets: true },
  );
}
