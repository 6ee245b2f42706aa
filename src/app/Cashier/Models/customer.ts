/** The player as the cashier knows them. */
export interface CustomerModel {
  Name?: string;
  LastName?: string;
  LastName2?: string;
  DateOfBirth?: string;
  /** Both by their codes, such as "MX". */
  Country?: string;
  State?: string;
  City?: string;
  ZipCode?: string;
}

/** A request carries the chosen one whole. */
export interface CountryDto {
  Country?: string;
  idISOCountry?: string;
}

export interface StateDto {
  State?: string;
  idISOState?: string;
}
