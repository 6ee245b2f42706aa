import { listOutcome, postedListOutcome, wagerOutcome } from './wager-outcome';

const wager = { WagerType: 0, CompiledLineDetailsList: [] };
const booked = { CompiledDetailsList: [{ ...wager, TicketNumber: '7' }] };

it.each([
  [{ ErrorMsgKey: '', CompiledDetailsList: [wager] }, 'accepted'],
  [{ ErrorMsgKey: '' }, 'unknown'],
  [booked, 'accepted'],
  [{ ErrorMsg: 'Thank you.', ...booked }, 'accepted'],
  [{ ErrorMsg: 'Wager limit', CompiledDetailsList: [{ ...wager, TicketNumber: '0' }] }, 'refused'],
  [{ CompiledDetailsList: [wager] }, 'unknown'],
  [{ ErrorMsgKey: '', ErrorMsg: 'Wager limit', CompiledDetailsList: [wager] }, 'refused'],
  [{ ErrorMsgKey: 'GAMELINECHANGE', LineChanged: true }, 'changed'],
  [{ ErrorMsgKey: '', LineChanged: true }, 'changed'],
  [{ LineChanged: true }, 'changed'],
  [{ ErrorMsgKey: 'TL-7-6' }, 'refused'],
  [{ ErrorMsg: 'Invalid Security validation.' }, 'refused'],
  [{}, 'unknown'],
  [null, 'unknown'],
  [undefined, 'unknown'],
] as const)('takes the answer %o to a booking as %s', (answer, outcome) => {
  expect(wagerOutcome(answer)).toBe(outcome);
});

it.each([
  [{ CompileResultModel: { Details: [{}] }, CompileResultLineChanged: null }, 'accepted'],
  [{ OffBoardCompiledDetailsList: [wager] }, 'accepted'],
  [{ CompileResultModel: {} }, 'unknown'],
  [{ CompileResultLineChanged: { ErrorMsgKey: 'GAMELINECHANGE' } }, 'changed'],
  [{ CompileResultLineChanged: { ErrorMsgKey: 'LIMIT' } }, 'refused'],
  [{ ErrorMsg: 'Invalid amount' }, 'refused'],
  [{ ErrorMsg: 'Thank you.', CompileResultModel: { Details: [booked] } }, 'accepted'],
  [
    {
      ErrorMsg: 'Thank you.',
      CompileResultModel: { Details: [booked] },
      CompileResultLineChanged: { ErrorMsgKey: 'GAMELINECHANGE' },
    },
    'changed',
  ],
  [{ ErrorMsgKey: 'TL-7-6' }, 'refused'],
  [{}, 'unknown'],
  [null, 'unknown'],
] as const)('takes the answer %o to the straights of a slip as %s', (answer, outcome) => {
  expect(listOutcome(answer)).toBe(outcome);
});

it.each([
  [{ ErrorMsg: '', Details: [{}] }, 'accepted'],
  [{ ErrorMsg: '', Details: [] }, 'unknown'],
  [{ ErrorMsgKey: '', ErrorMsg: 'Wager limit' }, 'refused'],
  [{ ErrorMsg: 'Thank you.', Details: [booked] }, 'accepted'],
  [{}, 'unknown'],
] as const)('takes the answer %o to a list compiled anew as %s', (answer, outcome) => {
  expect(postedListOutcome(answer)).toBe(outcome);
});
