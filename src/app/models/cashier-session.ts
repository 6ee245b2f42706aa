export interface RequestTokenDto {
  /** The site id as text. */
  IdSite: string;
  DeviceInfo?: DeviceInfoDto;
  CustomerInfo?: CustomerInfoServiceDto;
  /** The account name. */
  Player?: string;
  Password?: string;
}

/** What a detector finds out about the device and the browser. */
export type DeviceInfoDto = Readonly<Record<string, unknown>>;

export interface CustomerInfoServiceDto {
  ip?: string;
  hostname?: string;
  city?: string;
  region?: string;
  country?: string;
  /** Latitude, comma, longitude. */
  loc?: string;
  org?: string;
  postal?: string;
}

/** The cashier's session; its account and token authorise the cashier's requests. */
export interface ReturnTokenDto {
  /** The session was opened. */
  Status?: boolean | number;
  Player?: string;
  Token?: string;
  IdCurrency?: number;
  IdSite?: number;
}

/** Asks for access to the full cashier web site. */
export interface AccessFullCashierDto {
  IdSite: number;
  Ip: string;
}

export interface AccessFullCashierResultDto {
  IsSuccess?: boolean;
  Id?: number;
  IdCustomer?: number;
  IsAgent?: boolean;
  IdSite?: number;
  Token?: string;
  Ip?: string;
}
