import type { BackButtonEvent } from '@ionic/core';

/** Mends two faults of the toolkit's overlays, wherever they come from. */
export function tendOverlays(document: Document): void {
  // It hides the page from screen readers while something lies over it, and shows it again with the last
  // overlay. It still counts those that are on their way out, so of two that leave together neither is the
  // last: here each stops counting as soon as it leaves. Only overlays that keep the focus are counted.
  document.addEventListener('willDismiss', ({ target }) => {
    if (target) Object.assign(target, { focusTrap: false });
  });

  // The key of a phone leaves the page under a message that a tap beside it doesn't close.
  document.addEventListener('ionBackButton', (event) => {
    const message = Array.from(document.querySelectorAll('ion-alert')).at(-1);
    const { detail } = event as BackButtonEvent;
    // Before a dialog that it may lie on.
    if (message) detail.register(101, () => message.dismiss());
  });
}
