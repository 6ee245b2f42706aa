import { signal } from '@angular/core';

/** What the player has opened of a game. It begins anew with every load of the league. */
export class GameView {
  readonly ShowDerivatives = signal(false);
  readonly ShowChilds = signal(false);
  readonly search = signal('');
}
