import {
  CheckAction,
  IdDolarDolar,
  type RequestMessagePayment,
  type ResultMessagePayment,
} from '../../src/app/Cashier/Models/check-action.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type { Call } from '../operation.ts';
import { playerOf } from './counter.ts';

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

export function checkAction(call: Call<RequestMessagePayment>): ResultMessagePayment {
  playerOf(call);
  const { IdPaymentMethod, IdTransactionType } = call.body;
  const sight = call.world.cashier.sights.get(pageOf(IdPaymentMethod, IdTransactionType));
  const outside = `${call.origin}/outside/contact.html`;
  const contact = {
    StatusCode: CheckAction.Message,
    Email: 'payments@harbor.example',
    Phone: '+1 555 010 0142',
    PhoneWO: `${outside}?who=Payments&chat=15550100142`,
    OtherInfo: 'Every day from 9 AM to 9 PM. Please name your player number.',
  };
  if (sight === 'message') return contact;
  if (sight === 'provider') return { ...contact, UrlRedirect: `${outside}?who=Dolar%20Dolar` };
  return { StatusCode: sight === 'form' ? CheckAction.Form : CheckAction.None };
}
