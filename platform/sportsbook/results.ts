import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import { Play } from '../../src/app/models/wager-compile.ts';
import { combinationsOf } from '../../src/app/odds/combinations.ts';
import { americanFactor } from '../../src/app/odds/line-style.ts';
import { type RiskAndWin, riskAndWin } from '../../src/app/odds/reverse.ts';
import { Random } from '../random.ts';
import { cents } from '../texts.ts';
import type { Wager } from './wager.ts';
import { chosenOdds, type ServerLine } from './server-line.ts';

export type Result = 'won' | 'lost' | 'push';

interface Leg {
  readonly result: Result;
  readonly odds: number;
}

/** What a wager wins, or below 0 loses, when its games have ended. */
export function settlement(wager: Wager, forced?: Result): number {
  const legs = wager.lines
    .filter(({ IdSport }) => IdSport !== 'OPENPLAY')
    .map((line) => ({ result: forced ?? resultOf(line), odds: chosenOdds(line) ?? line.Odds }));
  const amount = amountOf(wager, legs);
  return cents(wager.isFreePlay ? Math.max(0, amount) : amount);
}

function amountOf(wager: Wager, legs: readonly Leg[]): number {
  const { type, risk, win } = wager;
  const results = legs.map(({ result }) => result);
  const isAll = (result: Result): boolean => results.every((one) => one === result);
  switch (type) {
    case Type.RoundRobin: {
      const sizes = (wager.sizes ?? '').split(',').map(Number);
      const parlays = sizes.flatMap((size) => combinationsOf(legs, size));
      return parlays.reduce((sum, parlay) => sum + parlayAmount(parlay, wager.amount), 0);
    }
    case Type.IfWinOnly:
    case Type.IfWinOrTie:
      return chain(legs, wager.legs ?? [], type === Type.IfWinOrTie);
    case Type.WinReverse:
    case Type.ActionReverse:
      return combinationsOf(legs, 2)
        .flatMap((pair) => [pair, [...pair].reverse()])
        .map((pair) => {
          const amounts = pair.map(({ odds }) => riskAndWin(odds, wager.amount));
          return chain(pair, amounts, type === Type.ActionReverse);
        })
        .reduce((sum, amount) => sum + amount, 0);
    default:
      if (results.includes('lost')) return -risk;
      if (isAll('won')) return win;
      // Lines that ended even drop out of a parlay; a teaser with one is no bet.
      return type === Type.Parlay && !isAll('push') ? parlayAmount(legs, risk) : 0;
  }
}

function parlayAmount(legs: readonly Leg[], risk: number): number {
  if (legs.some(({ result }) => result === 'lost')) return -risk;
  const paying = legs.filter(({ result }) => result === 'won');
  return paying.reduce((product, { odds }) => product * americanFactor(odds), risk) - risk;
}

/** Bets that follow one another as long as the one before was won, or at least not lost. */
function chain(
  legs: readonly Leg[],
  amounts: readonly RiskAndWin[],
  goesOnAfterTie: boolean,
): number {
  let total = 0;
  for (const [index, { result }] of legs.entries()) {
    const [risk, win] = amounts[index] ?? [0, 0];
    if (result === 'won') total += win;
    if (result === 'lost') return total - risk;
    if (result === 'push' && !goesOnAfterTie) return total;
  }
  return total;
}

const usualScores: Readonly<Record<string, number>> = { NFL: 23, CFB: 27, NBA: 112, CBB: 70 };

/** A game ends the same way for every wager on it. */
function resultOf(line: ServerLine): Result {
  const random = new Random(line.IdGame ?? 0);
  const usual = usualScores[line.IdSport] ?? 3;
  const spread = Math.ceil(usual / 3);
  const visitor = random.whole(Math.max(0, usual - spread), usual + spread);
  const home = random.whole(Math.max(0, usual - spread), usual + spread);
  const points = line.Points ?? 0;
  switch (line.Play) {
    case Play.VisitorSpread:
      return compare(visitor + points, home);
    case Play.HomeSpread:
      return compare(home + points, visitor);
    case Play.Over:
      return compare(visitor + home, points);
    case Play.Under:
      return compare(points, visitor + home);
    case Play.VisitorMoneyLine:
      return tied(line, visitor, home);
    case Play.HomeMoneyLine:
      return tied(line, home, visitor);
    case Play.Draw:
      return visitor === home ? 'won' : 'lost';
    case Play.Tnt:
    case undefined:
      return random.next() < 0.2 ? 'won' : 'lost';
  }
}

function compare(one: number, other: number): Result {
  if (one === other) return 'push';
  return one > other ? 'won' : 'lost';
}

/** Where a draw can be bet on, it beats both teams. */
function tied({ IdSport }: ServerLine, own: number, other: number): Result {
  return own === other && IdSport === 'SOC' ? 'lost' : compare(own, other);
}
