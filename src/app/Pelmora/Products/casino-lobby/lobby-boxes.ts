import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadProgress } from '../../../ui/load-progress';
import { Lobby } from './lobby';
import { ProviderBoxes } from './provider-boxes';
import { SearchField } from '../../../ui/search-field';
import { matches } from './shelves';

/** The second layout: categories by their signs and providers by their pictures, each with a search. */
@Component({
  selector: 'app-lobby-boxes',
  imports: [LoadProgress, ProviderBoxes, SearchField, TranslatePipe],
  template: `
    @if (lobby.mayHaveCategories()) {
      <h2 class="box-title">{{ 'Casino.SelectCategory' | translate }}</h2>
    }
    @if (lobby.categories().length) {
      <app-search-field class="game-search" [(text)]="category" />
      <div class="boxes">
        @for (one of categories(); track one.Id) {
          <button type="button" (click)="lobby.SelectCategory(one.Id)">
            <i [class]="one.IconClass"></i>
            <span class="cut">{{ one.Description }}</span>
          </button>
        }
      </div>
    } @else {
      <app-load-progress class="inset" [load]="lobby.categoryLoad" />
    }
    @if (lobby.host()?.ImgLobbyCasino; as picture) {
      <img class="brand-picture" alt="" [src]="picture" />
    }
    <h2 class="box-title">{{ 'Casino.SelectProvider' | translate }}</h2>
    <app-search-field class="game-search" [(text)]="provider" />
    <app-provider-boxes class="boxes three" [providers]="providers()" />
  `,
})
export class LobbyBoxes {
  protected readonly lobby = inject(Lobby);

  protected readonly category = signal('');
  protected readonly provider = signal('');
  protected readonly categories = computed(() =>
    this.lobby.categories().filter(({ Description }) => matches(Description, this.category())),
  );
  protected readonly providers = computed(() =>
    this.lobby.providers().filter(({ Name }) => matches(Name, this.provider())),
  );
}
