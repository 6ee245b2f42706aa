import { canPay, type OddsTable, payoutFactor, roundTo } from './line-style.ts';
import { cutToWhole, nearestWhole, upToWhole } from './whole-amounts.ts';

/** The win of a risk at American odds, unrounded. With the odds' sign turned: the risk of a win. */
export function americanWin(odds: number, risk: number): number {
  return odds < 0 ? -1 * ((100 * risk) / odds) : (odds * risk) / 100;
}

/**
 * The win of a risk, or the risk of a wanted win, as the book rounds it: a win is cut, a risk goes to
 * the nearest whole number. Undefined when the odds can't be bet on; a missing amount counts as 0.
 */
export const otherAmount = roundingRisks(
  (risk) => (risk < 0 ? cutToWhole(risk) : nearestWhole(risk)),
  true,
);

/** The same, but a risk with any fraction goes up, and a book that keeps fractions doesn't here. */
export const otherAmountRiskUp = roundingRisks(
  (risk) => (risk < 0 ? risk : upToWhole(risk)),
  false,
);

function roundingRisks(roundRisk: (risk: number) => number, canStayExact: boolean) {
  return (
    odds: number,
    amount: number | null | undefined,
    lineStyle: string | undefined,
    table: OddsTable,
    isRisk: boolean,
    realRound?: boolean,
    roundType?: boolean | number,
  ): number | undefined => {
    const factor = payoutFactor(odds, lineStyle, table);
    if (!canPay(factor)) return undefined;
    const profit = roundTo(15, factor - 1);
    const exact = roundTo(13, isRisk ? profit * (amount ?? 0) : (amount ?? 0) / profit);
    if (roundType && canStayExact) return exact;
    if (realRound) return nearestWhole(exact);
    return isRisk ? cutToWhole(exact) : roundRisk(exact);
  };
}
