import { Component, inject, input, output } from '@angular/core';
import { FigurePipe } from '../../../../Pipes/figure.pipe';
import { PlayerTerms } from '../player-terms';

/** The player's usual amounts, one tap each. */
@Component({
  selector: 'app-default-amounts',
  imports: [FigurePipe],
  template: `
    @if (terms._defaultsBetsAmounts(); as amounts) {
      <div class="amounts">
        @for (amount of amounts; track $index) {
          <button
            type="button"
            [attr.aria-label]="about() && amount + ', ' + about()"
            (click)="picked.emit(amount)"
          >
            {{ amount | figure }}
          </button>
        }
      </div>
    }
  `,
  styles: ':host { display: contents }',
})
export class DefaultAmounts {
  protected readonly terms = inject(PlayerTerms);
  /** What the amounts are for, where several rows of them stand on the page. */
  readonly about = input<string>();
  readonly picked = output<number>();
}
