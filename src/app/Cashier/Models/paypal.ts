import type { BonusPromotionDto } from './bonus.ts';
import type { PresetAmountDepositModel } from './currencies.ts';

/** A deposit names who pays, a payout who is paid. */
export interface PaypalTransferModel {
  IdTransactionType: number;
  /** An offered amount travels as the server sent it, a typed one as the text that it is. */
  Amount?: PresetAmountDepositModel | { Amount: string };
  IdSite?: number;
  Name?: string;
  Email?: string;
  BonusSelected?: BonusPromotionDto;
  DestinationName?: string;
  DestinationEmail?: string;
}

export interface PayPalResultDto {
  /** 1, or the reason why not. */
  StatusCode?: number;
  /** The limit that was broken. */
  Message?: string;
  IdTransaction?: number;
  IdTransStatus?: number;
  Amount?: number;
}

export interface PayPalDetailsDto {
  Name?: string;
  Email?: string;
  DestinationName?: string;
  DestinationEmail?: string;
  Note?: string;
}
