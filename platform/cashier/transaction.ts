import { EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus as State } from '../../src/app/Cashier/Models/transactions.ts';
import type { Account } from '../accounts.ts';
import type { StoredCard } from './wallet.ts';

export interface Transaction {
  readonly id: number;
  /** What the outside payment page knows it by. */
  readonly reference: string;
  readonly player: string;
  readonly site: number;
  readonly at: Date;
  readonly type: EnumTransactionType;
  readonly method: number;
  readonly currency: number;
  readonly amount: number;
  /** In US dollars. */
  readonly worth: number;
  /** The offer that the player chose with it. */
  readonly offer?: string;
  state: number;
  /** What confirms a payout; gone when it was confirmed. */
  code?: string;
}

export interface CashierSession {
  readonly account: Account;
  readonly site: number;
}

/** The cashier's server: its sessions by their tokens, and everything that was paid or is to be. */
export interface Cashier {
  readonly sessions: Map<string, CashierSession>;
  readonly transactions: Transaction[];
  readonly cards: StoredCard[];
  /** Who takes the players' cards. */
  cardProcessor: number;
  /** Whoever was sent to the card processor's own page, by what its link names them. */
  readonly guests: Map<string, CashierSession>;
}

const failures: readonly number[] = [State.Rejected, State.Cancelled, State.Expired];

export const hasFailed = ({ state }: Transaction): boolean => failures.includes(state);
export const isOpen = (one: Transaction): boolean =>
  one.state !== State.Approved && !hasFailed(one);
export const isPayout = ({ type }: Pick<Transaction, 'type'>): boolean =>
  type === EnumTransactionType.Payout;
