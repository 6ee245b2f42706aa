import { Component, inject, InjectionToken, type ValueProvider } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import type { CountryDto, StateDto } from '../../Models/customer';
import { EnumTransactionType, TlIdCurrencyEnum } from '../../Models/ids';
import { CashierService } from '../../Services/cashier.service';
import { BonusComponent } from '../Shared/bonus';
import { CopyRow } from '../Shared/copy-row';
import { countries, customerDetails, statesOf } from '../Shared/form-loads';
import { Payment } from '../Shared/payment';
import { PaymentAmount } from '../Shared/payment-amount';
import { PaymentChoice } from '../Shared/payment-choice';
import { PaymentField } from '../Shared/payment-field';
import { PaymentForm } from '../Shared/payment-form';
import { PaymentResult } from '../Shared/payment-result';
import { agencies, type Agency, depositVerdict, payoutVerdict } from './agencies';
import { factsOf, neededOf, sumsOf } from './facts';
import { fillInHome } from './home-address';

interface Transfer {
  readonly agency: Agency;
  readonly isPayout: boolean;
}
const transfer = new InjectionToken<Transfer>('Transfer');

/** Makes `app-agency-transfer` the page of one agency and one way. */
export const transferBy = (
  name: keyof typeof agencies,
  way: 'deposit' | 'payout',
): ValueProvider => ({
  provide: transfer,
  useValue: { agency: agencies[name], isPayout: way === 'payout' } satisfies Transfer,
});

/** Money that one side hands in at an agency, and the other fetches there. */
@Component({
  selector: 'app-agency-transfer',
  imports: [
    AmountPipe,
    BonusComponent,
    CopyRow,
    PaymentAmount,
    PaymentChoice,
    PaymentField,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './agency-transfer.html',
})
export class AgencyTransfer {
  private readonly cashier = inject(CashierService);
  protected readonly agency = inject(transfer).agency;
  protected readonly isPayout = inject(transfer).isPayout;

  protected readonly _ShieldRequest = new Payment({
    _IdTransactionType: this.isPayout ? EnumTransactionType.Payout : EnumTransactionType.Deposit,
    _IdPaymentMethod: () => this.agency.id,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({
      FirstName: '',
      LastName: '',
      Country: undefined as CountryDto | undefined,
      State: undefined as StateDto | undefined,
      City: '',
      ZipCode: this.isPayout && !this.agency.paysToZipCode ? null : '',
      Amount: '',
    }),
    followers: { State: 'Country' },
    checks: ['limits', 'box'],
    operation: this.cashier[this.isPayout ? this.agency.payout : this.agency.deposit],
    body: ({ ZipCode, ...form }, { Player, IdSite }, BonusSelected) => ({
      Ctacte: Player,
      ...form,
      ZipCode: ZipCode ?? undefined,
      IdSite,
      BonusSelected,
    }),
    verdict: this.isPayout ? payoutVerdict : depositVerdict,
    toPay: (result) =>
      this.isPayout
        ? []
        : neededOf(result, this.agency).map(([name, value]) => ({ label: this.text(name), value })),
  });
  protected readonly _ShieldResult = this._ShieldRequest.result;
  protected readonly _CountryList = countries();
  protected readonly _StatesList = statesOf(() => this._ShieldRequest.form.values().Country);
  protected readonly factsOf = factsOf;
  protected readonly sumsOf = sumsOf;

  constructor() {
    fillInHome(this._ShieldRequest.form, {
      customer: customerDetails().answer,
      countries: this._CountryList.answer,
      states: this._StatesList.answer,
    });
  }

  /** The key of a text in the agency's own words. */
  protected text(name: string): string {
    return `Cashier.${this.agency.texts}.${name}`;
  }
}
