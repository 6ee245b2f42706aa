import type { RRCombinations } from '../models/wager-compile.ts';
import { combinationsOf } from './combinations.ts';
import { americanFactor, canPay } from './line-style.ts';
import type { RiskAndWin } from './reverse.ts';
import { nearestWhole } from './whole-amounts.ts';

/** The win of parlays, each given by its American odds, with the same amount on every one. */
export function parlaysWin(
  parlays: readonly (readonly number[])[],
  amount: number,
): number | undefined {
  let total = 0;
  for (const odds of parlays) {
    const factors = odds.map(americanFactor);
    if (!factors.every(canPay)) return undefined;
    total += (factors.reduce((product, factor) => product * factor, 1) - 1) * amount;
  }
  return nearestWhole(total);
}

/** A round robin of the chosen sizes. The win of each size is rounded on its own. */
export function roundRobinTotal(
  odds: readonly number[],
  sizes: readonly RRCombinations[],
  amount: number,
): RiskAndWin | undefined {
  let [risk, total] = [0, 0];
  for (const { Value } of sizes.filter(({ selected }) => selected)) {
    const parlays = combinationsOf(odds, Value);
    const win = parlaysWin(parlays, amount);
    if (win === undefined) return undefined;
    risk += amount * parlays.length;
    total += win;
  }
  return [risk, total];
}
