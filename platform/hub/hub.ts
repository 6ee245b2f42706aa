import { randomBytes } from 'node:crypto';
import type { Server } from 'node:http';
import { setTimeout as wait } from 'node:timers/promises';
import { type WebSocket, WebSocketServer } from 'ws';
import { get, type Operation, post, Refusal } from '../operation.ts';
import { takeSwitch } from '../switches.ts';
import { note, type World, worldOf } from '../world.ts';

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

/** What a client can ask of the hub. The text of a refusal reaches it. */
export type Method = (world: World, guest: Guest, ...args: readonly unknown[]) => unknown;

const hubName = 'ESportsRealTime';
const protocols = [1.5, 2.1] as const;
const mostKept = 10;

export const openHub = (): Hub => ({
  guests: new Map(),
  guestCount: 0,
  // Short, so that nobody waits long for a reconnection.
  times: { keepAlive: 6, disconnect: 9, connect: 5 },
});

/** The requests beside the sockets. */
export const hubOperations: Readonly<Record<string, Operation>> = {
  'signalr/negotiate': get(({ world: { hub }, origin, query }) => {
    const protocol = Number(query['clientProtocol']);
    if (!(protocol >= protocols[0] && protocol <= protocols[1])) throw new Refusal(400);
    const guest = admit(hub, origin, query['connectionData']);
    return {
      Url: '/hub/signalr',
      ConnectionToken: guest.token,
      ConnectionId: guest.id,
      KeepAliveTimeout: hub.times.keepAlive,
      DisconnectTimeout: hub.times.disconnect,
      ConnectionTimeout: 110,
      TryWebSockets: true,
      ProtocolVersion: '1.5',
      TransportConnectTimeout: hub.times.connect,
      LongPollDelay: 0,
    };
  }),
  'signalr/start': get(({ world, query }) => {
    if (!guestOf(world, query['connectionToken'])?.socket) throw new Refusal(400);
    return { Response: 'started' };
  }),
  'signalr/abort': post(({ world, query }) => {
    const guest = guestOf(world, query['connectionToken']);
    if (!guest) throw new Refusal(400);
    forget(world.hub, guest);
  }),
  'signalr/ping': get(() => ({ Response: 'pong' })),
};

function admit(hub: Hub, origin: string, connectionData = ''): Guest {
  const id = `c${++hub.guestCount}`;
  // With every character that an address has to encode.
  const token = `+/${randomBytes(16).toString('base64')}`;
  const hears = connectionData.toLowerCase().includes(`"${hubName.toLowerCase()}"`);
  const guest: Guest = { id, token, origin, hears, isMember: false, sent: [], count: 0 };
  hub.guests.set(token, guest);
  expectBack(hub, guest);
  return guest;
}

const guestOf = ({ hub }: World, token: string | null | undefined): Guest | undefined =>
  hub.guests.get(token ?? '');

function expectBack(hub: Hub, guest: Guest): void {
  clearTimeout(guest.farewell);
  guest.farewell = setTimeout(() => forget(hub, guest), hub.times.disconnect * 1000).unref();
}

function forget({ guests }: Hub, guest: Guest): void {
  clearTimeout(guest.farewell);
  guests.delete(guest.token);
  guest.socket?.close();
}

const nowhere = new URL('http://localhost');

/** Takes the sockets that come to the server for the hub. */
export function openSockets(server: Server, methods: Readonly<Record<string, Method>>): void {
  const door = new WebSocketServer({ noServer: true });
  server.on('upgrade', (request, line, head) => {
    // From here on nobody else listens to its errors.
    line.on('error', () => line.destroy());
    const host = request.headers.host ?? 'localhost';
    const { pathname, searchParams } = URL.parse(request.url ?? '', `http://${host}`) ?? nowhere;
    const [, step] = /^\/hub\/signalr\/(connect|reconnect)$/.exec(pathname) ?? [];
    const world = worldOf(host);
    const guest = guestOf(world, searchParams.get('connectionToken'));
    if (!step || !guest) return void line.end('HTTP/1.1 400 Bad Request\r\n\r\n');
    door.handleUpgrade(request, line, head, (socket) => {
      hold(world, guest, socket, methods);
      if (step === 'connect') return socket.send(`{"C":"d-${guest.id},0","S":1,"M":[]}`);
      guest.isMember = searchParams.get('groupsToken') === groupOf(guest);
      const [, last] = (searchParams.get('messageId') ?? '').split(',');
      const missed = guest.count - Number(last);
      if (missed > 0) for (const message of guest.sent.slice(-missed)) socket.send(message);
    });
  });
}

function hold(
  world: World,
  guest: Guest,
  socket: WebSocket,
  methods: Readonly<Record<string, Method>>,
): void {
  const { hub } = world;
  clearTimeout(guest.farewell);
  guest.socket?.terminate();
  guest.socket = socket;
  // A socket that fell silent is no longer the guest's.
  const isHeard = (): boolean => guest.socket === socket;
  const signOfLife = setInterval(() => isHeard() && socket.send('{}'), hub.times.keepAlive * 500);
  socket.on('message', (data: Buffer) => {
    if (!isHeard()) return;
    answer(world, guest, String(data), methods).catch(() => socket.terminate());
  });
  socket.on('error', () => socket.terminate());
  socket.on('close', () => {
    clearInterval(signOfLife);
    if (isHeard()) guest.socket = undefined;
    if (!guest.socket && hub.guests.has(guest.token)) expectBack(hub, guest);
  });
}

interface Call {
  readonly H: string;
  readonly M: string;
  readonly A?: readonly unknown[];
  readonly I: number;
}

async function answer(
  world: World,
  guest: Guest,
  text: string,
  methods: Readonly<Record<string, Method>>,
): Promise<void> {
  const { H, M, A = [], I } = JSON.parse(text) as Call;
  const known = Object.keys(methods).find((name) => name.toLowerCase() === M.toLowerCase());
  const method = H.toLowerCase() === hubName.toLowerCase() && known && methods[known];
  const name = known ?? M;
  const switched = takeSwitch(world.switches, name);
  if (switched.delay) await wait(switched.delay);
  let reply: object = { R: switched.answer };
  let { status = 200 } = switched;
  try {
    if (!method) throw new Refusal(404, `there is no "${M}"`);
    if (status !== 200) throw new Refusal(status, `refused with status ${status}`);
    if (!('answer' in switched)) reply = { R: method(world, guest, ...A) };
  } catch (failure) {
    if (!(failure instanceof Refusal)) throw failure;
    status = failure.status;
    reply = { E: failure.message };
  }
  // Its arguments can hold a password.
  note(world, { operation: name, sign: 'Hub', query: {}, status });
  if (!switched.losesAnswer) guest.socket?.send(JSON.stringify({ I: String(I), ...reply }));
}

const groupOf = ({ id }: Guest): string => `lines of ${id}`;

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
