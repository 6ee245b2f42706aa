import { inject, Injectable } from '@angular/core';
import { LoadingService } from './loading.service';
import { PlayerRequests } from './player-requests';
import { Press } from './press';

/**
 * Lets one press move money at a time, whatever page, dialog or key it comes from. The overlay stays
 * until the answer, and the next press gets through on every way out.
 */
@Injectable({ providedIn: 'root' })
export class MoneyGuard {
  private readonly overlay = inject(LoadingService);
  private readonly requests = inject(PlayerRequests);
  private isOut = false;

  async run<T>(work: (press: Press) => Promise<T>): Promise<T | undefined> {
    if (this.isOut) return undefined;
    this.isOut = true;
    // Whoever closes the window now would never read what became of their money.
    addEventListener('beforeunload', askFirst);
    return this.overlay.during(async () => {
      try {
        return await work(new Press(this.requests));
      } finally {
        this.isOut = false;
        removeEventListener('beforeunload', askFirst);
      }
    });
  }
}

const askFirst = (leaving: Event): void => leaving.preventDefault();
