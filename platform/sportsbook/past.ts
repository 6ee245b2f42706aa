/*
 * Fills account.wagers with an invented history: graded wagers over the past weeks, then three
 * that are open. Games, plays and amounts come from a Random seeded with the account's id. The
 * inner add pushes wagers straight onto the account, without the checks of confirm, and the loop
 * swaps each one for a copy that holds its settlement. A second call would append a second
 * history.
 */
import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { Account } from '../accounts.ts';
import { Random } from '../random.ts';
import { type Board, findSpot, type Spot } from './board.ts';
import { lineOf, openLine } from './server-line.ts';
import { riskAndWinOf } from './price.ts';
import { wager as compiledWager } from './compile.ts';
import { settlement } from './results.ts';

const weeks = 8;
const wagersAWeek = 5;
const hoursToGrade = 6;

/** Gives an account a past of eight weeks, and three wagers that are still open. */
export function livePast(
  account: Account,
  board: Board,
  now: Date,
  nextTicket: () => number,
): void {
  const desk = { board, account };
  const random = new Random(account.id);
  const games = board
    .filter(({ sport }) => ['NFL', 'NBA', 'SOC'].includes(sport))
    .flatMap(({ games }) => games);
  // Draws again by calling itself until a game offers the play that was drawn, so games must hold
  // at least one game with such a price.
  const spot = (): Spot => {
    const { id } = random.pick(games);
    const found = findSpot(desk, { IdGame: id, Play: random.pick([0, 1, 2, 3, 4, 5]) });
    return found ?? spot();
  };
  const isOver = (placed: Date): boolean => +placed + hoursToGrade * 3_600_000 < +now;
  const add = (placed: Date, spots: readonly Spot[], amount: number, openSpots = 0): void => {
    const played = new Date(+placed + 3 * 3_600_000);
    const lines = [
      ...spots.map((one) => {
        // An old wager gets a game that starts three hours after it was placed, which falls before
        // the grading at six hours. An open one keeps the start that the board has.
        const starts = isOver(placed) ? played : one.game.starts;
        return lineOf({ ...one, game: { ...one.game, starts } });
      }),
      ...Array.from({ length: openSpots }, () => openLine),
    ];
    // Open spots count as lines, so one pick with one open spot is already a parlay.
    const type = lines.length > 1 ? Type.Parlay : Type.Straight;
    const compiled = { ...compiledWager(type, lines), Amount: amount };
    const [risk, win] = riskAndWinOf(compiled, account) ?? [amount, amount];
    const ticket = nextTicket();
    const title = compiled.WagerDescriptionEng ?? '';
    account.wagers.push({
      id: ticket,
      ticket,
      type,
      placed,
      title,
      lines,
      risk,
      win,
      amount,
      isFreePlay: false,
    });
  };

  const first = +now - weeks * 7 * 86_400_000;
  // Forty slots of 33.6 hours each, with a random moment inside each slot, so the dates rise. That
  // lets the loop stop at the first wager too young to be graded.
  for (let index = 0; index < weeks * wagersAWeek; index++) {
    const placed = new Date(first + (index + random.next()) * ((7 * 86_400_000) / wagersAWeek));
    const at = new Date(+placed + hoursToGrade * 3_600_000);
    if (!isOver(placed)) break;
    // Index 0, 4, 8 and so on become parlays of two, the others straights.
    add(placed, index % 4 ? [spot()] : [spot(), spot()], random.pick([10, 25, 50, 110]));
    const booked = account.wagers.at(-1);
    if (booked)
      account.wagers.splice(-1, 1, {
        ...booked,
        graded: { ...settlement(desk, booked), at },
      });
  }

  const hoursAgo = (hours: number): Date => new Date(+now - hours * 3_600_000);
  const known = (id: number, Play: 0 | 1 | 2 | 3 | 5): Spot[] =>
    [findSpot(desk, { IdGame: games[id]?.id ?? 0, Play })].filter((found) => !!found);
  // These three are less than six hours old, so isOver is false for them. The last is a parlay of
  // two picks and one open spot.
  add(hoursAgo(5), known(0, 1), 110);
  add(hoursAgo(3), known(3, 3), 57.5);
  add(hoursAgo(2), [...known(1, 0), ...known(2, 2)], 40, 1);
}
