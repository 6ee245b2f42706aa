import { payoutFactor } from './line-style.ts';
import { americanWin, otherAmount, otherAmountRiskUp } from './straight.ts';

it.each([
  [-110, 100, 90.9090909090909],
  [110, 100, 110],
  [-150, 100, 66.66666666666667],
  [0, 100, 0],
])('at American odds %i an amount of %i gives %d', (odds, amount, win) => {
  expect(americanWin(odds, amount)).toBeCloseTo(win, 12);
});

const risk = true;
const win = false;
it.each([
  { odds: -110, amount: 100, gives: risk, cut: 90, near: 91, exact: 90.9090909090909 },
  { odds: -110, amount: 25, gives: risk, cut: 22, near: 23, exact: 22.7272727272727 },
  { odds: -110, amount: 330, gives: risk, cut: 300, near: 300, exact: 300 },
  { odds: 150, amount: 100, gives: risk, cut: 150, near: 150, exact: 150 },
  { odds: -110, amount: 100, gives: win, cut: 110, near: 110, up: 110, exact: 110 },
  { odds: -110, amount: 75, gives: win, cut: 83, near: 83, up: 83, exact: 82.5 },
  { odds: 150, amount: 100, gives: win, cut: 67, near: 67, up: 67, exact: 66.6666666666667 },
  {
    odds: -110,
    amount: 100,
    gives: win,
    cut: 111,
    near: 111,
    up: 112,
    exact: 111.1111111111111,
    style: 'D',
  },
  { odds: -110, amount: undefined, gives: risk, cut: 0, near: 0, exact: 0 },
])('rounds by the book: $odds, $amount', ({ odds, amount, gives, cut, near, up, exact, style }) => {
  const given = [odds, amount, style ?? 'E', [], gives] as const;
  expect(otherAmount(...given)).toBe(cut);
  expect(otherAmount(...given, true)).toBe(near);
  expect(otherAmount(...given, true, true)).toBeCloseTo(exact, 12);
  expect(otherAmountRiskUp(...given)).toBe(up ?? cut);
  expect(otherAmountRiskUp(...given, true, true)).toBe(near);
});

it('quotes every whole amount as exact fractions do', () => {
  const favourites = [-1000, -350, -300, -145, -120, -115, -110, -105, -101];
  const prices = [...favourites, 100, 105, 110, 125, 130, 145, 150, 333, 900];
  for (const odds of prices) {
    // The profit on a stake of 1 as a fraction; in the decimal style that of the price as it reads.
    const american = odds > 0 ? [BigInt(odds), 100n] : [100n, BigInt(-odds)];
    const decimal = [BigInt(Math.round(payoutFactor(odds, 'D', []) * 100)) - 100n, 100n];
    for (const [style, [top = 0n, bottom = 1n]] of [
      ['E', american],
      ['D', decimal],
    ] as const) {
      for (let amount = 1; amount <= 2000; amount++) {
        const [won, needed] = [BigInt(amount) * top, BigInt(amount) * bottom];
        const quoted = [
          otherAmount(odds, amount, style, [], risk),
          otherAmount(odds, amount, style, [], win),
          otherAmountRiskUp(odds, amount, style, [], win),
        ];
        const right = [won / bottom, (2n * needed + top) / (2n * top), (needed + top - 1n) / top];
        if (quoted.some((value, at) => value !== Number(right[at]))) {
          expect.fail(`${style} ${odds}, ${amount}: ${quoted.join()} instead of ${right.join()}`);
        }
      }
    }
  }
});

it.each([
  ['E', 0],
  ['D', 0],
  ['H', 0],
  ['I', 0],
  ['M', 0],
  ['F', 0],
  ['C', -110],
  [undefined, -110],
])('quotes nothing in style %s at odds of %i', (style, odds) => {
  expect(otherAmount(odds, 100, style, [], risk)).toBeUndefined();
  expect(otherAmount(odds, 100, style, [], win, true, true)).toBeUndefined();
  expect(otherAmountRiskUp(odds, 100, style, [], win)).toBeUndefined();
});
