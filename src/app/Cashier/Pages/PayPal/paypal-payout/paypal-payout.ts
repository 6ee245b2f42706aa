import { Component, inject } from '@angular/core';
import { isEmail } from '../../../../ui/email';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { verdict } from '../verdict';

/** Pays out to an account at PayPal. */
@Component({
  selector: 'app-paypal-payout',
  imports: [PaymentAmount, PaymentField, PaymentForm, PaymentResult],
  templateUrl: './paypal-payout.html',
})
export class PaypalPayoutComponent {
  protected readonly _PayPalRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Payout,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.PayPal,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({ DestinationName: '', DestinationEmail: '', Amount: '' }),
    rules: { DestinationEmail: (text) => (isEmail(text) ? '' : 'Cashier.Skrill.InvalidEMail') },
    checks: ['limits', 'box'],
    operation: inject(CashierService).RequestPayPalTransaction,
    body: ({ Amount, ...form }, { IdSite }) => ({
      IdTransactionType: EnumTransactionType.Payout,
      ...form,
      Amount: { Amount },
      IdSite,
    }),
    verdict,
    success: 'Cashier.Skrill.SucccessRequest',
  });
  protected readonly _PayPalResult = this._PayPalRequest.result;
}
