import { Injectable } from '@angular/core';
import { isNative } from './native';

/** Opens sites beside the client. */
@Injectable({ providedIn: 'root' })
export class OtherWindow {
  /** False where the browser lets no window open: most want a tap for each, a few seconds old at most. */
  open(address: string): boolean {
    if (isNative()) {
      // The web view hands it to the phone's own browser, and has no window to tell of.
      window.open(address, '_blank');
      return true;
    }
    // "noopener" would do the same, but then nobody learns whether a window came.
    const opened = window.open(address, '_blank');
    if (!opened || opened.closed) return false;
    opened.opener = null;
    return true;
  }
}
