/*
 * Runs the client's hub connection against a real platform on a local port, through losses,
 * refusals and early departures. connect opens a visit and gathers statuses and events in told, in
 * the order of their arrival, so most tests compare that list. Faults come from switches in the
 * world or from the hub functions that cut, silence or forget the guests. Server and world object
 * are shared, and the world is filled anew before each test.
 */
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { firstValueFrom, type Subscription } from 'rxjs';
import { afterAll, afterEach, beforeAll, beforeEach, describe, expect, it, vi } from 'vitest';
import type { ESportsDto } from '../../src/app/models/esports.ts';
import { connectHub, type HubConnection } from '../../src/app/Services/hub-connection.ts';
import { sendLines } from '../esports/lobby.ts';
import { createPlatform } from '../server.ts';
import { createWorld, type World, worldOf } from '../world.ts';
import { dropSockets, fallSilent, forgetTokens, guestsOnline } from './hub.ts';

let server: Server;
let url: string;
let world: World;
let visit: Subscription | undefined;

beforeAll(async () => {
  server = createPlatform();
  // Port 0 lets the system choose a free one, so the address can be read only after listening
  // began.
  await new Promise<void>((done) => server.listen(0, '127.0.0.1', done));
  url = `http://127.0.0.1:${(server.address() as AddressInfo).port}/hub/`;
});
beforeEach(() => {
  // Copies a new world's fields into the object that worldOf returns instead of replacing it, so
  // that the server sees the same fresh state.
  world = Object.assign(worldOf('localhost'), createWorld());
  // Much shorter than the usual times, so that a loss is noticed and a guest forgotten within
  // seconds.
  world.hub.times = { keepAlive: 0.5, disconnect: 3, connect: 1 };
});
afterEach(() => visit?.unsubscribe());
afterAll(() => server.close());

interface Story {
  readonly connection: HubConnection;
  /** Every status, and what arrived. */
  readonly told: unknown[];
}

const credential = btoa('mdelgado81:halfpoint');

/** A client of the hub that has the lines. */
function connect(): Promise<Story> {
  const told: unknown[] = [];
  return new Promise((resolve, reject) => {
    visit = connectHub({ url }).subscribe({
      next: (connection) => {
        connection.status.subscribe((status) => told.push(status));
        connection.listen<ESportsDto>('SuccessConnect').subscribe(() => told.push('lines'));
        // Written in lower case on purpose of the check: sendLines tells UpdateAllLines, so names
        // have to match whatever their case.
        connection.listen<ESportsDto>('updatealllines').subscribe(() => told.push('new lines'));
        // The listeners above must be there first, as the lines arrive in the course of this call.
        connection.invoke('Connect', credential).then(() => resolve({ connection, told }), reject);
      },
      error: reject,
      complete: () => told.push('over'),
    });
  });
}

const patience = { timeout: 8000 };

describe('A client of the hub', () => {
  it('hears events, gets answers, and is told why it was refused', async () => {
    const { connection, told } = await connect();
    expect(told).toEqual(['lines']);
    await expect(connection.invoke('Connect', btoa('mdelgado81:guess'))).rejects.toThrow(
      'You are not welcome here.',
    );
    visit?.unsubscribe();
    // Leaving brings status 4 but no 'over', since an unsubscribed observer isn't told of
    // completion.
    expect(told).toEqual(['lines', 4]);
    await vi.waitFor(() => expect(world.hub.guests.size).toBe(0));
  });

  it.each([
    ['whose socket was dropped', dropSockets],
    ['whose hub fell silent', fallSilent],
  ])('%s comes back, and gets what it missed', async (_case, fault) => {
    const { connection, told } = await connect();
    // Holds the answer back far longer than the test runs, so the call is still open when the line
    // breaks.
    world.switches.push({ operation: 'GetLiveGamesStreaming', delay: 60_000 });
    const lost = expect(connection.invoke('GetLiveGamesStreaming')).rejects.toThrow('lost');
    // The switch is gone once the call has used it up; only then is it certain that the fault hits
    // an open call.
    await vi.waitFor(() => expect(world.switches).toEqual([]));
    fault(world.hub);
    await vi.waitFor(() => expect(told).toEqual(['lines', 2]), patience);
    await lost;
    // Sent while the client is away. It arrives after status 1, which shows that the hub kept it.
    sendLines(world);
    await vi.waitFor(() => expect(told).toEqual(['lines', 2, 1, 'new lines']), patience);
    expect(guestsOnline(world.hub)).toHaveLength(1);
    // A fifth entry shows that the guest is still a member without a second Connect.
    sendLines(world);
    await vi.waitFor(() => expect(told).toHaveLength(5), patience);
  });

  it('gives up a hub that knows it no more, and calls fail from then on', async () => {
    const { connection, told } = await connect();
    forgetTokens(world.hub);
    await vi.waitFor(() => expect(told).toEqual(['lines', 2, 4, 'over']), patience);
    await expect(connection.invoke('Connect', credential)).rejects.toThrow();
  });

  it('starts anew at once when it has slept for long', async () => {
    const { told } = await connect();
    // Sets the clock a minute ahead before the loss. The wait below goes without patience, so
    // giving up has to happen at once and not after more attempts.
    vi.spyOn(Date, 'now').mockReturnValue(Date.now() + 60_000);
    dropSockets(world.hub);
    await vi.waitFor(() => expect(told).toEqual(['lines', 2, 4, 'over']));
    vi.restoreAllMocks();
  });

  it("stops at the hub's last word", async () => {
    const { told } = await connect();
    // Goes straight to the socket, because tell can only send events.
    guestsOnline(world.hub)[0]?.socket?.send('{"E":"Closed for today."}');
    await vi.waitFor(() => expect(told).toEqual(['lines', 4, 'over']));
  });

  it('asks for no signs of life that the hub never promised', async () => {
    const address = `${url}signalr/negotiate?clientProtocol=1.5&connectionData=[{"name":"esportsrealtime"}]`;
    const terms = (await (await fetch(address)).json()) as object;
    const answer = { ...terms, KeepAliveTimeout: null };
    // Set after the fetch above, which would otherwise have used up the switch itself.
    world.switches.push({ operation: 'signalr/negotiate', answer });
    const { told } = await connect();
    fallSilent(world.hub);
    // Three times the keepAlive of 0.5 seconds: a client that still counted on signs of life would
    // have reported a loss by now.
    await new Promise((done) => setTimeout(done, 1500));
    expect(told).toEqual(['lines']);
  });

  const nowhere = { TryWebSockets: true, Url: '/hub', TransportConnectTimeout: 1 };
  it.each([
    ['is refused', 'signalr/negotiate', { status: 500 }],
    ['needs WebSockets that the hub lacks', 'signalr/negotiate', { answer: {} }],
    ['gets no socket', 'signalr/negotiate', { answer: nowhere }],
    ['is refused at the end', 'signalr/start', { status: 500 }],
  ])('fails when its start %s, without a status', async (_case, operation, fault) => {
    world.switches.push({ operation, ...fault });
    await expect(firstValueFrom(connectHub({ url }))).rejects.toThrow();
    await vi.waitFor(() => expect(guestsOnline(world.hub)).toEqual([]));
  });

  it.each(['signalr/negotiate', 'signalr/start'])(
    'that leaves during its start leaves nothing behind (%s)',
    async (operation) => {
      world.switches.push({ operation, delay: 300 });
      const arrived = vi.fn();
      const start = connectHub({ url }).subscribe(arrived);
      // An empty list means that the request has arrived and its answer is being delayed, so the
      // client leaves in the middle of the start.
      await vi.waitFor(() => expect(world.switches).toEqual([]));
      start.unsubscribe();
      // Twice the delay, so that the late answer has come before the test looks for traces of it.
      await new Promise((done) => setTimeout(done, 600));
      expect(arrived).not.toHaveBeenCalled();
      expect(guestsOnline(world.hub)).toEqual([]);
    },
  );
});
