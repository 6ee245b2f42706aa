import { computed, signal } from '@angular/core';
import {
  catchError,
  EMPTY,
  from,
  ignoreElements,
  merge,
  type Observable,
  Subject,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import type { ESportsResultsDto } from '../../models/esports';
import { type Load, patience, type Progress } from '../../ui/player-load';
import { ownLists, type ShownList } from './lobby-lines';

/** The matches of the last days, and how they ended. The answer to a request comes as an event. */
export class LobbyResults implements Load {
  readonly _ResultsEsports = signal<readonly ESportsResultsDto[] | undefined>(undefined);
  readonly _ResultIndexSelected = signal(-1);
  readonly answer = this._ResultsEsports.asReadonly();
  readonly progress = signal<Progress>('none');

  private readonly requests = new Subject<void>();
  private readonly answers = new Subject<void>();

  /** The outrights of the day, where it has some, then its matches. */
  readonly _ResultSelected = computed((): readonly ShownList[] => {
    const index = this._ResultIndexSelected();
    const day = this._ResultsEsports()?.[index];
    if (!day) return [];
    const Id = ownLists.results - 2 * index;
    const matches = { Id, Name: 'esports.MatchResults', day: day.Date, Matches: day.Matches };
    const outrights = {
      Id: Id - 1,
      Name: 'esports.OutrightResults',
      day: day.Date,
      Matches: day.Outrights,
    };
    return day.Outrights?.length ? [outrights, matches] : [matches];
  });

  /** Sends the requests while the lobby is shown. */
  readonly upkeep: Observable<unknown> = this.requests.pipe(
    switchMap(() =>
      merge(
        from(this.ask()).pipe(ignoreElements()),
        timer(patience).pipe(tap(() => this.progress.set('failed'))),
      ).pipe(
        takeUntil(this.answers),
        catchError(() => {
          this.progress.set('failed');
          return EMPTY;
        }),
      ),
    ),
  );

  constructor(private readonly ask: () => Promise<void>) {}

  repeat(): void {
    this.forget();
    this.progress.set('loading');
    this.requests.next();
  }

  /** A request that got lost with its connection is sent again over the next one. */
  resume(): void {
    if (['loading', 'failed'].includes(this.progress())) this.repeat();
  }

  /** Begins with the last day. */
  update(days: readonly ESportsResultsDto[]): void {
    this._ResultsEsports.set(days);
    this._ResultIndexSelected.set(days.length - 1);
    this.progress.set('found');
    this.answers.next();
  }

  forget(): void {
    this._ResultsEsports.set(undefined);
    this._ResultIndexSelected.set(-1);
    this.progress.set('none');
    this.answers.next();
  }
}
