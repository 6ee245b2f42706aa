import { BehaviorSubject, Observable, Subject } from 'rxjs';
import type { HubConnection, HubStatus } from '../../Services/hub-connection';
import { LobbyHub } from './lobby-hub';

/** A hub that does what a test says, and remembers what it was asked. */
class Hub {
  readonly calls: string[] = [];
  open = 0;
  mood: 'gives lines' | 'is silent' | 'refuses' | 'is closed' = 'gives lines';
  private status = new Subject<HubStatus>();
  private events = new Subject<[name: string, told: unknown]>();
  private line?: { complete(): void };

  readonly connect = (): Observable<HubConnection> =>
    new Observable((client) => {
      this.calls.push('start');
      if (this.mood === 'is closed') return client.error(new Error('closed'));
      this.open++;
      const [status, events] = [new Subject<HubStatus>(), new Subject<[string, unknown]>()];
      [this.status, this.events, this.line] = [status, events, client];
      const listen = <T>(event: string): Observable<T> =>
        new Observable((listener) =>
          events.subscribe(([name, told]) => name === event && listener.next(told as T)),
        );
      client.next({ status, listen, invoke: (method) => this.answer(method) });
      return () => this.open--;
    });

  tell(name: string, told: unknown = { Leagues: [{ Id: 1 }] }): void {
    this.events.next([name, told]);
  }

  say(...codes: HubStatus[]): void {
    for (const code of codes) this.status.next(code);
    if (codes.includes(4)) this.line?.complete();
  }

  private answer(method: string): Promise<void> {
    this.calls.push(method);
    if (method === 'Connect' && this.mood === 'refuses') return Promise.reject(new Error('no'));
    if (method === 'Connect' && this.mood === 'gives lines') this.tell('SuccessConnect');
    return Promise.resolve();
  }
}

describe('The lobby’s talk with its hub', () => {
  const nothing = (): void => undefined;
  let hub: Hub;
  let lobby: LobbyHub;
  let credentials: BehaviorSubject<string>;
  let visit: { unsubscribe(): void };
  const live = vi.fn();
  const updates = vi.fn();
  const pass = (time: number) => vi.advanceTimersByTimeAsync(time);

  beforeEach(() => {
    vi.useFakeTimers();
    vi.spyOn(console, 'warn').mockImplementation(nothing);
    updates.mockClear();
    hub = new Hub();
    lobby = new LobbyHub(
      {
        SuccessConnect: nothing,
        UpdateAllLines: updates,
        UpdateAllLinesResult: nothing,
        UpdateLiveGamesStreaming: live,
      },
      hub.connect,
    );
    credentials = new BehaviorSubject('ann');
  });
  afterEach(() => {
    visit.unsubscribe();
    expect(hub.open).toBe(0);
    vi.useRealTimers();
  });
  const enter = async (mood: Hub['mood'] = 'gives lines'): Promise<void> => {
    hub.mood = mood;
    visit = lobby.open({}, credentials).subscribe();
    await pass(0);
  };
  const ready = ['start', 'Connect', 'GetLiveGamesStreaming'];

  it('greets again after a reconnection, and shows the old lines if no new ones come', async () => {
    await enter();
    expect(lobby.progress()).toBe('found');
    hub.mood = 'is silent';
    hub.say(2);
    expect(lobby.progress()).toBe('loading');
    hub.say(1);
    await pass(999);
    expect(lobby.progress()).toBe('loading');
    await pass(1);
    expect(lobby.progress()).toBe('found');
    expect(hub.calls).toEqual([...ready, 'Connect']);
  });

  it('has one connection at a time, however the hub ends them', async () => {
    await enter();
    await pass(5000);
    hub.say(2, 4);
    await pass(0);
    expect(hub.calls).toEqual([...ready, ...ready]);
    expect(hub.open).toBe(1);
    // One that ends at once is not asked without a pause.
    hub.say(4);
    await pass(2900);
    expect(hub.open).toBe(0);
    expect(lobby.progress()).toBe('loading');
    await pass(100);
    expect(hub.open).toBe(1);
    credentials.next('bob');
    expect(hub.open).toBe(1);
    expect(hub.calls.slice(-2)).toEqual(['GetLiveGamesStreaming', 'Connect']);
  });

  it('starts again every three seconds, until the player leaves', async () => {
    await enter('is closed');
    await pass(9000);
    expect(hub.calls).toHaveLength(4);
    expect(lobby.progress()).toBe('loading');
    await pass(1000);
    expect(lobby.progress()).toBe('failed');
    hub.mood = 'gives lines';
    await pass(2000);
    expect(lobby.progress()).toBe('found');
    hub.mood = 'is closed';
    hub.say(4);
    await pass(3000);
    visit.unsubscribe();
    const { length } = hub.calls;
    await pass(9000);
    expect(hub.calls).toHaveLength(length);
  });

  it.each([
    ['refuses', 0],
    ['is silent', 10_000],
  ] as const)('fails where the hub %s, and tries again when asked to', async (mood, time) => {
    const settled = vi.fn();
    lobby.settled.subscribe(settled);
    await enter(mood);
    expect(settled).toHaveBeenCalledTimes(time ? 0 : 1);
    await pass(time);
    expect(lobby.progress()).toBe('failed');
    expect(settled).toHaveBeenCalledTimes(1);
    hub.mood = 'gives lines';
    lobby.repeat();
    expect(hub.open).toBe(1);
    await pass(0);
    expect(lobby.progress()).toBe('found');
  });

  it('begins with the first leagues, and takes nothing that no page can draw', async () => {
    await enter('is silent');
    hub.tell('UpdateAllLines', { Leagues: null });
    hub.tell('SuccessConnect', {});
    expect(lobby.progress()).toBe('found');
    expect(updates).not.toHaveBeenCalled();
    expect(hub.calls).toEqual(['start', 'Connect']);
    hub.tell('UpdateAllLines');
    hub.tell('UpdateAllLines');
    expect(hub.calls).toEqual(ready);

    updates.mockClear();
    hub.tell('UpdateAllLines', { Leagues: [{ Id: 1, Tournaments: {} }] });
    hub.tell('UpdateLiveGamesStreaming', {});
    expect(live).not.toHaveBeenCalled();
    hub.tell('UpdateAllLines', { Leagues: null });
    hub.tell('UpdateAllLines', null);
    expect(updates.mock.calls).toEqual([[{ Leagues: null }], [{}]]);
  });
});
