import { Injectable } from '@angular/core';
import { defer, firstValueFrom, from, Subject, switchMap } from 'rxjs';
import type { Reply } from './api';
import { inTime } from './in-time';

/** How long a change keeps others waiting. */
const patience = 15_000;

/** What players change of their own record, on whichever page: the server keeps what comes last. */
@Injectable({ providedIn: 'root' })
export class PlayerChanges {
  /** Tells each time that something may have been changed. */
  readonly made = new Subject<void>();
  private last: Promise<unknown> = Promise.resolve();

  /** Goes out after those before it. Undefined where no good answer came in time. */
  make<T>(request: Reply<T>): Promise<T | null | undefined> {
    const answer = this.last
      .then(() => inTime(firstValueFrom(request), patience))
      .catch(() => undefined)
      .finally(() => this.made.next());
    this.last = answer;
    return answer;
  }

  /** Asks for a record when the changes are over: a player may come back to a page before its save ends. */
  before<T>(question: Reply<T>): Reply<T> {
    return defer(() => from(this.last)).pipe(switchMap(() => question));
  }
}
