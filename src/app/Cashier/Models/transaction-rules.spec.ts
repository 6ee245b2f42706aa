import { isCancellable, isConfirmable } from './transaction-rules';

type Row = [
  type: number,
  state: number,
  method: number,
  isConfirmed: boolean,
  buttons: string,
  why: string,
];

describe('A player', () => {
  it.each<Row>([
    [1, 1, 10, false, 'cancel', 'takes back a deposit that is pending'],
    [1, 1, 8, false, '', 'can’t call back money that is on its way by Ria'],
    [1, 1, 9, false, '', 'nor by MoneyGram'],
    [1, 1, 15, false, '', 'nor from a bank'],
    [1, 1, 26, false, '', 'nor by a money order'],
    [1, 6, 9, false, 'cancel', 'but may before it was sent'],
    [1, 2, 10, false, '', 'leaves alone what was approved'],
    [1, 7, 10, false, '', 'and what is being worked on'],
    [2, 6, 10, false, 'confirm cancel', 'confirms a payout or takes it back'],
    [2, 1, 10, false, 'confirm', 'confirms a pending one'],
    [2, 6, 10, true, 'cancel', 'confirms it once'],
    [2, 7, 10, false, '', 'waits for one that is being paid'],
    [7, 1, 10, false, '', 'has no code for a payout of another house'],
    [8, 6, 10, false, 'cancel', 'takes back free play that was asked for'],
  ])(
    '(type %i, state %i, method %i, confirmed: %s: "%s") %s',
    (IdTransactionType, IdTransStatus, IdPaymentMethod, PayOutConfirmedByPlayer, buttons) => {
      const row = { IdTransactionType, IdTransStatus, IdPaymentMethod, PayOutConfirmedByPlayer };
      const offered = [isConfirmable(row) && 'confirm', isCancellable(row) && 'cancel'];
      expect(offered.filter(Boolean).join(' ')).toBe(buttons);
    },
  );
});
