import { IdDolarDolar } from '../../src/app/Cashier/Models/check-action.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';

/** What a player finds when they open a method. */
export const sights = ['form', 'message', 'notice', 'provider'] as const;
export type Sight = (typeof sights)[number];

const { Deposit, Payout } = EnumTransactionType;

/** The sights of the pages that ask first, by method and way, as each world starts. */
export const firstSights: readonly (readonly [page: string, Sight])[] = [
  [pageOf(EnumPaymentMethodTolo.Zelle, Deposit), 'form'],
  [pageOf(EnumPaymentMethodTolo.Zelle, Payout), 'form'],
  [pageOf(IdDolarDolar, Deposit), 'provider'],
  [pageOf(IdDolarDolar, Payout), 'message'],
];

export function pageOf(method: number, type: number): string {
  return `${method} ${type}`;
}
