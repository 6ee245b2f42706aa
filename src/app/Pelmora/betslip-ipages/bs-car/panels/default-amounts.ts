import { Component, inject, output } from '@angular/core';
import { PlayerTerms } from '../player-terms';

/** The player's usual amounts, one tap each. */
@Component({
  selector: 'app-default-amounts',
  template: `
    @if (terms._defaultsBetsAmounts(); as amounts) {
      <div class="amounts">
        @for (amount of amounts; track $index) {
          <button type="button" (click)="picked.emit(amount)">{{ amount }}</button>
        }
      </div>
    }
  `,
  styles: ':host { display: contents }',
})
export class DefaultAmounts {
  protected readonly terms = inject(PlayerTerms);
  readonly picked = output<number>();
}
