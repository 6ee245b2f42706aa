import { DOCUMENT, inject, Injectable } from '@angular/core';

/** The picture of the start. The phone's system takes its own away; this one stands in the host page. */
@Injectable({ providedIn: 'root' })
export class SplashScreen {
  private readonly document = inject(DOCUMENT);
  private announce?: () => void;

  /** Ends when the first page shows. */
  readonly hidden = new Promise<void>((resolve) => (this.announce = resolve));

  hide(): void {
    this.document.getElementById('splash')?.remove();
    this.announce?.();
  }
}
