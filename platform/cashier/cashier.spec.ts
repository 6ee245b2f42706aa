/*
 * Tests the cashier from sign-in to settled payments: deposits, payouts with their mailed codes,
 * limits, cancelling, and the agreement between report and history. Each test opens its own world
 * and calls the operations directly with the credentials it got by signing in. Money moves at
 * different moments, for a deposit when it is paid and for a payout when it is requested, and many
 * of the checks on the balance rest on this.
 */
import { describe, expect, it } from 'vitest';
import type { ReturnTokenDto } from '../../src/app/models/cashier-session.ts';
import type { SkrillResultDto } from '../../src/app/Cashier/Models/skrill.ts';
import {
  TransactionStatus,
  type TransactionReportDto,
} from '../../src/app/Cashier/Models/transactions.ts';
import { act } from '../control/actions.ts';
import type { Refusal } from '../refusal.ts';
import { cashierOperations } from '../operations/cashier.ts';
import { createWorld } from '../world.ts';

/**
 * Gives midnight in UTC of a day in the past; midnight(0) is the start of today, not the present
 * moment.
 */
const midnight = (daysAgo: number): string =>
  `${new Date(Date.now() - daysAgo * 86_400_000).toISOString().slice(0, 10)}T00:00:00.000Z`;

/** The cashier of a player who has just opened it. */
function open() {
  const world = createWorld();
  const [account] = world.accounts;
  if (!account) throw new Error('no account');
  // The query is separate from the body because some operations, such as resending a code, take
  // the transaction's number from it.
  const ask = <R>(operation: string, body: object, credentials?: string, query = {}): R => {
    const call = { world, origin: 'http://localhost', query, body, credentials };
    return cashierOperations[`Player/${operation}`]?.answer(call) as R;
  };
  const login = { Player: account.name, Password: account.password, IdSite: '101' };
  const { Token } = ask<ReturnTokenDto>('GetSessionToken', login);
  const credentials = `${account.name}:${Token}`;
  const pay = (Amount: string) => ask<SkrillResultDto>('SkrillDeposit', { Amount }, credentials);
  const withdraw = (Amount: string) =>
    ask<SkrillResultDto>('SkrillPayoutRequest', { Amount }, credentials);
  return { world, account, ask, credentials, pay, withdraw };
}

describe('The cashier', () => {
  it('adds a deposit to the balance when it is paid, and only once', () => {
    const { world, account, pay } = open();
    const before = account.balance;
    const { Status, Url = '' } = pay('250');
    expect([Status, account.balance]).toEqual(['1', before]);
    // The payment page's address carries the reference, which is all that the provider needs to
    // name the payment.
    const reference = new URL(Url).searchParams.get('reference');
    // Plays the provider's part, so it sends no player credentials.
    const settle = (state: number) =>
      cashierOperations['Provider/Settle']?.answer({
        world,
        origin: 'http://localhost',
        query: {},
        body: { reference, state },
      }) as string;
    // The first call settles the deposit. The later two, one of them with another state, must get
    // the same answer and change nothing.
    for (const state of [2, 3, 2]) {
      const payment = settle(state).split('payment=')[1] ?? '';
      expect(atob(payment)).toMatch(/^\d+:2:250:USD:Marcos Delgado:10:101$/);
    }
    // State 2 was sent twice, yet 250 is added once.
    expect(account.balance).toBe(before + 250);
    expect(account.movements.at(-1)).toMatchObject({ title: 'SKRILL DEPOSIT', amount: 250 });
  });

  it('holds each payment against the limits', () => {
    const { pay, withdraw } = open();
    // Zero and text are no amounts, and 19.99 and 2500.01 lie just outside the bounds. After two
    // deposits of 2500 even 20 is refused, though it is not too small by itself.
    const deposits = ['0', 'ten', '19.99', '2500.01', '2500', '2500', '20'].map(pay);
    expect(deposits.map(({ Status }) => Status)).toEqual([
      'ErrorL1',
      'ErrorL1',
      'ErrorLDefault_Min',
      'ErrorLDefault_Max',
      '1',
      '1',
      'ErrorL2',
    ]);
    expect(withdraw('2000.01')).toEqual({ StatusCode: -8, Message: 'ErrorLDefault_Max' });
  });

  it('takes a payout at once, waits for its code, and gives back one that failed', () => {
    const { world, account, ask, credentials, withdraw } = open();
    const before = account.balance;
    // 1500 is below the payout limit of 2000, so this refusal has another cause and carries no
    // message.
    expect(withdraw('1500')).toEqual({ StatusCode: -11 });
    const { IdTransaction: id = 0 } = withdraw('150');
    expect(account.balance).toBe(before - 150);
    // While the first payout is open, a second one is refused.
    expect(withdraw('150')).toEqual({ StatusCode: -9 });

    const confirm = (ConfirmCode = '') =>
      ask<string>('ConfirmPayoutTransaction', { Id: id, ConfirmCode }, credentials);
    // Reads the first run of digits in the latest mail, so its result changes when another code is
    // sent.
    const sentCode = () => /\d+/.exec(world.mails.at(-1)?.text ?? '')?.[0];
    // Must be read before the resend, or the old code could no longer be tried.
    const first = sentCode();
    ask('ResendConfirmationCode', {}, credentials, { IdTransaction: String(id) });
    // The resend makes the first code void. The calls run in order, so the wrong try comes first
    // and must not block the right one.
    expect([confirm(first), confirm(sentCode())]).toEqual(['-2', '1']);

    act(world, 'settle', { id, state: TransactionStatus.Rejected });
    expect(account.balance).toBe(before);
    // A second rejection throws; otherwise the 150 could be given back twice.
    expect(() => act(world, 'settle', { id, state: TransactionStatus.Rejected })).toThrow();
  });

  it('tells the same past in the report and in the history', () => {
    const { account, ask, credentials } = open();
    const report = (from: number, to: number) =>
      ask<TransactionReportDto[]>(
        'GetTransactionReport',
        { DateStart: midnight(from), DateEnd: midnight(to), IdPaymentMethod: 0 },
        credentials,
      );
    const rows = report(60, 0);
    const approved = rows.filter(
      ({ IdTransStatus }) => IdTransStatus === TransactionStatus.Approved,
    );
    for (const { ConfirmedFundsTransaction, CreatedTransaction, ...row } of approved) {
      // Movements are in the account's own currency, so the amount is converted by the row's rate
      // first.
      const worth = (row.Amount ?? 0) * (row.ExchangeRate ?? 0);
      // Payouts are negative in the history, hence the absolute amount. Either time may fit, since
      // a deposit moves money when confirmed and a payout when created.
      const told = account.movements.find(
        ({ at, amount }) =>
          Math.abs(amount) === worth &&
          [ConfirmedFundsTransaction, CreatedTransaction].includes(at.toISOString()),
      );
      expect(told, `${row.IdTransaction}`).toBeDefined();
    }
    const lastWeek = report(7, 0);
    // The default sort compares as text, which is right here because the values have one digit.
    const kinds = (name: 'IdTransactionType' | 'IdTransStatus') =>
      [...new Set(lastWeek.map((row) => row[name]))].sort();
    expect(kinds('IdTransactionType')).toEqual([1, 2, 7, 8, 9]);
    expect(kinds('IdTransStatus')).toEqual([1, 2, 3, 4, 5, 6, 7]);

    // The last day counts whole: two halves make the eight weeks.
    const halves = [...report(9, 0), ...report(60, 10)];
    // Equality also proves the order, newest days first, and that no row is lost or doubled where
    // the two ranges meet.
    expect(halves).toEqual(rows);
    // Keeps the comparisons above from passing on an empty or nearly empty report.
    expect(rows.length).toBeGreaterThan(30);
  });

  it('gives back a payout that its player cancels, and takes no code for it', () => {
    const { world, account, ask, credentials, pay, withdraw } = open();
    const before = account.balance;
    const cancel = (id = 0) => ask<string>('CancelTransaction', { Id: id }, credentials);
    const { IdTransaction: payout = 0 } = withdraw('150');
    const code = /\d+/.exec(world.mails.at(-1)?.text ?? '')?.[0];
    // Evaluated from left to right: the first cancel works, the second finds nothing to cancel,
    // and the balance is read after both.
    expect([cancel(payout), cancel(payout), account.balance]).toEqual(['1', '0', before]);
    const confirm = () =>
      ask('ConfirmPayoutTransaction', { Id: payout, ConfirmCode: code }, credentials);
    // The code was the right one, so only the cancelled payout can be the reason to throw.
    expect(confirm).toThrow();
    // An unpaid deposit never reached the balance, so cancelling it gives nothing back.
    expect([cancel(pay('50').IdTransaction), account.balance]).toEqual(['1', before]);
    const strangers = world.cashier.transactions.find(({ player }) => player !== account.name);
    expect(() => cancel(strangers?.id)).toThrow();
  });

  it('knows nobody without a session', () => {
    const { ask, account } = open();
    const refused = expect.objectContaining<Partial<Refusal>>({ status: 401 }) as Refusal;
    // No credentials, an empty token and a made-up token all have to end in the same 401.
    for (const credentials of [undefined, `${account.name}:`, `${account.name}:guess`]) {
      expect(() => ask('SkrillDeposit', { Amount: '50' }, credentials)).toThrow(refused);
    }
    const wrong = { Player: account.name, Password: 'guess', IdSite: '101' };
    // A wrong password is an ordinary answer, not a thrown refusal.
    expect(ask('GetSessionToken', wrong)).toEqual({ Status: false });
  });
});
