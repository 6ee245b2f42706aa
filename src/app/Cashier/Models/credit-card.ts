import type { CustomerInfoServiceDto, DeviceInfoDto } from '../../models/cashier-session.ts';
import type { BonusPromotionDto } from './bonus.ts';
import type { CountryDto, StateDto } from './customer.ts';

/** The card processors that have pages of their own. With all others the player keeps a card wallet. */
export const CardProcessor = { OwnPage: 28, Billpocket: 29 } as const;

/** Who takes the player's cards. */
export interface CreditCardActionResult {
  /** 1: the rest is valid. */
  StatusCode?: number;
  IdProvider?: number;
  /** The processor's payment page, and whom to ask for help. */
  LinkRedirect?: string;
  ContactEmail?: string;
  ContactPhone?: string;
}

/** A card of the wallet. */
export interface CreditCardInfoDto {
  /** 0: it isn't stored yet. */
  Id: number;
  /** Its brand: 1 Visa, 2 MasterCard. */
  IdTypeCreditCard?: number;
  Last4DigitsCC?: string;
  /** As typed. What is sent holds fillers here, and the real ones in `ControlData` alone. */
  CreditCardNumber?: string;
  /** Two digits each. */
  Exp_Month?: string;
  Exp_Year?: string;
  Address?: AddressCreditCardInfoDto;
  DeviceInfo?: DeviceInfoDto;
  CustomerInfo?: CustomerInfoServiceDto;
  ControlData?: string;
}

export interface AddressCreditCardInfoDto {
  Address?: string;
  City?: string;
  PostalCode?: string;
  Country?: CountryDto;
  State?: StateDto;
}

/** A deposit by a card of the wallet. */
export interface CreditCardRequestV2Dto {
  Id: 0;
  IdCurrency?: number;
  /** As text, such as "1000". */
  Amount: string;
  /** Any number: the security code travels in `ControlData`. */
  Cvv: number;
  /** What the fraud screening calls this device, if it has told so. */
  Csid?: string;
  Ip: string;
  ControlData: string;
  IdSite?: number;
  /** As the server listed it. */
  CreditCardInfo: CreditCardInfoDto;
  IdPaymentMethod: number;
  BonusSelected?: BonusPromotionDto;
}
