import { booleanAttribute, Component, computed, input, type Signal } from '@angular/core';
import { amountIn, MoneyField } from '../../../ui/money-field';
import type { LimitsCustomerDto } from '../../Models/limits';
import type { Form } from './form';
import type { PaymentTexts } from './payment';

/** How much is paid. It travels as a text without commas. */
@Component({
  selector: 'app-payment-amount',
  imports: [MoneyField],
  template: `
    <app-money-field
      class="amount"
      [label]="inDollars() ? 'Cashier.UsdAmount' : 'Cashier.Amount'"
      [note]="currency()"
      [problem]="payment().form.problems().Amount ?? payment().crossed()"
      [value]="value()"
      (amount)="payment().form.write('Amount', $event?.toString() ?? '')"
    />
  `,
  host: { class: 'in-board' },
})
export class PaymentAmount<F extends PaymentTexts> {
  readonly payment = input.required<{
    readonly form: Form<F>;
    readonly _Limits: Signal<LimitsCustomerDto | undefined>;
    readonly crossed: Signal<string>;
  }>();
  /** Whether the name says dollars, and not the currency of the limits. */
  readonly inDollars = input(false, { transform: booleanAttribute });

  protected readonly currency = computed(() => {
    const code = !this.inDollars() && this.payment()._Limits()?.Currency?.Code;
    return code ? ` (${code})` : '';
  });
  protected readonly value = computed(() => amountIn(this.payment().form.values().Amount));
}
