/** Everything that the e-sports hub offers. */
export interface ESportsDto {
  Leagues?: readonly LeagueDto[];
  /** The upcoming matches. */
  Matches?: readonly MatchDto[];
  Outrights?: readonly MatchDto[];
}

/** One day of results. */
export interface ESportsResultsDto {
  /** The day in words. */
  Date?: string;
  StartDate?: string;
  Matches?: readonly MatchDto[];
  Outrights?: readonly MatchDto[];
}

export interface LeagueDto {
  Id: number;
  Name?: string;
  /** A name under "Products/" of the image server, like every picture here. */
  ImageUrl?: string;
  Tournaments?: readonly TournamentDto[];
}

export interface TournamentDto {
  Id: number;
  Name?: string;
  LeagueId?: number;
  Matches?: readonly MatchDto[];
}

/** The `Type` of a match that is an outright. */
export const outright = 3;

export interface MatchDto {
  Id: number;
  Type?: number;
  LeagueId?: number;
  TournamentId?: number;
  Description?: string;
  StartTime?: string;
  EndTime?: string;
  IsLive?: boolean;
  StreamUrl?: string;
  LeagueImageUrl?: string;
  HomeTeam?: TeamDto;
  AwayTeam?: TeamDto;
  /** The one that shows without unfolding the match. */
  PrincipalMarket?: MarketDto;
  Markets?: readonly MarketDto[];
  /** In results: 2 settled, 3 cancelled. */
  Status?: number;
}

export interface TeamDto {
  ImageUrl?: string;
}

export interface MarketDto {
  Id: number;
  Name?: string;
  Odds?: readonly OddDto[];
  /** In results: 0 pending, 1 and 3 settled, 2 cancelled. */
  Status?: number;
}

export interface OddDto {
  Id: number;
  /** American odds. */
  Value: number;
  Title?: string;
  /** "1" is the home team, "2" the visitor. */
  Name?: string;
  /** The price has just moved. */
  OddChange?: boolean;
  /** In results: 0 pending, 1 won, 2 to 4 lost, 5 and 6 cancelled. */
  Status?: number;
}

/** A selection of the e-sports slip, and what became of it. */
export interface RequestESportsBetDto {
  /** Without its markets. */
  Match: MatchDto;
  /** Without its odds. */
  Market: MarketDto;
  Odd: OddDto;
  Risk?: number;
  Win?: number;
  UseFreePlay?: boolean;
  /** The part of the player's free play that this bet takes. */
  AcceptedFreePlayAmount?: number;
  ChangedLine?: ChangeLineDto;
  /** Why the bet was refused: a text, or the key of one. */
  Description?: string;
  EndDescription?: string;
  TicketNumber?: string | number;
}

export interface ChangeLineDto {
  /** 1: another price; 2: no longer offered. */
  TypeChange: 1 | 2;
  OldValue?: number;
  NewValue?: number;
}

export interface ResponseESportsBetDto {
  SuccessBets?: readonly RequestESportsBetDto[];
  ErrorBets?: readonly RequestESportsBetDto[];
  /** A text, or the key of one. */
  GlobalMsg?: string;
  /** What is left of it. */
  FreePlayAmount?: number;
}
