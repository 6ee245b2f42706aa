import { Component, computed, inject } from '@angular/core';
import { PlayerRequests } from '../../../Services/player-requests';
import { LoadingText } from '../../../ui/loading-text';
import { LogInAgain } from '../../../ui/log-in-again';
import { GameWindow } from '../game-launch/game-window';
import { Lobby } from './lobby';
import { LobbyBars } from './lobby-bars';
import { LobbyBoxes } from './lobby-boxes';
import { LobbyPictures } from './lobby-pictures';
import { LobbyPlaying } from './lobby-playing';

/** The lobby in the layout that its brand has chosen. */
@Component({
  selector: 'app-open-lobby',
  imports: [
    GameWindow,
    LoadingText,
    LogInAgain,
    LobbyBars,
    LobbyBoxes,
    LobbyPictures,
    LobbyPlaying,
  ],
  providers: [Lobby],
  template: `
    @switch (view()) {
      @case ('shut out') {
        <app-log-in-again class="inset" />
      }
      @case ('bars') {
        <app-lobby-bars />
      }
      @case ('playing') {
        <app-lobby-playing />
      }
      @case ('loading') {
        <app-loading-text class="inset" />
      }
      @case ('boxes') {
        <app-lobby-boxes />
      }
      @case ('pictures') {
        <app-lobby-pictures />
      }
    }
    <app-game-window [launch]="lobby.launch" />
  `,
  // Brands restyle their lobbies by these.
  host: { '[class]': 'lobby.host()?.Name', '[class.externalLobby]': '!!lobby.outsideSite()' },
})
export class OpenLobby {
  private readonly requests = inject(PlayerRequests);
  protected readonly lobby = inject(Lobby);

  protected readonly view = computed(() => {
    const { categoryLoad, layout, picked } = this.lobby;
    const { category, provider } = picked();
    // Every part of the lobby would say so.
    if (this.requests.isShutOut()) return 'shut out';
    if (layout() === 1) return 'bars';
    if (category || provider) return 'playing';
    // What came later would push the providers about.
    const isLoading = ['none', 'loading'].includes(categoryLoad.progress());
    if (isLoading && !categoryLoad.answer()) return 'loading';
    return ({ 2: 'boxes', 3: 'pictures' } as const)[layout()];
  });
}
