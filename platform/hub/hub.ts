/*
 * Answers the HTTP requests around a SignalR connection and holds its WebSocket, through which
 * clients call hub methods. Negotiate admits a guest and hands out a token; connect, start,
 * reconnect and abort find the guest by that token, so negotiation has to come first. The guest
 * record outlives a single socket: it carries the current socket and the messages sent, so that a
 * reconnect can replay what was missed. Messages from the current socket go through answer, which
 * applies the world's switches before it calls a method.
 */
import type { Server } from 'node:http';
import { type WebSocket, WebSocketServer } from 'ws';
import { get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { keepWaiting, takeSwitch } from '../switches.ts';
import { note, type World, worldOf } from '../world.ts';
import { admit, expectBack, forget, groupOf, type Guest, hubName } from './guests.ts';

/** What a client can ask of the hub. The text of a refusal reaches it. */
export type Method = (world: World, guest: Guest, ...args: readonly unknown[]) => unknown;

const protocols = [1.5, 2.1] as const;
/** The requests beside the sockets. */
export const hubOperations: Readonly<Record<string, Operation>> = {
  'signalr/negotiate': get(({ world: { hub }, origin, query }) => {
    const protocol = Number(query['clientProtocol']);
    // The negated range also refuses a missing or unreadable version, since NaN fails both
    // comparisons. Both bounds are inclusive: 1.5 and 2.1 pass, 1.4 gets a 400.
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
    // Start succeeds only while the guest has a socket, so the client must have connected before
    // it asks.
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

const guestOf = ({ hub }: World, token: string | null | undefined): Guest | undefined =>
  hub.guests.get(token ?? '');

/**
 * Stands in for an address that can't be parsed. Its path matches neither step, so such a request
 * ends in the 400 below.
 */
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
    // No handshake has taken place yet, so the refusal is written to the raw connection as HTTP
    // text.
    if (!step || !guest) return void line.end('HTTP/1.1 400 Bad Request\r\n\r\n');
    door.handleUpgrade(request, line, head, (socket) => {
      hold(world, guest, socket, methods);
      if (step === 'connect') return socket.send(`{"C":"d-${guest.id},0","S":1,"M":[]}`);
      guest.isMember = searchParams.get('groupsToken') === groupOf(guest);
      const [, last] = (searchParams.get('messageId') ?? '').split(',');
      // The message id ends in the count that the client saw last. With a count of 7 and an id
      // ending in ",5", two messages are missed and slice(-2) resends the last two. An unreadable
      // id gives NaN and resends nothing. The check for more than zero matters, because slice(-0)
      // would return the whole list.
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
  // The new socket takes over at once. When the old one closes, its handler finds another socket
  // in place, so it neither clears the guest's socket nor starts to wait for a return.
  guest.socket?.terminate();
  guest.socket = socket;
  // A socket that fell silent is no longer the guest's.
  const isHeard = (): boolean => guest.socket === socket;
  // Half of the keep-alive time, in milliseconds: a keepAlive of 20 sends a sign every 10,000 ms.
  const signOfLife = setInterval(() => isHeard() && socket.send('{}'), hub.times.keepAlive * 500);
  socket.on('message', (data: Buffer) => {
    if (!isHeard()) return;
    answer(world, guest, String(data), methods).catch(() => socket.terminate());
  });
  socket.on('error', () => socket.terminate());
  socket.on('close', () => {
    clearInterval(signOfLife);
    if (isHeard()) guest.socket = undefined;
    // A guest that has left hub.guests, or already has another socket, isn't waited for.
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
  // Names match in any letter case, but only among the record's own keys, so an inherited name
  // such as toString is no method.
  const known = Object.keys(methods).find((name) => name.toLowerCase() === M.toLowerCase());
  const method = H.toLowerCase() === hubName.toLowerCase() && known && methods[known];
  const name = known ?? M;
  const switched = takeSwitch(world.switches, name);
  await keepWaiting(world, name, switched);
  let reply: object = { R: switched.answer };
  let { status = 200 } = switched;
  try {
    if (!method) throw new Refusal(404, `there is no "${M}"`);
    // Thrown before the method is called, so a call refused by a switch changes nothing.
    if (status !== 200) throw new Refusal(status, `refused with status ${status}`);
    if (!('answer' in switched)) reply = { R: method(world, guest, ...A) };
  } catch (failure) {
    // Anything but a Refusal rejects the promise, and the message handler then terminates the
    // socket.
    if (!(failure instanceof Refusal)) throw failure;
    status = failure.status;
    reply = { E: failure.message };
  }
  // Its arguments can hold a password.
  note(world, { operation: name, sign: 'Hub', query: {}, status });
  // Goes to the socket the guest has now, which may be a newer one than the call came in on,
  // because keepWaiting is awaited in between.
  if (!switched.losesAnswer) guest.socket?.send(JSON.stringify({ I: String(I), ...reply }));
}
