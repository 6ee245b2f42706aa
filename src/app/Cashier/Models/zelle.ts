import type { BonusPromotionDto } from './bonus.ts';

export interface ZelleRequestDto {
  /** One of the offered amounts, or what the player typed for a payout. */
  Amount: number | string;
  IdSite?: number;
  BonusSelected?: BonusPromotionDto;
  /** The player's own e-mail at Zelle, which a payout goes to. */
  Account?: string;
  Description?: string;
}

export interface ZelleResultDto {
  /** 1, or the reason why not. */
  StatusCode?: number;
  /** The limit that was broken. */
  Message?: string;
  IdTransaction?: number;
  IdTransStatus?: number;
  Amount?: number;
  /** Whom the player sends a deposit to, where, and what the transfer must say. */
  ZelleNameSend?: string;
  ZelleAccountSend?: string;
  ZelleDesctiptionSend?: string;
}

export interface ZelleDetailsDto {
  ZelleName?: string;
  ZelleDesctiption?: string;
  ZelleAccount?: string;
}
