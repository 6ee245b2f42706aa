import { Component, computed, input } from '@angular/core';
import { amountIn, MoneyField } from '../../../ui/money-field';
import type { Form } from './form';
import type { PaymentTexts } from './payment';

/** How much is paid. It travels as a text without commas. */
@Component({
  selector: 'app-payment-amount',
  imports: [MoneyField],
  template: `
    <app-money-field
      class="amount"
      [label]="label()"
      [problem]="payment().form.problems().Amount ?? ''"
      [value]="value()"
      (amount)="payment().form.write('Amount', $event?.toString() ?? '')"
    />
  `,
  styles: ':host { display: block; min-width: 0; }',
  host: { class: 'in-board' },
})
export class PaymentAmount<F extends PaymentTexts> {
  readonly payment = input.required<{ readonly form: Form<F> }>();
  /** The key of its name. */
  readonly label = input('Cashier.Amount');

  protected readonly value = computed(() => amountIn(this.payment().form.values().Amount));
}
