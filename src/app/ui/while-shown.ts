import { DestroyRef, ElementRef, inject } from '@angular/core';
import { Subscription } from 'rxjs';

/**
 * Runs the work each time the page comes into sight. What the work adds to its visit ends when the page
 * goes out of sight or is destroyed. The toolkit tells a page when another takes its own place, but not
 * when one takes the place of the frame around it: both count here.
 */
export function whileShown(work: (visit: Subscription) => void): void {
  const page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const hidden = new Set<HTMLElement>([page]);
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
      frames = framesOf(page);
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

  follow(page);
  inject(DestroyRef).onDestroy(() => {
    listening.abort();
    end();
  });
}

/** The pages that the page lies in. */
function framesOf(page: HTMLElement): HTMLElement[] {
  const frames: HTMLElement[] = [];
  for (let place = page.parentElement; place; place = place.parentElement) {
    if (place.parentElement?.localName === 'ion-router-outlet') frames.push(place);
  }
  return frames;
}
