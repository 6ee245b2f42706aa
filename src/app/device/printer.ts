import { DOCUMENT, inject, Injectable } from '@angular/core';
import { isNative } from './native';

/** Prints a part of the page. The phone's web view has no printer, a browser has its own dialog. */
@Injectable({ providedIn: 'root' })
export class Printer {
  private readonly document = inject(DOCUMENT);

  isAvailable(): Promise<boolean> {
    return Promise.resolve(!isNative());
  }

  async print(part: Element, name: string): Promise<void> {
    if (!(await this.isAvailable())) return;
    const frame = this.document.createElement('iframe');
    frame.hidden = true;
    this.document.body.append(frame);
    const page = frame.contentDocument;
    if (!page) return;
    page.title = name;
    // The page's own styles, so that what is printed looks as it does on screen.
    for (const style of this.document.querySelectorAll('style, link[rel="stylesheet"]')) {
      page.head.append(page.importNode(style, true));
    }
    page.body.append(page.importNode(part, true));
    frame.contentWindow?.addEventListener('afterprint', () => frame.remove());
    frame.contentWindow?.print();
  }
}
