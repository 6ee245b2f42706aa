import { Component, input, ViewEncapsulation } from '@angular/core';

/**
 * A text with markup that a server sends, cleaned by the framework. It stays in its place, and its links
 * open beside the client: the player may be about to pay.
 */
@Component({
  selector: 'app-server-markup',
  template: '<div [innerHTML]="markup()"></div>',
  styles: `
    app-server-markup {
      display: block;
      contain: content;
      overflow-wrap: anywhere;
    }
    app-server-markup :is(p, ul, ol, table, h1, h2, h3):not(:first-child) {
      margin-top: var(--s2);
    }
    app-server-markup :is(ul, ol) {
      padding-left: var(--s6);
      list-style: disc;
    }
    app-server-markup ol {
      list-style: decimal;
    }
    app-server-markup :is(h1, h2, h3) {
      font: var(--name);
    }
    app-server-markup a {
      color: var(--info);
    }
    app-server-markup img {
      max-width: 100%;
      height: auto;
    }
  `,
  encapsulation: ViewEncapsulation.None,
  host: { '(click)': 'open($event)' },
})
export class ServerMarkup {
  readonly markup = input.required<string>();

  protected open({ target }: Event): void {
    const link = target instanceof Element && target.closest('a');
    if (!link) return;
    link.target = '_blank';
    link.rel = 'noopener';
  }
}
