import { HttpClient, HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable, signal } from '@angular/core';
import { catchError, defer, Observable, of, ReplaySubject, tap } from 'rxjs';
import type { AuthenticationDto } from '../models/login';
import type { Headers, Sign } from './authorisation';
import { isLike, type Sample } from './sample';

type Verb = 'GET' | 'POST';

/** The server's answer; null when it answered nothing. */
export type Reply<R> = Observable<R | null | undefined>;

/** What a failed call delivers in place of an answer. Without it the failure reaches the caller. */
export interface Failed<R> {
  readonly becomes: R | null | undefined;
  readonly isLogged?: boolean;
  /** The answer where the server refused the login: nothing was done then. */
  readonly atRefusedLogin?: R;
}
export const nothing = { becomes: undefined };
export const nothingButLogged = { becomes: undefined, isLogged: true };
export const emptyRecord = { becomes: {} };
export const noAnswer = { becomes: null };

interface Call<R> {
  /** Who signs it. */
  readonly by?: object;
  /** Made when the request leaves, so that credentials which can't be sent fail the call. */
  readonly headers?: () => Headers;
  readonly body?: unknown;
  readonly failed?: Failed<R>;
  /** An answer that isn't like this one counts as a failed call. */
  readonly like?: Sample<R>;
}

/**
 * Every request to a server, and the common shapes of an operation. A request leaves when its caller
 * subscribes, and is cancelled when the caller goes before the answer.
 */
@Injectable({ providedIn: 'root' })
export class Api {
  private readonly http = inject(HttpClient);
  private readonly refused = signal<AuthenticationDto | undefined>(undefined);
  /** With whom the server would have nothing to do when it was asked last. */
  readonly refusedLogin = this.refused.asReadonly();

  request<R>(
    verb: Verb,
    address: string,
    { by: signer, headers, body, failed, like }: Call<R> = {},
  ): Reply<R> {
    // The cashier has sessions of its own, which say nothing about the player's login.
    const by = signer && isLogin(signer) ? signer : undefined;
    const reply = defer(() =>
      this.http.request<R | null>(verb, address, { headers: headers?.(), body }),
    ).pipe(
      tap({
        // The board is there for everybody, whoever signs.
        next: () => by && address.includes('/Player/') && this.refused.set(undefined),
        error: (failure) => by && isLoginRefused(failure) && this.refused.set(by),
      }),
      tap((answer) => {
        if (like !== undefined && answer !== null && !isLike(answer, like))
          throw new Error('the answer is of another kind');
      }),
    );
    if (!failed) return reply;
    return reply.pipe(
      catchError((failure: unknown) => {
        if (failed.isLogged) report(address.split('/').at(-1) ?? '', failure);
        const { becomes, atRefusedLogin = becomes } = failed;
        // Whoever changes their record changes nobody else's.
        return of(structuredClone(isLoginRefused(failure) ? atRefusedLogin : becomes));
      }),
    );
  }

  /** An operation that a player sends a record to. */
  post<B, R, C extends object = AuthenticationDto>(
    path: string,
    sign: Sign<C>,
    failed?: Failed<R>,
    like?: Sample<R>,
  ) {
    return (base: string, body: B, credentials: C): Reply<R> =>
      this.request('POST', base + path, {
        by: credentials,
        headers: () => sign(credentials),
        body,
        failed,
        like,
      });
  }

  /** An operation that moves money: it runs to its end, also when its caller leaves. */
  book<B, R, C extends object = AuthenticationDto>(
    path: string,
    sign: Sign<C>,
    failed?: Failed<R>,
  ) {
    const post = this.post<B, R, C>(path, sign, failed);
    return (base: string, body: B, credentials: C): Reply<R> =>
      defer(() => {
        const answer = new ReplaySubject<R | null | undefined>(1);
        post(base, body, credentials).subscribe(answer);
        return answer;
      });
  }

  /** An operation that a player asks without a record. */
  ask<R, C extends object = AuthenticationDto>(
    verb: Verb,
    path: string,
    sign: Sign<C>,
    failed?: Failed<R>,
    like?: Sample<R>,
  ) {
    return (base: string, credentials: C): Reply<R> =>
      this.request(verb, base + path, {
        by: credentials,
        headers: () => sign(credentials),
        failed,
        like,
      });
  }

  /** An operation that anybody sends a record to. */
  postAsGuest<B, R>(path: string, headers: () => Headers, failed?: Failed<R>) {
    return (base: string, body: B): Reply<R> =>
      this.request('POST', base + path, { headers, body, failed });
  }
}

function isLogin(signer: object): signer is AuthenticationDto {
  return 'AccountName' in signer;
}

/** The server knows no such player any more, or lets them do nothing. */
export function isLoginRefused(failure: unknown): boolean {
  return failure instanceof HttpErrorResponse && [401, 403].includes(failure.status);
}

/** Some operations answer null where they have nothing to list. */
export function listed<T>(found: readonly T[] | null | undefined): readonly T[] | undefined {
  return found === null ? [] : found;
}

/** An address with query values, in the order given. */
export function withQuery(address: string, values: Record<string, string | number>): string {
  return `${address}?${queryOf(Object.entries(values))}`;
}

/** Names and their values, which are encoded here. A missing one is empty. */
export function queryOf(
  values: readonly (readonly [name: string, value: string | number | undefined])[],
): string {
  return values.map(([name, value = '']) => `${name}=${encodeURIComponent(value)}`).join('&');
}

/** The diagnostic log. It names the work and the status, never an address: those can hold tokens. */
export function report(work: string, failure: unknown): void {
  const reason =
    failure instanceof HttpErrorResponse ? `status ${failure.status}` : (failure as Error)?.message;
  console.warn(`${work}: ${reason ?? 'failed'}`);
}
