import type { CurrencyDto } from './banks.ts';
import type { BonusPromotionDto } from './bonus.ts';
import type { CurrencyToloDto } from './currencies.ts';
import type { CountryDto, StateDto } from './customer.ts';
import type { GenericResultDto } from './transactions.ts';

export interface RequestJustPayDetails {
  /** As text, such as "1000". */
  amount: string;
  IdCurrency?: number;
  idSite?: number;
  /** The `Id` of a `JustPayChannelDto`. */
  channel: number;
  BonusSelected?: BonusPromotionDto;
}

/** How a player pays in. */
export interface JustPayChannelDto {
  Id: number;
  /** A key. */
  Name: string;
  /** The address of a picture of who takes the money. */
  Img: string;
}

export interface JustPayResultDto extends GenericResultDto {
  /** Where the player pays. */
  Url?: string;
}

/** One that JustPay pays to. Banks of two countries may have the same number. */
export interface BanksDetails {
  id: number;
  name?: string;
  /** Its code, such as "PE". */
  country?: string;
}

/** An account of the player that JustPay pays to. It travels whole. */
export interface BankAccountModel {
  /** 0: a new one. */
  Id: number;
  /** 1: it is in use. */
  IsActive?: number;
  /** What a list shows it by. */
  Details?: string;
  CountryId?: CountryDto;
  StateId?: StateDto;
  Bank?: BanksDetails;
  Account?: string;
  Email?: string;
  /** As the player has chosen it. */
  Currency?: CurrencyToloDto;
  /** As the server lists it. */
  CurrencyId?: CurrencyDto;
  PropetaryName?: string;
  /** The code of a type where the server lists it, its description where the client sends it. */
  TypeAccountId?: string;
  TypeIdentificationId?: string;
  Identification?: string;
}

export interface PayoutTransactionJustPay {
  IdTransactionType: number;
  channel: 'Online';
  Bank?: BankAccountModel;
  /** As text, such as "1000". */
  amount: string;
  IdSite?: number;
  /** Of the account. */
  Currency?: CurrencyDto;
  IsAgent: false;
}
