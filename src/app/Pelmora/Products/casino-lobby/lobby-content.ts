import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CasinoCategory } from '../../../models/casino';
import { LoadProgress } from '../../../ui/load-progress';
import { DisplayBonusesComponent } from '../display-bonuses/display-bonuses.component';
import { DisplayGamesComponent } from '../game-grid/display-games.component';
import { Lobby } from './lobby';
import { ProviderGames } from './provider-games';

/** The games of what the player has chosen. */
@Component({
  selector: 'app-lobby-content',
  imports: [
    DisplayBonusesComponent,
    DisplayGamesComponent,
    LoadProgress,
    ProviderGames,
    TranslatePipe,
  ],
  template: `
    @if (lobby.config(); as config) {
      <!-- A launcher keeps to the provider that it was made for. -->
      @for (provider of providers(); track provider.Id) {
        <app-provider-games [provider]="provider" />
      }
      @if (lobby.shown().category; as category) {
        @if (category.Id === ids.Bonuses) {
          <app-load-progress class="inset" [load]="lobby.banks" />
          @if (lobby.banks.answer(); as banks) {
            <app-display-bonuses [_configData]="config" [_BanksProviders]="banks" />
          }
        } @else if (category.Games?.length || category.Id !== ids.Favorites) {
          <app-display-games [_configData]="config" [_Games]="category.Games ?? []" />
        } @else {
          <p class="nothing inset">{{ 'Casino.NoFavorites' | translate }}</p>
        }
      }
    }
  `,
})
export class LobbyContent {
  protected readonly lobby = inject(Lobby);
  protected readonly ids = CasinoCategory;
  protected readonly providers = computed(() => {
    const { provider } = this.lobby.shown();
    return provider ? [provider] : [];
  });
}
