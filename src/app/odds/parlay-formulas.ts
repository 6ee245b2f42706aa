import type { CParlayLimitData } from '../models/parlay.ts';
import type { CompiledLineDetails } from '../models/wager-compile.ts';
import { americanFactor, canPay, type OddsTable, payoutFactor } from './line-style.ts';

type Lines = readonly CompiledLineDetails[];

/** Missing when it wasn't asked for, or didn't come. */
export type LimitRow = CParlayLimitData | null | undefined;

export const openSpot = 'OPENPLAY';

/** What the formulas take that pay less than the product of the lines' prices. */
export interface ReducedParlay {
  readonly lines: Lines;
  readonly amount: number;
  /** The American price of an ordinary line. */
  readonly defaultOdds: number;
  readonly basicOdds: number;
  /** What the limit table pays to 1 for that many lines. */
  readonly parlayOdds: number;
}

/**
 * The American price of a line in a parlay, with the points that the player bought. It reads `Odds`, as the
 * book's formulas do, where `lineOdds` reads `OriginalOdds`.
 */
export const parlayPrice = (line: CompiledLineDetails): number => line.NewLineOdds || line.Odds;

/** Every line pays its own price. Undefined when one has none. */
export function trueOddsWin(
  lines: Lines,
  amount: number,
  lineStyle: string | undefined,
  table: OddsTable,
): number | undefined {
  const factors = lines.map((line) => payoutFactor(parlayPrice(line), lineStyle, table));
  if (!factors.every(canPay)) return undefined;
  return factors.reduce((product, factor) => product * factor, amount) - amount;
}

/** The limit table pays open spots and lines at the default price together, from two on. */
export function teamsPaidTogether(lines: Lines, defaultOdds: number): number {
  const teams = lines.filter((line) => isAtDefault(line, defaultOdds)).length;
  return teams < 2 ? 0 : teams;
}

/**
 * What the limit table pays for `teamsPaidTogether`, and the other lines their own prices. 0 without
 * such teams; undefined without the table's row for their number.
 */
export function tableOddsWin(
  { lines, amount, defaultOdds }: Pick<ReducedParlay, 'lines' | 'amount' | 'defaultOdds'>,
  row: LimitRow,
): number | undefined {
  if (!teamsPaidTogether(lines, defaultOdds)) return 0;
  if (!row) return undefined;
  const others = lines.filter((line) => !isAtDefault(line, defaultOdds));
  const paid = others.reduce(
    (product, line) => product * americanFactor(parlayPrice(line)),
    amount,
  );
  return paid * (row.Odds + 1) - amount;
}

/** Formula 1. */
export function mildWin(parlay: ReducedParlay, row: LimitRow): number | undefined {
  const win = tableOddsWin(parlay, row);
  return win === 0 ? totalWin(parlay, row) : win;
}

/**
 * Formula 2: lines at the default price pay an equal share of the parlay's odds in the limit table,
 * and every better price loses as much as they do by it. It never pays more than the table's odds.
 */
export function totalWin(parlay: ReducedParlay, row: LimitRow): number | undefined {
  const { lines, amount, defaultOdds, basicOdds, parlayOdds } = parlay;
  const tableWin = tableOddsWin(parlay, row);
  if (tableWin === undefined) return undefined;
  const basicFactor = 100 / Math.abs(basicOdds) + 1;
  const legFactor = Math.min((parlayOdds + 1) ** (1 / lines.length), basicFactor);
  const reduction = basicFactor - legFactor;
  const paid = lines.reduce((product, line) => {
    const factor = isAtDefault(line, defaultOdds) ? legFactor : americanFactor(parlayPrice(line));
    return product * (factor > legFactor ? factor - reduction : factor);
  }, amount);
  const win = paid - amount;
  return tableWin === 0 ? win : Math.min(win, tableWin);
}

function isAtDefault(line: CompiledLineDetails, defaultOdds: number): boolean {
  return line.IdSport === openSpot || parlayPrice(line) === defaultOdds;
}
