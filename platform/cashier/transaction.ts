import { EnumTransactionType as Type } from '../../src/app/Cashier/Models/ids.ts';
import type { BankAccountModel } from '../../src/app/Cashier/Models/just-pay.ts';
import type { NoteDto } from '../../src/app/Cashier/Models/notes.ts';
import { TransactionStatus as State } from '../../src/app/Cashier/Models/transactions.ts';
import type { Account } from '../accounts.ts';
import type { Mail } from '../mail.ts';
import type { Card } from './bank.ts';
import type { Sight } from './sights.ts';
import type { Owned, SavedAccount } from './saved-accounts.ts';
import type { StoredCard } from './wallet.ts';

export interface Transaction {
  readonly id: number;
  /** What the outside payment page knows it by. */
  readonly reference: string;
  readonly player: string;
  readonly site: number;
  readonly at: Date;
  readonly type: Type;
  readonly method: number;
  readonly currency: number;
  readonly amount: number;
  /** In US dollars. */
  readonly worth: number;
  /** The offer that the player chose with it. */
  readonly offer?: string;
  readonly notes: NoteDto[];
  state: number;
  /** When it was approved. */
  approved?: Date;
  /** What confirms a payout; gone when it was confirmed. */
  code?: string;
}

export interface CashierSession {
  readonly account: Account;
  readonly site: number;
  readonly currency: number;
}

/** The cashier's server: its sessions by their tokens, and everything that was paid or is to be. */
export interface Cashier {
  readonly sessions: Map<string, CashierSession>;
  readonly transactions: Transaction[];
  readonly cards: StoredCard[];
  readonly bankAccounts: SavedAccount[];
  /** What JustPay pays to. */
  readonly justPayAccounts: Owned<BankAccountModel>[];
  /** Who takes the players' cards. */
  cardProcessor: number;
  /** What players find at the methods that ask first, by `pageOf`. */
  readonly sights: Map<string, Sight>;
  /** Whoever was sent to the card processor's own page, by what its link names them. */
  readonly guests: Map<string, CashierSession>;
  /** Cards at Mercado Pago, by the token that each of them pays with once. */
  readonly tokens: Map<string, Card>;
}

/** What a payment is written into. */
export interface Books {
  readonly accounts: readonly Account[];
  readonly cashier: Cashier;
  readonly mails: Mail[];
}

/** Without the past that each world starts with. */
export const newTransactions = ({ transactions }: Cashier, began: Date): Transaction[] =>
  transactions.filter(({ at }) => at >= began);

const failures: readonly number[] = [State.Rejected, State.Cancelled, State.Expired];

export const hasFailed = ({ state }: Transaction): boolean => failures.includes(state);
export const isOpen = (one: Transaction): boolean =>
  one.state !== State.Approved && !hasFailed(one);
/** Whether the money goes to the player, whoever began it. */
export const isPayout = ({ type }: Pick<Transaction, 'type'>): boolean =>
  type !== Type.Deposit && type !== Type.FreePlay;
