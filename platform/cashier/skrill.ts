/*
 * Books Skrill deposits and payouts and shows the details of either. A deposit answers with the
 * page where it is paid; a payout answers with its state and amount and keeps its form for the
 * details. The two report differently: deposits in a string `Status`, payouts in a numeric
 * `StatusCode`.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  RequestSkrillDto,
  SkrillDetailsDto,
  SkrillResultDto,
} from '../../src/app/Cashier/Models/skrill.ts';
import { get, type Operation, post } from '../operation.ts';
import { book, paymentPage, playerOf, transactionOf } from './counter.ts';
import type { Transaction } from './transaction.ts';

/** What the player wrote into the form of a payout. */
const forms = new WeakMap<Transaction, RequestSkrillDto>();

export const skrill: Readonly<Record<string, Operation>> = {
  'Player/SkrillDeposit': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Deposit, EnumPaymentMethodTolo.Skrill);
    // Both string results of `book` end in the same status here, unlike in the payout below. For a
    // limit, the limit's own text becomes the status.
    if (typeof found === 'string') return { Status: '-2' };
    if ('limit' in found) return { Status: found.limit };
    return { Status: '1', IdTransaction: found.id, Url: paymentPage(call, found) };
  }),
  'Player/SkrillPayoutRequest': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Payout, EnumPaymentMethodTolo.Skrill);
    if (found === 'busy') return { StatusCode: -9 };
    if (found === 'no funds') return { StatusCode: -11 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    // Stored after the refusals, since the key must be the booked transaction and not a string.
    forms.set(found, call.body);
    const { id, state, amount } = found;
    return { StatusCode: 1, IdTransaction: id, IdTransStatus: state, Amount: amount };
  }),
  'Player/SkrillGetDetails': get((call): SkrillDetailsDto => {
    const { Name, LastName, Email } = playerOf(call).details;
    // Deposits have no form, so they show an empty description and the profile's address. The
    // defaults replace undefined alone: a field that was sent empty stays empty.
    const { SkrillDescription = '', SkrillAccount = Email } = forms.get(transactionOf(call)) ?? {};
    return { SkrillName: `${Name} ${LastName}`, SkrillDescription, SkrillAccount };
  }),
};
