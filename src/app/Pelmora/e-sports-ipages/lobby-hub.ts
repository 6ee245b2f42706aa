import { signal } from '@angular/core';
import {
  catchError,
  combineLatest,
  defer,
  EMPTY,
  filter,
  finalize,
  from,
  ignoreElements,
  map,
  merge,
  type Observable,
  repeat,
  retry,
  startWith,
  Subject,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import type { ESportsDto, ESportsResultsDto, MatchDto } from '../../models/esports';
import { report } from '../../Services/api';
import { connectHub, type HubConnection, type HubSettings } from '../../Services/hub-connection';
import type { Load } from '../../ui/player-load';
import { isReadable } from './readable';

/** What the hub tells, by the names of its events. */
export interface LobbyEvents {
  /** Once a connection, and again when it was lost in between. */
  SuccessConnect: ESportsDto;
  UpdateAllLines: ESportsDto;
  UpdateAllLinesResult: readonly ESportsResultsDto[];
  UpdateLiveGamesStreaming: readonly MatchDto[];
}
type Event = keyof LobbyEvents;
export type LobbyDesk = { readonly [Name in Event]: (told: LobbyEvents[Name]) => void };

/** A hub that has nothing to tell may send just that. */
const nothing: LobbyEvents = {
  SuccessConnect: {},
  UpdateAllLines: {},
  UpdateAllLinesResult: [],
  UpdateLiveGamesStreaming: [],
};

/** Between two starts. */
const pause = 3_000;
/** How long the player waits for lines before the lobby says that they don't come. */
const patience = 10_000;
/** After a reconnection the old lines show again, if no new ones came before. */
const comeback = 1_000;

/** The lobby's talk with the hub: one connection at a time, and a new one when it is lost. */
export class LobbyHub implements Load {
  private readonly now = signal<'loading' | 'failed' | 'found'>('loading');
  /** Whether the lines on screen can be trusted: "failed" once the player has waited long enough. */
  readonly progress = this.now.asReadonly();
  /** The lines from before count for nothing meanwhile. */
  readonly answer = signal(undefined).asReadonly();

  private readonly words = new Subject<void>();
  /** Something has become of the waiting: lines, a failure, or its end. */
  readonly settled: Observable<void> = this.words;

  private readonly attempts = new Subject<void>();
  private readonly waits = new Subject<void>();
  private connection?: HubConnection;

  constructor(
    private readonly desk: LobbyDesk,
    private readonly connect: typeof connectHub = connectHub,
  ) {}

  /** Talks until it is unsubscribed. The credential of another player goes over the same connection. */
  open(settings: Partial<HubSettings>, credentials: Observable<string>): Observable<unknown> {
    const deadline = this.waits.pipe(
      switchMap(() => timer(patience)),
      tap(() => this.now() === 'loading' && this.settle('failed')),
    );
    const talks = this.attempts.pipe(
      startWith(undefined),
      switchMap(() => {
        this.wait();
        return this.keepTalking(settings, credentials);
      }),
    );
    return merge(deadline, talks).pipe(finalize(() => this.words.next()));
  }

  repeat(): void {
    this.attempts.next();
  }

  /** Rejects when the hub refuses, or isn't there. What it tells comes as an event. */
  async ask(method: string): Promise<void> {
    if (!this.connection) throw new Error('the hub is not connected');
    await this.connection.invoke(method);
  }

  private wait(): void {
    this.now.set('loading');
    this.waits.next();
  }

  private settle(state: 'failed' | 'found'): void {
    this.now.set(state);
    this.words.next();
  }

  private keepTalking(
    settings: Partial<HubSettings>,
    credentials: Observable<string>,
  ): Observable<unknown> {
    let next = 0;
    return defer(() => {
      next = Date.now() + pause;
      return this.connect(settings);
    }).pipe(
      switchMap((connection) => this.talk(connection, credentials)),
      retry({
        delay: (failure) => {
          report('E-sports hub', failure);
          this.words.next();
          return timer(pause);
        },
      }),
      // A hub that ends every talk at once is not asked without a pause.
      repeat({ delay: () => timer(new Date(next)) }),
    );
  }

  private talk(connection: HubConnection, credentials: Observable<string>): Observable<unknown> {
    const { status } = connection;
    let hasLines = false;
    this.connection = connection;

    const updates = this.hear(connection, 'UpdateAllLines', ({ Leagues }) => hasLines || !!Leagues);
    // A hub may greet before it has lines: then the first ones come like all later ones.
    const first = merge(
      this.hear(connection, 'SuccessConnect'),
      updates.pipe(filter(() => !hasLines)),
    ).pipe(
      tap(({ Leagues }) => {
        if (Leagues && !hasLines) {
          hasLines = true;
          this.ask('GetLiveGamesStreaming').catch((failure) => report('Live matches', failure));
        }
        this.settle('found');
      }),
    );
    const greetings = combineLatest([status.pipe(startWith(1)), credentials]).pipe(
      switchMap(([code, credential]) => {
        if (code !== 1) {
          if (this.now() === 'found') this.wait();
          return EMPTY;
        }
        const greeting = from(connection.invoke('Connect', credential)).pipe(
          ignoreElements(),
          catchError((failure) => {
            report('E-sports lobby', failure);
            this.settle('failed');
            return EMPTY;
          }),
        );
        const old = timer(comeback).pipe(
          tap(() => hasLines && this.now() === 'loading' && this.settle('found')),
        );
        return merge(greeting, old);
      }),
    );
    return merge(
      first,
      this.hear(connection, 'UpdateAllLinesResult'),
      this.hear(connection, 'UpdateLiveGamesStreaming'),
      greetings,
    ).pipe(
      takeUntil(status.pipe(filter((code) => code === 4))),
      finalize(() => {
        this.connection = undefined;
        if (this.now() === 'found') this.wait();
      }),
    );
  }

  /** An event that no page could draw counts as none. */
  private hear<Name extends Event>(
    connection: HubConnection,
    name: Name,
    isWanted: (told: LobbyEvents[Name]) => boolean = () => true,
  ): Observable<LobbyEvents[Name]> {
    return connection.listen<LobbyEvents[Name] | null | undefined>(name).pipe(
      map((told) => told ?? nothing[name]),
      filter((told) => Array.isArray(told) === Array.isArray(nothing[name])),
      filter((told) => isReadable(told) && isWanted(told)),
      tap((told) => this.desk[name](told)),
    );
  }
}
