import type { BonusPromotionDto } from './bonus.ts';

/** A coin that the player may choose. */
export interface CoinsDto {
  Id: number;
  IdPaymentMethod: number;
  Name: string;
  Description: string;
  /** The address of its logo; empty where it has none. */
  Img: string;
}

export interface RequestCryptoDepositDto {
  /** Of the account, not the coin's. */
  IdCurrency: number;
  IdSite: number;
  /** As text, such as "1000". */
  Amount: string;
  /** The coin's. */
  IdPaymentMethod: number;
  BonusSelected?: BonusPromotionDto;
}

export interface ResultCryptoDepositDto {
  StatusCode?: number;
  /** The limit that the deposit broke. */
  Message?: string;
  IdTransaction?: number;
  /** Where the player sends the coins. */
  Address?: string;
}

export interface RequestCryptoPayoutDto {
  /** Of the account, not the coin's. */
  IdCurrency: number;
  IdSite: number;
  /** Where the coins go. */
  Address: string;
  Amount: string;
  /** The coin's. */
  IdPaymentMethod: number;
}

export interface CryptoCheckAddressDto {
  IdTransactionType: number;
  IdPaymentMethod: number;
  /** Absent while nothing was typed. */
  Address?: string;
  IdSite?: number;
}

export interface CryptoCheckAddressResultDto {
  IsValid?: boolean;
}
