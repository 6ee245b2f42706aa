import { DOCUMENT, inject, Injectable } from '@angular/core';

/** The keyboard on the screen. Its accessory bar shows by itself in the phone's web view. */
@Injectable({ providedIn: 'root' })
export class Keyboard {
  private readonly document = inject(DOCUMENT);

  /** It goes when no field has the focus. */
  hide(): void {
    const { activeElement } = this.document;
    if (activeElement instanceof HTMLElement) activeElement.blur();
  }
}
