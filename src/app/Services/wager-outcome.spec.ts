import { listOutcome, wagerOutcome } from './wager-outcome';

it.each([
  [{ ErrorMsgKey: '' }, 'accepted'],
  [{ ErrorMsgKey: 'GAMELINECHANGE', LineChanged: true }, 'changed'],
  [{ ErrorMsgKey: '', LineChanged: true }, 'changed'],
  [{ ErrorMsgKey: 'TL-7-6' }, 'refused'],
  [{}, 'unknown'],
  [null, 'unknown'],
  [undefined, 'unknown'],
] as const)('takes the answer %o to a booking as %s', (answer, outcome) => {
  expect(wagerOutcome(answer)).toBe(outcome);
});

it.each([
  [{}, 'accepted'],
  [{ ErrorMsg: '', CompileResultLineChanged: null }, 'accepted'],
  [{ CompileResultLineChanged: { ErrorMsgKey: 'GAMELINECHANGE' } }, 'changed'],
  [{ ErrorMsg: 'Invalid amount' }, 'refused'],
  [null, 'unknown'],
] as const)('takes the answer %o to a list of straights as %s', (answer, outcome) => {
  expect(listOutcome(answer)).toBe(outcome);
});
