/** One of the cashier's own. */
export interface CurrencyToloDto {
  Id: number;
  /** Such as "USD". */
  Code?: string;
  Name?: string;
  Description?: string;
}

export interface ExchangeRateDto {
  Currency?: { Code?: string };
  /** How much of it a US dollar buys. */
  FlatPrice?: number;
}

/** An amount that a deposit may have where the player can't type one. */
export interface PresetAmountDepositModel {
  Amount: number;
}
