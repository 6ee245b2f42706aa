import { DOCUMENT, inject, Injectable } from '@angular/core';

/** The picture of the start. The phone's system takes its own away; this one stands in the host page. */
@Injectable({ providedIn: 'root' })
export class SplashScreen {
  private readonly document = inject(DOCUMENT);
  private announce?: () => void;

  /** The brand's logo, which the build puts into the host page. */
  readonly logo = this.document.querySelector<HTMLImageElement>('#splash .logo')?.src ?? '';

  /** Ends when the first page has been drawn. */
  readonly hidden = new Promise<void>((resolve) => (this.announce = resolve));

  hide(): void {
    this.document.getElementById('splash')?.remove();
    requestAnimationFrame(() => setTimeout(() => this.announce?.()));
  }
}
