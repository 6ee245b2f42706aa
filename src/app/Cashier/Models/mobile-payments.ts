export interface RequestMobilePayments {
  IdSite: number;
  IdTransactionType: number;
}

/** A service that moves money between phones. Its limits are in the currency of the session. */
export interface ThirdPartyProviders {
  Id: number;
  /** May be a key. */
  Name?: string;
  MinDeposit?: number;
  MaxDeposit?: number;
  MinPayout?: number;
  MaxPayout?: number;
  /** Where a deposit goes to: what there is of it. */
  AccountName?: string;
  Email?: string;
  Phone?: string;
}

export interface MobilePaymentRequestDepositDto {
  /** As text, such as "1000". */
  Amount: string;
  /** The player's own account with the service. */
  SenderAccount: string;
  IdCurrency: number;
  IdSite: number;
  IdProvider: number;
  NameProvider: string;
}

/** What the server knows of a payment. It goes back as it came, with the code that the player types. */
export type MobilePaymentDetailsDto = Readonly<Record<string, unknown>> & {
  readonly CodeReference?: string;
};
