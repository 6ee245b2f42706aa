import { afterNextRender, Component, computed, ElementRef, input, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import type { ThirdPartyProviders } from '../../Models/mobile-payments';
import { CopyRow } from '../Shared/copy-row';

/** What was asked for: the server repeats nothing of it. */
export interface Requested {
  /** The service by which it is paid. */
  readonly provider?: ThirdPartyProviders;
  readonly amount: number;
  /** The code of its currency. */
  readonly currency: string;
  /** The player's own. */
  readonly account: string;
}

/** Both lead away from here. */
interface Actions {
  readonly isPayout: boolean;
  NewRequest(): void;
  GoHome(): void;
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
      <h2 #title tabindex="-1">{{ 'Cashier.PaymentInfo' | translate }}</h2>
    </div>
    <p class="notice">{{ 'Cashier.MobilePayment.CodeSent' | translate }}</p>
    @let payment = requested();
    <dl class="facts">
      @if (payment.provider?.Name; as name) {
        <dt>{{ 'Cashier.JustPay.TypePayment' | translate }}</dt>
        <dd>{{ name | translate }}</dd>
      }
      <dt>{{ 'Cashier.Amount' | translate }}</dt>
      <dd class="sum">
        {{ payment.amount | amount }} <small>{{ payment.currency }}</small>
      </dd>
      <dt>{{ ownAccount() | translate }}</dt>
      <dd>{{ payment.account }}</dd>
      @if (!actions().isPayout) {
        <div class="group">{{ 'Cashier.MobilePayment.Info' | translate }}</div>
        @for (fact of account(); track fact.label) {
          <div appCopyRow [label]="fact.label" [text]="fact.value"></div>
        }
      }
    </dl>
    <div class="next">
      <button class="main-button" type="button" (click)="actions().NewRequest()">
        {{ 'Cashier.NewRequest' | translate }}
      </button>
      <button class="button" type="button" (click)="actions().GoHome()">
        {{ 'Cashier.Home' | translate }}
      </button>
    </div>
  `,
})
export class MobilePaymentResult {
  private readonly title = viewChild.required<ElementRef<HTMLElement>>('title');

  readonly actions = input.required<Actions>();
  readonly requested = input.required<Requested>();
  /** The key of the name that the player's own account has. */
  readonly ownAccount = input.required<string>();
  protected readonly account = computed(() => accountOf(this.requested().provider));

  constructor() {
    // The button that had the focus has gone.
    afterNextRender({ read: () => this.title().nativeElement.focus() });
  }
}
