/*
 * Lets a player pay in by voucher: one operation tells the account, the other books a deposit for
 * it and answers with a number and the page to pay on. Both work the account out from the player
 * of the call, so nothing has to be stored between them.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  RequestVoucherDto,
  ResultVoucherDto,
  VoucherAccountDetailsDto,
} from '../../src/app/Cashier/Models/voucher.ts';
import { type Call, type Operation, post } from '../operation.ts';
import { book, paymentPage, playerOf } from './counter.ts';

function accountOf(call: Call<unknown>): VoucherAccountDetailsDto {
  const { id, details } = playerOf(call);
  // The number follows from the player's id alone: id 5 gives 70005.
  return { IdAccount: 70_000 + id, Holder: `${details.Name} ${details.LastName}` };
}

export const voucher: Readonly<Record<string, Operation>> = {
  'PassPay/GetAccountVoucher': post(accountOf),
  'PassPay/CreateVoucher': post<RequestVoucherDto>((call): ResultVoucherDto => {
    const { Account = accountOf(call) } = call.body;
    // A request that leaves the account out takes the player's own and passes; another number is
    // turned down before anything is booked.
    if (Account['IdAccount'] !== accountOf(call)['IdAccount']) return { Success: false };
    const method = EnumPaymentMethodTolo.BankDepositSafetyPay;
    const found = book(call, EnumTransactionType.Deposit, method);
    if (typeof found === 'string') return { Success: false };
    if ('limit' in found) return { Success: false, Status: found.limit };
    const { id, reference } = found;
    // A reference that starts with 'ab12cd34-' becomes 'AB12CD34'.
    const TransactionNum = reference.slice(0, 8).toUpperCase();
    return { Success: true, IdTransaction: id, TransactionNum, Url: paymentPage(call, found) };
  }),
};
