export interface BonusRequestDto {
  IdPaymentMethod: number;
  IdSite?: number;
  /** "en" or "es". */
  LanguageCode: string;
}

/** An offer; a deposit carries it whole, as the server sent it. */
export interface BonusPromotionDto {
  Id: number;
  Name?: string;
  UsePromotion?: boolean;
}
