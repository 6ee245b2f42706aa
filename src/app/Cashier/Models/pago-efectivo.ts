import type { BonusPromotionDto } from './bonus.ts';

export interface PagoEfectivoRequestDto {
  /** As text, such as "1000". */
  amount: string;
  IdCurrency: number;
  Ip: string;
  IdSite?: number;
  IdPaymentMethod: number;
  BonusSelected?: BonusPromotionDto;
}

export interface PagoEfectivoResultAPIDto {
  /** 100: the player can pay. */
  code?: number;
  /** Why not, where the code alone doesn't say it. */
  message?: string;
  IdTransaction?: number;
  data?: CipResultDto;
}

export interface CipResultDto {
  /** The page with the code that the player pays by at a counter. */
  cipUrl?: string;
}
