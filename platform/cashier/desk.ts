import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus as State } from '../../src/app/Cashier/Models/transactions.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import type { Account } from '../accounts.ts';
import { Refusal } from '../refusal.ts';
import { available, giveFreePlay, move } from '../sportsbook/ledger.ts';
import { brokenLimit } from './limits.ts';
import { currencyOf, nameOf } from './methods.ts';
import { type Books, hasFailed, isOpen, isPayout, type Transaction } from './transaction.ts';

type Request = Pick<Transaction, 'site' | 'type' | 'method' | 'currency' | 'amount' | 'offer'>;

/** Why nothing was booked: a limit by its code, a payout that is still open, or too little money. */
export type Outcome = Transaction | { readonly limit: string } | 'busy' | 'no funds';

/** Books what a player wants to pay. A payout leaves only with the code that is sent to them. */
export function request(books: Books, account: Account, wish: Request): Outcome {
  const own = books.cashier.transactions.filter(({ player }) => player === account.name);
  const worth = worthOf(wish);
  const at = new Date();
  const limit = brokenLimit({ ...wish, worth }, own, at);
  if (limit) return { limit };
  if (isPayout(wish)) {
    const isSame = (one: Transaction): boolean => isPayout(one) && one.method === wish.method;
    // A bank takes the next transfer before the last one has arrived.
    const waits = wish.method !== EnumPaymentMethodTolo.Cash;
    if (waits && own.some((one) => isSame(one) && isOpen(one))) return 'busy';
    if (worth > available(account)) return 'no funds';
  }
  const transaction = enter(books, account, wish, at);
  // Mobile payments have a code of their own.
  const hasCode = isPayout(wish) && wish.method !== EnumPaymentMethodTolo.MobilePayment;
  if (hasCode) sendCode(books, account, transaction);
  return transaction;
}

/** A deposit waits for the money; a payout takes it at once. */
export function enter(
  { cashier: { transactions } }: Books,
  account: Account,
  wish: Request,
  at: Date,
): Transaction {
  const transaction: Transaction = {
    ...wish,
    id: 5_120_902 + transactions.length,
    reference: crypto.randomUUID(),
    player: account.name,
    at,
    worth: worthOf(wish),
    notes: [],
    state: isPayout(wish) ? State.Requested : State.Pending,
  };
  transactions.push(transaction);
  if (isPayout(wish)) move(account, titleOf(transaction), -transaction.worth, at);
  return transaction;
}

const worthOf = ({ amount, currency }: Pick<Transaction, 'amount' | 'currency'>): number =>
  cents(amount / (currencyOf(currency)?.rate ?? 1));

/** As the player's history names it. */
export function titleOf({ type, method }: Transaction): string {
  if (type === EnumTransactionType.FreePlay) return 'FREE PLAY';
  return `${nameOf(method).toUpperCase()} ${isPayout({ type }) ? 'PAYOUT' : 'DEPOSIT'}`;
}

/** Each code replaces the one before it. */
export function sendCode({ mails }: Books, { details }: Account, transaction: Transaction): void {
  transaction.code = String(10_000 + ((transaction.id * 7 + mails.length * 1031) % 90_000));
  mails.push({
    at: new Date().toISOString(),
    to: details.Email ?? '',
    subject: 'Confirm your payout',
    text: `${transaction.code} confirms payout ${transaction.id}.`,
  });
}

/** The end of a transaction: an approved deposit raises the balance, a failed payout gives back. */
export function settle(
  { accounts }: Books,
  transaction: Transaction,
  state: number,
  at = new Date(),
): void {
  if (!isOpen(transaction)) throw new Refusal(409, 'it has ended');
  const account = accounts.find(({ name }) => name === transaction.player);
  if (!account) throw new Refusal(404, 'no such account');
  transaction.state = state;
  const isApproved = state === State.Approved;
  if (isApproved) transaction.approved = at;
  const { type, worth } = transaction;
  const title = titleOf(transaction);
  if (isPayout(transaction)) {
    if (hasFailed(transaction)) move(account, `${title} RETURNED`, worth, at);
  } else if (isApproved) {
    if (type === EnumTransactionType.FreePlay) giveFreePlay(account, title, worth, at);
    else move(account, title, worth, at);
  }
}
