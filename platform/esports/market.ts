/*
 * Finds and changes the prices of the board's matches in place. Every change goes through moveOdd,
 * which marks the odd as moved; linesOf passes the mark on, and settle clears it once the lines
 * are out. So the order is to move, to send, then to settle.
 */
import type { Random } from '../random.ts';
import { dealMatch, type Match, type Odd, playedFrom, type Spot, tournamentId } from './board.ts';
import { unexpected } from './leagues.ts';
import { isOffered } from './lines.ts';

const step = 10;
const farthest = 900;

export function findOdd(matches: readonly Match[], id: number): Spot | undefined {
  for (const match of matches) {
    for (const market of match.markets) {
      const odd = market.odds.find((candidate) => candidate.id === id);
      if (odd) return { match, market, odd };
    }
  }
  return undefined;
}

export function moveOdd(odd: Odd, value: number): void {
  // An unchanged price must not be marked, as happens when shiftOdd is already at its limit.
  if (odd.value === value) return;
  odd.value = value;
  odd.hasMoved = true;
}

/** Better or worse by some steps. Between -100 and +100 there are no odds. */
export function shiftOdd(odd: Odd, steps: number): void {
  // Closes the gap between -100 and +100 so that steps can be added: -105 becomes -5, one step up
  // makes it 5, and that is +105. An even price comes out as +100, never -100, and the limit of
  // 900 keeps prices within -1000 and +1000.
  const worth = odd.value > 0 ? odd.value - 100 : odd.value + 100;
  const moved = Math.max(-farthest, Math.min(farthest, worth + steps * step));
  moveOdd(odd, moved < 0 ? moved - 100 : moved + 100);
}

/** Lets some prices move: what one side gains the other loses. */
export function stir(matches: readonly Match[], random: Random): void {
  for (const { markets, isLive } of matches.filter(isOffered)) {
    if (random.next() > (isLive ? 0.7 : 0.1)) continue;
    const { odds } = isLive && markets[0] ? markets[0] : random.pick(markets);
    const steps = random.pick([-1, 1]);
    // With two odds the last of the others is the opposite side; with three, one stays as it is.
    const [first, ...others] = random.shuffle(odds);
    const last = others.at(-1);
    if (first) shiftOdd(first, steps);
    if (last) shiftOdd(last, -steps);
  }
}

/** After the lines were sent no price is new any more. */
export function settle(matches: readonly Match[]): void {
  for (const { markets } of matches) {
    for (const { odds } of markets) for (const odd of odds) odd.hasMoved = false;
  }
}

/** A match that nobody expected, above all others. */
export function insertMatch(matches: Match[], random: Random): void {
  const first = tournamentId(0, 0) * 100;
  const ids = matches.map(({ id }) => id).filter((id) => id > first && id < first + playedFrom);
  // One above the highest number in use, so the new match doesn't share an id with another.
  const number = Math.max(...ids) - first + 1;
  const starts = new Date(Date.now() + 5 * 60_000);
  const place = { league: 0, tournament: 0, number, fixture: unexpected, starts };
  matches.unshift(dealMatch(place, random));
}
