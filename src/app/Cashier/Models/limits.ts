/** What a player may pay in and out by one method and in one currency. */
export interface LimitsCustomerDto {
  TypeLimit?: TypeLimitModel;
  MinDeposit?: number;
  MaxDeposit?: number;
  MinPayout?: number;
  MaxPayout?: number;
  Currency?: { Code?: string; Description?: string };
  ShowLimitToCustomer?: boolean;
  /** A deposit from `MinAmountDeclaration` on needs a declaration of where the money comes from. */
  UseDeclaration?: boolean;
  MinAmountDeclaration?: number;
}

export interface TypeLimitModel {
  Name?: string;
  /** The row that each single payment is held against. */
  IsDefaultLimit?: boolean;
}
