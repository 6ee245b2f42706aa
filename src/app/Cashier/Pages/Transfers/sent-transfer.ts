import type { TransferNotificationDto } from '../../Models/transfers';

/** What the page shows of a transfer that was accepted: the server repeats nothing of it. */
export interface SentTransfer {
  readonly record: TransferNotificationDto;
  /** Of the currency, as the limits name it. The next transfer may have another one. */
  readonly code?: string;
}
