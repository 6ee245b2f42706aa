/*
 * Settles e-sports bets by the winners that were dealt with the matches, and gives an account
 * settled bets on past ones. playedBefore makes a wager on a decided match and sends it through
 * settleByResults, so these bets are graded by the same rule as any other that goes there.
 */
import type { Account } from '../accounts.ts';
import type { Desk } from '../sportsbook/compile.ts';
import { type Result, settlement } from '../sportsbook/results.ts';
import type { Settlement, Wager } from '../sportsbook/wager.ts';
import type { Match } from './board.ts';
import { findOdd } from './market.ts';
import { wagerOn } from './place.ts';

/** How a bet ends by the results that the hub tells. Its match is over then. */
export function settleByResults(
  matches: readonly Match[],
  desk: Desk,
  wager: Wager,
  at: Date,
): Settlement {
  const spot = findOdd(matches, wager.odd ?? 0);
  // The first bet settled ends the match; later ones find the end set and leave its time alone.
  if (spot && !spot.match.end) Object.assign(spot.match, { end: 'played', decided: at });
  const { match, market, odd } = spot ?? {};
  // A cancelled match, or an odd that isn't found, ends as a cancelled push. With winner -1 there
  // is no odd at that place: the bet is a push too, but not cancelled.
  const isCancelled = match?.end !== 'played';
  const winner = market?.odds[market.winner];
  const result: Result = isCancelled || !winner ? 'push' : winner === odd ? 'won' : 'lost';
  return { ...settlement(desk, wager, result), isCancelled };
}

/** Gives an account some bets on the matches of the last days. */
export function playedBefore(
  matches: readonly Match[],
  desk: Desk & { readonly account: Account },
  nextTicket: () => number,
): void {
  const decided = matches.filter(
    ({ end, isOutright }) => ['played', 'cancelled'].includes(end ?? '') && !isOutright,
  );
  for (const [index, match] of decided.entries()) {
    const market = match.markets[index % 2];
    const odd = market?.odds[0];
    if (!odd) continue;
    // At -135 the bet risks 135 to win 100; at 120 it risks 50 to win 60.
    const [risk, win] = odd.value < 0 ? [-odd.value, 100] : [50, odd.value / 2];
    const booking = { ticket: nextTicket(), risk, win, isFreePlay: false };
    const placed = new Date(+match.starts - 19 * 60_000);
    const at = new Date(+match.starts + 2 * 3_600_000);
    const wager = wagerOn({ match, market, odd }, booking, placed);
    desk.account.wagers.push({
      ...wager,
      graded: { ...settleByResults(matches, desk, wager, at), at },
    });
  }
}
