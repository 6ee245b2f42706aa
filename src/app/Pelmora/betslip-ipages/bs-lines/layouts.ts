import { type PlayFields, plays } from '../pick';

interface LayoutRow {
  readonly side: PlayFields['side'];
  readonly cells: readonly (PlayFields | undefined)[];
}

/** Which prices stand where on the board. */
export interface Layout {
  /** The class of its columns. */
  readonly style: '' | 'money-first' | 'even';
  /** The keys of their names. */
  readonly heads: readonly [string, string, string];
  readonly rows: readonly LayoutRow[];
}

const spread = 'BSLinesSection.Spread';
const total = 'BSLinesSection.Total';
const moneyLine = 'BSLinesSection.MoneyLine';

export const regular: Layout = {
  style: '',
  heads: [spread, total, moneyLine],
  rows: [
    { side: 'visitor', cells: [plays.visitorSpread, plays.over, plays.visitorMoneyLine] },
    { side: 'home', cells: [plays.homeSpread, plays.under, plays.homeMoneyLine] },
    { side: 'draw', cells: [undefined, undefined, plays.draw] },
  ],
};

export const baseball: Layout = {
  ...regular,
  heads: ['BSLinesSection.RunLine', total, moneyLine],
};

/** Every line of a soccer game. */
export const moneyFirst: Layout = {
  style: 'money-first',
  heads: [moneyLine, spread, total],
  rows: [
    { side: 'home', cells: [plays.homeMoneyLine, plays.homeSpread, plays.over] },
    { side: 'draw', cells: [plays.draw, undefined, undefined] },
    { side: 'visitor', cells: [plays.visitorMoneyLine, plays.visitorSpread, plays.under] },
  ],
};

/** Who wins a soccer game, in one row. */
export const match: Layout = {
  style: 'even',
  heads: ['BSLinesSection.Match1', 'BSLinesSection.MatchX', 'BSLinesSection.Match2'],
  rows: [{ side: 'home', cells: [plays.homeMoneyLine, plays.draw, plays.visitorMoneyLine] }],
};
