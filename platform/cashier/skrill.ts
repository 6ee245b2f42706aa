import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type { RequestSkrillDto, SkrillResultDto } from '../../src/app/Cashier/Models/skrill.ts';
import { type Operation, post } from '../operation.ts';
import { book, paymentPage } from './counter.ts';

export const skrill: Readonly<Record<string, Operation>> = {
  'Player/SkrillDeposit': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Deposit, EnumPaymentMethodTolo.Skrill);
    if (typeof found === 'string') return { Status: '-2' };
    if ('limit' in found) return { Status: found.limit };
    return { Status: '1', IdTransaction: found.id, Url: paymentPage(call, found) };
  }),
  'Player/SkrillPayoutRequest': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Payout, EnumPaymentMethodTolo.Skrill);
    if (found === 'busy') return { StatusCode: -9 };
    if (found === 'no funds') return { StatusCode: -11 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    const { id, state, amount } = found;
    return { StatusCode: 1, IdTransaction: id, IdTransStatus: state, Amount: amount };
  }),
};
