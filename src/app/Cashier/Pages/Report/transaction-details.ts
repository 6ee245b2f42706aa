import { Component, computed, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { RatePipe } from '../../../Pipes/rate.pipe';
import { ShortDatePipe } from '../../../Pipes/short-date.pipe';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import { TransactionStatus, type TransactionReportDto } from '../../Models/transactions';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import { GenericTransactionNotesComponent } from '../Shared/generic-transaction-notes';
import { panels } from './panels';
import { ProviderPanel } from './provider-panel';

/** All that is known of a transaction, and the talk about it. */
@Component({
  selector: 'app-transaction-details',
  imports: [
    AmountPipe,
    GenericTransactionNotesComponent,
    ProviderPanel,
    RatePipe,
    ShortDatePipe,
    TranslatePipe,
  ],
  templateUrl: './transaction-details.html',
})
export class TransactionDetails {
  protected readonly misc = inject(CashierMiscService);

  readonly Transaction = model.required<TransactionReportDto>();
  protected readonly panel = computed(() => panels[this.Transaction().IdPaymentMethod ?? 0]);
  /** Where the player pays, or sees how they did. JustPay has nothing to show before it is paid. */
  protected readonly voucher = computed(() => {
    const { IdPaymentMethod, IdTransStatus, Voucher } = this.Transaction();
    const isTooEarly =
      IdPaymentMethod === EnumPaymentMethodTolo.JustPay &&
      IdTransStatus === TransactionStatus.Pending;
    return isTooEarly ? undefined : Voucher?.Url;
  });
}
