import { Component, input, output } from '@angular/core';
import type { RRCombinations } from '../../../../models/wager-compile';

/** How many lines each parlay of a round robin has. */
@Component({
  selector: 'app-round-robin-sizes',
  template: `
    @for (size of sizes(); track size.Value) {
      <label class="switch-row">
        <input
          class="switch"
          type="checkbox"
          [checked]="size.selected"
          [disabled]="isReadOnly()"
          (change)="toggled.emit($index)"
        />
        {{ size.CombiDescription }}
      </label>
    }
  `,
  styles: ':host { display: contents }',
})
export class RoundRobinSizes {
  readonly sizes = input<readonly RRCombinations[]>([]);
  readonly isReadOnly = input(false);
  readonly toggled = output<number>();
}
