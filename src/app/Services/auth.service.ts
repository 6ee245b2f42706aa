import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, map, of } from 'rxjs';
import type { AuthenticationDto, LoginUserDto } from '../models/login';
import type { PlayerDto } from '../models/player';
import { Api, Reply } from './api';
import { isSendable, token, tokenText } from './authorisation';

/** "unknown" is a server that didn't answer, or not with an answer to the question. */
export type LoginOutcome = 'accepted' | 'refused' | 'unknown';

@Injectable({ providedIn: 'root' })
export class AuthService {
  private readonly login = inject(Api).post<LoginUserDto, PlayerDto>('Player/PlayerLogin', token);

  /** Never fails: what was refused is a player without `IdPlayer`. */
  Login(base: string, login: LoginUserDto, credentials: AuthenticationDto): Reply<PlayerDto> {
    if (!isSendable(tokenText(credentials))) return of({ ApiStatusResult: 401 });
    const reply = this.login(base, login, credentials).pipe(
      map((player) =>
        // A refused player has no password to read.
        (player?.IdPlayer ?? 0) > 0 ? { ...player, Password: decode(player?.Password) } : player,
      ),
    );
    return refusedAsPlayer(reply);
  }
}

export function outcomeOf({ ApiStatusResult, IdPlayer }: PlayerDto): LoginOutcome {
  if ((IdPlayer ?? 0) > 0) return 'accepted';
  return ApiStatusResult === 401 || IdPlayer !== undefined ? 'refused' : 'unknown';
}

/** Turns a failed login into a player that holds nothing but the status. */
export function refusedAsPlayer(login: Reply<PlayerDto>): Reply<PlayerDto> {
  return login.pipe(
    catchError((failure: Error) => {
      console.warn(`login error srv: ${failure.message}`);
      const status =
        failure instanceof HttpErrorResponse ? { ApiStatusResult: failure.status } : {};
      return of(status);
    }),
  );
}

function decode(password: string | null | undefined): string {
  // What isn't there would be decoded like a text.
  if (password === undefined || password === null) throw new Error('the reply has no password');
  return atob(password);
}
