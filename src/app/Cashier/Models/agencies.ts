import type { BonusPromotionDto } from './bonus.ts';
import type { CountryDto, StateDto } from './customer.ts';

/** Money that is sent through an agency: by the person named here, or to them. */
export interface ShieldRequestModel {
  /** The player's account with the house. */
  Ctacte?: string;
  FirstName: string;
  LastName: string;
  /** Both whole, as the lists offer them. */
  Country?: CountryDto;
  State?: StateDto;
  City: string;
  ZipCode?: string;
  /** As text, such as "1000". */
  Amount: string;
  IdSite?: number;
  BonusSelected?: BonusPromotionDto;
}

/** A payout has its number, its state and the total. The rest is what a sender needs at the agency. */
export interface ShieldResultModel {
  /** "1", or the reason why not. */
  Status?: string;
  IdTransaction?: number;
  IdTransStatus?: number;
  FirstName?: string;
  LastName?: string;
  Country?: CountryDto;
  State?: StateDto;
  City?: string;
  /** The PIN or reference of the transfer: a text, which may begin with zeros. */
  Document?: string;
  Sender?: string;
  Receives?: string;
  CountryReceiver?: CountryDto;
  StateReceiver?: StateDto;
  Agency?: string;
  /** All three in US dollars. */
  Amount?: number;
  Fee?: number;
  Total?: number;
}
