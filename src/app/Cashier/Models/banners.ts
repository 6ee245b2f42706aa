export interface PaymentBannersRequest {
  IdSite?: number;
  IdPaymentMethod: number;
  IdCurrency: number;
  IdTransactionType: number;
}

export interface BannerInfoByPaymentMethodLangDto {
  BannerPromos?: readonly PromoBannerInfoByPaymentMethodDto[];
  /** Holds markup. */
  InfoContent?: string;
}

export interface PromoBannerInfoByPaymentMethodDto {
  UrlImage?: string;
}
