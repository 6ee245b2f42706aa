import { findOdd, insertMatch, moveOdd, shiftOdd } from '../esports/market.ts';
import { sendLines } from '../esports/lobby.ts';
import { dropSockets, fallSilent, forgetTokens } from '../hub/guests.ts';
import { Refusal } from '../refusal.ts';
import { Random } from '../random.ts';
import type { World } from '../world.ts';

interface OddRecord {
  readonly odd: number;
}

function oddOf({ matches }: World, id: number) {
  const found = findOdd(matches, Number(id));
  if (!found) throw new Refusal(404, 'no such odd');
  return found.odd;
}

/** What becomes of the e-sports lines reaches the players with the next lines that are sent. */
export const esportsActions = {
  sendLines: (world: World): void => sendLines(world),

  /** Without a value the price moves a step against the player. */
  moveOdd: (world: World, { odd, value }: OddRecord & { readonly value?: number }): void => {
    const target = oddOf(world, odd);
    if (value === undefined) shiftOdd(target, -1);
    else moveOdd(target, Number(value));
  },

  /** Takes an odd away, or brings it back. */
  toggleOdd: (world: World, { odd }: OddRecord): void => {
    const target = oddOf(world, odd);
    target.isOff = !target.isOff;
  },

  /** Takes a match away, or brings it back. */
  toggleMatch: ({ matches }: World, { match }: { readonly match: number }): void => {
    const target = matches.find(({ id }) => id === Number(match));
    if (!target) throw new Refusal(404, 'no such match');
    target.isOff = !target.isOff;
  },

  /** Puts a new match above all others. */
  insertMatch: ({ matches }: World): void => insertMatch(matches, new Random(matches.length)),

  /** The network breaks: the players come back by themselves. */
  dropSockets: ({ hub }: World): void => dropSockets(hub),
  /** The sockets stay open, but nothing comes through them any more. */
  silenceHub: ({ hub }: World): void => fallSilent(hub),
  /** The hub starts anew, and knows nobody. */
  forgetTokens: ({ hub }: World): void => forgetTokens(hub),
};
