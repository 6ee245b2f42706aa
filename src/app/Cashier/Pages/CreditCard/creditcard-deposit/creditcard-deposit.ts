import { Component, effect, inject, input, output, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { environment } from '../../../../../environments/environment';
import { stored } from '../../../../Services/stored';
import { LoadProgress } from '../../../../ui/load-progress';
import { packSecurityCode } from '../../../control-data';
import type { CreditCardInfoDto } from '../../../Models/credit-card';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../../Models/ids';
import { CashierMiscService } from '../../../Services/cashier-misc.service';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { CardField } from '../../Shared/card-field';
import { ofLength } from '../../Shared/form';
import { customerDetails } from '../../Shared/form-loads';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { depositVerdict } from '../card-answers';
import { CardHolder } from '../card-holder';
import { DeviceId } from '../device-id';

const method = EnumPaymentMethodTolo.CreditCard;

/** Pays in by a card of the wallet. */
@Component({
  selector: 'app-creditcard-deposit',
  imports: [
    BonusComponent,
    CardField,
    CardHolder,
    LoadProgress,
    PaymentAmount,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './creditcard-deposit.html',
})
export class CreditcardDepositComponent {
  private readonly device = new DeviceId();
  private readonly misc = inject(CashierMiscService);

  /** As the server listed it. */
  readonly CreditCardInfo = input.required<CreditCardInfoDto>();
  /** Back to the cards. */
  readonly GoWallet = output<true>();

  protected readonly _customerDetails = customerDetails();
  protected readonly _requestTransaction = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => method,
    fresh: () => ({ Amount: '', Cvv: '' }),
    rules: { Cvv: ofLength('Cashier.InvalidCvv', 3, 4) },
    checks: ['box', 'limits'],
    operation: inject(CashierService).DepositCreditCard,
    body: ({ Amount, Cvv }, { IdCurrency, IdSite }, BonusSelected) => {
      const Ip = stored.ClientIp.read() ?? environment.CardPlaceholderIp;
      return {
        Id: 0 as const,
        Csid: this.device.read(),
        IdCurrency,
        Amount,
        Ip,
        ...packSecurityCode({ Cvv, Amount, Ip }, environment.CardPacking),
        IdSite,
        CreditCardInfo: this.CreditCardInfo(),
        IdPaymentMethod: method,
        BonusSelected,
      };
    },
    verdict: depositVerdict,
    home: () => this.leave(),
  });
  protected readonly _resultTransaction = this._requestTransaction.result;

  constructor() {
    effect(() => {
      if (this._requestTransaction._Step() === 0) untracked(() => this.device.SetCSid());
    });
  }

  /** The form leads back to the cards, the result to the methods. */
  private leave(): void {
    if (this._requestTransaction._Step() === 0) this.GoWallet.emit(true);
    else this.misc.GoDepositHome();
  }
}
