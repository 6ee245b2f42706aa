/*
 * Loads the games of one product, grouped by category, and hands them to the category list. One
 * load object carries the state of the request: the progress bar watches it, and the list is drawn
 * only once it holds an answer. The product comes from the surrounding page, while the request
 * fixes the category and both filters itself.
 */
import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { CategoryDto, RequestGamesCategory } from '../../../models/casino';
import type { ConfigSite } from '../../../models/site-config';
import { listed } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { CategoryGames } from '../category-games';

/** The games of one product by their categories. The page around them opens what is picked here. */
@Component({
  selector: 'app-product-games',
  imports: [CategoryGames, LoadProgress, TranslatePipe],
  template: `
    <app-load-progress class="inset" [load]="categories" />
    @if (categories.answer(); as found) {
      <app-category-games
        [name]="'Casino.SelectGame' | translate"
        [categories]="found"
        [_configData]="_configData()"
        [pause]="100"
      />
    }
  `,
})
export class ProductGames {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  readonly product = input.required<Pick<RequestGamesCategory, 'ProductId' | 'DeviceId'>>();
  readonly _configData = input.required<ConfigSite>();

  /**
   * The required input is read inside the callback, since reading it while the component is being
   * built would throw. The fixed fields come after the spread, so they win over fields of the same
   * name.
   */
  protected readonly categories = new PlayerLoad<readonly CategoryDto[]>(() =>
    this.requests
      .send(this.players.GetAllGamesCategory, {
        ...this.product(),
        CategoryId: 0,
        FavoriteCategory: false,
        BonusCategory: false,
      })
      .pipe(map(listed)),
  );
}
