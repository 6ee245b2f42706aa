import { combinationsOf } from './combinations.ts';
import { americanFactor, canPay } from './line-style.ts';
import { americanWin } from './straight.ts';

export type RiskAndWin = [risk: number, win: number];
type PairPrice = (first: number, second: number, amount: number) => RiskAndWin;

/** The usual reading of one amount for a line: the win of a favourite, the risk of any other. */
export function riskAndWin(odds: number, amount: number): RiskAndWin {
  return odds < 0 ? [(amount * -odds) / 100, amount] : [amount, americanWin(odds, amount)];
}

/** A win reverse of two lines: either one's winnings must cover the other's risk. */
export const winReverse: PairPrice = (first, second, amount) => {
  const [firstRisk, firstWin] = riskAndWin(first, amount);
  const [secondRisk, secondWin] = riskAndWin(second, amount);
  const excess =
    Math.max(0, secondRisk - (firstRisk + firstWin)) +
    Math.max(0, firstRisk - (secondRisk + secondWin));
  return [firstRisk + secondRisk + excess, 2 * firstWin + 2 * secondWin];
};

/** An action reverse of two lines. */
export const actionReverse: PairPrice = (first, second, amount) => {
  const [firstRisk, firstWin] = riskAndWin(first, amount);
  const [secondRisk, secondWin] = riskAndWin(second, amount);
  return [2 * Math.max(firstRisk, secondRisk), 2 * firstWin + 2 * secondWin];
};

/** A reverse of several lines: every pair of them on the one amount. Undefined without odds to pay. */
export function reverseTotal(
  pairPrice: PairPrice,
  odds: readonly number[],
  amount: number,
): RiskAndWin | undefined {
  if (!odds.map(americanFactor).every(canPay)) return undefined;
  let [risk, win] = [0, 0];
  for (const [first, second] of combinationsOf(odds, 2) as [number, number][]) {
    const pair = pairPrice(first, second, amount);
    risk += pair[0];
    win += pair[1];
  }
  return [risk, win];
}
