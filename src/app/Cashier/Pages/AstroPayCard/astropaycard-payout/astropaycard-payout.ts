import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CountryDto } from '../../../Models/customer';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { ofLength } from '../../Shared/form';
import { countries } from '../../Shared/form-loads';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentChoice } from '../../Shared/payment-choice';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { codeVerdict, commonRefusals } from '../../Shared/verdict';

/** Pays out to whoever holds an AstroPay Card. */
@Component({
  selector: 'app-astropaycard-payout',
  imports: [PaymentAmount, PaymentChoice, PaymentField, PaymentForm, PaymentResult, TranslatePipe],
  templateUrl: './astropaycard-payout.html',
})
export class AstropaycardPayoutComponent {
  protected readonly _CountryList = countries();
  protected readonly _requestAstroPay = new Payment({
    _IdTransactionType: EnumTransactionType.Payout,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.AstroPayCard,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({
      Country: undefined as CountryDto | undefined,
      PhoneNumber: '',
      Name: '',
      Document: '',
      Amount: '',
    }),
    rules: {
      PhoneNumber: ofLength('Cashier.Mandatory', 5, 20),
      Document: ofLength('Cashier.Mandatory', 5, 40),
    },
    checks: ['box', 'limits'],
    limitTexts: ['Cashier.MinPayout', 'Cashier.MaxPayout'],
    operation: inject(CashierService).AstroPayCardRequestPayout,
    body: (form, { IdSite }) => ({ IdCurrency: TlIdCurrencyEnum.Usd, ...form, IdSite }),
    verdict,
  });
  protected readonly _resultTransaction = this._requestAstroPay.result;
}

export const verdict = codeVerdict(
  -7,
  {
    ...commonRefusals,
    [-8]: 'Cashier.ErrorPendingTransfer',
    [-9]: 'Cashier.NotFounds',
    [-10]: 'Cashier.NotFounds',
    [-11]: 'Cashier.GenericErrors.ErrorInsertTransaction',
  },
  'Cashier.GenericErrors.GenericError-1',
);
