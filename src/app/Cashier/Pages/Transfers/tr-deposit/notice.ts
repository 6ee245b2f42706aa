import type { AccountDepositModel } from '../../../Models/accounts';
import type { LimitsCustomerDto } from '../../../Models/limits';
import type { Images } from './images';
import { LettersConvertion } from './letters-convertion';

export const newNotice = () => ({
  Name: '',
  Account: undefined as AccountDepositModel | undefined,
  SourceAccount: undefined as AccountDepositModel | undefined,
  TransactionNumber: '',
  Amount: '',
  /** They prove the declaration. */
  images: {} as Images,
  /** Whom, what transfer and how much the player has sworn for. Null: nothing yet. */
  sworn: null as string | null,
});

/** What the player tells of a transfer that they have made. */
export type Notice = Readonly<ReturnType<typeof newNotice>>;

export function lettersOf({ Account, Amount }: Notice): string {
  return new LettersConvertion().NumberToLetter(Amount, Account?.CurrencyId?.Currency ?? '');
}

/** What the declaration says. Also an account that was edited since makes it another one. */
export function declarationIn(notice: Notice): string {
  const { Account, TransactionNumber } = notice;
  const { Id, PropetaryName, Identification } = Account ?? {};
  return [Id, PropetaryName, Identification, TransactionNumber, lettersOf(notice)].join(' ');
}

export const isSworn = (notice: Notice): boolean => notice.sworn === declarationIn(notice);

/** Nobody declares an amount that they may not pay. */
export function needsDeclaration(
  { Account, Amount }: Notice,
  { UseDeclaration, MinAmountDeclaration, MaxDeposit }: LimitsCustomerDto = {},
): boolean {
  const amount = Number(Amount);
  if (!Account || !UseDeclaration || amount > Number(MaxDeposit ?? Infinity)) return false;
  return amount >= Number(MinAmountDeclaration ?? 0);
}
