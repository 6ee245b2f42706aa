import { Injectable } from '@angular/core';

/** Older web views have the same under a name of their own. */
interface Prefixed {
  webkitRequestFullscreen?(): void;
  webkitExitFullscreen?(): void;
}

/** Gives an element the whole screen, where the device lets it. */
@Injectable({ providedIn: 'root' })
export class FullScreen {
  /** Ends when the device has granted or refused it. */
  private answer?: Promise<void>;

  /** Only granted while the player's tap is being handled, or soon after it. */
  enter(element: HTMLElement & Prefixed): void {
    if (!(navigator.userActivation?.isActive ?? true)) return;
    if (element.requestFullscreen) this.answer = element.requestFullscreen().catch(() => undefined);
    else element.webkitRequestFullscreen?.();
  }

  async leave(): Promise<void> {
    const page: Document & Prefixed = document;
    await this.answer;
    if (!page.exitFullscreen) page.webkitExitFullscreen?.();
    else if (page.fullscreenElement) await page.exitFullscreen().catch(() => undefined);
  }
}
