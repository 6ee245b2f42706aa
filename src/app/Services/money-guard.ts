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
    // The work doesn't wait for the picture, but what comes after it does: the toolkit loses count of
    // overlays that come and go at the same time.
    const shown = this.overlay.alwaysPresent();
    try {
      return await work();
    } finally {
      this.isOut = false;
      await this.overlay.dismiss();
      await shown;
    }
  }
}
