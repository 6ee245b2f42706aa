import { Component, ElementRef, inject, input } from '@angular/core';
import { TextField } from '../../../ui/text-field';
import { ofLength } from './form';
import { Most } from './most';
import { PaymentField } from './payment-field';

/** Figures of a card. The browser neither offers nor keeps them, and a pasted number loses its blanks. */
@Component({
  selector: 'app-card-field',
  imports: [TextField],
  template: `
    <app-text-field
      autocomplete="off"
      keys="digits"
      [name]="name()"
      [label]="label()"
      [note]="note()"
      [problem]="payment().form.problems()[name()] ?? ''"
      [value]="value()"
      (valueChange)="payment().form.write(name(), $event)"
    />
  `,
  host: { class: 'in-board' },
  hostDirectives: [{ directive: Most, inputs: ['most'] }],
})
export class CardField<F extends object> extends PaymentField<F> {
  /** What becomes of the figures while they are typed, such as `lastMonth`. */
  readonly correct = input<(figures: string) => string>((figures) => figures);

  constructor() {
    super();
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    // Before the field reads itself: corrected later, it would go on showing what was typed.
    element.addEventListener('input', (event) => this.mend(event), { capture: true });
  }

  private mend(event: Event): void {
    const { target: field } = event;
    if (!(field instanceof HTMLInputElement) || (event as InputEvent).isComposing) return;
    const figures = field.value.replace(/\D/g, '');
    const right = this.correct()(figures);
    if (right !== figures) field.value = right;
  }
}

/** For what stands on a card beside its number. */
export const cardRules = {
  CVV: ofLength('Cashier.AstroPayCard.InvalidCVV', 3, 4),
  ExpiredMonth: ofLength('Cashier.AstroPayCard.InvalidMonth', 2),
  ExpiredYear: ofLength('Cashier.AstroPayCard.InvalidYear', 4),
};

/** There is no thirteenth month. */
export function lastMonth(figures: string): string {
  return Number(figures) > 12 ? '12' : figures;
}

/** No card from before 2020 is still good: whoever types such a year means this one. */
export function laterYear(figures: string): string {
  const isPast = figures.length >= 4 && Number(figures) < 2020;
  return isPast ? String(new Date().getFullYear()) : figures;
}
