import type { CBookPreferences, CParlayLimitData, CProfile } from '../models/parlay.ts';
import {
  type CompiledDetails,
  type CompiledLineDetails,
  RiskWin,
  type TeaserOdds,
} from '../models/wager-compile.ts';
import { BsWagerTypeEnum as Type } from '../models/wager-type.ts';
import type { OddsTable } from './line-style.ts';
import { lineOdds } from './lines.ts';
import { parlayWin, teamsToLookUp } from './parlay.ts';
import { actionReverse, reverseTotal, type RiskAndWin, winReverse } from './reverse.ts';
import { roundRobinTotal } from './round-robin.ts';
import { americanWin, otherAmount } from './straight.ts';
import { cents } from './whole-amounts.ts';

export type Loaded<T> = T | null | undefined;

/** On which terms a player's wagers are taken. What didn't load is missing. */
export interface WagerTerms {
  readonly lineStyle: string | undefined;
  readonly table: OddsTable;
  readonly preferences: Loaded<CBookPreferences>;
  readonly profile: Loaded<CProfile>;
  readonly amountPerUnit: Loaded<number>;
  /** One row for each number of teams. */
  readonly limits: readonly CParlayLimitData[];
}

/**
 * What a wager risks and wins for its `Amount`, and a round robin for its chosen sizes. Undefined for
 * an amount or a line that can't be bet, and without the terms that decide it.
 */
export function riskAndWinOf(wager: CompiledDetails, terms: WagerTerms): RiskAndWin | undefined {
  const { Amount: amount = 0, RiskWin: reading, CompiledLineDetailsList: lines } = wager;
  if (!(amount > 0)) return undefined;
  const odds = lines.map(lineOdds);
  const isRisk = reading !== RiskWin.Win;

  switch (wager.WagerType) {
    case Type.Parlay: {
      const win = winOfParlay(lines, amount, terms);
      return win ? [amount, win] : undefined;
    }
    case Type.Teaser: {
      const price = teaserPrice(wager.TeaserOdds, wager.TeaserPointPurchased);
      return withOther(amount, isRisk, otherAmountOn(price, amount, isRisk, terms));
    }
    case Type.IfWinOnly:
    case Type.IfWinOrTie:
      return withOther(amount, isRisk, otherAmountOfLeg(odds[0], amount, isRisk));
    case Type.WinReverse:
      return reverseTotal(winReverse, odds, amount);
    case Type.ActionReverse:
      return reverseTotal(actionReverse, odds, amount);
    case Type.RoundRobin: {
      const chosen = (wager.RoundRobinCombination ?? '').split(',').filter(Boolean);
      const sizes = chosen.map((size) => ({ Value: Number(size), selected: true }));
      const total = roundRobinTotal(odds, sizes, amount);
      return total?.[0] ? total : undefined;
    }
    default:
      return withOther(amount, isRisk, otherAmountOn(odds[0], amount, isRisk, terms));
  }
}

/** The American odds of a teaser with the points bought; undefined for points that aren't for sale. */
export function teaserPrice(
  odds: TeaserOdds | undefined,
  points: string | number | undefined,
): number | undefined {
  return { 0: odds?.Odds, 0.5: odds?.BuyHalf, 1: odds?.BuyOne }[Number(points ?? 0)];
}

/**
 * The win of a leg's risk, or the risk of its win. Legs of an if-bet are priced to the cent, in whatever
 * style the player reads odds.
 */
export function otherAmountOfLeg(
  odds: number | undefined,
  amount: number,
  isRisk: boolean,
): number | undefined {
  return odds ? cents(Math.abs(americanWin(isRisk ? odds : -odds, amount))) : undefined;
}

function winOfParlay(
  lines: readonly CompiledLineDetails[],
  risk: number,
  { profile, preferences, amountPerUnit, limits, ...prices }: WagerTerms,
): number | undefined {
  const limitFor = (teams: number) => limits.find(({ NumTeams }) => NumTeams === teams);
  const limit = limitFor(lines.length);
  if (!limit || !profile || !preferences || typeof amountPerUnit !== 'number') return undefined;
  const parlay = { lines, risk, profile, preferences, amountPerUnit, limit, ...prices };
  return parlayWin(parlay, limitFor(teamsToLookUp(parlay)));
}

/** The win of a risk, or the risk of a win, on the player's terms. */
export function otherAmountOn(
  odds: number | undefined,
  amount: number,
  isRisk: boolean,
  { lineStyle, table, preferences }: WagerTerms,
  convert = otherAmount,
): number | undefined {
  if (odds === undefined || !preferences) return undefined;
  const { RealRound, RoundType } = preferences;
  return convert(odds, amount, lineStyle, table, isRisk, RealRound, RoundType);
}

function withOther(
  amount: number,
  isRisk: boolean,
  other: number | undefined,
): RiskAndWin | undefined {
  if (!other) return undefined;
  return isRisk ? [amount, other] : [other, amount];
}
