import { Component, computed, inject, ViewEncapsulation } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { from, map } from 'rxjs';
import { CasinoCategory, type CategoryDto } from '../../../models/casino';
import { listed } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Surroundings } from '../../../Services/surroundings';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { DisplayGamesComponent } from '../game-grid/display-games.component';
import { GameLaunch } from '../game-launch/game-launch';
import { GameWindow } from '../game-launch/game-window';
import { everything } from '../lobby-request';

/** The games of one casino category. */
@Component({
  selector: 'app-virtual-sports',
  imports: [DisplayGamesComponent, GameWindow, LoadProgress, PlainPage],
  template: `
    <app-plain-page heading="Generics.VirtualSports" width="casino">
      <app-load-progress class="inset" [load]="categories" />
      @if (config(); as config) {
        @if (_CategorySelected(); as category) {
          <app-display-games [_configData]="config" [_Games]="category.Games ?? []" />
        }
      }
    </app-plain-page>
    <app-game-window [launch]="launch" />
  `,
  styleUrl: '../../../../styles/casino.css',
  encapsulation: ViewEncapsulation.None,
})
export class VirtualSportsPage {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  private readonly place = toSignal(from(inject(Surroundings).read()));
  protected readonly config = computed(() => this.place()?.config);

  protected readonly categories = new PlayerLoad<readonly CategoryDto[]>(() =>
    this.requests.send(this.players.GetAllGamesCategory, everything).pipe(map(listed)),
  );
  protected readonly _CategorySelected = computed(() => {
    const { VirtualSports: Id } = CasinoCategory;
    const found = this.categories.answer();
    return found && (found.find((category) => category.Id === Id) ?? { Id, Games: [] });
  });

  protected readonly launch = new GameLaunch(() => {
    const config = this.config();
    return config && { config, SiteId: config.IdSite ?? '' };
  });
}
