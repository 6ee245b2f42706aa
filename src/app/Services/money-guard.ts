import { inject, Injectable } from '@angular/core';
import { LoadingService } from './loading.service';

/**
 * Lets one press move money at a time, whatever page, dialog or key it comes from. The overlay stays
 * until the answer, and the next press gets through on every way out.
 */
@Injectable({ providedIn: 'root' })
export class MoneyGuard {
  private readonly overlay = inject(LoadingService);
  private isOut = false;

  async run<T>(work: () => Promise<T>): Promise<T | undefined> {
    if (this.isOut) return undefined;
    this.isOut = true;
    return this.overlay.during(async () => {
      try {
        return await work();
      } finally {
        this.isOut = false;
      }
    });
  }
}
