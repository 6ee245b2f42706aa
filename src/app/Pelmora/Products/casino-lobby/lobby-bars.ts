import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadProgress } from '../../../ui/load-progress';
import { TabRow } from '../tab-row';
import { Lobby } from './lobby';
import { LobbyContent } from './lobby-content';

/** The first layout: categories and providers stay above the games of the chosen one. */
@Component({
  selector: 'app-lobby-bars',
  imports: [LoadProgress, LobbyContent, TabRow, TranslatePipe],
  template: `
    @if (lobby.host()?.ImgLobbyCasino; as picture) {
      <img class="brand-picture" alt="" [src]="picture" />
    }
    @if (lobby.mayHaveCategories()) {
      <h2 class="choice-title">{{ 'Casino.SelectCategory' | translate }}</h2>
      @if (categories().length || lobby.categoryLoad.progress() !== 'failed') {
        <app-tab-row
          [name]="'Casino.SelectCategory' | translate"
          [tabs]="categories()"
          [picked]="lobby.picked().category?.Id"
          (pick)="lobby.SelectCategory($event)"
        />
      } @else {
        <app-load-progress class="inset" [load]="lobby.categoryLoad" />
      }
    }
    <h2 class="choice-title">{{ 'Casino.SelectProvider' | translate }}</h2>
    <app-tab-row
      [name]="'Casino.SelectProvider' | translate"
      [tabs]="providers()"
      [picked]="lobby.picked().provider?.Id"
      (pick)="lobby.SelectProduct($event)"
    />
    <app-lobby-content />
  `,
})
export class LobbyBars {
  protected readonly lobby = inject(Lobby);

  protected readonly categories = computed(() =>
    this.lobby.categories().map(({ Id: id, Description: text }) => ({ id, text })),
  );
  protected readonly providers = computed(() =>
    this.lobby.providers().map(({ Id: id, Name: text }) => ({ id, text })),
  );
}
