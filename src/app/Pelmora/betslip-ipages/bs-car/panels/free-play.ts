import { Component, computed, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PlayerTerms } from '../player-terms';

/** Whether the player bets with free play, where there is some and it may be used for the picks. */
@Component({
  selector: 'app-free-play',
  imports: [TranslatePipe],
  template: `
    @if (terms._ShowFreePlay() && terms.FreePlayAvailable()) {
      <label class="switch-row">
        <input
          class="switch"
          type="checkbox"
          role="switch"
          [checked]="isUsed()"
          (change)="isUsed.set(!isUsed())"
        />
        {{ 'BSCarSection.UseFreePlay' | translate }}: {{ amount() }}
      </label>
    }
  `,
  styles: ':host { display: contents }',
})
export class FreePlay {
  protected readonly terms = inject(PlayerTerms);
  readonly isUsed = model(false);
  protected readonly amount = computed(() =>
    this.terms.FreePlayAvailable()?.toLocaleString('en-US'),
  );
}
