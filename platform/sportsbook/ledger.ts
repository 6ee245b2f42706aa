import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { Account } from '../accounts.ts';
import { cents } from '../texts.ts';
import type { Wager } from './wager.ts';

export const openWagers = ({ wagers }: Account): Wager[] => wagers.filter(({ graded }) => !graded);

export function amountAtRisk(account: Account): number {
  const risks = openWagers(account).map(({ risk, isFreePlay }) => (isFreePlay ? 0 : risk));
  return cents(risks.reduce((sum, risk) => sum + risk, 0));
}

export const available = (account: Account): number =>
  cents(account.balance - amountAtRisk(account));

/** Takes a wager into the account; one that is booked twice is there twice. */
export function book(account: Account, wager: Wager): void {
  account.wagers.push(wager);
  if (wager.isFreePlay) account.freePlay = cents(account.freePlay - wager.risk);
}

/** Settles an open wager: the amount is what it won, or below 0 what it lost. */
export function grade(account: Account, wager: Wager, amount: number, at: Date): void {
  const place = account.wagers.indexOf(wager);
  account.wagers.splice(place, 1, { ...wager, graded: { at, amount } });
  account.balance = cents(account.balance + amount);
}

/** Whether a parlay or teaser still has spots for the player to fill. */
export function isFillable({ type, lines, graded }: Wager): boolean {
  const hasOpenSpot = lines.some(({ IdSport }) => IdSport === 'OPENPLAY');
  return !graded && hasOpenSpot && (type === Type.Parlay || type === Type.Teaser);
}
