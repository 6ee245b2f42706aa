import { inject, Injectable } from '@angular/core';
import { defer, firstValueFrom, Subject, switchMap } from 'rxjs';
import type { Reply } from './api';
import { DataService } from './DataService';
import { inTime } from './in-time';

/** How long a change keeps others waiting. */
const patience = 15_000;

/** What players change of their own record, on whichever page: the server keeps what comes last. */
@Injectable({ providedIn: 'root' })
export class PlayerChanges {
  private readonly data = inject(DataService);
  /** Tells each time that something may have been changed. */
  readonly made = new Subject<void>();
  /** Of each player who has been here, as nobody waits for others. */
  private readonly last = new Map<number | undefined, Promise<unknown>>();

  private get player(): number | undefined {
    return this.data.UserSession.value?.IdPlayer;
  }

  /**
   * Goes out after those before it. The answer is undefined where no good one came in time, and "left"
   * where it is nobody's business any more.
   */
  async make<T>(request: Reply<T>): Promise<T | 'left' | null | undefined> {
    const { player } = this;
    const answer = Promise.resolve(this.last.get(player))
      .then(() => inTime(firstValueFrom(request), patience))
      .catch(() => undefined);
    this.last.set(player, answer);
    const found = await answer;
    if (this.player !== player) return 'left';
    this.made.next();
    return found;
  }

  /** Asks for a record when the changes are over: a player may come back to a page before its save ends. */
  before<T>(question: Reply<T>): Reply<T> {
    return defer(() => Promise.resolve(this.last.get(this.player))).pipe(switchMap(() => question));
  }
}
