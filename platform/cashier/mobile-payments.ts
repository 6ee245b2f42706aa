/*
 * Lists the mobile payment services and takes a deposit or payout through them in two steps. A
 * request is checked, booked and set to Requested, and a reference code goes out by mail. The
 * confirmation compares that code, spends it and moves the payment to Pending. Both steps and the
 * details page share `references`, which ties a booked transaction to what was asked and to its
 * code.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  MobilePaymentDetailsDto,
  MobilePaymentRequestDepositDto,
  RequestMobilePayments,
  ThirdPartyProviders,
} from '../../src/app/Cashier/Models/mobile-payments.ts';
import {
  type GenericResultDto,
  TransactionStatus,
} from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { book, playerOf, sessionOf, transactionOf } from './counter.ts';
import { currencyOf, nameOf } from './methods.ts';
import { isPayout, type Transaction } from './transaction.ts';

const { Deposit, Payout } = EnumTransactionType;

/** With all, some and none of the data of their account. The limits are in US dollars. */
const services: readonly ThirdPartyProviders[] = [
  {
    Id: 3,
    Name: 'Celular al Toque',
    MinDeposit: 25,
    MaxDeposit: 500,
    MinPayout: 50,
    MaxPayout: 400,
    AccountName: 'Cobros del Puerto S.A.',
    Email: 'cobros@puerto.example',
    Phone: '8812 0447',
  },
  {
    Id: 5,
    Name: 'Monedero Vecino',
    MinDeposit: 20,
    MaxDeposit: 300,
    MinPayout: 60,
    MaxPayout: 300,
    AccountName: '',
    Phone: '0414 555 0199',
  },
  // It has no limits of its own, and pays nobody.
  { Id: 8, Name: 'Giro Libre' },
];

/** What the player asked for, and the code that proves that they got the message. */
interface Reference {
  /**
   * Kept after the code is spent, since the details page still reads the provider's name and the
   * sender's account from it.
   */
  readonly request: MobilePaymentRequestDepositDto;
  code?: string;
}
/**
 * Keyed by the transaction object itself, not its id, so a lookup needs the very object that was
 * booked; a copy would find nothing. An entry goes when its transaction is no longer held
 * elsewhere.
 */
const references = new WeakMap<Transaction, Reference>();

function servicesOf(call: Call<RequestMobilePayments>): ThirdPartyProviders[] {
  // An unknown currency falls back to rate 1, which leaves the limits as dollar figures.
  const { rate = 1 } = currencyOf(sessionOf(call).currency) ?? {};
  const isForPayouts = call.body.IdTransactionType === Payout;
  // A missing limit stays undefined instead of becoming NaN. With a rate of 20, a minimum of 25
  // dollars is listed as 500. The results go into copies, so the shared table keeps its dollars.
  const inCurrency = (limit?: number) => limit && limit * rate;
  return services
    .filter(({ MinPayout }) => !isForPayouts || MinPayout)
    .map((service) => ({
      ...service,
      MinDeposit: inCurrency(service.MinDeposit),
      MaxDeposit: inCurrency(service.MaxDeposit),
      MinPayout: inCurrency(service.MinPayout),
      MaxPayout: inCurrency(service.MaxPayout),
    }));
}

/**
 * Builds the operation for one direction. The two string results of `book` are ruled out before
 * the `in` test, because `in` throws on a string.
 */
const request = (type: typeof Deposit | typeof Payout) =>
  post<MobilePaymentRequestDepositDto>((call): GenericResultDto => {
    const { IdProvider, IdCurrency, SenderAccount } = call.body;
    const service = services.find(({ Id }) => Id === IdProvider);
    // Checked before `book` is called, so a request without a known service or a sender is never
    // booked.
    if (!service || !SenderAccount) return { StatusCode: -3 };
    // The services were listed with limits in the session's currency, so a request in another one
    // is turned down.
    if (IdCurrency !== sessionOf(call).currency) return { StatusCode: -5 };
    const found = book(call, type, EnumPaymentMethodTolo.MobilePayment, IdCurrency);
    if (found === 'busy') return { StatusCode: -11 };
    if (found === 'no funds') return { StatusCode: -12 };
    if ('limit' in found) return { StatusCode: -10, Message: found.limit };
    found.state = TransactionStatus.Requested;
    sendReference(call, found);
    return { StatusCode: 1 };
  });

/** The only way to the page that asks for the code. */
function sendReference(call: Call<MobilePaymentRequestDepositDto>, transaction: Transaction): void {
  const { id, type } = transaction;
  // The remainder lies between 0 and 899,999, so the sum always has six digits. Id 1000 gives
  // 7,919,000, remainder 719,000, code 819000.
  const code = String(100_000 + ((id * 7919) % 900_000));
  references.set(transaction, { request: call.body, code });
  const query = new URLSearchParams({
    IdTransaction: String(id),
    IdTransactionType: String(type),
  });
  const page = `${call.origin}/backend/cashier/mobilepayment-action?${query}`;
  call.world.mails.push({
    at: new Date().toISOString(),
    to: playerOf(call).details.Email ?? '',
    subject: `Confirm your ${isPayout(transaction) ? 'payout' : 'deposit'}`,
    text: `${code} is the reference code of payment ${id}. Confirm it here: ${page}`,
  });
}

/**
 * The type is fixed per operation, so a deposit's code can't be confirmed through the payout
 * operation or the other way round.
 */
const confirm = (type: number) =>
  post<MobilePaymentDetailsDto>((call): GenericResultDto => {
    const transaction = transactionOf(call, Number(call.body['IdTransaction']));
    const reference = references.get(transaction);
    // The test for an existing code matters once it was spent: without it, a body lacking
    // `CodeReference` would compare undefined with undefined and pass.
    const isRight = !!reference?.code && call.body.CodeReference === reference.code;
    if (!isRight || transaction.type !== type) return { StatusCode: -2 };
    // Spends the code, so a repeated confirmation gets -2 and can't set the state back to Pending
    // later on.
    reference.code = undefined;
    transaction.state = TransactionStatus.Pending;
    return { StatusCode: 1 };
  });

export const mobilePayments: Readonly<Record<string, Operation>> = {
  'Player/GetThirdPartyProviders': post(servicesOf),
  'Player/MobilePaymentRequestDeposit': request(Deposit),
  'Player/MobilePaymentRequestPayout': request(Payout),
  'Player/GetMobilePaymentDetails': get((call): MobilePaymentDetailsDto => {
    const transaction = transactionOf(call, Number(call.query['pIdTransaction']));
    // A payment that wasn't requested here has no reference; the method's name then stands in for
    // the provider and the account stays undefined.
    const { request: asked } = references.get(transaction) ?? {};
    return {
      IdTransaction: transaction.id,
      Provider: asked?.NameProvider ?? nameOf(transaction.method),
      Account: asked?.SenderAccount,
      CodeReference: '••••••',
    };
  }),
  'Player/ConfirmDepositMobilePayment': confirm(Deposit),
  'Player/ConfirmPayoutMobilePayment': confirm(Payout),
};
