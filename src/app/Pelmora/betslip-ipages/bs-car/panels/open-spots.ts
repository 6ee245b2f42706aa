import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** How many spots of a wager the player fills later. */
@Component({
  selector: 'app-open-spots',
  imports: [TranslatePipe],
  template: `
    <label class="field open-spots">
      <select #list (change)="picked.emit(+list.value)">
        @for (count of counts(); track count) {
          <option [value]="count" [selected]="count === value()">{{ count }}</option>
        }
      </select>
      <span>{{ 'BSCarSection.OpenSpots' | translate }}:</span>
      <i class="icon icon-down"></i>
    </label>
  `,
})
export class OpenSpots {
  readonly counts = input.required<readonly number[]>();
  readonly value = input(0);
  readonly picked = output<number>();
}
