import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Lobby } from './lobby';
import { LobbyContent } from './lobby-content';

/** What the player has chosen has the page to itself, with a way back to everything else. */
@Component({
  selector: 'app-lobby-playing',
  imports: [LobbyContent, TranslatePipe],
  template: `
    <p class="playing">
      <button type="button" (click)="lobby.BackToLobby()">
        <i class="icon icon-casino"></i>
        {{ texts().back | translate }}
      </button>
      <span class="cut">
        {{ texts().playing | translate }}{{ texts().mark }} <b>{{ name() }}</b>
      </span>
    </p>
    <app-lobby-content />
  `,
})
export class LobbyPlaying {
  protected readonly lobby = inject(Lobby);

  /** Brands word them by layout. */
  protected readonly texts = computed(() =>
    this.lobby.layout() === 3
      ? { back: 'casinoLobby.text25', playing: 'casinoLobby.text24', mark: ' »' }
      : { back: 'Casino.BackToLobby', playing: 'Casino.YouArePlaying', mark: '' },
  );
  protected readonly name = computed(() => {
    const { category, provider } = this.lobby.picked();
    return category?.Description ?? provider?.Name;
  });
}
