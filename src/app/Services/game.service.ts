import { Injectable } from '@angular/core';
import type { GameDto } from '../models/casino';
import { LastValue } from './last-value';

/**
 * Casino events between the game grid, the launchers and the page that hosts them. A host that leaves
 * emits null as the game: otherwise the next one would open it at once.
 */
@Injectable({ providedIn: 'root' })
export class GameService {
  readonly _OpenGame = new LastValue<GameDto | null>(null);
  readonly _FavoriteGame = new LastValue<GameDto | null>(null);
  readonly _FindBonus = new LastValue(false);
  readonly _OpenUrl = new LastValue<string | null>(null);

  EmitGame(game: GameDto | null): void {
    this._OpenGame.publish(game);
  }

  EmitFavoriteGame(game: GameDto): void {
    this._FavoriteGame.publish(game);
  }

  EmitFindBonus(isFound: boolean): void {
    this._FindBonus.publish(isFound);
  }

  /** Only the hosts that listen now get the address. */
  EmitOpenUrl(address: string): void {
    this._OpenUrl.publish(address);
    this._OpenUrl.publish(null);
  }
}
