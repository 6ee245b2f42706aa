import { Play } from '../models/wager-compile.ts';
import { allCombinations, combinationsOf } from './combinations.ts';
import { hasAsianHandicap } from './lines.ts';
import { actionReverse, reverseTotal, winReverse } from './reverse.ts';
import { parlaysWin, roundRobinTotal } from './round-robin.ts';

it('combines lines in their order', () => {
  const join = (size: number): string =>
    combinationsOf([...'abcd'], size)
      .map((c) => c.join(''))
      .join();
  expect([0, 1, 2, 3, 4, 5].map(join)).toEqual([
    '',
    'a,b,c,d',
    'ab,ac,ad,bc,bd,cd',
    'abc,abd,acd,bcd',
    'abcd',
    '',
  ]);
  expect(allCombinations([1, 2, 3])).toEqual([[1], [2], [3], [1, 2], [1, 3], [2, 3], [1, 2, 3]]);
});

it.each([
  { price: winReverse, odds: [-110, 150], total: [210, 500] },
  { price: winReverse, odds: [-300, 150], total: [450, 500] },
  { price: winReverse, odds: [-500, 100], total: [900, 400] },
  { price: winReverse, odds: [-110, 150, -120], total: [660, 1400] },
  { price: actionReverse, odds: [-110, 150], total: [220, 500] },
  { price: actionReverse, odds: [-300, 150], total: [600, 500] },
  { price: winReverse, odds: [-110, 0], total: undefined },
])('prices a reverse of $odds at $total', ({ price, odds, total }) => {
  expect(reverseTotal(price, odds, 100)).toEqual(total);
});

it.each([
  { odds: [-110, -110, 150], sizes: [2, 3], total: [40, 183] },
  { odds: [-110, -110, -110], sizes: [2], total: [30, 79] },
  { odds: [-110, -110, -110], sizes: [2, 3], total: [40, 139] },
  { odds: [-110, -110, -110], sizes: [], total: [0, 0] },
  { odds: [-110, 0, -110], sizes: [2], total: undefined },
])('prices a round robin of $odds by $sizes at $total', ({ odds, sizes, total }) => {
  const offered = [2, 3].map((Value) => ({ Value, selected: sizes.includes(Value) }));
  expect(roundRobinTotal(odds, offered, 10)).toEqual(total);
});

it('rounds the win of a round robin without binary noise', () => {
  expect(parlaysWin([[100, -110]], 100)).toBe(282);
  // Exactly 13.5, which comes out as 13.499999999999998.
  expect(parlaysWin([[-105, -200]], 7)).toBe(14);
});

it.each([
  ['SOC', Play.Over, '2.25', true],
  ['SOC', Play.HomeSpread, '-0.75', true],
  ['SOC', Play.VisitorSpread, -1.75, true],
  ['SOC', Play.HomeMoneyLine, 0.25, false],
  ['SOC', Play.Over, '2.5', false],
  ['NBA', Play.HomeSpread, '-0.25', false],
])('%s play %i with %s points: Asian handicap %s', (IdSport, play, Points, is) => {
  const plain = { IdSport: 'NFL', Play: Play.Over, Points: '44.5' };
  expect(hasAsianHandicap([plain, { IdSport, Play: play, Points }])).toBe(is);
});
