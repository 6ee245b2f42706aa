import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import type { Account } from '../accounts.ts';
import type { Settlement, Wager } from './wager.ts';

export const openWagers = ({ wagers }: Account): Wager[] => wagers.filter(({ graded }) => !graded);

export function amountAtRisk(account: Account): number {
  const risks = openWagers(account).map(({ risk, isFreePlay }) => (isFreePlay ? 0 : risk));
  return cents(risks.reduce((sum, risk) => sum + risk, 0));
}

export const available = (account: Account): number =>
  cents(account.balance - amountAtRisk(account));

/** Money that comes or goes by no wager. */
export function move(account: Account, title: string, amount: number, at: Date): void {
  account.balance = cents(account.balance + amount);
  account.movements.push({ at, title, amount });
}

/** It can be wagered, but never leaves the house: the balance stays. */
export function giveFreePlay(account: Account, title: string, amount: number, at: Date): void {
  account.freePlay = cents(account.freePlay + amount);
  account.movements.push({ at, title, amount, isFreePlay: true });
}

/** Takes a wager into the account; one that is booked twice is there twice. */
export function book(account: Account, wager: Wager): void {
  account.wagers.push(wager);
  if (wager.isFreePlay) account.freePlay = cents(account.freePlay - wager.risk);
}

/** Pays an open wager out. A free play that ended even is the player's again. */
export function grade(account: Account, wager: Wager, settled: Settlement, at: Date): void {
  replace(account, wager, { ...wager, graded: { ...settled, at } });
  account.balance = cents(account.balance + settled.amount);
  if (wager.isFreePlay && settled.result === 'PUSH') {
    account.freePlay = cents(account.freePlay + wager.risk);
  }
}

export function replace({ wagers }: Account, wager: Wager, by: Wager): void {
  wagers.splice(wagers.indexOf(wager), 1, by);
}

/** Whether a parlay or teaser still has spots for the player to fill. */
export function isFillable({ type, lines, graded }: Wager): boolean {
  const hasOpenSpot = lines.some(({ IdSport }) => IdSport === openSpot);
  return !graded && hasOpenSpot && (type === Type.Parlay || type === Type.Teaser);
}
