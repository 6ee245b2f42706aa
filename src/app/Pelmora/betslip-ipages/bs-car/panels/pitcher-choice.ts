import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CompiledLineDetails } from '../../../../models/wager-compile';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';

/** On which pitchers a baseball line stands. */
@Component({
  selector: 'app-pitcher-choice',
  imports: [PlainTextPipe, TranslatePipe],
  template: `
    @if (line().PitcherList?.length) {
      <label class="field">
        <select
          #list
          [attr.aria-label]="('BSCarSection.Pitcher' | translate) + ', ' + about()"
          (change)="pitcher.emit(+list.value)"
        >
          @for (option of line().PitcherList; track option.Value) {
            <option [value]="option.Value" [selected]="option.Value === value()">
              {{ option.StrOption | plainText }}
            </option>
          }
        </select>
        <span>{{ 'BSCarSection.Pitcher' | translate }}</span>
        <i class="icon icon-down"></i>
      </label>
    }
  `,
  styles: ':host { display: contents }',
})
export class PitcherChoice {
  readonly line = input.required<CompiledLineDetails>();
  readonly about = input('');
  readonly value = input(0);
  readonly pitcher = output<number>();
}
