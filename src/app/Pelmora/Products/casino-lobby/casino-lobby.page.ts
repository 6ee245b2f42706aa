import { Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ScreenOrientationLock } from '../../../device/screen-orientation';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { LobbyDoor } from './lobby-door';
import { OpenLobby } from './open-lobby';

/** The casino: its games by category and provider, the player's favourites and their bonuses. */
@Component({
  selector: 'app-casino-lobby',
  imports: [LoadProgress, OpenLobby, PlainPage, TranslatePipe],
  providers: [LobbyDoor],
  template: `
    <app-plain-page heading="MainMenu.CasinoLobby" [width]="'casino Lobbytheme' + layout()">
      @switch (door.state()) {
        @case ('open') {
          <app-open-lobby />
        }
        @case ('denied') {
          <div class="inset">
            <p class="notice danger" role="alert">{{ 'Generics.DenegateAccess' | translate }}</p>
          </div>
        }
        @default {
          <app-load-progress class="inset" [load]="door" />
        }
      }
    </app-plain-page>
  `,
  styleUrl: '../../../../styles/casino.css',
  encapsulation: ViewEncapsulation.None,
})
export class CasinoLobbyPage {
  protected readonly door = inject(LobbyDoor);
  protected readonly layout = computed(() => this.door.place()?.host.UseLobby ?? '');

  constructor() {
    void inject(ScreenOrientationLock).unlock();
  }
}
