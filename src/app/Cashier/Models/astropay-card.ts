import type { BonusPromotionDto } from './bonus.ts';
import type { CountryDto } from './customer.ts';

/** A deposit has card data and an offer, a payout says who is paid. */
export interface AstroPayCardRequestDto {
  IdCurrency: number;
  /** As text, such as "1000". */
  Amount: string;
  IdSite?: number;
  /** Fillers: what the player typed travels in `ControlData` alone. */
  CardNumber?: string;
  CVV?: number;
  ExpiredMonth?: number;
  ExpiredYear?: number;
  ControlData?: string;
  BonusSelected?: BonusPromotionDto;
  Country?: CountryDto;
  PhoneNumber?: string;
  Name?: string;
  Document?: string;
}

export interface AstroPayCardDetailsDto {
  Name?: string;
  Email?: string;
  PhoneNumber?: string;
  Document?: string;
  Country?: CountryDto;
}
