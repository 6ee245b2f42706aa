import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { CompiledDetails } from '../../src/app/models/wager-compile.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import { parlayWin, teamsToLookUp } from '../../src/app/odds/parlay.ts';
import {
  actionReverse,
  reverseTotal,
  type RiskAndWin,
  winReverse,
} from '../../src/app/odds/reverse.ts';
import { roundRobinTotal } from '../../src/app/odds/round-robin.ts';
import { americanWin, otherAmount } from '../../src/app/odds/straight.ts';
import type { Account } from '../accounts.ts';
import { cents } from '../texts.ts';
import { chosenOdds, type ServerLine } from './server-line.ts';
import { amountPerUnit, lineStyleOdds, parlayLimit, preferences, profile } from './terms.ts';

/**
 * What a wager risks and wins for the amount that the player set: the same figures that the client
 * quotes. Undefined for an amount, or a choice, that can't be taken.
 */
export function riskAndWinOf(
  wager: CompiledDetails,
  account: Account,
  openSpots = 0,
): RiskAndWin | undefined {
  const amount = Number(wager.Amount);
  if (!(amount > 0)) return undefined;
  const lines: readonly ServerLine[] = wager.CompiledLineDetailsList;
  const odds = lines.flatMap((line) => chosenOdds(line) ?? []);
  if (odds.length !== lines.length) return undefined;

  switch (wager.WagerType) {
    case Type.Parlay:
      return parlay(lines, odds, amount, account, openSpots);
    case Type.Teaser:
      return single(teaserOdds(wager), amount, wager, account);
    case Type.IfWinOnly:
    case Type.IfWinOrTie:
      return leg(odds[0], amount, wager);
    case Type.WinReverse:
      return reverseTotal(winReverse, odds, amount);
    case Type.ActionReverse:
      return reverseTotal(actionReverse, odds, amount);
    case Type.RoundRobin: {
      const chosen = (wager.RoundRobinCombination ?? '').split(',').filter(Boolean);
      const sizes = chosen.map((size) => ({ Value: Number(size), selected: true }));
      const total = roundRobinTotal(odds, sizes, amount);
      return total && total[0] > 0 ? total : undefined;
    }
    default:
      return single(odds[0], amount, wager, account);
  }
}

/**
 * Of legs that are bet one after the other: what can be lost at most, and won at most. Where a leg
 * follows only a win, what was won before covers a part of its risk.
 */
export function ifBetTotal(legs: readonly RiskAndWin[], type: number | undefined): RiskAndWin {
  let [risk, won] = [0, 0];
  for (const [legRisk, legWin] of legs) {
    risk = Math.max(risk, type === Type.IfWinOnly ? legRisk - won : legRisk);
    won += legWin;
  }
  return [risk, won];
}

/** The legs of an if-bet are priced to the cent, in whatever style the player reads odds. */
function leg(odds: number | undefined, amount: number, { RiskWin }: CompiledDetails) {
  if (!odds) return undefined;
  const isRisk = RiskWin !== 1;
  const other = cents(Math.abs(americanWin(isRisk ? odds : -odds, amount)));
  const total: RiskAndWin = isRisk ? [amount, other] : [other, amount];
  return other > 0 ? total : undefined;
}

function single(
  odds: number | undefined,
  amount: number,
  { RiskWin }: CompiledDetails,
  { lineStyle }: Account,
): RiskAndWin | undefined {
  if (odds === undefined) return undefined;
  const isRisk = RiskWin !== 1;
  const { RealRound, RoundType } = preferences;
  const other = otherAmount(odds, amount, lineStyle, lineStyleOdds, isRisk, RealRound, RoundType);
  if (!other) return undefined;
  return isRisk ? [amount, other] : [other, amount];
}

function teaserOdds({ TeaserOdds, TeaserPointPurchased }: CompiledDetails): number | undefined {
  const bought = Number(TeaserPointPurchased ?? 0);
  return { 0: TeaserOdds?.Odds, 0.5: TeaserOdds?.BuyHalf, 1: TeaserOdds?.BuyOne }[bought];
}

function parlay(
  lines: readonly ServerLine[],
  odds: readonly number[],
  risk: number,
  { lineStyle }: Account,
  openSpots: number,
): RiskAndWin | undefined {
  const listed = lines.filter(({ IdSport }) => IdSport === openSpot).length;
  const limit = parlayLimit(lines.length + Math.max(0, openSpots - listed));
  if (!limit) return undefined;
  const priced = lines.map((line, index) => ({ ...line, NewLineOdds: odds[index] }));
  const terms = { profile, limit, preferences, amountPerUnit };
  const whole = { lines: priced, risk, lineStyle, table: lineStyleOdds, ...terms };
  const win = parlayWin(whole, parlayLimit(teamsToLookUp(whole)));
  return win ? [risk, win] : undefined;
}
