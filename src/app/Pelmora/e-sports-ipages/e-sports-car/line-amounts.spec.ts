import type { RequestESportsBetDto as Line } from '../../../models/esports';
import { calculated, inTurn, recalculated, withAmount } from './line-amounts';

const line = (Value: number, changes: Partial<Line> = {}): Line => ({
  Match: { Id: 1 },
  Market: { Id: 1 },
  Odd: { Id: Value, Value },
  ...changes,
});
const terms = { FreePlay: 50, FreePlayOddsLimit: 400, FreePlayMaxPayout: 500 };
const free = { UseFreePlay: true };

it.each([
  [-110, 'Risk', 100, 100, 91],
  [105, 'Risk', 10, 10, 11],
  [150, 'Win', 100, 67, 100],
  [-110, 'Win', 100, 110, 100],
  // An empty risk leaves the win, and a stake that rounds to nothing is none.
  [150, 'Risk', 0, undefined, undefined],
  [300, 'Win', 1, undefined, 1],
] as const)('at %i a %s of %i makes %s to win %s', (odds, leading, amount, Risk, Win) => {
  const calc = calculated(line(odds, { [leading]: amount }), leading, terms);
  expect([calc.Risk, calc.Win]).toEqual([Risk, Win]);
});

it.each([
  // What is left, the terms besides, the line at +150 with a risk of 100.
  [50, {}, [true, 50, 75, 50]],
  [12.5, {}, [true, 12, 18, 12]],
  [0.99, {}, [false, 100, 150, 0]],
  [50, { FreePlayMaxPayout: 60 }, [true, 50, 60, 50]],
  [50, { FreePlayOddsLimit: 149 }, [false, 100, 150, 0]],
])('stakes whole amounts of %d free play, within %o', (FreePlay, others, expected) => {
  const used = calculated(line(150, { Risk: 100, ...free }), 'Risk', {
    ...terms,
    ...others,
    FreePlay,
  });
  expect([used.UseFreePlay, used.Risk, used.Win, used.AcceptedFreePlayAmount]).toEqual(expected);
});

it('offers each line what the others leave', () => {
  const lines = [150, 120, 110].map((odds) => line(odds, { Risk: 30, ...free }));
  const held = inTurn(lines, terms, (next, left) => calculated(next, 'Risk', left));
  expect(held.map(({ AcceptedFreePlayAmount }) => AcceptedFreePlayAmount)).toEqual([30, 20, 0]);
  // Nothing changes when all of them are worked on again.
  expect(inTurn(held, terms, (next, left) => calculated(next, 'Risk', left))).toEqual(held);
});

it('never turns free play into own money when it is lost by a new price', () => {
  const held = { Risk: 50, Win: 75, AcceptedFreePlayAmount: 50, ...free };
  expect(recalculated(line(450, held), 'Risk', terms)).toMatchObject({
    UseFreePlay: false,
    AcceptedFreePlayAmount: 0,
    Risk: undefined,
  });
});

it('sets the win of favourites and the stake on underdogs', () => {
  const set = [-120, 130, 0].map((odds) => withAmount(line(odds), 50, terms));
  expect(set.map(({ Risk, Win }) => [Risk, Win])).toEqual([
    [60, 50],
    [50, 65],
    [undefined, undefined],
  ]);
});
