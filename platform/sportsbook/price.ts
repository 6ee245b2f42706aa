import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { CompiledDetails } from '../../src/app/models/wager-compile.ts';
import type { RiskAndWin } from '../../src/app/odds/reverse.ts';
import { riskAndWinOf as quote } from '../../src/app/odds/wager.ts';
import type { Account } from '../accounts.ts';
import { chosenOdds, type ServerLine } from './server-line.ts';
import { amountPerUnit, lineStyleOdds, parlayLimits, preferences, profile } from './terms.ts';

/** What a wager risks and wins, with the points bought at the price that the house asks for them. */
export function riskAndWinOf(
  wager: CompiledDetails,
  { lineStyle }: Account,
): RiskAndWin | undefined {
  const lines = wager.CompiledLineDetailsList.flatMap((line: ServerLine) => {
    const NewLineOdds = chosenOdds(line);
    return NewLineOdds === undefined ? [] : { ...line, NewLineOdds };
  });
  if (lines.length !== wager.CompiledLineDetailsList.length) return undefined;
  const terms = { preferences, profile, amountPerUnit, limits: parlayLimits };
  const priced = { ...wager, Amount: Number(wager.Amount), CompiledLineDetailsList: lines };
  return quote(priced, { ...terms, lineStyle, table: lineStyleOdds });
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
