import { TransactionStatus as State } from '../../src/app/Cashier/Models/transactions.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import type { Account } from '../accounts.ts';
import { Refusal } from '../operation.ts';
import { available, move } from '../sportsbook/ledger.ts';
import type { World } from '../world.ts';
import { brokenLimit } from './limits.ts';
import { currencyOf, nameOf } from './methods.ts';
import { hasFailed, isOpen, isPayout, type Transaction } from './transaction.ts';

type Request = Pick<Transaction, 'site' | 'type' | 'method' | 'currency' | 'amount' | 'offer'>;

/** Why nothing was booked: a limit by its code, a payout that is still open, or too little money. */
export type Outcome = Transaction | { readonly limit: string } | 'busy' | 'no funds';

/** Books what a player wants to pay. A deposit waits for the money; a payout takes it at once. */
export function request(world: World, account: Account, wish: Request): Outcome {
  const { transactions } = world.cashier;
  const own = transactions.filter(({ player }) => player === account.name);
  const worth = cents(wish.amount / (currencyOf(wish.currency)?.rate ?? 1));
  const at = new Date();
  const limit = brokenLimit({ ...wish, worth }, own, at);
  if (limit) return { limit };
  if (isPayout(wish)) {
    const isSame = (one: Transaction): boolean => isPayout(one) && one.method === wish.method;
    if (own.some((one) => isSame(one) && isOpen(one))) return 'busy';
    if (worth > available(account)) return 'no funds';
  }
  const transaction: Transaction = {
    ...wish,
    id: 5_120_964 + transactions.length,
    reference: crypto.randomUUID(),
    player: account.name,
    at,
    worth,
    state: isPayout(wish) ? State.Requested : State.Pending,
  };
  transactions.push(transaction);
  if (isPayout(wish)) {
    move(account, `${nameOf(wish.method).toUpperCase()} PAYOUT`, -worth);
    sendCode(world, account, transaction);
  }
  return transaction;
}

/** Each code replaces the one before it. */
export function sendCode({ mails }: World, { details }: Account, transaction: Transaction): void {
  transaction.code = String(10_000 + ((transaction.id * 7 + mails.length * 1031) % 90_000));
  mails.push({
    at: new Date().toISOString(),
    to: details.Email ?? '',
    subject: 'Confirm your payout',
    text: `${transaction.code} confirms payout ${transaction.id}.`,
  });
}

/** The end of a transaction: an approved deposit raises the balance, a failed payout gives back. */
export function settle(world: World, transaction: Transaction, state: number): void {
  if (!isOpen(transaction)) throw new Refusal(409, 'it has ended');
  const account = world.accounts.find(({ name }) => name === transaction.player);
  if (!account) throw new Refusal(404, 'no such account');
  transaction.state = state;
  const name = nameOf(transaction.method).toUpperCase();
  if (isPayout(transaction)) {
    if (hasFailed(transaction)) move(account, `${name} PAYOUT RETURNED`, transaction.worth);
  } else if (state === State.Approved) move(account, `${name} DEPOSIT`, transaction.worth);
}
