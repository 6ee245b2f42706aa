import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PlayerRequests } from '../Services/player-requests';
import { LoadingText } from './loading-text';
import { LogInAgain } from './log-in-again';
import type { Load } from './player-load';

/** Says how a load goes while there is nothing to show of it, and offers another try where it failed. */
@Component({
  selector: 'app-load-progress',
  imports: [LoadingText, LogInAgain, TranslatePipe],
  template: `
    @switch (needsLogin() || load().progress()) {
      @case ('loading') {
        @if (load().answer() === undefined) {
          <app-loading-text [text]="waiting()" />
        }
      }
      @case ('failed') {
        <div class="form load-failure">
          <p class="notice danger" role="alert">{{ failure() | translate }}</p>
          <button class="button" type="button" (click)="load().repeat()">
            {{ 'Generics.TryAgain' | translate }}
          </button>
        </div>
      }
      @case (true) {
        <app-log-in-again />
      }
    }
  `,
  styles: ':host { display: block; }',
})
export class LoadProgress {
  private readonly requests = inject(PlayerRequests);
  readonly load = input.required<Load>();
  /** The key of what is said meanwhile. */
  readonly waiting = input('Generics.Loading');
  /** The key of what is said where it failed. */
  readonly failure = input('Generics.NotLoaded');

  protected readonly needsLogin = computed(() => {
    const progress = this.load().progress();
    return progress === 'guest' || (progress === 'failed' && this.requests.isShutOut());
  });
}
