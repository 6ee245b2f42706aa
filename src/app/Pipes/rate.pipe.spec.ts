/*
 * Pins how a rate is written: at least two decimals, grouped thousands, nothing for undefined.
 */
import { RatePipe } from './rate.pipe';

it.each([
  [1, '1.00'],
  [0.058, '0.058'],
  [1 / 64_000, '0.000015625'],
  [1234.5, '1,234.50'],
  [undefined, ''],
])('a rate of %s reads "%s"', (rate, text) => {
  expect(new RatePipe().transform(rate)).toBe(text);
});
