import { booleanAttribute, Component, computed, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CompiledLineDetails, LineCompile } from '../../../../models/wager-compile';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { lineParts, pointsOf, withPoints } from '../line-choices';

/** A compiled line: what it was before it moved, and the points that can be bought on it. */
@Component({
  selector: 'app-line-text',
  imports: [PlainTextPipe, TranslatePipe],
  template: `
    <p [class.has-choice]="choices().length">
      <span>{{ parts().name | plainText }}</span>&ngsp;<b>{{ parts().price | plainText }}</b>
      @if (choices().length) {
        <i class="icon icon-down"></i>
        <select
          #list
          [attr.aria-label]="('BSCarSection.BuyPoints' | translate) + ', ' + parts().name"
          (change)="points.emit(+list.value)"
        >
          @for (choice of choices(); track choice.points) {
            <option [value]="choice.points" [selected]="choice.points === chosen()">
              {{ choice.name + ' ' + choice.price | plainText }}
            </option>
          }
        </select>
      }
    </p>
    @if (line().PreviousLineDescription; as previous) {
      <p class="previous">
        -&gt; {{ 'BSCarSection.PreviousLine' | translate }} : {{ previous | plainText }}
      </p>
    }
  `,
})
export class LineText {
  readonly line = input.required<CompiledLineDetails>();
  readonly pick = input<LineCompile>();
  readonly canBuy = input(false, { transform: booleanAttribute });
  /** The points that the player wants; 0 for none. */
  readonly points = output<number>();

  protected readonly parts = computed(() => lineParts(this.line(), this.pick()));
  protected readonly chosen = computed(() => Number(this.line().WagerOptions?.OptionParameter));
  protected readonly choices = computed(() => {
    const offered = this.canBuy() ? pointsOf(this.line()) : [];
    const points = offered.length ? [0, ...offered.map(({ BuyPoints }) => Number(BuyPoints))] : [];
    return points.map((count) => ({
      points: count,
      ...lineParts(withPoints(this.line(), count), this.pick()),
    }));
  });
}
