/** Country names, for the country level of the sports menu. */
export interface TranslateCountries {
  countries: readonly TranslateCountryNames[];
}

export interface TranslateCountryNames {
  name_en: string;
  name_es: string;
  /** With its "+". */
  dial_code: string;
  code: string;
}

/** International calling codes. */
export interface CodeCountryModel {
  countries: readonly IsoCodeCountryModel[];
}

export interface IsoCodeCountryModel {
  /** The calling code, digits only. */
  code: string;
  name: string;
  IsoContry: string;
}
