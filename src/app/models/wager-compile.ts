import type { PlayerDto } from './player.ts';

/** Which side of a game a pick takes. */
export const Play = {
  VisitorSpread: 0,
  HomeSpread: 1,
  Over: 2,
  Under: 3,
  VisitorMoneyLine: 4,
  HomeMoneyLine: 5,
  Draw: 6,
  Tnt: 10,
} as const;
export type Play = (typeof Play)[keyof typeof Play];

/** How to read the `Amount` of a wager. */
export const RiskWin = { Plain: 0, Win: 1, Risk: 2 } as const;
export type RiskWin = (typeof RiskWin)[keyof typeof RiskWin];

/** What the `OptionParameter` of a line is. */
export const OptionType = { BoughtPoints: 0, Pitcher: 1 } as const;
export type OptionType = (typeof OptionType)[keyof typeof OptionType];

/** A pick in the bet slip. Numbers of the board stay the texts that the board gives. */
export interface LineCompile {
  IdGame: number;
  /** A `Play`; some picks of a contestant carry a rotation number instead. */
  Play: number;
  /** 0 where the play has none. */
  Points: string | number;
  /** American. */
  Odds: string;
  Pitcher?: number;
  IsOnOpenBets?: boolean;
  PointsPurchased?: number;
  Rotation?: number;
  /** Points and odds as shown; may hold markup. */
  Selection?: string;
  /** The side that was picked: a team, "Draw" or a contestant. */
  Team?: string;
  IsTnt?: boolean;
  /** `Selection`, `Odds` and `Points` once more. */
  LineValue?: string;
  LineOdds?: string;
  LinePoints?: string | number;
  IdSport?: string;
  /** The description of the game. */
  LineName?: string | null;
  Amount?: number;
  WinAmount?: number;
  /** The contestant's number. */
  Tnum?: number;
  Ovt?: string;
  IsDerivate?: boolean;
  DerivateType?: string | number;
  Derivatelvl?: string | number;
  /** Absent on a total. */
  IsSpread?: boolean;
  /** Absent on a spread. */
  IsTotal?: boolean;
}

export interface CompileWagerDto {
  /** The player's call id as text. */
  IdCall?: string;
  IdPlayer?: number;
  Details: readonly LineCompile[];
  /** For the lines that fill an open wager: the id of that wager. */
  WagerType: number;
  /** The teaser; 0 for other wagers. */
  IdWagerType: number;
  OpenSpots: number;
}

/**
 * The answer of every step of a wager, and what the next step sends back. How a step went is read from
 * several of its fields: see `Services/wager-outcome.ts`.
 */
export interface CompiledObject {
  CompiledDetailsList?: readonly CompiledDetails[];
  ErrorMsg?: string;
  ErrorMsgKey?: string;
  /** The wager is priced anew, at lines that moved. */
  LineChanged?: boolean;
  IdProfile?: number;
  FreePlayAvailable?: number;
  /** The player wagers free play. */
  UserFreePlayAvailable?: boolean;
  RoundRobinCombinations?: readonly RRCombinations[];
  IfBetRisk?: number;
  IfBetWin?: number;
}

/** One wager. */
export interface CompiledDetails {
  CompiledLineDetailsList: readonly CompiledLineDetails[];
  WagerType: number;
  /** In the player's language; may hold markup. */
  WagerDescription?: string;
  WagerDescriptionEng?: string;
  Risk?: number;
  Win?: number;
  TicketNumber?: string;
  /** The kind of a teaser: `IdWagerType` elsewhere. */
  IDWT?: number;
  TeaserOdds?: TeaserOdds;
  /** 0: no points can be bought. */
  TeaserCanBuyOne?: number;
  /** "0", "0.5" or "1". */
  TeaserPointPurchased?: string | number;
  Amount?: number;
  RiskWin?: RiskWin;
  /** The chosen sizes in the order of the list: "2,3". */
  RoundRobinCombination?: string;
  /** The number of lines of a compact round robin, as text. */
  CompacCombinations?: string;
  /** The two amounts of a straight or of a leg, as they stand in the slip. */
  UsrRisk?: number;
  UsrWin?: number;
  /** Which of them the player bets. */
  IsRisk?: boolean;
  IsWin?: boolean;
  /** The risk follows from the win, and not the other way round. */
  CalRisk?: boolean;
  /** The one that follows is exact to the cent. After a typed amount it is whole. */
  InCents?: boolean;
  /** The amount that was set for all straights, where it still holds for this one. */
  ForAll?: number;
}

export interface CompiledLineDetails {
  IdGame?: number;
  Play?: Play;
  /** "OPENPLAY" is an open spot. */
  IdSport: string;
  /** In the player's language; may hold markup. A TNT line has "[]" where the contestant belongs. */
  Description?: string;
  DescriptionEng?: string;
  /** "OPEN PLAY" is an open spot. */
  TeamDescription?: string;
  LineDescription?: string;
  /** Empty unless the line moved. */
  PreviousLineDescription?: string;
  /** Empty unless the line moved. */
  LineChangesMsg?: string;
  GameDateTime?: string;
  /** American, like the two below. The formulas of parlays read it. */
  Odds: number;
  /** As this answer has compiled them. Everything but those formulas reads them. */
  OriginalOdds: number;
  /** With the points that the player bought; 0 or null without. */
  NewLineOdds?: number | null;
  NewLineDescription?: string;
  CanChoosePitcher?: boolean;
  PitcherList?: readonly PitcherItem[];
  BuyPointsList?: readonly BuyPointItem[];
  WagerOptions?: WagerOptions;
  /** The server leaves this line out. */
  MarkForDeletion?: boolean;
}

export interface WagerOptions {
  OptionType: OptionType;
  /** The pitcher choice, or the points bought. */
  OptionParameter: number;
}

export interface BuyPointItem {
  BuyPoints: number;
  /** The line with these points. */
  LineDesc?: string;
  /** American, with these points. */
  Odds: number;
  BetSlipDesc?: string;
}

export interface PitcherItem {
  Value: number;
  StrOption?: string;
}

/** American odds by the points bought. */
export interface TeaserOdds {
  Odds: number;
  BuyHalf?: number;
  BuyOne?: number;
}

/** A wager that was booked, as the slip shows it. */
export interface Ticket {
  /** Markup: the name of the wager, then its lines. */
  TicketDetail: string;
  TicketNumber?: string;
  TicketRisk?: number;
  TicketWin?: number;
  IsFreePlay?: boolean;
}

/** A size of the combinations in a round robin. */
export interface RRCombinations {
  Value: number;
  CombiDescription?: string;
  selected?: boolean;
}

/** Everything that the picks can be wagered as; `WagerType` tells the entries apart. */
export interface ListCompiledObjectList {
  Details?: readonly CompiledObject[];
  ErrorMsg?: string;
  ErrorMsgKey?: string;
}

export interface ListCompileProcessObject {
  listCompile: ListCompiledObjectList;
  lineCompile: readonly LineCompile[];
  currentUser: PlayerDto;
}

export interface SetOfListCompilesResult {
  ErrorMsg?: string;
  ErrorMsgKey?: string;
  /** What was posted. */
  CompileResultModel?: ListCompiledObjectList;
  /** What was not: its lines moved, and the player must accept them. */
  CompileResultLineChanged?: ListCompiledObjectList | null;
  /** Wagers on games that left the board. */
  OffBoardCompiledDetailsList?: readonly CompiledDetails[];
  /** The picks at the moved lines. */
  _ListOfLinesSelectedByPlayerChanged?: readonly LineCompile[];
}
