import { DOCUMENT, inject, Injectable } from '@angular/core';
import { isNative } from './native';

/** Prints a part of the page. The phone's web view has no printer, a browser has its own dialog. */
@Injectable({ providedIn: 'root' })
export class Printer {
  private readonly document = inject(DOCUMENT);

  /** Whether there is anything to offer. */
  readonly isAvailable = !isNative();

  async print(part: Element, name: string): Promise<void> {
    if (!this.isAvailable) return;
    const frame = this.document.createElement('iframe');
    // A frame without a place would have nothing to print.
    frame.className = 'hidden';
    frame.ariaHidden = 'true';
    this.document.body.append(frame);
    const page = frame.contentDocument;
    if (!page) return frame.remove();
    page.title = name;
    // The page's own styles, so that what is printed looks as it does on screen.
    for (const style of this.document.querySelectorAll('style, link[rel="stylesheet"]')) {
      page.head.append(page.importNode(style, true));
    }
    page.body.append(page.importNode(part, true));
    await Promise.all([...page.querySelectorAll<HTMLElement>('link, img')].map(arrival));
    await page.fonts.ready;
    frame.contentWindow?.addEventListener('afterprint', () => frame.remove());
    frame.contentWindow?.print();
  }
}

/** What doesn't come keeps nobody from printing the rest. */
function arrival(part: HTMLElement): Promise<unknown> {
  if (part instanceof HTMLImageElement && part.complete) return Promise.resolve();
  return new Promise((arrived) => {
    part.addEventListener('load', arrived);
    part.addEventListener('error', arrived);
  });
}
