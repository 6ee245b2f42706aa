import {
  afterNextRender,
  DestroyRef,
  ElementRef,
  inject,
  type Signal,
  signal,
} from '@angular/core';

/** How the tiles lie in the room that there is; the style sheet knows the same sizes. */
interface GridPlace {
  readonly columns: number;
  /** Of a row. */
  readonly height: number;
}

const seam = 2;
/** What a name and its heart need below a picture. */
const foot = 48;
const leastTile = 150;

function placeIn(width: number): GridPlace {
  const isWide = matchMedia('(min-width: 1025px)').matches;
  const columns = isWide ? Math.max(1, Math.floor((width + seam) / (leastTile + seam))) : 3;
  const picture = ((width - seam * (columns - 1)) / columns) * 0.75;
  return { columns, height: Math.round(picture) + seam + (isWide ? 0 : foot) };
}

/** Follows the width of the component that asks. */
export function gridPlace(): Signal<GridPlace> {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const destroyed = inject(DestroyRef);
  const place = signal<GridPlace>({ columns: 3, height: 140 }, { equal: isSame });
  afterNextRender(() => {
    const observer = new ResizeObserver(([entry]) => {
      const { width = 0 } = entry?.contentRect ?? {};
      // A hidden page has no width, and keeps its rows.
      if (width) place.set(placeIn(width));
    });
    observer.observe(element);
    destroyed.onDestroy(() => observer.disconnect());
  });
  return place.asReadonly();
}

function isSame(one: GridPlace, other: GridPlace): boolean {
  return one.columns === other.columns && one.height === other.height;
}
