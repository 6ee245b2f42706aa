import { Component, inject } from '@angular/core';
import { isEmail } from '../../../../ui/email';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { plainPayoutVerdict } from '../../Shared/verdict';

/** Pays out to the player's account at Skrill. */
@Component({
  selector: 'app-skrill-payout',
  imports: [PaymentAmount, PaymentField, PaymentForm, PaymentResult],
  templateUrl: './payout-skrill.html',
})
export class PayoutSkrillComponent {
  protected readonly _SkrillRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Payout,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.Skrill,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({ SkrillAccount: '', Amount: '', SkrillDescription: '' }),
    rules: { SkrillAccount: (text) => (isEmail(text) ? '' : 'Cashier.Skrill.InvalidEMail') },
    checks: ['limits', 'box'],
    operation: inject(CashierService).SkrillPayoutRequest,
    body: (form, { IdSite }) => ({ ...form, IdSite }),
    verdict: plainPayoutVerdict,
    success: 'Cashier.Skrill.SucccessRequest',
  });
  protected readonly _SkrillResult = this._SkrillRequest.result;
}
