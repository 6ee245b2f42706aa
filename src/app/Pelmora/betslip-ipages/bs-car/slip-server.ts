import { Injectable, signal } from '@angular/core';
import { catchError, map, Observable, of, Subject, takeUntil, timeout } from 'rxjs';
import type { CompileWagerDto, LineCompile } from '../../../models/wager-compile';
import { type Operation, PlayerRequests } from '../../../Services/player-requests';

/** How long the player waits for prices before the slip offers another try. */
const patience = 30_000;

/** The requests that the slip makes for its player. */
@Injectable()
export class SlipServer extends PlayerRequests {
  private readonly restarts = new Subject<void>();

  readonly isCompiling = signal(false);

  /** What a wager of these picks is compiled from. */
  wagerOf(
    Details: readonly LineCompile[],
    WagerType: number,
    { IdWagerType = 0, OpenSpots = 0 } = {},
  ): CompileWagerDto {
    const { IdCall, IdPlayer } = this.player;
    return { IdCall: String(IdCall), IdPlayer, Details, WagerType, IdWagerType, OpenSpots };
  }

  /** Ends what was begun for earlier picks or for another type: nothing comes of it any more. */
  restart(): void {
    this.restarts.next();
    this.isCompiling.set(false);
  }

  /** Runs the steps that lead to a form; those after `untilRestart` only for the latest picks. */
  async compile(steps: () => Promise<void>): Promise<void> {
    this.isCompiling.set(true);
    try {
      await steps();
    } finally {
      this.isCompiling.set(false);
    }
  }

  /** For the present picks only: see `untilRestart`. Undefined also for a request that failed. */
  latestAnswerTo<B, R>(operation: Operation<B, R>, body: B): Promise<R | undefined> {
    const answer = this.send(operation, body).pipe(
      timeout(patience),
      map((found) => found ?? undefined),
      catchError(() => of(undefined)),
    );
    return this.untilRestart(answer);
  }

  /** The answer, or after a restart none at all: whoever waits for it then waits in vain. */
  untilRestart<T>(answer: Observable<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      answer.pipe(takeUntil(this.restarts)).subscribe({ next: resolve, error: reject });
    });
  }
}
