import { DOCUMENT, inject, Injectable } from '@angular/core';
import { isNative } from './native';

/** Gives texts the size that the player has set on the phone. Browsers do it by themselves. */
@Injectable({ providedIn: 'root' })
export class TextSize {
  private readonly root = inject(DOCUMENT).documentElement;

  async follow(): Promise<void> {
    if (!isNative()) return;
    const { TextZoom } = await import('@capacitor/text-zoom');
    const { value } = await TextZoom.getPreferred();
    // The web view enlarges everything, figures out of their columns too.
    await TextZoom.set({ value: 1 });
    this.root.style.fontSize = `${16 * value}px`;
  }
}
