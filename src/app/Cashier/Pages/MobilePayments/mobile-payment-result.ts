import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { nextFocus } from '../../../ui/next-focus';
import type { ThirdPartyProviders } from '../../Models/mobile-payments';
import { CopyRow } from '../Shared/copy-row';
import type { Payment } from '../Shared/payment';

export interface MobilePaymentForm {
  /** The service by which it is paid. */
  readonly Provider: ThirdPartyProviders | undefined;
  readonly Amount: string;
  /** The player's own. */
  readonly SenderAccount: string;
}

/** Where a deposit goes to: what is known of it. */
export const accountOf = ({ AccountName, Email, Phone }: Partial<ThirdPartyProviders> = {}) =>
  [
    { label: 'Cashier.MobilePayment.AccountName', value: AccountName ?? '' },
    { label: 'Cashier.MobilePayment.Email', value: Email ?? '' },
    { label: 'Cashier.MobilePayment.Phone', value: Phone ?? '' },
  ].filter(({ value }) => value);

/** What follows an accepted request. The code that confirms it comes with the way to another page. */
@Component({
  selector: 'app-mobile-payment-result',
  imports: [AmountPipe, CopyRow, TranslatePipe],
  template: `
    <div class="result-head">
      <h2 tabindex="-1">{{ 'Cashier.PaymentInfo' | translate }}</h2>
    </div>
    <p class="notice">{{ 'Cashier.MobilePayment.CodeSent' | translate }}</p>
    @let sum = payment().sum();
    <dl class="facts">
      @if (requested().Provider?.Name; as name) {
        <dt>{{ 'Cashier.JustPay.TypePayment' | translate }}</dt>
        <dd>{{ name | translate }}</dd>
      }
      <dt>{{ 'Cashier.Amount' | translate }}</dt>
      <dd class="sum">
        {{ sum.amount | amount }} <small>{{ sum.currency }}</small>
      </dd>
      <dt>{{ ownAccount() | translate }}</dt>
      <dd>{{ requested().SenderAccount }}</dd>
      @if (!payment().isPayout) {
        <div class="group">{{ 'Cashier.MobilePayment.Info' | translate }}</div>
        @for (fact of account(); track fact.label) {
          <div appCopyRow [label]="fact.label" [text]="fact.value"></div>
        }
      }
    </dl>
    <div class="next">
      <button class="button" type="button" (click)="payment().NewRequest()">
        {{ 'Cashier.NewRequest' | translate }}
      </button>
      <button class="button" type="button" (click)="payment().GoHome()">
        {{ 'Cashier.Home' | translate }}
      </button>
    </div>
  `,
})
export class MobilePaymentResult<B, R extends NonNullable<unknown>> {
  readonly payment = input.required<Payment<MobilePaymentForm, B, R>>();
  /** What was asked for: the server repeats nothing of it. */
  readonly requested = input.required<MobilePaymentForm>();
  /** The key of the name that the player's own account has. */
  readonly ownAccount = input.required<string>();
  protected readonly account = computed(() => accountOf(this.requested().Provider));

  constructor() {
    nextFocus()('h2');
  }
}
