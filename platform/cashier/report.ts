/*
 * Lets players list, cancel and confirm their transactions and exchange notes about them. `rowOf`
 * turns a stored transaction into the row the client knows, and cancelling judges that same row by
 * the client's own rule. Confirming and resending a code both go through `waiting`, which admits
 * only open transactions that still hold one. Changes are made on the stored transaction itself,
 * so the next report shows them.
 */
import type {
  NoteDto,
  RequestNoteDto,
  RequestTransactionNote,
} from '../../src/app/Cashier/Models/notes.ts';
import { isCancellable } from '../../src/app/Cashier/Models/transaction-rules.ts';
import {
  type SearchGenericModel,
  TransactionStatus,
  type TransactionReportDto,
  type TransactionRequest,
} from '../../src/app/Cashier/Models/transactions.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { type Call, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { paymentPage, playerOf, transactionOf } from './counter.ts';
import { sendCode, settle } from './desk.ts';
import { currencyOf, nameOf } from './methods.ts';
import { isOpen, type Transaction } from './transaction.ts';

const day = 86_400_000;

/** Who has a page that shows a payment, or takes it where it is still to come. */
const withPage: readonly number[] = [
  EnumPaymentMethodTolo.CreditCard,
  EnumPaymentMethodTolo.JustPay,
  EnumPaymentMethodTolo.PagoEfectivo,
  EnumPaymentMethodTolo.Skrill,
];

function rowOf(call: Call<unknown>, transaction: Transaction): TransactionReportDto {
  // A payout counts as confirmed by the player when it holds no code, which includes one that
  // never had any.
  const { id, type, method, currency, amount, state, at, approved, code } = transaction;
  // The row carries the inverse rate, dollars per unit: at rate 4, 400 soles times 0.25 are 100
  // dollars. An unknown currency gets rate 1 and no code.
  const { Code, rate = 1 } = currencyOf(currency) ?? {};
  // Payouts by these methods get no voucher link, as the page is for deposits.
  const isPaidOnPage = type === EnumTransactionType.Deposit && withPage.includes(method);
  return {
    IdTransaction: id,
    PaymentMethodName: nameOf(method),
    IdPaymentMethod: method,
    IdTransactionType: type,
    IdTransStatus: state,
    Amount: amount,
    Currency: { Code },
    ExchangeRate: 1 / rate,
    CreatedTransaction: at.toISOString(),
    ConfirmedFundsTransaction: approved?.toISOString(),
    PayOutConfirmedByPlayer: type === EnumTransactionType.Payout && !code,
    Voucher: isPaidOnPage ? { Url: paymentPage(call, transaction) } : undefined,
  };
}

/** The newest first. The last day counts whole, though its midnight is asked for. */
function report(call: Call<SearchGenericModel>): TransactionReportDto[] {
  const { name } = playerOf(call);
  const { DateStart, DateEnd, IdPaymentMethod } = call.body;
  // Without a start the range opens at the epoch, without an end it never closes.
  const from = DateStart ? +new Date(DateStart) : 0;
  // An end given as midnight at the start of the 10th becomes midnight of the 11th, and the
  // comparison below excludes that instant.
  const to = DateEnd ? +new Date(DateEnd) + day : Infinity;
  // `filter` and `map` make new arrays, so the final `reverse` leaves the stored order alone. A
  // missing or zero method id selects every method.
  return call.world.cashier.transactions
    .filter(({ player, at }) => player === name && +at >= from && +at < to)
    .filter(({ method }) => !IdPaymentMethod || method === IdPaymentMethod)
    .map((transaction) => rowOf(call, transaction))
    .reverse();
}

function cancel(call: Call<TransactionRequest>): string {
  // The rule is tested on a fresh row, so the state at this moment decides and not what the client
  // last saw.
  const transaction = transactionOf(call, call.body.Id);
  if (!isCancellable(rowOf(call, transaction))) return '0';
  settle(call.world, transaction, TransactionStatus.Cancelled);
  return '1';
}

/** A payout that waits for its code. */
function waiting(call: Call<unknown>, id?: number): Transaction {
  const found = transactionOf(call, id);
  // A spent code and a closed transaction get the same 404.
  if (!found.code || !isOpen(found)) throw new Refusal(404);
  return found;
}

function confirm(call: Call<TransactionRequest>): string {
  const transaction = waiting(call, call.body.Id);
  // A wrong code changes nothing, so the player may try again with the right one.
  if (call.body.ConfirmCode !== transaction.code) return '-2';
  // Clearing the code marks the payout as confirmed in `rowOf` and makes `waiting` refuse a second
  // confirmation.
  transaction.code = undefined;
  transaction.state = TransactionStatus.Pending;
  return '1';
}

/** What a player can see and do about their transactions. */
export const reports: Readonly<Record<string, Operation>> = {
  'Player/GetTransactionReport': post(report),
  'Player/CancelTransaction': post(cancel),
  'Player/ConfirmPayoutTransaction': post(confirm),
  'Player/ResendConfirmationCode': post((call) => {
    // The arguments are evaluated first, so a refusal from `waiting` comes before any code is
    // sent.
    sendCode(call.world, playerOf(call), waiting(call));
    return { StatusCode: 1 };
  }),
  'Player/GetTransactionNotes': post<RequestNoteDto>(
    (call): NoteDto[] => transactionOf(call, call.body.IdTransaction).notes,
  ),
  'Player/CreateTransactionNote': post<RequestTransactionNote>((call) => {
    const { IdTransaction, Note } = call.body;
    // The author comes from the session's player and not from the request body.
    const written = { Author: playerOf(call).name, ByCustomerService: false, IdUser: 0 };
    transactionOf(call, IdTransaction).notes.push(noteOf(Note, written));
    return true;
  }),
};

/**
 * Declared below its use in the table, which works because the operation runs long after loading.
 * The default time is taken anew on each call.
 */
export const noteOf = (
  Note: string,
  by: Pick<NoteDto, 'Author' | 'ByCustomerService' | 'IdUser'>,
  at = new Date(),
): NoteDto => ({ ...by, Note, IsActive: true, IsDeleted: false, NoteDateTime: at.toISOString() });
