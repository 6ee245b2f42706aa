import { EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type { LimitsCustomerDto } from '../../src/app/Cashier/Models/limits.ts';
import type { Currency } from './methods.ts';
import { hasFailed, type Transaction } from './transaction.ts';

interface Limit {
  readonly name: string;
  /** What a refusal calls it. */
  readonly code: string;
  /** How far back payments count; 0: each for itself. */
  readonly days: number;
  /** In US dollars. */
  readonly deposit: number;
  readonly payout: number;
}

const least = { deposit: 20, payout: 50 };

const limits: readonly Limit[] = [
  { name: 'Default', code: 'ErrorLDefault_Max', days: 0, deposit: 2500, payout: 2000 },
  { name: 'Daily Limit', code: 'ErrorL2', days: 1, deposit: 5000, payout: 4000 },
  { name: 'Weekly Limit', code: 'ErrorL3', days: 7, deposit: 15_000, payout: 10_000 },
  { name: 'Monthly Limit', code: 'ErrorL4', days: 30, deposit: 40_000, payout: 25_000 },
];

/** What the player is told, in the currency that was asked for. */
export function limitRows(currency: Currency): LimitsCustomerDto[] {
  const { rate, Code, Description, declaredFrom } = currency;
  return limits.map(({ name, days, deposit, payout }) => ({
    TypeLimit: { Name: name, IsDefaultLimit: !days },
    MinDeposit: least.deposit * rate,
    MaxDeposit: deposit * rate,
    MinPayout: least.payout * rate,
    MaxPayout: payout * rate,
    Currency: { Code, Description },
    ShowLimitToCustomer: true,
    UseDeclaration: declaredFrom !== undefined,
    MinAmountDeclaration: declaredFrom ?? 0,
  }));
}

/** The code of the first limit that a payment of this worth would break, after those before it. */
export function brokenLimit(
  { type, method, worth }: Pick<Transaction, 'type' | 'method' | 'worth'>,
  past: readonly Transaction[],
  now: Date,
): string | undefined {
  const way = type === EnumTransactionType.Deposit ? 'deposit' : 'payout';
  if (!(worth > 0)) return 'ErrorL1';
  if (worth < least[way]) return 'ErrorLDefault_Min';
  const spent = (days: number): number =>
    past
      .filter((one) => one.type === type && one.method === method && !hasFailed(one))
      .filter(({ at }) => +now - +at < days * 86_400_000)
      .reduce((sum, one) => sum + one.worth, 0);
  return limits.find((limit) => spent(limit.days) + worth > limit[way])?.code;
}
