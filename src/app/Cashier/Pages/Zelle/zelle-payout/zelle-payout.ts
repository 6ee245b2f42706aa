import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { isEmail } from '../../../../ui/email';
import { LoadProgress } from '../../../../ui/load-progress';
import { CheckAction } from '../../../Models/check-action';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { checkAction } from '../../Shared/check-action';
import { ContactMessage } from '../../Shared/contact-message';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { payoutVerdict } from '../verdict';

/** Pays out to the player's own account at Zelle. */
@Component({
  selector: 'app-zelle-payout',
  imports: [
    ContactMessage,
    LoadProgress,
    PaymentAmount,
    PaymentField,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './zelle-payout.html',
})
export class ZellePayoutComponent {
  private readonly cashier = inject(CashierService);
  protected readonly CheckAction = CheckAction;

  protected readonly _ResultMessagePayment = checkAction(
    this.cashier.GetCheckActionZelle,
    () => ({
      IdTransactionType: EnumTransactionType.Payout,
      IdPaymentMethod: EnumPaymentMethodTolo.Zelle,
    }),
    [CheckAction.Message, CheckAction.Form],
  );
  protected readonly _ZelleRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Payout,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.Zelle,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({ Account: '', Amount: '', Description: '' }),
    rules: { Account: (text) => (isEmail(text) ? '' : 'Cashier.Zelle.InvalidEMail') },
    checks: ['limits', 'box'],
    limitTexts: ['Cashier.MinPayout', 'Cashier.MaxPayout'],
    operation: this.cashier.RequestZellePayoutTransaction,
    body: (form, { IdSite }) => ({ ...form, IdSite }),
    verdict: payoutVerdict,
    success: 'Cashier.Zelle.SucccessRequest',
  });
  protected readonly _ZelleResult = this._ZelleRequest.result;
}
