import { Component, computed, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CasinoCategory } from '../../../models/casino';
import { ChoiceField } from '../../../ui/choice-field';
import { LoadProgress } from '../../../ui/load-progress';
import { Picture } from '../../../ui/picture';
import { Lobby } from './lobby';
import { ProviderBoxes } from './provider-boxes';

/** The player's own categories, in the order of their buttons. */
const own = [
  { id: CasinoCategory.Bonuses, icon: 'gift', name: 'casinoLobby.text20' },
  { id: CasinoCategory.Favorites, icon: 'heart', name: 'casinoLobby.text19' },
];

/** The third layout: categories and providers by their pictures, the player's own ones first. */
@Component({
  selector: 'app-lobby-pictures',
  imports: [ChoiceField, LoadProgress, Picture, ProviderBoxes, TranslatePipe],
  template: `
    <img class="brand-picture" alt="" src="assets/images/landingpage/slider-Desktop-01.jpg" />
    <app-load-progress class="inset" [load]="lobby.categoryLoad" />
    @if (ownCategories().length) {
      <div class="boxes">
        @for (one of ownCategories(); track one.id) {
          <button type="button" (click)="lobby.SelectCategory(one.id)">
            <i [class]="'icon icon-' + one.icon"></i>
            {{ one.name | translate }}
          </button>
        }
      </div>
    }
    <app-choice-field
      class="game-search"
      name="provider"
      label="Casino.ChooseProvider"
      placeholder="Casino.ChooseProvider"
      [isNamed]="false"
      [options]="providers()"
      (valueChange)="lobby.SelectProduct(+$event, 0)"
    />
    <div class="boxes">
      @for (one of categories(); track one.Id) {
        <button class="pictured" type="button" (click)="lobby.SelectCategory(one.Id)">
          <img
            alt=""
            standIn="assets/img/other-game.png"
            [appPicture]="lobby.pictureOf(one.ImageUrl, 'Categories/')"
          />
          <span class="cut">{{ one.Description }}</span>
        </button>
      }
    </div>
    <h2 class="box-title">{{ 'casinoLobby.text23' | translate }}</h2>
    <app-provider-boxes class="boxes" [providers]="lobby.providers()" />
  `,
})
export class LobbyPictures {
  protected readonly lobby = inject(Lobby);

  protected readonly ownCategories = computed(() =>
    own.filter(({ id }) => this.lobby.categories().some(({ Id }) => Id === id)),
  );
  protected readonly categories = computed(() =>
    this.lobby.categories().filter(({ Id }) => !own.some(({ id }) => id === Id)),
  );
  protected readonly providers = computed(() =>
    this.lobby.providers().map(({ Id, Name }) => ({ value: String(Id), text: Name ?? '' })),
  );
}
