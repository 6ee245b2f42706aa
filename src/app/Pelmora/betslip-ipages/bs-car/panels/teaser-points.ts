import { Component, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';

/** The points that can be bought for all lines of a teaser. */
@Component({
  selector: 'app-teaser-points',
  imports: [TranslatePipe],
  template: `
    <label class="field unnamed">
      <select
        #list
        [attr.aria-label]="'BSCarSection.BuyPoints' | translate"
        (change)="points.emit(list.value)"
      >
        @for (count of ['0', '0.5', '1']; track count) {
          <option [value]="count" [selected]="count === value()">
            {{ 'Generics.Add' | translate }} {{ count }} {{ 'Generics.Points' | translate }}
          </option>
        }
      </select>
      <i class="icon icon-down"></i>
    </label>
  `,
})
export class TeaserPoints {
  readonly value = input('0', { transform: (points: string | number) => String(points) });
  readonly points = output<string>();
}
