import { Injectable } from '@angular/core';
import { isNative } from './native';

/** Turns the page with the phone, or not. In a browser that is the player's business. */
@Injectable({ providedIn: 'root' })
export class ScreenOrientationLock {
  async lockPortrait(): Promise<void> {
    if (!isNative()) return;
    const { ScreenOrientation } = await import('@capacitor/screen-orientation');
    await ScreenOrientation.lock({ orientation: 'portrait' });
  }

  async unlock(): Promise<void> {
    if (!isNative()) return;
    const { ScreenOrientation } = await import('@capacitor/screen-orientation');
    await ScreenOrientation.unlock();
  }
}
