import {
  catchError,
  concatMap,
  defer,
  filter,
  map,
  NEVER,
  Observable,
  of,
  retry,
  Subject,
  Subscriber,
  switchMap,
  takeUntil,
  takeWhile,
  tap,
  timeout,
  timer,
} from 'rxjs';
import { fromFetch } from 'rxjs/fetch';

/** 0 connecting, 1 connected, 2 reconnecting, 4 disconnected. */
export type HubStatus = 0 | 1 | 2 | 4;

export interface HubSettings {
  readonly hubName: string;
  /** Query text that every request carries. */
  readonly qs: string;
  readonly url: string;
}

/** What a connection takes where its own settings say nothing. */
export function createConfig(): HubSettings {
  return { hubName: 'ESportsRealTime', qs: '', url: '' };
}

export interface HubConnection {
  /** Changes only. After 4 nothing comes any more, and everything completes. */
  readonly status: Observable<HubStatus>;
  /** Resolves with the hub's result; rejects with its error text, or when the socket is lost before the answer. */
  invoke(method: string, ...args: readonly unknown[]): Promise<unknown>;
  /** Unsubscribing stops listening. */
  listen<T>(event: string): Observable<T>;
}

/** Times are in seconds. */
interface Terms {
  /** The path of the sockets on the hub's host. */
  readonly Url: string;
  readonly ConnectionToken: string;
  /** Null: the hub gives no signs of life. */
  readonly KeepAliveTimeout: number | null;
  readonly DisconnectTimeout: number;
  readonly TransportConnectTimeout: number;
  readonly TryWebSockets: boolean;
}

interface HubEvent {
  readonly H: string;
  readonly M: string;
  readonly A?: readonly unknown[];
}

interface Message {
  /** Where in the talk it stands: a new socket goes on from there. */
  readonly C?: string;
  readonly G?: string;
  readonly M?: readonly HubEvent[];
  /** The call that it answers, with a result or an error text. */
  readonly I?: string;
  readonly R?: unknown;
  readonly E?: string;
  /** How far a call has come. */
  readonly P?: unknown;
}

interface Call {
  readonly resolve: (result: unknown) => void;
  readonly reject: (failure: Error) => void;
}

type Query = Readonly<Record<string, string>>;

const patience = 10_000;
const pause = 2_000;

/**
 * Subscribing connects; emits the connection once it is started; errors when the start fails; unsubscribing
 * stops it at any step. It completes when the hub is given up, or ends the talk itself.
 */
export function connectHub(settings: Partial<HubSettings>): Observable<HubConnection> {
  return defer(() => {
    const desk = new Desk(settings);
    return desk.ask<Terms>('negotiate').pipe(
      switchMap((terms) => {
        if (!terms.TryWebSockets) throw new Error('the hub takes no WebSockets');
        return new Observable<HubConnection>((client) => new Talk(desk, terms).hold(client));
      }),
    );
  });
}

/** The addresses of a hub, and its plain requests. */
class Desk {
  readonly hubName: string;
  private readonly base: URL;
  private readonly qs: string;

  constructor(settings: Partial<HubSettings>) {
    const defaults = createConfig();
    const url = settings.url || defaults.url;
    this.hubName = (settings.hubName || defaults.hubName).toLowerCase();
    this.qs = (settings.qs || defaults.qs).replace(/^[?&]/, '');
    this.base = new URL(`${url.replace(/\/$/, '')}/signalr`, globalThis.location?.href);
  }

  address(step: string, query?: Query): URL {
    const values = new URLSearchParams({
      clientProtocol: '1.5',
      connectionData: JSON.stringify([{ name: this.hubName }]),
      ...query,
    });
    const address = new URL(this.base);
    address.pathname += `/${step}`;
    address.search = this.qs ? `${this.qs}&${values}` : `${values}`;
    return address;
  }

  ask<T>(step: string, query?: Query): Observable<T> {
    const read = async (response: Response): Promise<T> => {
      if (!response.ok) throw new Error(`the hub answers "${step}" with status ${response.status}`);
      return (await response.json()) as T;
    };
    return fromFetch(this.address(step, query).href, { selector: read }).pipe(timeout(patience));
  }
}

/** One connection, from its first socket to its end. */
class Talk implements HubConnection {
  private readonly changes = new Subject<HubStatus>();
  readonly status = this.changes.asObservable();
  private readonly events = new Subject<HubEvent>();
  private readonly calls = new Map<string, Call>();
  private readonly desk: Desk;
  private readonly terms: Terms;
  private readonly pass: Query;
  private current: HubStatus = 1;
  private socket?: WebSocket;
  private place: Query = {};
  private callCount = 0;
  private heardAt = 0;

  constructor(desk: Desk, terms: Terms) {
    this.desk = desk;
    this.terms = terms;
    this.pass = { transport: 'webSockets', connectionToken: terms.ConnectionToken };
  }

  invoke(method: string, ...args: readonly unknown[]): Promise<unknown> {
    return new Promise((resolve, reject) => {
      if (this.socket?.readyState !== WebSocket.OPEN) {
        return reject(new Error('the hub is not connected'));
      }
      const id = this.callCount++;
      this.calls.set(String(id), { resolve, reject });
      this.socket.send(JSON.stringify({ H: this.desk.hubName, M: method, A: args, I: id }));
    });
  }

  listen<T>(event: string): Observable<T> {
    return this.events.pipe(
      filter(({ M }) => M.toLowerCase() === event.toLowerCase()),
      map(({ A }) => A?.[0] as T),
    );
  }

  /** Talks until the client leaves or the hub is gone for good. */
  hold(client: Subscriber<HubConnection>): () => void {
    let isStarted = false;
    let isOver = false;
    const begin = this.desk.ask('start', this.pass).pipe(
      tap(() => {
        isStarted = true;
        client.next(this);
      }),
    );
    const givenUp = this.changes.pipe(
      switchMap((status) => (status === 2 ? timer(this.grace()) : NEVER)),
    );
    const messages = this.open('connect').pipe(
      // What comes before the connection is there waits for it.
      concatMap((message, index) => (index ? of(message) : begin.pipe(map(() => message)))),
      catchError((failure: unknown) => {
        if (!isStarted) throw failure;
        return this.reconnect();
      }),
      takeUntil(givenUp),
      takeWhile(({ I, E }) => I !== undefined || E === undefined),
    );
    const line = messages.subscribe({
      next: (message) => this.read(message),
      error: (failure) => {
        isOver = true;
        client.error(failure);
      },
      complete: () => {
        isOver = true;
        this.end();
        client.complete();
      },
    });
    return () => {
      if (!isOver && this.socket) onceOpen(this.socket, () => this.abort());
      line.unsubscribe();
      if (!isOver) this.end();
    };
  }

  /** How long to wait for a lost hub. After a phone has slept it knows the connection no more. */
  private grace(): number {
    const { KeepAliveTimeout, DisconnectTimeout } = this.terms;
    const silence = (Date.now() - this.heardAt) / 1000;
    const hasSlept = !!KeepAliveTimeout && silence > KeepAliveTimeout + DisconnectTimeout;
    return hasSlept ? 0 : DisconnectTimeout * 1000;
  }

  private abort(): void {
    const { href } = this.desk.address('abort', this.pass);
    // The page may be closing: the request outlives it.
    fetch(href, { method: 'POST', keepalive: true }).catch(() => undefined);
  }

  /** The messages of one socket. It fails when the socket is lost, or silent for too long. */
  private open(step: 'connect' | 'reconnect'): Observable<Message> {
    const { KeepAliveTimeout, TransportConnectTimeout } = this.terms;
    return new Observable<Message>((reader) => {
      const socket = new WebSocket(this.socketAddress(step));
      this.socket = socket;
      // A line that is there again says nothing by itself: its opening is the sign of life.
      if (step === 'reconnect') socket.onopen = () => reader.next({});
      socket.onmessage = ({ data }) => reader.next(JSON.parse(String(data)) as Message);
      socket.onclose = () => reader.error(new Error('the hub closed the socket'));
      return () => onceOpen(socket, () => socket.close());
    }).pipe(
      timeout({
        first: TransportConnectTimeout * 1000,
        ...(KeepAliveTimeout && { each: KeepAliveTimeout * 1000 }),
      }),
    );
  }

  private socketAddress(step: 'connect' | 'reconnect'): URL {
    const address = this.desk.address(step, { ...this.pass, ...this.place });
    address.protocol = address.protocol.replace('http', 'ws');
    address.pathname = `${this.terms.Url}/${step}`;
    return address;
  }

  private reconnect(): Observable<Message> {
    return defer(() => {
      this.tell(2);
      this.failCalls();
      return timer(pause);
    }).pipe(
      switchMap(() => this.open('reconnect')),
      retry(),
    );
  }

  private read({ C, G, M = [], I, R, E, P }: Message): void {
    this.heardAt = Date.now();
    this.tell(1);
    this.place = { ...this.place, ...(C && { messageId: C }), ...(G && { groupsToken: G }) };
    if (I !== undefined && P === undefined) {
      const call = this.calls.get(I);
      this.calls.delete(I);
      if (E === undefined) call?.resolve(R);
      else call?.reject(new Error(E));
    }
    for (const event of M) {
      if (event.H.toLowerCase() === this.desk.hubName) this.events.next(event);
    }
  }

  private tell(status: HubStatus): void {
    if (status === this.current) return;
    this.current = status;
    this.changes.next(status);
  }

  private failCalls(): void {
    for (const { reject } of this.calls.values()) reject(new Error('the hub was lost'));
    this.calls.clear();
  }

  private end(): void {
    this.failCalls();
    this.tell(4);
    this.changes.complete();
    this.events.complete();
  }
}

/** Browsers complain about a socket that is closed before it is open. */
function onceOpen(socket: WebSocket, work: () => void): void {
  if (socket.readyState === WebSocket.CONNECTING) socket.addEventListener('open', work);
  if (socket.readyState === WebSocket.OPEN) work();
}
