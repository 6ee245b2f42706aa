/*
 * Answers the calls of the hub's guests and sends them the lines. Connect checks the credential
 * and makes a guest a member; the other two methods refuse whoever is not one yet. The first
 * member also starts a timer, in worlds whose prices move, that stirs the prices and sends them to
 * all members until none is left.
 */
import { findAccount, playsESports } from '../accounts.ts';
import { type Guest, members, tell } from '../hub/guests.ts';
import type { Method } from '../hub/hub.ts';
import { Refusal } from '../refusal.ts';
import { Random } from '../random.ts';
import type { World } from '../world.ts';
import { linesOf, resultsOf, streamsOf } from './lines.ts';
import { settle, stir } from './market.ts';

/** Whoever looks without a login. */
const visitor = 'TEST1:ZQZ:ISGUEST';
const calm = 6_000;

export const lobbyMethods: Readonly<Record<string, Method>> = {
  Connect: (world, guest, credential) => {
    // Has to come before isMember is set, or a refused guest would still get the lines.
    if (!isWelcome(world, String(credential))) throw new Refusal(401, 'You are not welcome here.');
    guest.isMember = true;
    tell(guest, { SuccessConnect: linesOf(world.matches, guest.origin) });
    keepMoving(world);
  },
  GetUpdateAllLinesResult: ({ matches }, guest) => {
    admitted(guest);
    tell(guest, { UpdateAllLinesResult: resultsOf(matches) });
  },
  GetLiveGamesStreaming: ({ matches }, guest) => {
    admitted(guest);
    tell(guest, { UpdateLiveGamesStreaming: streamsOf(matches, guest.origin) });
  },
};

function isWelcome({ accounts }: World, credential: string): boolean {
  const text = Buffer.from(credential, 'base64').toString('latin1');
  const account = findAccount(accounts, text);
  return text === visitor || (!!account && playsESports(account));
}

function admitted({ isMember }: Guest): void {
  if (!isMember) throw new Refusal(401, 'Connect first.');
}

/** Every line of now, with a mark at each price that moved since the last time. */
export function sendLines({ hub, matches }: World): void {
  for (const guest of members(hub)) {
    tell(guest, { UpdateAllLines: linesOf(matches, guest.origin) });
  }
  // Only after the loop: the marks belong to the matches that all guests share, so clearing them
  // earlier would hide the moves from the guests still to come.
  settle(matches);
}

function keepMoving(world: World): void {
  // One pulse serves the whole hub, so a second Connect must not start another. It ends itself
  // without members, and the next Connect starts it again.
  if (world.stirred === undefined || world.hub.pulse) return;
  world.hub.pulse = setInterval(() => {
    if (!members(world.hub).length) {
      clearInterval(world.hub.pulse);
      world.hub.pulse = undefined;
      return;
    }
    stir(world.matches, new Random(Date.now()));
    sendLines(world);
  }, calm).unref();
}
