import type { Play } from '../../src/app/models/wager-compile.ts';
import { Random } from '../random.ts';
import type { Board, Game, Price, Row } from './board.ts';

/** Puts another price on the board; whoever has compiled a wager at the old one will be told. */
export function movePrice({ prices }: Row, play: Play, price: Price): void {
  Object.assign(prices, { [play]: price });
}

/** One step against the player: half a point more to cover, or ten cents less to win. */
export function shiftPrice(row: Row, play: Play): void {
  const price = row.prices[play];
  if (!price) return;
  const { points, odds } = price;
  const shift = play === 2 ? 0.5 : -0.5;
  const worse = odds > 0 && odds < 110 ? -110 : odds - 10;
  movePrice(row, play, points === undefined ? { odds: worse } : { points: points + shift, odds });
}

/** Lets some prices of the board move, as they do on a busy evening. */
export function stir(board: Board, seed: number): void {
  const random = new Random(seed);
  for (const { games } of board) {
    for (const game of games) if (random.next() < 0.2) stirGame(game, random);
  }
}

function stirGame({ rows }: Game, random: Random): void {
  const row = random.pick(rows);
  const plays = Object.keys(row.prices).map(Number) as Play[];
  const play = random.pick(plays);
  const price = row.prices[play];
  if (!price) return;
  const step = random.pick([-5, 5]);
  const odds = Math.abs(price.odds + step) < 105 ? price.odds - step : price.odds + step;
  movePrice(row, play, { ...price, odds });
}
