import { computed, inject, Injectable } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { defer, distinctUntilChanged, from, switchMap } from 'rxjs';
import type { AuthenticationDto } from '../models/login';
import type { PlayerDto } from '../models/player';
import { Api, type Reply } from './api';
import { credentialsOf, tokenText } from './authorisation';
import { BrandConfiguration } from './brand-configuration';
import { DataService } from './DataService';

export type Operation<B, R> = (base: string, body: B, credentials: AuthenticationDto) => Reply<R>;
type Question<R> = (base: string, credentials: AuthenticationDto) => Reply<R>;

/** Requests in the name of a player: who is logged in when they leave, where nobody else is named. */
@Injectable({ providedIn: 'root' })
export class PlayerRequests {
  private readonly api = inject(Api);
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly session = toSignal(this.data.UserSession, { requireSync: true });

  /** Who is logged in: a player whose settings changed is still the same one. */
  readonly players = this.data.UserSession.pipe(
    distinctUntilChanged((one, other) => one?.IdPlayer === other?.IdPlayer),
  );

  /** The server takes no requests of this player any more: no second try helps, but a new login. */
  readonly isShutOut = computed(() => {
    const refused = this.api.refusedLogin();
    return !!refused && tokenText(refused) === tokenText(credentialsOf(this.session() ?? {}));
  });

  /** Empty for a guest. */
  get player(): PlayerDto {
    return this.data.UserSession.value ?? {};
  }

  /** The address that the operations of players begin with. */
  async base(): Promise<string> {
    return (await this.configuration.current())?.WebApiUrl ?? '';
  }

  send<B, R>(operation: Operation<B, R>, body: B, player?: PlayerDto): Reply<R> {
    return this.ask((base, credentials) => operation(base, body, credentials), player);
  }

  ask<R>(question: Question<R>, player?: PlayerDto): Reply<R> {
    return defer(() => {
      const credentials = credentialsOf(player ?? this.player);
      return from(this.base()).pipe(switchMap((base) => question(base, credentials)));
    });
  }
}
