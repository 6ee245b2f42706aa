import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadProgress } from '../../../../ui/load-progress';
import { CheckAction } from '../../../Models/check-action';
import type { PresetAmountDepositModel } from '../../../Models/currencies';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { checkAction } from '../../Shared/check-action';
import { ContactMessage } from '../../Shared/contact-message';
import { CopyRow } from '../../Shared/copy-row';
import { presetAmounts } from '../../Shared/form-loads';
import { Payment } from '../../Shared/payment';
import { PaymentChoice } from '../../Shared/payment-choice';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { verdict } from '../verdict';

const [method, currency] = [EnumPaymentMethodTolo.Zelle, TlIdCurrencyEnum.Usd];

/** Registers a deposit. The player sends the money at Zelle, and then says so in the report. */
@Component({
  selector: 'app-zelle-deposit',
  imports: [
    BonusComponent,
    ContactMessage,
    CopyRow,
    LoadProgress,
    PaymentChoice,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './zelle-deposit.html',
})
export class ZelleDepositComponent {
  private readonly cashier = inject(CashierService);
  protected readonly CheckAction = CheckAction;

  protected readonly _ResultMessagePayment = checkAction(
    this.cashier.GetCheckActionZelle,
    () => ({ IdTransactionType: EnumTransactionType.Deposit, IdPaymentMethod: method }),
    [CheckAction.Message, CheckAction.Form],
  );
  /** On its way together with the check: the form needs both. */
  protected readonly _presetAmounts = presetAmounts(method, currency);
  protected readonly _zelleRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => method,
    _IdCurrency: () => currency,
    fresh: () => ({ Amount: undefined as PresetAmountDepositModel | undefined }),
    checks: ['limits', 'box'],
    limitTexts: ['Cashier.MinDeposit', 'Cashier.MaxDeposit'],
    operation: this.cashier.RequestZelleTransaction,
    body: ({ Amount }, { IdSite }, BonusSelected) => ({
      Amount: Amount?.Amount ?? 0,
      IdSite,
      BonusSelected,
    }),
    verdict,
    success: 'Cashier.Zelle.SucccessRequest',
  });
  protected readonly _zelleResult = this._zelleRequest.result;
}
