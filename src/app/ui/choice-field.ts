import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** One of several texts, with the name of the choice in the field. */
@Component({
  selector: 'app-choice-field',
  imports: [TranslatePipe],
  template: `
    <label class="field" [class.wrong]="!!problem()">
      <select
        #list
        [attr.aria-label]="label() | translate"
        [attr.aria-invalid]="!!problem()"
        [name]="name()"
        [value]="value()"
        (change)="valueChange.emit(list.value)"
      >
        <option value="" [selected]="!value()"></option>
        @for (option of options(); track option) {
          <option [value]="option" [selected]="option === value()">{{ option }}</option>
        }
      </select>
      <span>{{ label() | translate }}</span>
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
  readonly options = input.required<readonly string[]>();
  /** The key of what is wrong; empty while nothing is. */
  readonly problem = input('');
  readonly value = input('');
  readonly valueChange = output<string>();
}
