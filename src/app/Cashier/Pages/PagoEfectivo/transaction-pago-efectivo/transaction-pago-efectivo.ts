import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import type { CurrencyToloDto } from '../../../Models/currencies';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import type { PagoEfectivoResultAPIDto } from '../../../Models/pago-efectivo';
import { CashierRequests } from '../../../Services/cashier-requests';
import { textOf } from '../../../Services/cashier-texts';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { clientAddress } from '../../Shared/client-address';
import { currencies } from '../../Shared/form-loads';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentChoice } from '../../Shared/payment-choice';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { Redirect, RedirectProgress } from '../../Shared/redirect';
import { commonRefusals, refused, unknown, type Verdict } from '../../Shared/verdict';
import { PayingNetworks } from '../paying-networks';

interface PagoEfectivoDeposit {
  readonly Currency: CurrencyToloDto | undefined;
  readonly Amount: string;
}

/** Asks for a code by which the player pays in cash or by bank. The gateway's own page tells it. */
@Component({
  selector: 'app-transaction-pago-efectivo',
  imports: [
    BonusComponent,
    PayingNetworks,
    PaymentAmount,
    PaymentChoice,
    PaymentForm,
    PaymentResult,
    RedirectProgress,
    TranslatePipe,
  ],
  templateUrl: './transaction-pago-efectivo.html',
})
export class TransactionPagoEfectivoComponent {
  protected readonly isDollarSite =
    Number(inject(CashierRequests).session.IdSite) === environment.PagoEfectivo.dollarSite;
  protected readonly _Currencies = currencies(['USD', 'PEN']);
  protected readonly redirect = new Redirect({ target: '_blank', pace: 6000 });
  protected readonly _requestPagoEfectivo = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.PagoEfectivo,
    _IdCurrency: () => this.chosen()?.Id ?? 0,
    fresh: (): PagoEfectivoDeposit => ({
      Currency: this.isDollarSite ? { Id: TlIdCurrencyEnum.Usd } : undefined,
      Amount: '',
    }),
    checks: ['box', 'limits'],
    limitTexts: ['Cashier.LimitsConfig.MinDeposit', 'Cashier.LimitsConfig.MaxDeposit'],
    operation: inject(CashierService).PagoEfectivoRequestDeposit,
    body: ({ Currency, Amount }, { IdSite }, BonusSelected) => ({
      amount: Amount,
      IdCurrency: Currency?.Id ?? 0,
      Ip: clientAddress(),
      IdSite,
      IdPaymentMethod: EnumPaymentMethodTolo.PagoEfectivo,
      BonusSelected,
    }),
    verdict,
    accepted: ({ data }) => this.redirect.start(data?.cipUrl),
  });
  protected readonly _resultTransaction = this._requestPagoEfectivo.result;

  private chosen(): CurrencyToloDto | undefined {
    return this._requestPagoEfectivo.form.values().Currency;
  }
}

const refusals = {
  ...commonRefusals,
  [-12]: 'Cashier.GenericErrors.ErrorInsertTransaction',
};

export function verdict({ code, message }: PagoEfectivoResultAPIDto): Verdict {
  if (code === undefined) return unknown();
  if (code === 100) return 'accepted';
  return refused(textOf(refusals, code) || message || 'Cashier.ErrorGeneric');
}
