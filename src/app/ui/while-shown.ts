import { afterNextRender, DestroyRef, ElementRef, inject } from '@angular/core';
import { Subscription } from 'rxjs';

/**
 * Runs the work each time the page comes into sight. What the work adds to its visit ends when the page
 * goes out of sight or is destroyed. The toolkit tells a page when another takes its own place, but not
 * when one takes the place of the frame around it: both count here. A part of a page begins when it is
 * made, or with its page.
 */
export function whileShown(work: (visit: Subscription) => void): void {
  const owner = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const hidden = new Set<HTMLElement>([owner]);
  const listening = new AbortController();
  let frames: HTMLElement[] | undefined;
  let visit: Subscription | undefined;

  const end = (): void => {
    visit?.unsubscribe();
    visit = undefined;
  };
  const follow = (place: HTMLElement): void => {
    const { signal } = listening;
    place.addEventListener('ionViewWillEnter', () => enter(place), { signal });
    place.addEventListener('ionViewWillLeave', () => leave(place), { signal });
  };
  const enter = (place: HTMLElement): void => {
    if (!frames) {
      // Only now does the page stand in the frames around it.
      frames = framesOf(owner);
      frames.forEach(follow);
    }
    hidden.delete(place);
    if (visit || hidden.size) return;
    visit = new Subscription();
    work(visit);
  };
  const leave = (place: HTMLElement): void => {
    hidden.add(place);
    end();
  };

  follow(owner);
  afterNextRender(() => {
    if (listening.signal.aborted || isPage(owner)) return;
    // Nobody tells a part of a page anything.
    for (const frame of framesOf(owner)) if (!isShown(frame)) hidden.add(frame);
    enter(owner);
  });
  inject(DestroyRef).onDestroy(() => {
    listening.abort();
    end();
  });
}

/** Whether the toolkit shows and hides it: by an outlet, or as a dialog. */
function isPage(place: HTMLElement): boolean {
  return place.parentElement?.localName === 'ion-router-outlet' || isMarked(place);
}

function isShown(page: HTMLElement): boolean {
  return isMarked(page) && !/\bion-page-(invisible|hidden)\b/.test(page.className);
}

const isMarked = (place: HTMLElement): boolean => place.classList.contains('ion-page');

/** The pages that it lies in. */
function framesOf(owner: HTMLElement): HTMLElement[] {
  const frames: HTMLElement[] = [];
  for (let place = owner.parentElement; place; place = place.parentElement) {
    if (isPage(place)) frames.push(place);
  }
  return frames;
}
