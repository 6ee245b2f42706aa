import type { CBookPreferences, CParlayLimitData, CProfile } from '../models/parlay.ts';
import type { CompiledLineDetails, CompiledObject } from '../models/wager-compile.ts';
import { americanFactor, canPay, type OddsTable, roundTo } from './line-style.ts';
import { isMoneyLine, lineOdds } from './lines.ts';
import {
  type LimitRow,
  mildWin,
  openSpot,
  parlayPrice,
  teamsPaidTogether,
  totalWin,
  trueOddsWin,
} from './parlay-formulas.ts';
import { cutToWhole, nearestEvenWhole } from './whole-amounts.ts';

/** A parlay with everything that decides its payout. */
export interface Parlay {
  readonly lines: readonly CompiledLineDetails[];
  readonly risk: number;
  readonly lineStyle: string | undefined;
  readonly table: OddsTable;
  readonly profile: CProfile;
  /** The limit row for all its lines. */
  readonly limit: CParlayLimitData;
  readonly preferences: CBookPreferences;
  readonly amountPerUnit: number;
}

/** By the profile's `PLParlayFormula`. */
const formulas = ['true odds', 'mild', 'total'] as const;
type Payout = (typeof formulas)[number] | 'limit odds' | 'nothing';

/**
 * The win of a parlay, a whole number. A formula may need a second limit row: the one for
 * `teamsToLookUp`. Undefined when that is missing, or when a line can't be bet on.
 */
export function parlayWin(parlay: Parlay, row?: LimitRow): number | undefined {
  const win = uncappedWin(parlay, row);
  if (win === undefined || !Number.isFinite(win)) return undefined;
  const capped = cap(win, parlay);
  return parlay.preferences.RealRound ? nearestEvenWhole(capped) : cutToWhole(capped);
}

/** For how many teams `parlayWin` needs a limit row besides the parlay's own; 0 for none. */
export function teamsToLookUp(parlay: Parlay): number {
  const isByFormula = ['mild', 'total'].includes(payoutOf(parlay));
  return isByFormula ? teamsPaidTogether(parlay.lines, parlay.profile.PLOddsDefault) : 0;
}

/** The product of the lines' prices to one place; 0 without a wager, or with a line without odds. */
export function parlayFactor(compiled: CompiledObject | undefined): number {
  const lines = compiled?.CompiledDetailsList?.[0]?.CompiledLineDetailsList;
  const factors = lines?.map((line) => americanFactor(lineOdds(line)));
  if (!factors?.every(canPay)) return 0;
  const product = factors.reduce((others, factor) => others * factor, 1);
  return roundTo(1, product);
}

function uncappedWin(parlay: Parlay, row?: LimitRow): number | undefined {
  const { lines, risk, lineStyle, table, profile, limit } = parlay;
  const reduced = {
    lines,
    amount: risk,
    defaultOdds: profile.PLOddsDefault,
    basicOdds: profile.PLOddsDefault,
    parlayOdds: limit.Odds,
  };
  switch (payoutOf(parlay)) {
    case 'limit odds':
      return limit.Odds * risk;
    case 'true odds':
      return trueOddsWin(lines, risk, lineStyle, table);
    case 'mild':
      return mildWin(reduced, row);
    case 'total':
      return totalWin(reduced, row);
    case 'nothing':
      return 0;
  }
}

function payoutOf({ lines, lineStyle, profile, preferences }: Parlay): Payout {
  if (lineStyle !== 'E') return 'true odds';
  const basics = countBasics(lines, profile);
  if (basics === lines.length && lines.every((line) => isOrdinary(line, profile))) {
    return 'limit odds';
  }
  const isTrue =
    basics === 0 ||
    (profile.PLTrueOddsOption && lines.some(isMoneyLine)) ||
    (preferences.UseTrueOdds && basics < lines.length);
  return isTrue ? 'true odds' : (formulas[profile.PLParlayFormula] ?? 'nothing');
}

/** Open spots count as basic; one counts twice where the profile lists them as a basic sport. */
function countBasics(lines: readonly CompiledLineDetails[], { lstBasic }: CProfile): number {
  const basicSports = lstBasic.filter((sport) => sport.IsBasicSport).map((sport) => sport.IdSport);
  const listed = basicSports.join(',');
  const open = lines.filter((line) => line.IdSport.includes(openSpot));
  return open.length + lines.filter((line) => listed.includes(line.IdSport)).length;
}

function isOrdinary(line: CompiledLineDetails, profile: CProfile): boolean {
  const price = parlayPrice(line);
  const { PLOddsDefault, PLLowerUseDefault } = profile;
  return price === PLOddsDefault || (!!PLLowerUseDefault && price > PLOddsDefault && price <= -101);
}

function cap(win: number, { risk, profile, limit, amountPerUnit }: Parlay): number {
  const byRisk = limit.MaxPayout * risk > 0 ? limit.MaxPayout * risk * amountPerUnit : Infinity;
  const byProfile = profile.PLMaxPayout > 0 ? profile.PLMaxPayout * amountPerUnit : Infinity;
  return Math.min(win, byRisk, byProfile);
}
