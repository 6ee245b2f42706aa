/** Names a transaction that is there already. */
export interface TransactionRequest {
  Id: number;
  /** What the player typed to confirm a payout. */
  ConfirmCode?: string;
}

/** What operations without a record of their own answer. */
export interface GenericResultDto {
  /** 1: it was done. */
  StatusCode?: number;
  /** Where another code comes from. */
  IdTypeStatusCode?: number;
  /** The limit that was broken. */
  ErrorCode?: string;
  /** The same, of other operations. */
  Message?: string;
  IdTransaction?: number;
}

/** What an outside payment page reports when it hands the player back. */
export interface PaymentDetailsDto {
  IdTransaction: number;
  IdTransactionStatus: number;
  Amount: number;
  CurrencyCode: string;
  Customer: string;
  IdPaymentMethod: number;
  IdSite: number;
}

/** The states of a transaction. */
export const TransactionStatus = {
  Pending: 1,
  Approved: 2,
  Rejected: 3,
  Cancelled: 4,
  Expired: 5,
  Requested: 6,
  InProcess: 7,
} as const;

export interface SearchGenericModel {
  /** Midnight of both days by UTC; null: without an end. The last day counts whole. */
  DateStart: string | null;
  DateEnd: string | null;
  /** 0: of every method. */
  IdPaymentMethod: number;
}

export interface TransactionReportDto {
  IdTransaction: number;
  PaymentMethodName?: string;
  IdPaymentMethod?: number;
  IdTransactionType?: number;
  IdTransStatus?: number;
  Amount?: number;
  Currency?: { Code?: string };
  ExchangeRate?: number;
  CreatedTransaction?: string;
  /** When the money was there. */
  ConfirmedFundsTransaction?: string;
  /** The player has confirmed the payout with its code. */
  PayOutConfirmedByPlayer?: boolean;
  /** Where the player pays, or sees how they did. */
  Voucher?: { Url?: string };
  /** Of a crypto currency. */
  Address?: string;
}
