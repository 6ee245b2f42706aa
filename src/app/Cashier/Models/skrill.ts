import type { BonusPromotionDto } from './bonus.ts';

/** A deposit has an amount and an offer, a payout all the rest. */
export interface RequestSkrillDto {
  /** As text, such as "1000". */
  Amount: string;
  BonusSelected?: BonusPromotionDto;
  SkrillAccount?: string;
  SkrillDescription?: string;
  IdSite?: number;
}

export interface SkrillResultDto {
  /** Of a deposit: "1", or the reason why not. */
  Status?: string;
  /** Of a deposit: where the player pays. */
  Url?: string;
  /** Of a payout: 1, or the reason why not. */
  StatusCode?: number;
  /** The limit that a payout broke. */
  Message?: string;
  IdTransaction?: number;
  IdTransStatus?: number;
  Amount?: number;
}

/** What the report tells besides the transaction. */
export interface SkrillDetailsDto {
  SkrillName?: string;
  SkrillDescription?: string;
  SkrillAccount?: string;
}
