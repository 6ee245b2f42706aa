// Binary arithmetic lands beside the amount that is meant: at -110 a risk of 330 wins
// 299.99999999999997, and a cut would cost the player a unit.
const settled = (amount: number): number => Number(amount.toFixed(6));

/** Cut towards zero. */
export const cutToWhole = (amount: number): number => Math.trunc(settled(amount));

/** Up to the next whole number. */
export const upToWhole = (amount: number): number => Math.ceil(settled(amount));

/** Halves go up. */
export const nearestWhole = (amount: number): number => Math.round(settled(amount));

/** Halves go to the even neighbour. */
export function nearestEvenWhole(amount: number): number {
  const value = settled(amount);
  const nearest = Math.round(value);
  const isHalf = nearest - value === 0.5;
  return isHalf && nearest % 2 !== 0 ? nearest - 1 : nearest;
}

/** To the cent, halves up: sums of amounts must not drift. */
export const cents = (amount: number): number => nearestWhole(amount * 100) / 100;
