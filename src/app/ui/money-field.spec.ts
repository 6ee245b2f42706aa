import { amountIn } from './money-field';

it('takes every point for that of the decimals, where there may be three', () => {
  const texts = ['500.125', '1,110', '12,5'];
  expect(texts.map((text) => amountIn(text, 3))).toEqual([500.125, 1110, 12.5]);
});

it.each([
  ['', undefined],
  ['12', 12],
  ['12.', 12],
  ['.5', 0.5],
  ['1,110', 1110],
  ['1,110.50', 1110.5],
  // Keypads of other languages have a comma for the decimals.
  ['12,5', 12.5],
  ['1,110,50', 1110.5],
  ['1.110,50', 1110.5],
  ['1.110', 1110],
  ['0.125', 0.125],
  ['1.110.50', undefined],
])('reads %j', (text, amount) => {
  expect(amountIn(text)).toBe(amount);
});
