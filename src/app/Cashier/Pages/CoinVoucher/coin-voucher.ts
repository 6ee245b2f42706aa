import { Component, effect, inject, signal, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { catchError, of, type Subscription } from 'rxjs';
import { replyInTime } from '../../../Services/in-time';
import { LoadingText } from '../../../ui/loading-text';
import { patience } from '../../../ui/player-load';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../Models/ids';
import type { ResultVoucherDto, VoucherAccountDetailsDto } from '../../Models/voucher';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';
import { BonusComponent } from '../Shared/bonus';
import { GenericPaymentBannersComponent } from '../Shared/generic-payment-banners';
import { Payment } from '../Shared/payment';
import { PaymentAmount } from '../Shared/payment-amount';
import { PaymentForm } from '../Shared/payment-form';
import { PaymentResult } from '../Shared/payment-result';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

/** Asks for a voucher, with which the player pays at a bank. */
@Component({
  selector: 'app-coin-voucher',
  imports: [
    BonusComponent,
    GenericPaymentBannersComponent,
    LoadingText,
    PaymentAmount,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './coin-voucher.html',
})
export class CoinVoucherComponent {
  private readonly cashier = inject(CashierService);
  private readonly misc = inject(CashierMiscService);
  protected readonly requests = inject(CashierRequests);
  private account?: VoucherAccountDetailsDto;

  protected readonly _VoucherRequest = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.BankDepositSafetyPay,
    _IdCurrency: () => TlIdCurrencyEnum.Usd,
    fresh: () => ({ Amount: '' }),
    checks: ['box', 'limits'],
    operation: this.cashier.CreateVoucher,
    body: (form, _session, BonusSelected) => ({ ...form, Account: this.account, BonusSelected }),
    verdict,
    toPay: ({ TransactionNum }) => [
      { label: 'Cashier.BankDeposit.ReservationNumber', value: TransactionNum },
    ],
  });
  protected readonly _VoucherResult = this._VoucherRequest.result;
  protected readonly loadAccount = signal(true);

  constructor() {
    // Each voucher is made out to what the server says of the player then.
    effect((end) => {
      if (this._VoucherRequest._Step() > 0) return;
      const question = untracked(() => this.GetAccountVoucher());
      end(() => question.unsubscribe());
    });
  }

  /** Without an account the server decides what becomes of the request. */
  private GetAccountVoucher(): Subscription {
    this.account = undefined;
    this.loadAccount.set(true);
    return replyInTime(this.requests.ask(this.cashier.GetAccountVoucher), patience)
      .pipe(catchError(() => of(undefined)))
      .subscribe((account) => {
        if (account) this.account = account;
        else void this.misc.SetMsjError('Cashier.ErrorGeneric');
        this.loadAccount.set(false);
      });
  }
}

export function verdict({ Success, Status }: ResultVoucherDto): Verdict {
  if (Success) return 'accepted';
  if (Success === undefined && !Status) return unknown();
  return Status?.includes('ErrorL') ? overLimit(Status) : refused('Cashier.ErrorGeneric');
}
