import { Component, ElementRef, inject } from '@angular/core';
import { Router } from '@angular/router';
import { TranslatePipe } from '@ngx-translate/core';
import { Printer } from '../../../../device/printer';
import { AmountPipe } from '../../../../Pipes/amount.pipe';
import { TransactionStatus } from '../../../Models/transactions';
import { paymentIn } from '../../../payment-return';
import { CashierDataService } from '../../../Services/cashier-data.service';
import { CashierMiscService } from '../../../Services/cashier-misc.service';
import { WayOn } from '../way-on';

interface Outcome {
  readonly style: string;
  readonly icon: string;
  readonly text: string;
}

const outcomes: Readonly<Record<number, Outcome>> = {
  [TransactionStatus.Approved]: {
    style: 'success',
    icon: 'accepted',
    text: 'Cashier.TransactionCompleteSuccess',
  },
  [TransactionStatus.Rejected]: {
    style: 'danger',
    icon: 'warning',
    text: 'Cashier.TransactionBeenRejected',
  },
};
const problem: Outcome = {
  style: '',
  icon: 'attention',
  text: 'Cashier.AProblemOccurredWithtransaction',
};

/** What became of a payment, for a player who comes back from an outside payment page. */
@Component({
  selector: 'cashier-generic-payment-information',
  imports: [AmountPipe, TranslatePipe, WayOn],
  templateUrl: './generic-payment-information.html',
})
export class GenericPaymentInformationComponent {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly router = inject(Router);
  protected readonly misc = inject(CashierMiscService);
  protected readonly printer = inject(Printer);

  protected readonly details = paymentIn(this.router);
  protected readonly outcome = outcomes[this.details?.IdTransactionStatus ?? 0] ?? problem;
  protected readonly picture = inject(CashierDataService).GetImgOfPaymentMethod(
    this.details?.IdPaymentMethod ?? 0,
  );

  constructor() {
    // A payment is told once: whoever comes back to this address wants to pay anew.
    void this.router.navigate([], { queryParams: {}, replaceUrl: true });
  }

  protected ExportDetails(): void {
    void this.printer.print(this.element, String(this.details?.IdTransaction));
  }
}
