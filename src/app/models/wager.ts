/** The open parlays and teasers that the player may still fill. */
export interface FillOpenBetsDTO {
  Wagers?: readonly WagerFillDto[];
}

export interface WagerFillDto {
  IdWager: number;
  WagerType?: number;
  /** The kind of a teaser; the server's spelling. */
  IdwagerType?: number;
  HeaderDesc?: string;
  PlacedDate?: string;
  RiskAmount?: number;
  WinAmount?: number;
  Details?: readonly CBetDetailsDto[];
}

export interface CBetDetailsDto {
  IdSport?: string;
  /** "OPEN PLAY" is a spot still open. */
  DetailDesc?: string;
}

/** The open wager that the player picked to fill. */
export interface SearchWagerFillOpenDto {
  IdPlayer?: number;
  IdWager: number;
}

/** A stake that the bet slip offers as a button. */
export interface DefaultBetAmount {
  amount?: number;
  /** Any entry that holds true switches the whole list on. */
  active?: boolean;
}
