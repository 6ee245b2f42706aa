/** How every `WagerType` numbers the kinds of wager. */
export const BsWagerTypeEnum = {
  Straight: 0,
  Parlay: 1,
  Teaser: 2,
  IfWinOnly: 3,
  WinReverse: 4,
  RoundRobin: 5,
  ActionPoints: 6,
  IfWinOrTie: 7,
  ActionReverse: 8,
  Block: 9,
  IfLose: 10,
  IfLoseOrTie: 11,
  RacingBet: 12,
  CardBet: 14,
  CompactRoundRobin: 15,
  KeyPayley: 16,
  CompactIfWin: 17,
  CompactIfWinOrTie: 18,
  CompactIfLose: 19,
  CompactIfLoseOrTie: 20,
  CompactReverseWin: 21,
  CompactReverseAction: 22,
  RepidBet: 23,
  ESportsStraight: 24,
} as const;
export type BsWagerTypeEnum = (typeof BsWagerTypeEnum)[keyof typeof BsWagerTypeEnum];

/** A kind of wager that a site offers. */
export interface WagerTypeModel {
  WagerTypeId: number;
  Available?: boolean;
  /** The key of its label. */
  translate?: string;
}
