import { EnumTransactionType } from '../Models/ids';
import { TransactionStatus } from '../Models/transactions';

/** The keys of what the server names by a number or a code. */
type Texts = Readonly<Record<number | string, string>>;

export const transactionTypes: Texts = {
  [EnumTransactionType.Deposit]: 'Cashier.TransactionType.Deposit',
  [EnumTransactionType.Payout]: 'Cashier.TransactionType.Payout',
  [EnumTransactionType.ExtPayout]: 'Cashier.TransactionType.ExtPayOut',
  [EnumTransactionType.FreePlay]: 'Cashier.TransactionType.FreePlay',
  [EnumTransactionType.AffiliatePayout]: 'Cashier.TransactionType.AffiliatePayout',
};

export const transactionStates: Texts = {
  [TransactionStatus.Pending]: 'Cashier.Status.Pending',
  [TransactionStatus.Approved]: 'Cashier.Status.Approved',
  [TransactionStatus.Rejected]: 'Cashier.Status.Rejected',
  [TransactionStatus.Cancelled]: 'Cashier.Status.Cancelled',
  [TransactionStatus.Expired]: 'Cashier.Status.Expired',
  [TransactionStatus.Requested]: 'Cashier.Status.Requested',
  [TransactionStatus.InProcess]: 'Cashier.Status.InProcess',
};

const brokenLimits: Texts = {
  ErrorLDefault_Min: 'Cashier.ErrorLimits.ErrorLDefault_Min',
  ErrorLDefault_Max: 'Cashier.ErrorLimits.ErrorLDefault_Max',
  ErrorL1: 'Cashier.ErrorLimits.ErrorL1',
  ErrorL2: 'Cashier.ErrorLimits.ErrorL2',
  ErrorL3: 'Cashier.ErrorLimits.ErrorL3',
  ErrorL4: 'Cashier.ErrorLimits.ErrorL4',
  ErrorLMTrans1: 'Cashier.ErrorLimits.ErrorLMTrans1',
  ErrorLMTrans2: 'Cashier.ErrorLimits.ErrorLMTrans2',
  ErrorLMTrans3: 'Cashier.ErrorLimits.ErrorLMTrans3',
  ErrorLMTrans4: 'Cashier.ErrorLimits.ErrorLMTrans4',
};

/** What the player reads when a payment broke the limit of this name; empty for one that came later. */
export function limitError(name: string | undefined): string {
  return textOf(brokenLimits, name);
}

/** The headings of the limits by the names of their kinds. */
const limitTitles: Texts = {
  Default: 'Cashier.LimitsConfig.Default',
  'Daily Limit': 'Cashier.LimitsConfig.Daily Limit',
  'Weekly Limit': 'Cashier.LimitsConfig.Weekly Limit',
  'Monthly Limit': 'Cashier.LimitsConfig.Monthly Limit',
};

/** A kind that came later has the server's own name. */
export function limitTitle(name: string | undefined): string {
  return textOf(limitTitles, name) || (name ?? '');
}

/** Empty for a number or a name that has none. */
export function textOf(texts: Texts, name: number | string | undefined): string {
  return name !== undefined && Object.hasOwn(texts, name) ? (texts[name] ?? '') : '';
}
