import { Component, inject } from '@angular/core';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { payoutVerdict } from '../answers';

/** Pays out to the player's account at Mercado Pago. */
@Component({
  selector: 'app-mercado-pago-payout',
  imports: [PaymentAmount, PaymentField, PaymentForm, PaymentResult],
  templateUrl: './mercado-pago-payout.html',
})
export class MercadoPagoPayoutComponent {
  protected readonly _requestPayment = new Payment({
    _IdTransactionType: EnumTransactionType.Payout,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.MercadoPago,
    _IdCurrency: () => TlIdCurrencyEnum.Ars,
    fresh: () => ({ Email: '', Amount: '' }),
    checks: ['limits', 'box'],
    limitTexts: ['Cashier.MinPayout', 'Cashier.MaxPayout'],
    operation: inject(CashierService).MercadoPagoRequestPayout,
    body: (form, { IdSite }) => ({ ...form, IdSite }),
    verdict: payoutVerdict,
  });
  protected readonly _resultPayment = this._requestPayment.result;
}
