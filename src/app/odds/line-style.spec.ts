/*
 * Checks how American odds turn into a price and a payout factor, first computed, then read from a
 * table. A sweep in exact integer arithmetic backs the hand-picked rows. Expected numbers are
 * compared without tolerance, so they include what binary noise does to a cut.
 */
import type { CLineStyleOdds } from '../models/parlay.ts';
import { cutByPattern, payoutFactor, priceInStyle, tablePrice } from './line-style.ts';

/**
 * Each listed price differs from the computed one, 1.92 against 1.9 in style D, so a result shows
 * which source it came from.
 */
const row: CLineStyleOdds = {
  AmericanOdds: -110,
  Decimal_3: 1.908,
  Decimal_2: 1.92,
  HongKong: 0.93,
  Indo: -1.05,
  Malay: 0.94,
  FractionalValue: 0.95,
};

// The factor follows from the price already shortened: M at +150 reads -0.67, and 1 / 0.67 + 1 is
// cut to 2.49, not 2.5.
it.each([
  ['D', -110, 1.9, 1.9],
  ['B', -110, 1.909, 1.909],
  ['E', -110, -110, 1.9090909090909092],
  ['H', -110, 0.91, 0.91 + 1],
  ['I', -110, -1.1, 1.9],
  ['M', -110, 0.91, 1.91],
  ['D', 150, 2.5, 2.5],
  ['B', 150, 2.5, 2.5],
  ['H', 150, 1.5, 2.5],
  ['I', 150, 1.5, 2.5],
  ['M', 150, -0.67, 2.49],
  ['D', -115, 1.86, 1.86],
  ['B', -115, 1.869, 1.869],
  ['H', -115, 0.87, 1.87],
  ['I', -115, -1.14, 1.87],
  ['D', 130, 2.29, 2.29],
  ['B', 130, 2.3, 2.3],
  ['F', 130, 130, 2.3],
  ['C', 130, 0, 0],
  [undefined, 130, 0, 0],
])('in style %s the American price %i reads %d and pays %d', (style, odds, price, factor) => {
  expect(priceInStyle(odds, style)).toBe(price);
  expect(payoutFactor(odds, style, undefined)).toBe(factor);
});

it('differs from the exact price only where binary noise sits on a cut', () => {
  // Each price as an exact fraction, in units of its last place.
  const styles = [
    { style: 'D', places: 2, gain: 1n },
    { style: 'B', places: 3, gain: 1n },
    { style: 'H', places: 2, gain: 0n },
  ];
  for (const { style, places, gain } of styles) {
    for (let odds = -1000; odds <= 1000; odds += 5) {
      if (Math.abs(odds) < 100) continue;
      const [top, bottom] = odds > 0 ? [BigInt(odds), 100n] : [100n, BigInt(-odds)];
      const units = (top + gain * bottom) * 10n ** BigInt(places);
      const isRounded = style === 'H' && odds < 0;
      // BigInt division drops the remainder, so adding half the divisor first rounds to the
      // nearest unit.
      const whole = Number(isRounded ? (2n * units + bottom) / (2n * bottom) : units / bottom);
      const read = Math.round(priceInStyle(odds, style) * 10 ** places);
      // At +130 in style D, 23000 / 100 leaves no remainder, so both 230 and 229 pass.
      const isOnCut = !isRounded && units % bottom === 0n;
      expect(isOnCut ? [whole, whole - 1] : [whole], `${style} ${odds}`).toContain(read);
    }
  }
});

it.each([
  ['D', 1.92, 1.92],
  ['B', 1.908, 1.908],
  ['H', 0.93, 0.93 + 1],
  ['I', -1.05, 1.95],
  ['M', 0.94, 1.94],
  ['F', 999999, 1.95],
  ['E', 999999, 1.9090909090909092],
])('in style %s takes the last price that the table has for the odds', (style, listed, factor) => {
  // The 9s would show if the first match won; the -115 row, if the odds were ignored.
  const earlier = { ...row, Decimal_2: 9, Decimal_3: 9, HongKong: 9, Indo: 9, Malay: 9 };
  const table = [earlier, row, { ...earlier, AmericanOdds: -115 }];
  expect(tablePrice(-110, style, table)).toBe(listed);
  expect(payoutFactor(-110, style, table)).toBe(factor);
});

// Only zeros after the point count as places, and cuts go towards zero.
it.each([
  [1.15, '{0:0.00}', 1.14],
  [-1.159, '{0:0.00}', -1.15],
  [1.2345, '{0:0.000}', 1.234],
  [1.239, '{0:0}', 1.23],
  [1.29, '{0:0.0#}', 1.2],
  [1.9, '{0:0.#}', 1],
])('cuts %d by the pattern %s to %d', (value, pattern, cut) => {
  expect(cutByPattern(value, pattern)).toBe(cut);
});
