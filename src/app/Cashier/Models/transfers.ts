import type { AccountDepositModel } from './accounts.ts';

/** Tells of a transfer that the player has made at their bank, or asks for one to them. */
export interface TransferNotificationDto {
  TransactionType: number;
  /** The player's own. */
  Account?: AccountDepositModel;
  /** The site's, which the money went to. */
  SourceAccount?: AccountDepositModel;
  /** Who has sent it. */
  Name?: string;
  /** The bank's reference. A text: some begin with zeros, some are longer than any number. */
  TransactionNumber?: string;
  Amount: string;
  /** The amount in Spanish words, with its currency. */
  LetterAmount?: string;
  IdSite?: number;
}

export interface TransferNotificationResultDto {
  Status?: string;
  IdTransaction?: number;
}
