import { Component, inject } from '@angular/core';
import { LoadProgress } from '../../../../ui/load-progress';
import { CardProcessor } from '../../../Models/credit-card';
import { CashierService } from '../../../Services/cashier.service';
import { askOnce } from '../../Shared/form-loads';
import { CreditcardBillpocketComponent } from '../creditcard-billpocket/creditcard-billpocket';
import { CreditcardInformationComponent } from '../creditcard-information/creditcard-information';
import { CreditcardWalletComponent } from '../creditcard-wallet/creditcard-wallet';

/** Pays in by card. The server says who takes the player's cards, and that decides the page. */
@Component({
  selector: 'app-creditcard-panel',
  imports: [
    CreditcardBillpocketComponent,
    CreditcardInformationComponent,
    CreditcardWalletComponent,
    LoadProgress,
  ],
  template: `
    <app-load-progress waiting="Cashier.LoadingPleaseWait" [load]="_creditCardInfo" />
    @if (_creditCardInfo.answer(); as info) {
      @switch (info.IdProvider) {
        @case (CardProcessor.OwnPage) {
          <app-creditcard-information [Information]="info" />
        }
        @case (CardProcessor.Billpocket) {
          <app-creditcard-billpocket />
        }
        @default {
          <app-creditcard-wallet />
        }
      }
    }
  `,
})
export class CreditcardPanelComponent {
  protected readonly CardProcessor = CardProcessor;

  /** It stays for as long as the player is here: another processor would take away what they typed. */
  protected readonly _creditCardInfo = askOnce(
    inject(CashierService).GetCheckActionCreditCard,
    (answer) => (answer?.StatusCode === 1 ? answer : undefined),
  );
}
