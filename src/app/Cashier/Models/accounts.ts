import type { BankModel, CurrencyDto, TypeAccountModel, TypeIdentificationModel } from './banks.ts';
import type { CountryDto, StateDto } from './customer.ts';

/** Of a bank transfer. */
export interface FeeBanksModel {
  Fee?: number;
  FeePercentage?: number;
}

/** A bank account: the player's own, or one of the site that players transfer to. It travels whole. */
export interface AccountDepositModel {
  /** 0: a new one. */
  Id: number;
  /** What a list shows the player's own by. */
  Details?: string;
  /** Its short name. */
  Alias?: string;
  Bank?: BankModel;
  CountryId?: CountryDto;
  StateId?: StateDto;
  /** As its bank names it. */
  CurrencyId?: CurrencyDto;
  /** As the cashier names it: limits are asked for by its `Id`. */
  Currency?: { Id: number };
  Fee?: FeeBanksModel;
  TypeAccountId?: TypeAccountModel;
  TypeIdentificationId?: TypeIdentificationModel;
  Identification?: string;
  Account?: string;
  Address?: string;
  Email?: string;
  Swift?: string;
  Sinpe_Clabe?: string;
  PropetaryName?: string;
  PropetaryAddress?: string;
  Description?: string;
}

/** Which fields the account of a bank and a country has. It must have them all, and no other is shown. */
export interface AccountRestrictionsModel {
  Country?: boolean;
  State?: boolean;
  Bank?: boolean;
  Currency?: boolean;
  Address?: boolean;
  Alias?: boolean;
  TypeIdentification?: boolean;
  Identification?: boolean;
  TypeAccount?: boolean;
  AccountNumber?: boolean;
  Email?: boolean;
  Swift?: boolean;
  SinpeOrClabe?: boolean;
  PropetaryName?: boolean;
  PropetaryAddress?: boolean;
  Description?: boolean;
}
