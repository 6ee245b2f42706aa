/*
 * Lists the player's wagers with open spots and hands the chosen one to the bet slip. The choice
 * isn't passed to the slip's dialog itself: it goes into `DataService`, and then the slip opens.
 * `visit` holds what must end when the page is left.
 */
import { Component, inject } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { map, Subscription, timer } from 'rxjs';
import type { WagerFillDto } from '../../../models/wager';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { DataService } from '../../../Services/DataService';
import { leagues } from '../../../Services/landing';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Dialogs } from '../../../ui/dialogs';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { whileShown } from '../../../ui/while-shown';

const slipPage = () =>
  import('../../betslip-ipages/bs-car/bs-car.page').then((file) => file.BsCarPage);

/** The wagers with spots that are still open: the player picks the one to fill. */
@Component({
  selector: 'app-fill-choose',
  imports: [AmountPipe, LoadProgress, PlainPage, TranslatePipe],
  templateUrl: './fill-choose.page.html',
})
export class FillChoosePage {
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly navigation = inject(NavController);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  /**
   * Replaced each time the page comes into sight, so what is added belongs to the current visit.
   * The empty one stands in until the first.
   */
  private visit = new Subscription();

  /**
   * An answer without `Wagers` counts as an empty list, whereas a missing answer is passed on as
   * it is, so that the two can be told apart.
   */
  protected readonly wagers = new PlayerLoad<readonly WagerFillDto[]>(
    ({ IdPlayer }) =>
      this.requests
        .send(this.players.GetPlayerFillOpenBets, { IdPlayer })
        .pipe(map((found) => found && (found.Wagers ?? []))),
    { followsBets: true },
  );
  protected readonly _wagerList = this.wagers.answer;

  constructor() {
    whileShown((visit) => (this.visit = visit));
  }

  /** The picks of the slip start anew: they are for this wager. */
  protected async SelectWager({ IdWager }: WagerFillDto): Promise<void> {
    // These four calls come before the slip is opened, so that it finds the new state: no picks,
    // no wager from an earlier choice, and the player and wager to look for.
    this.data.changeLineSelectedList([]);
    this.data.ChangeWagerFillOpen(null);
    this.data.changeFillopenChoose(true);
    this.data.ChangeSearchWagerFillOpen({
      IdPlayer: this.data.UserSession.value?.IdPlayer,
      IdWager,
    });
    await this.dialogs.openSlip(slipPage());
  }

  /** Leaves time to read why there is nothing here. */
  protected DoBets(): void {
    // The timer belongs to the visit: whoever leaves within the second isn't taken to the leagues
    // afterwards.
    this.visit.add(timer(1000).subscribe(() => void this.navigation.navigateForward(leagues)));
  }
}
