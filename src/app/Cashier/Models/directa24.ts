import type { BonusPromotionDto } from './bonus.ts';

/** A bank that takes deposits. It goes back whole, also with what this client doesn't know of it. */
export interface AstroPayBanksDto {
  name?: string;
  /** The address of its picture. */
  logo?: string;
}

/** A bank that pays out. Its number is another bank's in another country. */
export interface Directa24Bankpayout {
  IdBank: number;
  BankName?: string;
  Code?: string;
}

/** A deposit says who pays from where, a payout who is paid. */
export interface Directa24RequestDto {
  IdCurrency?: number;
  IdSite?: number;
  /** Such as "MX". */
  CountryCode?: string;
  /** As text, such as "1000". */
  Amount: string;
  Curp?: string;

  BankDetails?: AstroPayBanksDto;
  StateCode?: string;
  Name?: string;
  Email?: string;
  City?: string;
  Address?: string;
  ZipCode?: string;
  Description?: string;
  /** Of two figures, as the month. */
  DayBirth?: string;
  MonthBirth?: string;
  YearBirth?: string;
  /** Midnight by UTC. */
  BirthDate?: string;
  BonusSelected?: BonusPromotionDto;

  /** As text, though the list has a number. */
  IdBank?: string;
  BeneficiaryName?: string;
  BeneficiaryLastName?: string;
  BankAccount?: string;
}

export interface Directa24ResultDto {
  /** 1: it was accepted. */
  StatusCode?: number;
  /** Where another code comes from. */
  IdTypeStatusCode?: number;
  /** The limit that was broken. */
  ErrorCode?: string;
  IdTransaction?: number;
  /** Of a deposit: where the player pays. */
  Link?: string;
}

/** What the report tells besides the transaction. */
export interface Directa24DetailsDto {
  Name?: string;
  LastName?: string;
  Email?: string;
  Address?: string;
  Description?: string;
  DocumentUrl?: string;
  LinkResponse?: string;
  BankName?: string;
  BankAccount?: string;
  BirthDate?: string;
  City?: string;
  Cpf?: string;
  IdCountry?: string;
}
