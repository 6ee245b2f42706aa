import { inject } from '@angular/core';
import { map } from 'rxjs';
import type { ReturnTokenDto } from '../../models/cashier-session';
import { Api, type Failed, type Reply, withQuery } from '../../Services/api';
import { cashier } from '../../Services/authorisation';
import type { Sample } from '../../Services/sample';
import { plainAnswer } from './plain-answer';

/** The shapes of an operation's row, signed by the cashier's session. */
export abstract class SignedRows {
  protected readonly api = inject(Api);

  protected post<B, R>(path: string, like?: Sample<R>, failed?: Failed<R>) {
    return plainly(this.api.post<B, R, ReturnTokenDto>(path, cashier, failed, like));
  }

  /** For whatever moves money: it runs to its end, also when its page is left. */
  protected book<B, R>(path: string) {
    return plainly(this.api.book<B, R, ReturnTokenDto>(path, cashier));
  }

  protected ask<R>(verb: 'GET' | 'POST', path: string, like?: Sample<R>, failed?: Failed<R>) {
    return this.api.ask<R, ReturnTokenDto>(verb, path, cashier, failed, like);
  }

  /** A question about one thing, which its address names. */
  protected askAbout<V extends string | number, R>(
    verb: 'GET' | 'POST',
    path: string,
    name: string,
    like?: Sample<R>,
  ) {
    return (base: string, value: V, session: ReturnTokenDto): Reply<R> =>
      this.ask<R>(verb, withQuery(path, { [name]: value }), like)(base, session);
  }

  /** What a provider knows of a transaction besides the report. */
  protected askDetails<R>(path: string, like?: Sample<R>) {
    return this.askAbout<number, R>('GET', path, 'IdTransaction', like);
  }

  /** A question about the site of the session. */
  protected askSite<R>(verb: 'GET' | 'POST', path: string, like?: Sample<R>, failed?: Failed<R>) {
    return (base: string, session: ReturnTokenDto): Reply<R> =>
      this.ask<R>(verb, withQuery(path, { IdSite: siteOf(session) }), like, failed)(base, session);
  }
}

/** Of an operation that answers with a status: of something done, or of what the player may do. */
export function plainly<A extends readonly unknown[], R>(operation: (...sent: A) => Reply<R>) {
  return (...sent: A): Reply<R> => operation(...sent).pipe(map(plainAnswer));
}

export const siteOf = ({ IdSite = 0 }: ReturnTokenDto): number => IdSite;
