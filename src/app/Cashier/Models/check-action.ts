/** Asks what a player is to see when they open a method, before it shows a form. */
export interface RequestMessagePayment {
  IdSite: number;
  IdTransactionType: number;
  IdPaymentMethod: number;
}

export interface ResultMessagePayment {
  /** One of `CheckAction`. */
  StatusCode?: number;
  Email?: string;
  Phone?: string;
  /** The address of a chat with that telephone. */
  PhoneWO?: string;
  OtherInfo?: string;
  /** The provider's own page. */
  UrlRedirect?: string;
}

export const CheckAction = { None: -1, Message: 1, Form: 2 } as const;

/** The payment method of Dolar Dolar, which the list of ways to pay doesn't name. */
export const IdDolarDolar = 29;
