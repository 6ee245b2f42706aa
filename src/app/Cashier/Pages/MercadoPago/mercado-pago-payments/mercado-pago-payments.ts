import { Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import type { MercadoPagoPaymentMethodDto } from '../../../Models/mercado-pago';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { invoiceVerdict } from '../answers';

/** Asks for a deposit that the player pays in cash, at a machine or from their bank. */
@Component({
  selector: 'app-mercado-pago-payments',
  imports: [BonusComponent, PaymentAmount, PaymentField, PaymentForm, PaymentResult, TranslatePipe],
  templateUrl: './mercado-pago-payments.html',
  styleUrl: './mercado-pago-payments.css',
})
export class MercadoPagoPaymentsComponent {
  /** As the provider lists it. */
  readonly PaymentMethodDetails = input.required<MercadoPagoPaymentMethodDto>();
  /** Back to the choice. */
  readonly GoBackComponent = output<true>();

  protected readonly _requestPayment = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.MercadoPago,
    _IdCurrency: () => TlIdCurrencyEnum.Ars,
    fresh: () => ({ Email: '', Amount: '' }),
    checks: ['limits'],
    operation: inject(CashierService).MercadoPagoCreateInvoce,
    body: ({ Email, Amount }, { IdSite }, BonusSelected) => ({
      IdSite,
      Email,
      Amount,
      CardPaymentMethod: this.PaymentMethodDetails().id,
      BonusSelected,
    }),
    verdict: invoiceVerdict,
    unpaid: 'Cashier.PageNotOpened',
    home: () => this.GoBackComponent.emit(true),
  });
  protected readonly _resultPayment = this._requestPayment.result;
}
