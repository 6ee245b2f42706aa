import { Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

export interface Choice {
  readonly value: string;
  /** A key or a finished text. */
  readonly text: string;
}

function text(value: string | number | undefined): string {
  return String(value ?? '');
}

/** One of several texts, with the name of the choice in the field. */
@Component({
  selector: 'app-choice-field',
  imports: [TranslatePipe],
  template: `
    <label class="field" [class.wrong]="!!problem()" [class.unnamed]="!isNamed()">
      <select
        #list
        [attr.aria-label]="label() | translate"
        [attr.aria-invalid]="!!problem()"
        [disabled]="disabled()"
        [name]="name()"
        [value]="value()"
        (change)="valueChange.emit(list.value)"
      >
        @if (!isKnown()) {
          <option value="" selected>{{ placeholder() && (placeholder() | translate) }}</option>
        }
        @for (choice of choices(); track choice.value) {
          <option [value]="choice.value" [selected]="choice.value === value()">
            {{ choice.text && (choice.text | translate) }}
          </option>
        }
      </select>
      @if (isNamed()) {
        <span>{{ label() | translate }}</span>
      }
      <i class="icon icon-down"></i>
    </label>
    @if (problem(); as key) {
      <p class="wrong-text" role="alert">{{ key | translate }}</p>
    }
  `,
  styles: ':host { display: block; min-width: 0; }',
})
export class ChoiceField {
  readonly name = input.required<string>();
  /** The key of its name. */
  readonly label = input.required<string>();
  /** Whether the name is to be seen. */
  readonly isNamed = input(true);
  /** Plain texts are their own values. */
  readonly options = input.required<readonly (string | Choice)[]>();
  /** The key of what stands there until something is chosen. */
  readonly placeholder = input('');
  readonly disabled = input(false);
  /** The key of what is wrong; empty while nothing is. */
  readonly problem = input('');
  readonly value = input('', { transform: text });
  readonly valueChange = output<string>();

  protected readonly choices = computed(() =>
    this.options().map((one) => (typeof one === 'string' ? { value: one, text: one } : one)),
  );
  protected readonly isKnown = computed(() =>
    this.choices().some(({ value }) => value === this.value()),
  );
}
