import type { BonusPromotionDto } from './bonus.ts';

/** A way to pay at the provider, in its own words. */
export interface MercadoPagoPaymentMethodDto {
  readonly id: string;
  readonly name: string;
  /** Such as "ticket", "atm" or "bank_transfer". */
  readonly payment_type_id?: string;
  /** The address of its logo. */
  readonly secure_thumbnail?: string;
}

/** An invoice names its method and an offer, a card payment all the rest, a payout neither. */
export interface MercadoPagoRequestDto {
  IdSite?: number;
  Email: string;
  /** As text, such as "90000". */
  Amount: string;
  /** Masked, such as "4000********1017". */
  CardNumber?: string;
  /** What the provider calls the method, or the brand of the card. */
  CardPaymentMethod?: string;
  CardholderName?: string;
  BonusSelected?: BonusPromotionDto;
  /** Stands for the card, and pays once. */
  Token?: string;
}

export interface MercadoPagoResultDto {
  /** "1", for a card that is still looked at "2", or the reason why not. */
  Status?: string;
  Id?: number;
  /** Of an invoice: where the player pays, or reads how. */
  ExternalResourceUrl?: string;
  /** Of a payout. */
  IdTransStatus?: number;
  TotalPayment?: number;
}
