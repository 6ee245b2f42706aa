import { inject, Injectable } from '@angular/core';
import { defer, distinctUntilChanged, firstValueFrom, from, switchMap } from 'rxjs';
import type { AuthenticationDto } from '../models/login';
import type { PlayerDto } from '../models/player';
import type { Reply } from './api';
import { credentialsOf } from './authorisation';
import { BrandConfiguration } from './brand-configuration';
import { DataService } from './DataService';

export type Operation<B, R> = (base: string, body: B, credentials: AuthenticationDto) => Reply<R>;
type Question<R> = (base: string, credentials: AuthenticationDto) => Reply<R>;

/** Requests in the name of a player: who is logged in when they leave, where nobody else is named. */
@Injectable({ providedIn: 'root' })
export class PlayerRequests {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);

  /** Who is logged in: a player whose settings changed is still the same one. */
  readonly players = this.data.UserSession.pipe(
    distinctUntilChanged((one, other) => one?.IdPlayer === other?.IdPlayer),
  );

  /** Empty for a guest. */
  get player(): PlayerDto {
    return this.data.UserSession.value ?? {};
  }

  send<B, R>(operation: Operation<B, R>, body: B, player?: PlayerDto): Reply<R> {
    return this.ask((base, credentials) => operation(base, body, credentials), player);
  }

  ask<R>(question: Question<R>, player?: PlayerDto): Reply<R> {
    return defer(() => {
      const credentials = credentialsOf(player ?? this.player);
      return from(this.configuration.current()).pipe(
        switchMap((config) => question(config?.WebApiUrl ?? '', credentials)),
      );
    });
  }

  /** Undefined also for a request that failed. */
  async answerTo<B, R>(operation: Operation<B, R>, body: B): Promise<R | undefined> {
    const answer = firstValueFrom(this.send(operation, body), { defaultValue: undefined });
    return (await answer.catch(() => undefined)) ?? undefined;
  }
}
