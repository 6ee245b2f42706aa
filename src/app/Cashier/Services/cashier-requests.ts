import { inject, Injectable } from '@angular/core';
import { defer, from, switchMap } from 'rxjs';
import type { ReturnTokenDto } from '../../models/cashier-session';
import type { Reply } from '../../Services/api';
import { BrandConfiguration } from '../../Services/brand-configuration';
import type { Operation } from '../../Services/player-requests';
import { CashierDataService } from './cashier-data.service';

export type CashierOperation<B, R> = (base: string, body: B, session: ReturnTokenDto) => Reply<R>;
type Question<R> = (base: string, session: ReturnTokenDto) => Reply<R>;

/** Requests to the cashier's server, in the session that is open when they leave. */
@Injectable({ providedIn: 'root' })
export class CashierRequests {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(CashierDataService);

  /** Empty before the cashier has opened. */
  get session(): ReturnTokenDto {
    return this.data.CashierSession.value ?? {};
  }

  send<B, R>(operation: CashierOperation<B, R>, body: B): Reply<R> {
    return this.ask((base, session) => operation(base, body, session));
  }

  ask<R>(question: Question<R>): Reply<R> {
    return defer(() => {
      const { session } = this;
      return from(this.base()).pipe(switchMap((base) => question(base, session)));
    });
  }

  /** An operation as a press sends it: `press.answerTo(requests.pressed(operation), body)`. */
  pressed<B, R>(operation: CashierOperation<B, R>): Operation<B, R> {
    return (_base, body) => this.send(operation, body);
  }

  private async base(): Promise<string> {
    return (await this.configuration.current())?.CashierApiUrl ?? '';
  }
}
