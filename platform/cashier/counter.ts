import type { BonusPromotionDto } from '../../src/app/Cashier/Models/bonus.ts';
import { type EnumTransactionType, TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import {
  type GenericResultDto,
  TransactionStatus,
  type TransactionReportDto,
} from '../../src/app/Cashier/Models/transactions.ts';
import type { Account } from '../accounts.ts';
import { type Call } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { type Outcome, request } from './desk.ts';
import { currencyOf, nameOf } from './methods.ts';
import { type CashierSession, isOpen, isPayout, type Transaction } from './transaction.ts';

/** The cashier's session that signs the request. */
export function sessionOf({ world, credentials = '' }: Call<unknown>): CashierSession {
  const [name, token = ''] = credentials.split(':');
  const session = world.cashier.sessions.get(token);
  if (!session || session.account.name !== name) throw new Refusal(401);
  return session;
}

export const playerOf = (call: Call<unknown>): Account => sessionOf(call).account;

/** The answer to a question that only a player with a session may ask. */
export const told =
  <R>(list: R) =>
  (call: Call): R =>
    playerOf(call) && list;

/** A transaction of the player, by the number that the request names. */
export function transactionOf(
  call: Call<unknown>,
  id = Number(call.query['IdTransaction']),
): Transaction {
  const { name } = playerOf(call);
  const found = call.world.cashier.transactions.find((one) => one.id === id);
  if (found?.player !== name) throw new Refusal(404);
  return found;
}

/** What every provider does with a wish to pay, before it says so in its own words. */
export function book(
  call: Call<{ readonly Amount: string | number; readonly BonusSelected?: BonusPromotionDto }>,
  type: EnumTransactionType,
  method: number,
  currency: number = TlIdCurrencyEnum.Usd,
): Outcome {
  const { Amount, BonusSelected: offer } = call.body;
  const { account, site } = sessionOf(call);
  return request(call.world, account, {
    site,
    type,
    method,
    currency,
    amount: Number(Amount),
    ...(offer?.UsePromotion && { offer: offer.Name }),
  });
}

/** The player says that the money of a requested deposit is on its way. */
export function declareSent(call: Call<TransactionReportDto>): GenericResultDto {
  const transaction = transactionOf(call, call.body.IdTransaction);
  const isExpected = transaction.state === TransactionStatus.Requested && !isPayout(transaction);
  if (!isExpected) return { StatusCode: 0 };
  transaction.state = TransactionStatus.Pending;
  return { StatusCode: 1 };
}

/** Where the player pays a deposit, or sees that it has ended. */
export function paymentPage({ origin }: Call<unknown>, transaction: Transaction): string {
  const { reference, amount, currency, method } = transaction;
  const query = new URLSearchParams({
    reference,
    amount: amount.toFixed(2),
    currency: currencyOf(currency)?.Code ?? '',
    method: nameOf(method),
    ...(!isOpen(transaction) && { ended: '1' }),
  });
  return `${origin}/outside/payment.html?${query}`;
}
