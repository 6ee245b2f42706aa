/** Ways to pay. They pick a method's page, and travel in the cashier's requests. */
export const EnumPaymentMethodTolo = {
  BitCoins: 1,
  Ethereum: 2,
  BitCoinCash: 5,
  Dash: 6,
  LiteCoin: 7,
  Ria: 8,
  MoneyGram: 9,
  Skrill: 10,
  PayPal: 11,
  Cash: 12,
  Zelle: 13,
  MercadoPago: 14,
  BankDepositSafetyPay: 15,
  OtherDeposit: 16,
  JustPay: 17,
  Directa24: 18,
  ToditoCash: 19,
  TroniPay: 20,
  PerfectMoney: 21,
  AstroPayCard: 22,
  CryptoAll: 23,
  OpenPay: 24,
  CreditCard: 25,
  MoneyOrder: 26,
  InHouseTransfer: 27,
  PayCips: 28,
  PagoEfectivo: 30,
  FastChanges: 31,
  Remitly: 32,
  PayCipsConvenienceStore: 33,
  PrePaidCard: 34,
  WesternUnion: 35,
  BankTransfers: 36,
  Pickup: 38,
  Bancas: 39,
  PublicServices: 40,
  Boss: 41,
  MobilePayment: 49,
  Pagadito: 53,
  CreditCard3D: 54,
} as const;

export const EnumTransactionType = {
  Deposit: 1,
  Payout: 2,
  ExtPayout: 7,
  FreePlay: 8,
  AffiliatePayout: 9,
} as const;
export type EnumTransactionType = (typeof EnumTransactionType)[keyof typeof EnumTransactionType];

export const TlIdCurrencyEnum = {
  Usd: 1,
  Mxn: 2,
  Pen: 5,
  Ars: 12,
  Btc: 7,
  Eth: 8,
  Bch: 9,
  Dash: 10,
  Lite: 11,
} as const;

/** Who answered with a `StatusCode`: the same code means another thing of another origin. */
export const TlStatusCodeGenericsEnum = {
  Tolo: 0,
  /** The fraud screening. */
  Srubber: 1,
  Provider: 2,
  ToloPermissions: 3,
  TwoFactor: 4,
  UserCashier: 5,
} as const;
