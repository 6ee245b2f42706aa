/** What the player's profile says about parlays and free play. */
export interface CProfile {
  IdProfile: number;
  cFreeplay?: CFreePlay;
  /** The most teams in a parlay. */
  PLMaxGames: number;
  /** The most that a parlay wins, in units; 0 for no cap. */
  PLMaxPayout: number;
  /** The American price of an ordinary parlay line. */
  PLOddsDefault: number;
  /** Lines priced between the default and -101 count as priced at the default. */
  PLLowerUseDefault?: boolean | number;
  /** A money line makes the whole parlay pay true odds. */
  PLTrueOddsOption?: boolean | number;
  /** 0 true odds, 1 the mild formula, 2 the total formula. */
  PLParlayFormula: number;
  lstBasic: readonly CBasicSports[];
}

export interface CFreePlay {
  /** With more picks than this there is no free play. */
  FPMaxTeams?: number;
}

export interface CBasicSports {
  IdSport: string;
  IsBasicSport?: boolean;
}

export interface CPlayerParlayAuxDto {
  /** The account name. */
  Player?: string;
  IdProfile?: number;
  TotalTeams: number;
}

/** The limits of a parlay of so many teams. */
export interface CParlayLimitData {
  NumTeams: number;
  /** Open spots included. */
  MaxTotalLines: number;
  MaxOpenSpots: number;
  /** What it pays "to 1" when every line has the default price. */
  Odds: number;
  /** A multiple of the risk; 0 for no cap. */
  MaxPayout: number;
  /** A percentage on top of the risk. */
  ExtraJuice: number;
}

export interface CBookPreferences {
  /** Amounts are rounded to whole ones instead of cut. */
  RealRound?: boolean;
  /** Amounts are neither rounded nor cut. */
  RoundType?: boolean | number;
  /** A sport that is not basic makes the whole parlay pay true odds. */
  UseTrueOdds?: boolean;
}

/** One price in every line style. */
export interface CLineStyleOdds {
  AmericanOdds: number;
  Decimal_3: number;
  Decimal_2: number;
  HongKong: number;
  Indo: number;
  Malay: number;
  /** The decimal price less 1. */
  FractionalValue: number;
}
