import type { Signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { fromEvent, map } from 'rxjs';

/** Where the slip has room beside the page; the style sheets know the same width. */
export const wide = (): MediaQueryList => matchMedia('(min-width: 1024px)');

export const isWide = (): boolean => wide().matches;

/** Where there is room for the menu, too. */
export const widest = '(min-width: 1280px)';

/** Whether the media query holds, now and later. Made where a component injects. */
export function holds(query: string): Signal<boolean> {
  const media = matchMedia(query);
  const changes = fromEvent<MediaQueryListEvent>(media, 'change');
  return toSignal(changes.pipe(map(({ matches }) => matches)), { initialValue: media.matches });
}
