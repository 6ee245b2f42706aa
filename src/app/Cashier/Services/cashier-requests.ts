import { inject, Injectable } from '@angular/core';
import { catchError, defer, from, switchMap } from 'rxjs';
import type { ReturnTokenDto } from '../../models/cashier-session';
import { isLoginRefused, type Reply } from '../../Services/api';
import { BrandConfiguration } from '../../Services/brand-configuration';
import type { Operation } from '../../Services/player-requests';
import { CashierDataService } from './cashier-data.service';
import { CashierSessions } from './cashier-sessions';

export type CashierOperation<B, R> = (base: string, body: B, session: ReturnTokenDto) => Reply<R>;
export type Question<R> = (base: string, session: ReturnTokenDto) => Reply<R>;

/** Requests to the cashier's server, in the session that is open when they leave. */
@Injectable({ providedIn: 'root' })
export class CashierRequests {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(CashierDataService);
  private readonly sessions = inject(CashierSessions);

  /** Empty before the cashier has opened. */
  get session(): ReturnTokenDto {
    return this.data.CashierSession.value ?? {};
  }

  send<B, R>(operation: CashierOperation<B, R>, body: B): Reply<R> {
    return this.ask((base, session) => operation(base, body, session));
  }

  /** Once more, where the server takes the session no more: no money hangs on a question. */
  ask<R>(question: Question<R>): Reply<R> {
    return defer(() => {
      const refused = this.data.CashierSession.value;
      return this.signed(question).pipe(
        catchError((failure: unknown) => {
          if (!isLoginRefused(failure)) throw failure;
          return from(this.sessions.renew(refused)).pipe(switchMap(() => this.signed(question)));
        }),
      );
    });
  }

  /**
   * An operation as a press sends it: `press.answerTo(requests.pressed(operation), body)`. It leaves once,
   * whatever becomes of it: in a new session the player has to press anew.
   */
  pressed<B, R>(operation: CashierOperation<B, R>): Operation<B, R> {
    return (_base, body) => {
      const refused = this.data.CashierSession.value;
      return this.signed((base, session) => operation(base, body, session)).pipe(
        catchError(async (failure: unknown) => {
          if (isLoginRefused(failure)) await this.sessions.renew(refused);
          throw failure;
        }),
      );
    };
  }

  private signed<R>(question: Question<R>): Reply<R> {
    return defer(() => {
      const { session } = this;
      return from(this.base()).pipe(switchMap((base) => question(base, session)));
    });
  }

  private async base(): Promise<string> {
    return (await this.configuration.current())?.CashierApiUrl ?? '';
  }
}
