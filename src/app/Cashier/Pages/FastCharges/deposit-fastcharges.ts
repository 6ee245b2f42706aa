import { Component, effect, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { QrCode } from '../../../ui/qr-code';
import { ServerMarkup } from '../../../ui/server-markup';
import { EnumTransactionType } from '../../Models/ids';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';
import { WayOn } from '../Shared/way-on';

/** Providers whom the player pays without the cashier: who they are, and to which accounts. */
@Component({
  selector: 'app-deposit-fastcharges',
  imports: [LoadProgress, QrCode, ServerMarkup, TranslatePipe, WayOn],
  templateUrl: './deposit-fastcharges.html',
  styleUrl: './deposit-fastcharges.css',
})
export class DepositFastchargesComponent {
  private readonly cashier = inject(CashierService);
  private readonly requests = inject(CashierRequests);
  private readonly misc = inject(CashierMiscService);

  protected readonly SearchData = new PlayerLoad(() =>
    this.requests.ask((base, session) =>
      this.cashier.FastChargesGetProvidersInformation(base, EnumTransactionType.Deposit, session),
    ),
  );
  protected readonly _informations = this.SearchData.answer;

  constructor() {
    effect(() => {
      if (this.SearchData.progress() === 'empty') this.misc.GoDepositHome();
    });
  }
}
