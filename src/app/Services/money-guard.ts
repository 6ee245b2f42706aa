import { inject, Injectable, signal } from '@angular/core';
import { LoadingService } from './loading.service';
import { PlayerRequests } from './player-requests';
import { Press } from './press';

/** Milliseconds after a press in which a tap is hardly meant for what it brought. */
export const hurry = 800;

/**
 * Lets one press move money at a time, whatever page, dialog or key it comes from. The overlay stays
 * until the answer, and the next press gets through on every way out.
 */
@Injectable({ providedIn: 'root' })
export class MoneyGuard {
  private readonly overlay = inject(LoadingService);
  private readonly requests = inject(PlayerRequests);
  private isOut = false;
  private end?: ReturnType<typeof setTimeout>;

  private readonly settling = signal(false);
  /** A second tap of the same finger must not land on what the first one brings. */
  readonly isSettling = this.settling.asReadonly();

  /** Whether a press is still on its way. */
  get isBusy(): boolean {
    return this.isOut;
  }

  run<T>(work: (press: Press) => Promise<T>): Promise<T | undefined> {
    return this.alone(async () => {
      // Whoever closes the window now would never read what became of their money.
      addEventListener('beforeunload', askFirst);
      try {
        return await work(new Press(this.requests));
      } finally {
        removeEventListener('beforeunload', askFirst);
      }
    });
  }

  /** Keeps presses back during work that moves no money itself, but would cut off what does. */
  async alone<T>(work: () => Promise<T>): Promise<T | undefined> {
    if (this.isOut) return undefined;
    this.isOut = true;
    // The rest after the last press would end in the middle of this one.
    clearTimeout(this.end);
    this.settling.set(true);
    try {
      return await this.overlay.during(async () => {
        try {
          return await work();
        } finally {
          this.isOut = false;
        }
      });
    } finally {
      this.end = setTimeout(() => this.settling.set(false), hurry);
    }
  }
}

const askFirst = (leaving: Event): void => leaving.preventDefault();
