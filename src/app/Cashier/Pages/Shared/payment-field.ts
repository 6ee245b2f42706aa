import { booleanAttribute, Component, computed, input } from '@angular/core';
import type { Keys } from '../../../ui/key-filter';
import { TextField } from '../../../ui/text-field';
import type { Form } from './form';
import { Most } from './most';

/** A text of a payment. */
@Component({
  selector: 'app-payment-field',
  imports: [TextField],
  template: `
    <app-text-field
      [name]="name()"
      [label]="label()"
      [note]="note()"
      [type]="type()"
      [keys]="keys()"
      [hasKeypad]="hasKeypad()"
      [problem]="payment().form.problems()[name()] ?? ''"
      [value]="value()"
      (valueChange)="payment().form.write(name(), $event)"
    />
  `,
  host: { class: 'in-board' },
  hostDirectives: [{ directive: Most, inputs: ['most'] }],
})
export class PaymentField<F extends object> {
  readonly payment = input.required<{ readonly form: Form<F> }>();
  /** Its place in the form. */
  readonly name = input.required<keyof F & string>();
  /** The key of its name. */
  readonly label = input.required<string>();
  /** Stands after the name as it is. */
  readonly note = input('');
  readonly type = input<'text' | 'email' | 'password' | 'tel'>('text');
  readonly keys = input<Keys>();
  readonly hasKeypad = input(false, { transform: booleanAttribute });

  protected readonly value = computed(() => {
    const value: unknown = this.payment().form.values()[this.name()];
    return typeof value === 'string' ? value : '';
  });
}
