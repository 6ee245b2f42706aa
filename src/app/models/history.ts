export interface RequestPlayerHistory {
  IdPlayer?: number;
  /** 0 is this week, 1 the last one. */
  Week: number;
  /** "ESPRT" asks for e-sports bets. */
  IdSport?: string;
}

type Numbered<Name extends string, Numbers extends number, T> = {
  [Key in `${Name}${Numbers}`]?: T;
};
/** Monday to Sunday. */
export type WeekDay = 1 | 2 | 3 | 4 | 5 | 6 | 7;

/**
 * A week of the player: a date, a balance, a win or loss and the cash of each day, such as `Bal3` for
 * Wednesday. 8 is the whole week, and `Bal0` the balance that it began with.
 */
export interface PlayerHistoryDto
  extends
    Numbered<'Day', WeekDay, string>,
    Numbered<'Bal', 0 | WeekDay | 8, number>,
    Numbered<'WonLost', WeekDay | 8, number>,
    Numbered<'Cash', WeekDay | 8, number> {
  StartDate?: string;
  EndDate?: string;
  /** One entry a day, Monday first. */
  Details?: readonly PH_dayDetails[];
}

export interface PH_dayDetails {
  Dates?: string;
  Balance?: number;
  WinLossAmount?: number;
  CashInOut?: number;
  Wagers?: readonly PH_wager[];
}

export interface PH_wager {
  /** "WAGER", else a transaction. */
  WagerOrTrans?: string;
  /** May hold markup. */
  HeaderDesc?: string;
  Details?: readonly PH_details[];
  /** Empty for a transaction. */
  Result?: string;
  WinLoss?: number;
  RiskAmount?: number;
  WinAmount?: number;
  /** 0 for a transaction. */
  TicketNumber?: number;
  PlacedDate?: string;
  PlacedTime?: string;
  UserName?: string;
}

export interface PH_details {
  /** May hold markup, like the result. */
  DetailDesc?: string;
  DetailResult?: string;
  GameDate?: string;
  GameTime?: string;
  IdSport?: string;
}

export interface OpenBetItem {
  TicketNumber: number;
  BetDescription?: string;
  DatePlaced?: string;
  GameDate?: string;
  Risk?: number;
  Win?: number;
  Details?: readonly OpenBetDetail[];
}

export interface OpenBetDetail {
  Detail?: string;
}

export const BetResult = {
  Lose: 0,
  Win: 1,
  Push: 2,
  NoBet: 3,
  Cancelled: 6,
  Pending: 255,
} as const;
export type BetResult = (typeof BetResult)[keyof typeof BetResult];

export interface GradedBetItem extends OpenBetItem {
  Result?: BetResult;
}
