import { Component, inject, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, EMPTY, from, Observable, of, Subscription, switchMap, tap, timer } from 'rxjs';
import type { WagerFillDto } from '../../../models/wager';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { credentialsOf } from '../../../Services/authorisation';
import { BrandConfiguration } from '../../../Services/brand-configuration';
import { DataService } from '../../../Services/DataService';
import { leagues } from '../../../Services/landing';
import { PlayerService } from '../../../Services/player.service';
import { Dialogs } from '../../../ui/dialogs';
import { PlainPage } from '../../../ui/plain-page';
import { whileShown } from '../../../ui/while-shown';

const slipPage = () =>
  import('../../betslip-ipages/bs-car/bs-car.page').then((file) => file.BsCarPage);

/** The wagers with spots that are still open: the player picks the one to fill. */
@Component({
  selector: 'app-fill-choose',
  imports: [AmountPipe, PlainPage, TranslatePipe],
  templateUrl: './fill-choose.page.html',
  styles: 'app-plain-page { display: contents }',
})
export class FillChoosePage {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly navigation = inject(NavController);
  private readonly players = inject(PlayerService);
  private visit = new Subscription();

  /** Undefined until the first answer. */
  protected readonly _wagerList = signal<readonly WagerFillDto[] | undefined>(undefined);

  constructor() {
    whileShown((visit) => {
      this.visit = visit;
      visit.add(this.data.UserSession.pipe(switchMap(() => this.GetFillOpenBets())).subscribe());
    });
  }

  /** The picks of the slip start anew: they are for this wager. */
  protected async SelectWager({ IdWager }: WagerFillDto): Promise<void> {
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
    this.visit.add(timer(1000).subscribe(() => void this.navigation.navigateForward(leagues)));
  }

  /** A failed request leaves the list as it was. */
  private GetFillOpenBets(): Observable<unknown> {
    const user = this.data.UserSession.value;
    if (!user) return EMPTY;
    const { IdPlayer } = user;
    return from(this.configuration.current()).pipe(
      switchMap((config) =>
        this.players.GetPlayerFillOpenBets(
          config?.WebApiUrl ?? '',
          { IdPlayer },
          credentialsOf(user),
        ),
      ),
      catchError(() => of(undefined)),
      tap((found) => found && this._wagerList.set(found.Wagers ?? [])),
    );
  }
}
