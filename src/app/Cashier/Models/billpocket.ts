import type { BonusPromotionDto } from './bonus.ts';

/** A card deposit whose card the processor takes on its own page. */
export interface CreditCardBillpocketRequestDto {
  /** 0: it is a new one. */
  Id: number;
  IdCurrency?: number;
  IdSite?: number;
  /** As text, such as "1000". */
  Amount: string;
  BonusSelected?: BonusPromotionDto;
}

export interface BillpocketResultTransactionDto {
  /** 1, or the reason why not. */
  StatusCode?: number;
  /** The limit that was broken. */
  ErrorCode?: string;
  IdTransaction?: number;
  Amount?: number;
  /** Where the player pays. */
  Link?: string;
}
