/*
 * Checks the text for each kind of amount, including half cents, which round away from zero, and
 * missing ones.
 */
import { AmountPipe } from './amount.pipe';

describe('AmountPipe', () => {
  it.each([
    [1234.5, '1,234.50'],
    [0, '0.00'],
    [1.005, '1.01'],
    [-2.675, '-2.68'],
    [1_048_576, '1,048,576.00'],
    [undefined, ''],
    [null, ''],
    [Number.NaN, ''],
  ])('shows %s as "%s"', (amount, text) => {
    expect(new AmountPipe().transform(amount)).toBe(text);
  });
});
