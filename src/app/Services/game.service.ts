import { Injectable } from '@angular/core';
import type { GameDto } from '../models/casino';
import { Hosted, LastValue } from './last-value';

/**
 * Casino events between the game grid, the launchers and the page that hosts them. Whoever opens a game
 * emits null in its place: otherwise the next host would open it, too.
 */
@Injectable({ providedIn: 'root' })
export class GameService {
  private readonly openGame = new LastValue<GameDto | null>(null);
  private readonly favoriteGame = new LastValue<GameDto | null>(null);
  private readonly findBonus = new LastValue(false);
  private readonly openUrl = new LastValue<string | null>(null);

  readonly _OpenGame: Hosted<GameDto | null> = this.openGame;
  readonly _FavoriteGame: Hosted<GameDto | null> = this.favoriteGame;
  readonly _FindBonus: Hosted<boolean> = this.findBonus;
  readonly _OpenUrl: Hosted<string | null> = this.openUrl;

  readonly EmitGame = this.openGame.publish;
  readonly EmitFavoriteGame = this.favoriteGame.publish;
  readonly EmitFindBonus = this.findBonus.publish;

  /** Only the hosts that listen now get the address. */
  EmitOpenUrl(address: string): void {
    this.openUrl.publish(address);
    this.openUrl.publish(null);
  }
}
