import { Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { from, map, of, skip, switchMap } from 'rxjs';
import { CasinoCategory, type CategoryDto, type GameDto } from '../../../models/casino';
import type { PlayerDto } from '../../../models/player';
import type { Reply } from '../../../Services/api';
import { DataService } from '../../../Services/DataService';
import { hasCasinoLobby } from '../../../Services/player-products';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Surroundings } from '../../../Services/surroundings';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { type Load, PlayerLoad } from '../../../ui/player-load';
import { whileShown } from '../../../ui/while-shown';
import { DisplayGamesComponent } from '../game-grid/display-games.component';
import { playable } from '../game-grid/playable';
import { GameLaunch, runsHere } from '../game-launch/game-launch';
import { GameWindow } from '../game-launch/game-window';
import { everything } from '../lobby-request';

interface Found {
  readonly isHome: boolean;
  readonly games: readonly GameDto[];
}

/** The home page of the lotto: what the site shows to everybody, or the player's own favourites. */
@Component({
  selector: 'app-mirelo-lotto-ipage',
  imports: [DisplayGamesComponent, GameWindow, LoadProgress, PlainPage, TranslatePipe],
  template: `
    <app-plain-page
      width="casino"
      [heading]="_ShowLobby() ? 'Generics.Lotto' : 'Generics.Favorites'"
    >
      <app-load-progress class="inset" [load]="load" />
      @if (config(); as config) {
        @if (load.answer(); as games) {
          @if (games.length) {
            <app-display-games [_configData]="config" [_Games]="games" />
            @if (_ShowLobby() && hasCasino()) {
              <div class="inset">
                <button class="button" type="button" (click)="openCasino()">
                  {{ 'casinoLobby.text22' | translate }}
                </button>
              </div>
            }
          } @else {
            <p class="nothing inset">
              <b>{{ 'Generics.NoFavorite' | translate }}</b>
              {{ 'Generics.SelectFavoritesGames' | translate }}
            </p>
          }
        }
      }
    </app-plain-page>
    <app-game-window [launch]="launch" />
  `,
  styleUrl: '../../../../styles/casino.css',
  encapsulation: ViewEncapsulation.None,
})
export class MireloLottoIpagePage {
  private readonly data = inject(DataService);
  private readonly navigation = inject(NavController);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly surroundings = inject(Surroundings);

  private readonly place = toSignal(from(this.surroundings.read()));
  protected readonly config = computed(() => this.place()?.config);
  private readonly user = toSignal(this.data.UserSession, { requireSync: true });
  private readonly access = toSignal(this.data.AccessSite, { requireSync: true });
  protected readonly hasCasino = computed(() => hasCasinoLobby(this.user(), this.access()));
  protected readonly _ShowLobby = toSignal(this.data._ShowHomeLottoProduct, { requireSync: true });

  private readonly found = new PlayerLoad<Found>(() => {
    const isHome = this._ShowLobby();
    const games = isHome ? this.homeSelection() : this.favorites().pipe(map(thatRunHere));
    return games.pipe(map((list) => list && { isHome, games: list }));
  });
  /** What was found for the other of the two is not shown here. */
  protected readonly load = {
    answer: computed(() => {
      const found = this.found.answer();
      return found?.isHome === this._ShowLobby() ? found.games : undefined;
    }),
    progress: this.found.progress,
    repeat: () => this.found.repeat(),
  } satisfies Load;

  protected readonly launch = new GameLaunch(() => {
    const config = this.config();
    return config && { config, SiteId: config.IdSite ?? '', whenFailed: () => this.renew() };
  });

  constructor() {
    whileShown((visit) => {
      visit.add(this.data._ShowHomeLottoProduct.pipe(skip(1)).subscribe(() => this.load.repeat()));
    });
  }

  protected openCasino(): void {
    this.data.ChangeHomeLottoLobbyProducts(false);
    void this.navigation.navigateForward('/backend/bslip/casinoLobby');
  }

  private renew(): void {
    this.data.ChangeHomeLottoLobbyProducts(this._ShowLobby());
  }

  /** The favourites of the site's guest, with the player's own marks. */
  private homeSelection(): Reply<readonly GameDto[]> {
    return from(this.surroundings.read()).pipe(
      switchMap((found) => {
        const { GuestPlayer: Player, GuestPlayerPass: Password } = found?.host ?? {};
        return this.favorites({ Player, Password });
      }),
      switchMap((selection) =>
        selection
          ? this.favorites().pipe(map((own) => own && withMarks(selection, own)))
          : of(selection),
      ),
    );
  }

  private favorites(player?: PlayerDto): Reply<readonly GameDto[]> {
    return this.requests
      .send(this.players.GetAllGamesCategory, everything, player)
      .pipe(map((categories) => (categories === undefined ? categories : favoritesIn(categories))));
  }
}

function favoritesIn(categories: readonly CategoryDto[] | null): readonly GameDto[] {
  return categories?.find(({ Id }) => Id === CasinoCategory.Favorites)?.Games ?? [];
}

function withMarks(games: readonly GameDto[], own: readonly GameDto[]): readonly GameDto[] {
  const ids = new Set(own.map(({ Id }) => Id));
  return games.map((game) => ({ ...game, IsFavorite: ids.has(game.Id) }));
}

function thatRunHere(games: readonly GameDto[] | null | undefined) {
  return games && playable(games, []).filter(({ GamesByDevice }) => GamesByDevice?.some(runsHere));
}
