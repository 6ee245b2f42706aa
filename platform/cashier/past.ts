/*
 * Gives an account a history of payments before its player arrives. `payBefore` walks the weeks
 * from the oldest to the newest, enters each row at its computed time and then brings it to the
 * state the row names. The balances are read first and written back last, so the history leaves
 * them as they were. One card deposit also gets a conversation in its notes.
 */
import {
  EnumPaymentMethodTolo as Method,
  EnumTransactionType as Type,
  TlIdCurrencyEnum as Currency,
} from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus as State } from '../../src/app/Cashier/Models/transactions.ts';
import type { Account } from '../accounts.ts';
import { enter, sendCode, settle } from './desk.ts';
import type { Books, Transaction } from './transaction.ts';

/**
 * `daysAgo` counts back from the end of the row's own week and may be a fraction. A row without a
 * currency is in US dollars.
 */
type Row = readonly [
  daysAgo: number,
  type: Type,
  method: number,
  amount: number,
  state: number,
  currency?: number,
];

/**
 * Seven usual weeks of 3 rows and the last week of 19 make 40 payments.
 */
const weeks = 8;

/**
 * The last week has every type and every state. Nobody has paid by a method today that a player can choose:
 * the limits of the day are theirs alone, and so is the one payout of a method that may be open.
 */
const lastWeek: readonly Row[] = [
  [6.6, Type.Deposit, Method.CreditCard, 250, State.Approved],
  [6.2, Type.FreePlay, Method.OtherDeposit, 25, State.Approved],
  [5.8, Type.Deposit, Method.MoneyGram, 75, State.Rejected],
  [5.4, Type.Deposit, Method.Ria, 120, State.Pending],
  [5.1, Type.AffiliatePayout, Method.InHouseTransfer, 60, State.Approved],
  [4.7, Type.Deposit, Method.BankDepositSafetyPay, 80, State.Pending],
  [4.3, Type.Payout, Method.WesternUnion, 400, State.InProcess],
  [3.9, Type.Deposit, Method.MoneyOrder, 100, State.Pending],
  [3.5, Type.Deposit, Method.JustPay, 400, State.Approved, Currency.Pen],
  [3.2, Type.Deposit, Method.JustPay, 240, State.Pending, Currency.Pen],
  [2.9, Type.ExtPayout, Method.Pickup, 90, State.Approved],
  [2.6, Type.Deposit, Method.PayPal, 50, State.Expired],
  [2.4, Type.Deposit, Method.Zelle, 150, State.Requested],
  [2.1, Type.Deposit, Method.AstroPayCard, 40, State.Cancelled],
  [1.9, Type.Deposit, Method.MoneyGram, 90, State.Requested],
  [1.7, Type.Deposit, Method.Directa24, 1200, State.Approved, Currency.Mxn],
  [1.5, Type.Deposit, Method.MercadoPago, 90_000, State.Pending, Currency.Ars],
  [1.2, Type.Deposit, Method.Skrill, 100, State.Approved],
  [0.1, Type.Payout, Method.MoneyOrder, 150, State.Requested],
];

/** What the weeks before it had, each. */
const usualWeek: readonly Row[] = [
  [6.4, Type.Deposit, Method.CreditCard, 200, State.Approved],
  [3.2, Type.Payout, Method.Skrill, 120, State.Approved],
  [1.3, Type.Deposit, Method.Skrill, 50, State.Rejected],
];

/** Eight weeks of payments, which end in the balance that the account has. */
export function payBefore(books: Books, account: Account, now: Date): void {
  // Taken before the loop, because entering and settling work on this same account.
  const { balance, freePlay } = account;
  // Oldest first, and the rows of a week also run from old to new. The player's report merely
  // reverses the stored order without sorting, so rows entered out of time would be listed out of
  // time.
  for (let weeksAgo = weeks - 1; weeksAgo >= 0; weeksAgo--) {
    // Week 0 is falsy and selects `lastWeek`; each higher number selects `usualWeek`.
    for (const [days, type, method, amount, state, currency = Currency.Usd] of weeksAgo
      ? usualWeek
      : lastWeek) {
      // With 3.2 days and `weeksAgo` 2 the payment lies 3.2 + 14 = 17.2 days back.
      const at = new Date(+now - (days + weeksAgo * 7) * 86_400_000);
      const wish = { site: 101, type, method, currency, amount };
      const transaction = enter(books, account, wish, at);
      // A requested payout goes through `sendCode`, as the player can confirm it only with a code.
      // Other open states are just written. Finished ones go through `settle`, dated eight minutes
      // after the payment.
      if (type === Type.Payout && state === State.Requested) sendCode(books, account, transaction);
      else if (state === State.Requested || state === State.Pending || state === State.InProcess)
        transaction.state = state;
      else settle(books, transaction, state, new Date(+at + 8 * 60_000));
      // `usualWeek` has a card deposit too, so the week is tested as well; otherwise the same talk
      // would appear under all eight.
      if (method === Method.CreditCard && !weeksAgo) talk(account, transaction);
    }
  }
  Object.assign(account, { balance, freePlay });
}

/**
 * Adds to the transaction's own `notes` array, which the notes operation later returns as it is,
 * deleted entries included.
 */
function talk({ name }: Account, { notes, at }: Transaction): void {
  // Counts from the payment's time, so the notes at 11, 20 and 24 minutes all follow its
  // settlement at 8.
  const later = (minutes: number): string => new Date(+at + minutes * 60_000).toISOString();
  const own = { Author: name, ByCustomerService: false, IdUser: 0, IsActive: true };
  const service = { Author: 'desk', ByCustomerService: true, IdUser: 12, IsActive: true };
  notes.push(
    {
      ...own,
      Note: 'Sent from my own card, the receipt is in your mail.',
      IsDeleted: false,
      NoteDateTime: later(11),
    },
    { ...service, Note: 'Which card was it?', IsDeleted: true, NoteDateTime: later(20) },
    {
      ...service,
      Note: 'Thank you, we have it. Your balance is up to date.',
      IsDeleted: false,
      NoteDateTime: later(24),
    },
  );
}
