import { EnumPaymentMethodTolo as Method, EnumTransactionType as Type } from './ids.ts';
import { TransactionStatus as State, type TransactionReportDto } from './transactions.ts';

/** Money that is on its way here, and nobody can call back. */
const underway: readonly (number | undefined)[] = [
  Method.Ria,
  Method.MoneyGram,
  Method.BankDepositSafetyPay,
  Method.MoneyOrder,
];

type Row = Partial<TransactionReportDto>;

/** Whether the player may take it back. */
export function isCancellable({ IdTransactionType, IdTransStatus, IdPaymentMethod }: Row): boolean {
  if (IdTransStatus === State.Requested) return true;
  const isPending = IdTransStatus === State.Pending;
  return isPending && IdTransactionType === Type.Deposit && !underway.includes(IdPaymentMethod);
}

/** Whether it is a payout that still waits for its code. */
export function isConfirmable(row: Row): boolean {
  const { IdTransactionType, IdTransStatus, PayOutConfirmedByPlayer } = row;
  const isOpen = IdTransStatus === State.Pending || IdTransStatus === State.Requested;
  return isOpen && IdTransactionType === Type.Payout && !PayOutConfirmedByPlayer;
}
