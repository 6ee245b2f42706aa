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

  async run(work: () => Promise<void>): Promise<void> {
    if (this.isOut) return;
    this.isOut = true;
    try {
      // The work doesn't wait for a picture.
      void this.overlay.alwaysPresent();
      await work();
    } finally {
      this.isOut = false;
      await this.overlay.dismiss();
    }
  }
}
