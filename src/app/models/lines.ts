export interface RequestGetLinesDto {
  IdPlayer?: number;
  /** League ids; "-1" is every game of today. */
  LeagueList: readonly number[] | '-1';
  /** The time zone; -100 is the platform's own. */
  Gmt: number;
  NextHour: boolean;
}

/** A league on the board. */
export interface LeagueSelected {
  Description: string;
  IdLeague: number;
  IdSport?: string;
  Games: readonly Games[];
}

/** One game. The visitor's fields begin with V, the home team's with H. */
export interface Games {
  IdGame: number;
  /** "PROP" is a proposition: a list of contestants. */
  Idspt?: string;
  Gdesc?: string | null;
  /** Year, month and day as eight digits. */
  Gmdt?: string;
  /** Its first five characters are hours and minutes. */
  Gmtm?: string;
  /** Rotation numbers; a draw has the home team's plus 1. */
  Vnum?: number;
  Hnum?: number;
  Vtm?: string;
  Htm?: string;
  /** Pitchers. */
  Vpt?: string;
  Hpt?: string;
  /** Also "404" where there is no picture. */
  VImagesUrl?: string;
  HImagesUrl?: string;
  /** Notes above the game. */
  Banner?: readonly string[] | null;
  /** Notes above the row of a match. */
  Banners?: readonly { readonly Description?: string }[] | null;
  Banner2?: string;
  Banner3?: string;
  Lines: readonly Line[];
  /** Its periods, propositions and 1X2. */
  Childs?: readonly Games[] | null;
}

/**
 * One row of prices. They are texts: points end in "t", odds in "oddst", and what ends in "h" is ready to
 * show and may hold markup. An empty text is a play that isn't offered.
 */
export interface Line {
  Vsprdt?: string;
  Vsprdoddst?: string;
  Vsprdh?: string;
  Hsprdt?: string;
  Hsprdoddst?: string;
  Hsprdh?: string;

  /** Over and under. */
  Ovt?: string;
  Ovoddst?: string;
  Ovh?: string;
  Unt?: string;
  Unoddst?: string;
  Unh?: string;

  /** Money lines. */
  Voddst?: string;
  Voddsh?: string;
  Hoddst?: string;
  Hoddsh?: string;

  /** The draw. */
  Vspoddst?: string;
  Vsph?: string;

  /** The row is one contestant, with the four fields below. */
  IsTnt?: boolean;
  Tmnum?: number;
  Tmname?: string;
  Odds?: string;
  Oddsh?: string;

  IsDerivative?: boolean;
  DerivativeType?: string | number;
  DerivativeLvl?: string | number;
  IsMainLine?: boolean;
}

/** A game with propositions of the digital-sports product. */
export interface DigitalSportEventsDto {
  /** The `IdGame` of the board. */
  IdEvent: number;
}

/** Asks for the schedule of these leagues. */
export interface BsLeaguesLinesDto {
  Leagues: readonly number[];
}

export interface BsLinesResultDto {
  Data?: LinesResultDetailsDto;
}

export interface LinesResultDetailsDto {
  Event?: readonly BsEventLinesDto[];
}

export interface BsEventLinesDto {
  Games?: readonly BsGamesLineDto[];
}

export type BsGamesLineDto = Pick<Games, 'Gmdt' | 'Gmtm' | 'Vtm' | 'Htm' | 'Lines'>;
