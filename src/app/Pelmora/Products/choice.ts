import { computed, linkedSignal, signal, untracked } from '@angular/core';
import { type Subscription, timer } from 'rxjs';
import { whileShown } from '../../ui/while-shown';

/**
 * One of several things, chosen by the player. The choice is seen at once, its content after a pause, and
 * only that of the latest one. Made where a page, or a part of one, injects.
 */
export class Choice<T> {
  private readonly isPausing = signal(false);
  private readonly chosen = linkedSignal(() => this.first());
  private pause?: Subscription;

  readonly picked = this.chosen.asReadonly();
  /** What has its content on the page. */
  readonly shown = computed(() => (this.isPausing() ? undefined : this.chosen()));

  /** `first` is chosen until the player chooses. */
  constructor(private readonly first: () => T) {
    whileShown((visit) => {
      // Whoever left during the pause comes back to what they chose.
      this.isPausing.set(false);
      visit.add(() => this.pause?.unsubscribe());
    });
  }

  pick(one: T, pause: number): void {
    this.pause?.unsubscribe();
    this.chosen.set(one);
    this.isPausing.set(true);
    this.pause = timer(pause).subscribe(() => this.isPausing.set(false));
  }

  /** Back to where it began. */
  reset(): void {
    this.pause?.unsubscribe();
    this.chosen.set(untracked(this.first));
    this.isPausing.set(false);
  }
}
