/*
 * Works out how a wager ends. Scores are drawn, from a Random seeded with the id of the game or
 * its parent, so wagers on the same game meet the same score. settlement gives each line an
 * outcome, totalsOf turns these into money won and lost by the rules of the wager's type, and
 * settlement makes one amount and the texts of it. Nothing is written to the account; the caller
 * keeps the answer.
 */
import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import { Play } from '../../src/app/models/wager-compile.ts';
import { combinationsOf } from '../../src/app/odds/combinations.ts';
import { americanFactor } from '../../src/app/odds/line-style.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import { type RiskAndWin, riskAndWin } from '../../src/app/odds/reverse.ts';
import { parlaysWin } from '../../src/app/odds/round-robin.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import { Random } from '../random.ts';
import { findGame, type FoundGame } from './board.ts';
import { type Desk, wager as compiledWager } from './compile.ts';
import { riskAndWinOf } from './price.ts';
import { chosenOdds, type ServerLine } from './server-line.ts';
import type { ResultText, Settlement, Wager } from './wager.ts';

export type Result = 'won' | 'lost' | 'push';

/** 1 for won, 0 for even and -1 for lost. Quarter points half win or half lose. */
type Outcome = number;

/**
 * A line with the odds that it pays and its outcome between -1 and 1, where quarter points can
 * give 0.5 or -0.5.
 */
interface Leg {
  readonly line: ServerLine;
  readonly odds: number;
  readonly outcome: Outcome;
}

/**
 * Both are zero or more and stay apart until settlement, because a round robin can win and lose at
 * once and a free play pays just its winnings.
 */
interface Totals {
  readonly won: number;
  readonly lost: number;
}

export const outcomes = { won: 1, lost: -1, push: 0 } as const;

/** How a wager ends once its games have, or as it is told. */
export function settlement(desk: Desk, wager: Wager, forced?: Result): Settlement {
  // An open spot counts as even, also when a result is forced. Without a forced result the drawn
  // score decides.
  const legs = wager.lines.map((line) => ({
    line,
    odds: chosenOdds(line) ?? line.Odds,
    outcome: line.IdSport === openSpot ? 0 : forced ? outcomes[forced] : outcomeOf(desk, line),
  }));
  const { won, lost } = totalsOf(desk, wager, legs);
  const amount = cents(wager.isFreePlay ? won : won - lost);
  const lines = legs.map(({ line, outcome }) =>
    line.IdSport === openSpot ? '' : resultText(outcome),
  );
  // A lost free play has an amount of 0, which would read as a push; -lost makes it a loss.
  return { amount, result: resultText(amount || -lost), lines };
}

const resultText = (sign: number): ResultText => (sign > 0 ? 'WIN' : sign < 0 ? 'LOSE' : 'PUSH');

function totalsOf({ account }: Desk, wager: Wager, legs: readonly Leg[]): Totals {
  const { type, risk, win, amount } = wager;
  switch (type) {
    case Type.RoundRobin: {
      // With sizes "2,3" and three legs there are three parlays of two and one of three, and the
      // amount is staked on each of the four.
      const sizes = (wager.sizes ?? '').split(',').map(Number);
      return sum(sizes.map((size) => parlaysOf(combinationsOf(legs, size), amount)));
    }
    case Type.IfWinOnly:
    case Type.IfWinOrTie:
      return chain(legs, wager.legs ?? [], type === Type.IfWinOrTie);
    case Type.WinReverse:
    case Type.ActionReverse:
      // Each pair is played in both orders, so three legs make six chains. The copy is needed
      // because reverse works in place and would turn the first order round as well.
      return sum(
        combinationsOf(legs, 2)
          .flatMap((pair) => [pair, [...pair].reverse()])
          .map((pair) => {
            const amounts = pair.map(({ odds }) => riskAndWin(odds, amount));
            return chain(pair, amounts, type === Type.ActionReverse);
          }),
      );
    default:
      // A fully lost line sinks the wager, so this comes before the other cases. A half loss of
      // -0.5 passes on to the rules below.
      if (legs.some(({ outcome }) => outcome === -1)) return { won: 0, lost: risk };
      // A clean win pays what was fixed at booking, without pricing the lines again.
      if (legs.every(({ outcome }) => outcome === 1)) return { won: win, lost: 0 };
      if (legs.length === 1) return share(legs[0]?.outcome ?? 0, [risk, win]);
      // A teaser with a line that ended even is no bet.
      return type === Type.Parlay ? reducedParlay(account, legs, risk) : { won: 0, lost: 0 };
  }
}

/** Lines that ended even drop out of a parlay. */
function reducedParlay(account: Desk['account'], legs: readonly Leg[], risk: number): Totals {
  const left = legs.filter(({ outcome }) => outcome);
  // With full wins left, the rest is priced anew as a smaller wager: a parlay of three with one
  // push pays as a parlay of two, and a parlay of two as a straight.
  if (left.every(({ outcome }) => outcome === 1)) {
    const lines = left.map(({ line }) => line);
    const kind = left.length > 1 ? Type.Parlay : Type.Straight;
    const rest = { ...compiledWager(kind, lines), Amount: risk };
    return { won: riskAndWinOf(rest, account)?.[1] ?? 0, lost: 0 };
  }
  // Half results scale the product. With a risk of 100, a win at factor 2 and a half win at factor
  // 2 give 100 * 2 * 1.5 = 300, so 200 is won. A half loss instead multiplies by 0.5, which leaves
  // 100 and neither a win nor a loss.
  const paid = left.reduce(
    (product, { odds, outcome }) =>
      product * (1 + outcome * (outcome > 0 ? americanFactor(odds) - 1 : 1)),
    risk,
  );
  return { won: Math.max(0, Math.trunc(paid - risk)), lost: Math.max(0, cents(risk - paid)) };
}

function parlaysOf(parlays: readonly (readonly Leg[])[], amount: number): Totals {
  const alive = parlays.filter((parlay) => parlay.every(({ outcome }) => outcome >= 0));
  // A leg that ended even keeps its parlay alive but adds nothing to its price.
  const paying = alive.map((parlay) => parlay.filter(({ outcome }) => outcome > 0));
  const odds = paying.map((parlay) => parlay.map((leg) => leg.odds));
  // Each parlay that fell costs one amount: with four parlays at 10 and one still alive, 30 is
  // lost.
  return {
    won: parlaysWin(odds, amount) ?? 0,
    lost: (parlays.length - alive.length) * amount,
  };
}

/** Bets that follow one another as long as the one before was won, or at least not lost. */
function chain(
  legs: readonly Leg[],
  amounts: readonly RiskAndWin[],
  goesOnAfterTie: boolean,
): Totals {
  const played: Totals[] = [];
  for (const [index, { outcome }] of legs.entries()) {
    // The leg is counted before the test, so the one that ends the chain still adds its loss, and
    // those after it are not played.
    played.push(share(outcome, amounts[index] ?? [0, 0]));
    if (outcome < 0 || (outcome === 0 && !goesOnAfterTie)) break;
  }
  return sum(played);
}

/**
 * With a risk of 110 to win 100, an outcome of 0.5 wins 50 and one of -0.5 loses 55.
 */
const share = (outcome: Outcome, [risk, win]: RiskAndWin): Totals => ({
  won: Math.max(0, outcome) * win,
  lost: Math.max(0, -outcome) * risk,
});

const sum = (list: readonly Totals[]): Totals =>
  list.reduce((all, { won, lost }) => ({ won: all.won + won, lost: all.lost + lost }), {
    won: 0,
    lost: 0,
  });

/** The least and the most that a team scores. */
const usualScores: Readonly<Record<string, readonly [number, number]>> = {
  NFL: [10, 35],
  CFB: [12, 40],
  NBA: [98, 124],
  CBB: [58, 84],
  MLB: [1, 8],
  NHL: [1, 5],
  SOC: [0, 3],
};

/** A game ends the same way for every wager on it. */
function outcomeOf({ board }: Desk, line: ServerLine): Outcome {
  const found = findGame(board, line.IdGame ?? 0);
  // A line whose game isn't on the board ends even.
  if (!found) return 0;
  // A contestant wins or loses, without a push. If nobody wins, the name is undefined and the line
  // is lost.
  if (line.IsTnt) return winnerOf(found) === line.Team ? 1 : -1;
  // Child games and derivative lines are both settled on the half score.
  const [visitor, home] = scoresOf(found, !!found.parent || !!line.DerivateType);
  const points = line.BetPoints ?? 0;
  switch (line.Play) {
    case Play.VisitorSpread:
      return margin(visitor - home, points);
    case Play.HomeSpread:
      return margin(home - visitor, points);
    case Play.Over:
      // At 24 and 20 with 43.5 points, the over has 44 - 43.5 = 0.5 and wins; the under below has
      // -44 + 43.5 = -0.5 and loses.
      return margin(visitor + home, -points);
    case Play.Under:
      return margin(-visitor - home, points);
    case Play.VisitorMoneyLine:
      return headToHead(line, visitor - home);
    case Play.HomeMoneyLine:
      return headToHead(line, home - visitor);
    case Play.Draw:
      return visitor === home ? 1 : -1;
    case Play.Tnt:
    case undefined:
      return 0;
  }
}

function scoresOf({ league, game, parent }: FoundGame, isHalf: boolean): [number, number] {
  // The parent's id is the seed for a child game, so its half score belongs to the score of the
  // full game. The visitor must be drawn first, or the same seed would give other results.
  const random = new Random((parent ?? game).id);
  const [least, most] = usualScores[league.sport] ?? [0, 3];
  const visitor = random.whole(least, most);
  const drawn = random.whole(least, most);
  // Most sports play on until somebody leads.
  const home = drawn === visitor && league.sport !== 'SOC' ? drawn + 1 : drawn;
  // 21 to 20 becomes 10 to 10, so a half can end level although the game doesn't.
  return isHalf ? [Math.floor(visitor / 2), Math.floor(home / 2)] : [visitor, home];
}

/** One of the named choices, or none where there is only one. */
function winnerOf({ game }: FoundGame): string | undefined {
  const random = new Random(game.id);
  const names = game.rows.map(({ contestant }) => contestant?.name);
  // A single choice comes in about three times in ten; otherwise there is no winner.
  return names.length > 1 || random.next() < 0.3 ? random.pick(names) : undefined;
}

/** Quarter points are two bets, at the half points on either side. */
function margin(lead: number, points: number): Outcome {
  // Points of 2.75 become 2.5 and 3. A side that trails by 3 loses the first and ties the second,
  // so the outcome is -0.5. Whole and half points stay a single bet.
  const halves = Number.isInteger(points * 2) ? [points] : [points - 0.25, points + 0.25];
  return halves.reduce((all, half) => all + Math.sign(lead + half), 0) / halves.length;
}

/** Where a draw can be bet on, it beats both teams. */
function headToHead({ IdSport }: ServerLine, lead: number): Outcome {
  // A level score loses a soccer money line, while in other sports it gives 0, a push.
  return lead === 0 && IdSport === 'SOC' ? -1 : Math.sign(lead);
}
