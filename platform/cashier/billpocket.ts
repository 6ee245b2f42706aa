/*
 * Books a card deposit and sends the player to a payment page to pay it. Nothing is settled here,
 * so the transaction is still open when the link goes out.
 */
import type {
  BillpocketResultTransactionDto,
  CreditCardBillpocketRequestDto,
} from '../../src/app/Cashier/Models/billpocket.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { type Operation, post } from '../operation.ts';
import { book, paymentPage } from './counter.ts';

export const billpocket: Readonly<Record<string, Operation>> = {
  'Player/DepositCreditCardBillpocket': post<CreditCardBillpocketRequestDto>(
    (call): BillpocketResultTransactionDto => {
      const { CreditCard } = EnumPaymentMethodTolo;
      const found = book(call, EnumTransactionType.Deposit, CreditCard, call.body.IdCurrency);
      if (typeof found === 'string') return { StatusCode: -9 };
      // Texts are ruled out above, because "in" throws on a string; a broken limit then travels as
      // the error code.
      if ('limit' in found) return { StatusCode: -7, ErrorCode: found.limit };
      const { id, amount } = found;
      return { StatusCode: 1, IdTransaction: id, Amount: amount, Link: paymentPage(call, found) };
    },
  ),
};
