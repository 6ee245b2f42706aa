import { randomBytes } from 'node:crypto';
import type { WebSocket } from 'ws';

/** Somebody who speaks with the hub, over one socket after another. */
export interface Guest {
  readonly id: string;
  readonly token: string;
  /** Scheme and host, as the client reached the platform. */
  readonly origin: string;
  /** Whoever doesn't name the hub hears nothing of it. */
  readonly hears: boolean;
  /** Absent while the line is lost. */
  socket?: WebSocket;
  /** Gets the lines. A client that comes back has to say so. */
  isMember: boolean;
  /** The last messages, for a client that missed some. */
  readonly sent: string[];
  count: number;
  farewell?: NodeJS.Timeout;
}

export interface Hub {
  readonly guests: Map<string, Guest>;
  guestCount: number;
  /** In seconds. */
  times: Times;
  /** Sends the lines again and again, where prices move by themselves. */
  pulse?: NodeJS.Timeout;
}

interface Times {
  readonly keepAlive: number;
  readonly disconnect: number;
  readonly connect: number;
}

export const hubName = 'ESportsRealTime';
const mostKept = 10;

export const openHub = (): Hub => ({
  guests: new Map(),
  guestCount: 0,
  // Short, so that nobody waits long for a reconnection.
  times: { keepAlive: 6, disconnect: 9, connect: 5 },
});

export function admit(hub: Hub, origin: string, connectionData = ''): Guest {
  const id = `c${++hub.guestCount}`;
  // With every character that an address has to encode.
  const token = `+/${randomBytes(16).toString('base64')}`;
  const hears = connectionData.toLowerCase().includes(`"${hubName.toLowerCase()}"`);
  const guest: Guest = { id, token, origin, hears, isMember: false, sent: [], count: 0 };
  hub.guests.set(token, guest);
  expectBack(hub, guest);
  return guest;
}

export function expectBack(hub: Hub, guest: Guest): void {
  clearTimeout(guest.farewell);
  guest.farewell = setTimeout(() => forget(hub, guest), hub.times.disconnect * 1000).unref();
}

export function forget({ guests }: Hub, guest: Guest): void {
  clearTimeout(guest.farewell);
  guests.delete(guest.token);
  guest.socket?.close();
}

export const groupOf = ({ id }: Guest): string => `lines of ${id}`;

/** Sends events, by their names. */
export function tell(guest: Guest, events: Readonly<Record<string, unknown>>): void {
  if (!guest.hears) return;
  const message = JSON.stringify({
    C: `d-${guest.id},${++guest.count}`,
    ...(guest.isMember && { G: groupOf(guest) }),
    M: Object.entries(events).map(([M, content]) => ({ H: hubName, M, A: [content] })),
  });
  guest.sent.push(message);
  if (guest.sent.length > mostKept) guest.sent.shift();
  guest.socket?.send(message);
}

export const members = ({ guests }: Hub): Guest[] =>
  [...guests.values()].filter(({ isMember }) => isMember);

export const guestsOnline = ({ guests }: Hub): Guest[] =>
  [...guests.values()].filter(({ socket }) => socket);

/** As when a network breaks: who comes back is still known. */
export function dropSockets({ guests }: Hub): void {
  for (const { socket } of guests.values()) socket?.terminate();
}

/** The sockets stay open, and nothing comes through them any more. */
export function fallSilent({ guests }: Hub): void {
  for (const guest of guests.values()) guest.socket = undefined;
}

/** As after a new start of the hub: nobody is known. */
export function forgetTokens(hub: Hub): void {
  dropSockets(hub);
  for (const guest of [...hub.guests.values()]) forget(hub, guest);
}
