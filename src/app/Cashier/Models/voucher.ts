import type { BonusPromotionDto } from './bonus.ts';

/** Whom a voucher is made out to. Only the server reads it: it goes back as it came. */
export type VoucherAccountDetailsDto = Readonly<Record<string, unknown>>;

export interface RequestVoucherDto {
  Account?: VoucherAccountDetailsDto;
  /** As text, such as "1000". */
  Amount: string;
  BonusSelected?: BonusPromotionDto;
}

export interface ResultVoucherDto {
  Success?: boolean;
  /** Why there is none: a limit by its code, or anything else. */
  Status?: string;
  IdTransaction?: number;
  /** The number of the reservation, which the bank asks for. */
  TransactionNum?: string;
  /** Where the player pays. */
  Url?: string;
}
