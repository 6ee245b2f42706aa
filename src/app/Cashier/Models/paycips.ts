import type { BonusPromotionDto } from './bonus.ts';

export interface PayCipsCardRequestDto {
  /** As text, such as "1000". */
  Amount: string;
  /** Fillers: what the player typed travels in `ControlData` alone. */
  CardNumber: string;
  CVV: number;
  ExpiredMonth: number;
  ExpiredYear: number;
  ControlData: string;
  Ip: string;
  IdSite?: number;
  IdCurrency?: number;
  BonusSelected?: BonusPromotionDto;
}

/** A bank as the server lists it. It travels back whole. */
export interface PayCipsBanksDto {
  /** What it is shown by. */
  Country?: string;
}

export interface PayCipsRequestPayoutDto {
  /** As text, such as "1000". */
  Amount: string;
  IdCurrency?: number;
  IdSite?: number;
  Bank?: PayCipsBanksDto;
  /** Whom the account belongs to. */
  Name: string;
  /** The bank account's number in Mexico's common form. */
  Account: string;
  Details: string;
}
