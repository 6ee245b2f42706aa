import { afterNextRender, ElementRef, inject, Injector } from '@angular/core';

/** The first field that is wrong. It may lie above the screen. */
export const problem = '[aria-invalid="true"]';

/**
 * Gives the focus to the component, or to a part of it, once that is drawn: what had it has gone. Made where
 * a component injects.
 */
export function nextFocus(): (part?: string) => void {
  const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  const injector = inject(Injector);
  return (part) => {
    const place = (): HTMLElement | null => (part ? element.querySelector(part) : element);
    afterNextRender({ read: () => place()?.focus() }, { injector });
  };
}
