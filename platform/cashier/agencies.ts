/*
 * Answers deposits and payouts in cash through the agencies Ria and MoneyGram. deposit and payout
 * each make an operation for one payment method: it checks the sender, has book enter the
 * transaction and turns the outcome into a Status. What was told of a booked transfer stays in
 * transfers, keyed by the transaction object, and details reads it from there on a later call.
 */
import type {
  ShieldRequestModel,
  ShieldResultModel,
} from '../../src/app/Cashier/Models/agencies.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import { type Call, type Operation, post } from '../operation.ts';
import { statesOf } from '../places.ts';
import { book, declareSent, playerOf, transactionOf } from './counter.ts';
import { hasFailed, isPayout, type Transaction } from './transaction.ts';

/** What was told of a transfer when it was booked. */
const transfers = new WeakMap<Transaction, ShieldResultModel>();

/** Of deposits by one agency, in US dollars. */
const monthly = 999;
/**
 * Thirty days in milliseconds, counted back from now rather than from the first of a calendar
 * month.
 */
const month = 30 * 86_400_000;

/** Who fetches the deposits for the house. */
const receivers = [
  {
    Receives: 'Julián Arce Mora',
    CountryReceiver: { Country: 'Costa Rica', idISOCountry: 'CR' },
    StateReceiver: { State: 'Cartago', idISOState: 'C' },
  },
  {
    Receives: 'Rosa Quispe Huamán',
    CountryReceiver: { Country: 'Peru', idISOCountry: 'PE' },
    StateReceiver: { State: 'Lima', idISOState: 'LIM' },
  },
];

/**
 * The state has to be one of the given country's, so Lima with Costa Rica is as incomplete as a
 * missing name.
 */
function isComplete({ FirstName, LastName, Country, State, City }: ShieldRequestModel): boolean {
  const isInCountry = statesOf(Country?.idISOCountry).some(
    ({ code }) => code === State?.idISOState,
  );
  return !!FirstName && !!LastName && !!City && isInCountry;
}

/**
 * Adds up worth rather than amount, because the limit is in US dollars. Deposits count unless they
 * have failed, and each agency has a total of its own.
 */
function spentLately(call: Call<unknown>, method: number): number {
  const { name } = playerOf(call);
  return call.world.cashier.transactions
    .filter((one) => one.player === name && one.method === method)
    .filter((one) => !isPayout(one) && !hasFailed(one) && Date.now() - +one.at < month)
    .reduce((sum, { worth }) => sum + worth, 0);
}

const deposit = (method: number) =>
  post<ShieldRequestModel>((call): ShieldResultModel => {
    const { FirstName, LastName, Country, State, City, Amount } = call.body;
    if (!isComplete(call.body)) return { Status: '111' };
    // With 600 spent, another 399 just fits and 400 is refused. This comes before book, so a
    // refused deposit leaves no transaction behind.
    if (spentLately(call, method) + Number(Amount) > monthly) return { Status: '802' };
    const found = book(call, EnumTransactionType.Deposit, method);
    // The text has to be ruled out first: the in operator on the next line throws on a string.
    if (typeof found === 'string') return { Status: '-1' };
    if ('limit' in found) return { Status: found.limit };
    const { id, state, amount } = found;
    // Four plus one percent: a deposit of 200 costs 6, and the player hands over 206.
    const Fee = cents(4 + amount * 0.01);
    // Document and receiver follow from the transaction's number alone: 1000 gives 00007919000
    // and, being even, the first receiver.
    const result = {
      Status: '1',
      IdTransaction: id,
      IdTransStatus: state,
      ...{ FirstName, LastName, Country, State, City },
      Document: String((id * 7919) % 100_000_000).padStart(11, '0'),
      Sender: `${FirstName} ${LastName}`,
      ...receivers[id % receivers.length],
      ...(method === EnumPaymentMethodTolo.Ria && { Agency: 'Correo Central, Avenida 2' }),
      Amount: amount,
      Fee,
      Total: cents(amount + Fee),
    };
    transfers.set(found, result);
    return result;
  });

/**
 * Unlike a deposit it has no monthly limit, and it tells a busy player (-3) from one without funds
 * (-2).
 */
const payout = (method: number) =>
  post<ShieldRequestModel>((call): ShieldResultModel => {
    if (!isComplete(call.body)) return { Status: '111' };
    const found = book(call, EnumTransactionType.Payout, method);
    if (found === 'busy') return { Status: '-3' };
    if (found === 'no funds') return { Status: '-2' };
    if ('limit' in found) return { Status: found.limit };
    const { id, state, amount } = found;
    const result = { Status: '1', IdTransaction: id, IdTransStatus: state, Total: amount };
    transfers.set(found, result);
    return result;
  });

/**
 * A transaction for which no transfer was kept gets an empty object.
 */
const details = post((call) => transfers.get(transactionOf(call)) ?? {});

/**
 * Both agencies share details, as the transaction alone decides what is found.
 */
export const agencies: Readonly<Record<string, Operation>> = {
  'Player/RiaDeposit': deposit(EnumPaymentMethodTolo.Ria),
  'Player/RequestPayoutRia': payout(EnumPaymentMethodTolo.Ria),
  'Player/GetRiaDetails': details,
  'Player/ProccessDepositRia': post(declareSent),
  'Player/MoneyGramDeposit': deposit(EnumPaymentMethodTolo.MoneyGram),
  'Player/RequestPayoutMoneyGram': payout(EnumPaymentMethodTolo.MoneyGram),
  'Player/GetMoneyGramDetails': details,
  'Player/ProccessDepositMoneyGram': post(declareSent),
};
