import type { TlFraudPreventionsDetailsDto } from './fraud-prevention.ts';

/** A new account, as its owner asks for it. */
export interface QuickSignUpDto {
  FirstName?: string;
  LastName?: string;
  Email?: string;
  EmailConfirmation?: string;
  Password?: string;
  PasswordConfirmation?: string;
  PhoneNumber?: string;
  Country?: Country;
  State?: State;
  /** The calling code, digits only. */
  CountryCode?: string;
  City?: string;
  DateBirth?: string;
  /** Always 0: the date travels in `DateBirth`. */
  DayBirth: number;
  MonthBirth: number;
  YearBirth: number;
  Currency?: Currency;
  LineType?: LineTypeModel;
  PromotionalCode?: string;
  /** The account of the player who brought the new one. */
  ReferralAccount?: string;
  /** 1 is a normal account. */
  IdPlayerType: number;
  IdSite?: number;
  IP?: string;
  SiteDomain?: string;
  Language?: string;
  FraudDetails?: TlFraudPreventionsDetailsDto;
}

export interface QuickSignUpResult {
  /** The new account's id. -2: there is an account of that name; anything else is a failure. */
  Id?: number;
  /** The account name that the server gave. */
  Player?: string;
  MsjError?: string;
}

/** Asks for another code. */
export interface QuickSignUpNotificationDto {
  IdPlayer: number;
  IdSite: number;
  /** The calling code. */
  CodeCountry?: string;
}

export interface QuickSignUpVerifiedDto {
  IdPlayer: number;
  VerifyByLink: boolean;
  Code: string;
}

export interface QuickSignUpVerifiedResultDto {
  /** -1: a wrong code; 4: blocked by the fraud check; anything else: verified. */
  result?: string | number;
}

/** Has the server send its welcome. */
export interface GetSite {
  player?: string;
  password?: string;
  siteDomain?: string;
}

export interface RequestSiteByPlayerForCountryCurrency {
  siteTag?: string;
  idCountry?: string;
  idCurrency: string | number;
}

/** A field of the form. */
export interface SiteByPlayerForCountryCurrency {
  name: string;
  /** The key of its label. */
  pathLanguage: string;
  mandatoryField?: boolean;
}

export interface Country {
  /** Two letters. */
  idCountry: string;
  country: string;
}

export interface State {
  state: string;
}

export interface Currency {
  idCurrency: string | number;
}

export interface LineTypeModel {
  Id: number;
  Name?: string;
  Description?: string;
}

export interface SelectGoogleRecaptchaBySiteRquestDto {
  SiteId: number;
  SecretKey: null;
  SiteKey: null;
  GoogleRecaptchaVersionId: null;
  IsActive: boolean;
}

/** A site that has one lets nobody sign up without an answer. */
export interface GoogleRecaptchaResponse {
  SiteKey?: string;
}

export interface SignUpMessageRequest {
  idSiteTag: number;
  idLanguage: number;
}

export interface SignUpMessage {
  messageSite?: string;
}
