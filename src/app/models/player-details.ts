/** Who the player is and where they live. The server's other fields go back with it. */
export interface PlayerInfoDetailsDto {
  Name?: string;
  LastName?: string;
  LastName2?: string;
  Email?: string;
  Phone?: string;
  DateOfBirth?: string;
  Country?: PlayerCountry;
  State?: PlayerState;
  City?: string;
  Zip?: string;
  Address1?: string;
  DayBirth?: DatePart;
  MonthBirth?: DatePart;
  YearBirth?: DatePart;
}

export interface PlayerCountry {
  Country?: string;
  CountryCode?: string;
}

export interface PlayerState {
  State?: string;
}

export interface DatePart {
  Id: number;
  Name: string;
  /** Days and months have two digits. */
  Value: string;
}

export interface RequestState {
  countryCode: string;
}
