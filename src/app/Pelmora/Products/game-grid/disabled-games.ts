import { inject, Injectable } from '@angular/core';
import { concat, filter, map, merge, type Observable, of, tap, timer } from 'rxjs';
import type { DisabledCasinoGamesResult } from '../../../models/casino';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';

type Disabled = readonly DisabledCasinoGamesResult[];

/** Milliseconds until games show without the server's word. */
const patience = 5000;

/** The versions of games that a player may not open. */
@Injectable({ providedIn: 'root' })
export class DisabledGames {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private known?: { readonly owner: number; readonly list: Disabled };

  /** Tells at once what is known of the player, and then what the server says now. Nothing for a guest. */
  ask(): Observable<Disabled> {
    const { IdPlayer: owner } = this.requests.player;
    if (!owner) return of();
    const known = this.known?.owner === owner ? this.known.list : undefined;
    const answer = this.requests
      .ask(this.players.GetDisabledCasinoGames)
      .pipe(tap((list) => list && (this.known = { owner, list })));
    const late = timer(patience).pipe(
      filter(() => this.known?.owner !== owner),
      map(() => undefined),
    );
    return concat(
      known ? of(known) : of(),
      merge(answer, late).pipe(map((list) => list ?? known ?? [])),
    );
  }
}
