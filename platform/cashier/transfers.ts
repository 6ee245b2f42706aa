/*
 * Answers two operations for bank transfers: a notification that books a deposit or a payout, and
 * an upload of files for a transaction. A deposit is first compared by its bank reference with the
 * transactions already in the cashier, then booked, and its reference is remembered beside the new
 * transaction for the next comparison. Refusals of a notification come back as a status, while a
 * bad upload throws.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  TransferNotificationDto,
  TransferNotificationResultDto,
} from '../../src/app/Cashier/Models/transfers.ts';
import type { SentFile } from '../body.ts';
import { type Call, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { book, transactionOf } from './counter.ts';
import type { Transaction } from './transaction.ts';

/** The bank's references of the deposits. */
const references = new WeakMap<Transaction, string>();

function notify(call: Call<TransferNotificationDto>): TransferNotificationResultDto {
  const { Account, TransactionType, TransactionNumber } = call.body;
  const { Deposit, Payout } = EnumTransactionType;
  // Any value but Payout, a missing one included, counts as a deposit and so has to pass the
  // reference checks.
  const type = TransactionType === Payout ? Payout : Deposit;
  if (type === Deposit) {
    // 007 is another one than 7.
    if (typeof TransactionNumber !== 'string') return { Status: '-1' };
    const { transactions } = call.world.cashier;
    // This has to run before booking: a second deposit with '007' gets '-3' and leaves no
    // transaction behind.
    const isKnown = transactions.some((one) => references.get(one) === TransactionNumber);
    if (isKnown) return { Status: '-3' };
  }
  const found = book(call, type, EnumPaymentMethodTolo.Cash, Account?.Currency?.Id);
  if (typeof found === 'string') return { Status: '-2' };
  if ('limit' in found) return { Status: found.limit };
  if (TransactionNumber) references.set(found, TransactionNumber);
  return { Status: '1', IdTransaction: found.id };
}

/** What players pay in from their bank, and are paid to it. */
export const transfers: Readonly<Record<string, Operation>> = {
  'Player/TransferNotificationInsert': post(notify),
  'Player/UploadDeclarationTransfer': post<{ readonly uploadFile?: readonly SentFile[] }>(
    (call) => {
      transactionOf(call);
      const { uploadFile = [] } = call.body;
      // One empty file among several is enough to refuse the whole upload.
      if (!uploadFile.length || uploadFile.some(({ size }) => !size)) throw new Refusal(400);
      return true;
    },
  ),
};
