/** How far a copy of a picked price flies to the side, by its column. */
const aside = [300, 80, -10] as const;
export type Column = 0 | 1 | 2;

/** Lets a copy of the price fly to the top of the screen, to the slip. */
export function flyAway(price: HTMLElement, column: Column): void {
  if (matchMedia('(prefers-reduced-motion: reduce)').matches) return;
  const { left, top, width, height } = price.getBoundingClientRect();
  const copy = price.cloneNode(true) as HTMLElement;
  copy.ariaHidden = 'true';
  copy.tabIndex = -1;
  copy.classList.add('in-flight');
  Object.assign(copy.style, {
    left: `${left}px`,
    top: `${top}px`,
    width: `${width}px`,
    height: `${height}px`,
  });
  document.body.append(copy);
  const flight = copy.animate(
    [{}, { transform: `translate(${aside[column]}px, -800px) rotateY(180deg)` }],
    { duration: 800, easing: 'ease-in' },
  );
  flight.onfinish = () => copy.remove();
}
