/**
 * The toolkit hides the page from screen readers while something lies over it, and shows it again with the
 * last overlay. It still counts those that are on their way out, so of two that leave together neither is
 * the last: here each stops counting as soon as it leaves.
 */
export function showPageAfterOverlays(document: Document): void {
  document.addEventListener('willDismiss', ({ target }) => {
    // Only overlays that keep the focus are counted.
    if (target) Object.assign(target, { focusTrap: false });
  });
}
