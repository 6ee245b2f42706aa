import { Component, inject } from '@angular/core';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import type { SkrillResultDto } from '../../../Models/skrill';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { refused, statusVerdict, type Verdict } from '../../Shared/verdict';

/** Asks for a deposit, which the player pays at Skrill. */
@Component({
  selector: 'app-deposit-skrill',
  imports: [BonusComponent, PaymentAmount, PaymentForm, PaymentResult],
  templateUrl: './deposit-skrill.html',
})
export class DepositSkrillComponent {
  protected readonly _SkrillRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.Skrill,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({ Amount: '' }),
    checks: ['box', 'limits'],
    operation: inject(CashierService).SkrillDeposit,
    body: (form, _session, BonusSelected) => ({ ...form, BonusSelected }),
    verdict,
  });
  protected readonly _SkrillResult = this._SkrillRequest.result;
}

const others = statusVerdict({});

/** Customer service asks for the number of some refusals. */
export function verdict(answer: SkrillResultDto): Verdict {
  const [, number] = /^-([234])$/.exec(answer.Status ?? '') ?? [];
  return number ? refused('Cashier.ErrorGeneric', ` Ref # 00${number}`) : others(answer);
}
