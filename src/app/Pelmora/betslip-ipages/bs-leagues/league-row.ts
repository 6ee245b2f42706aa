import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { LeaguesIntegrationDto } from '../../../models/leagues-menu';
import { Favorites } from './favorites';
import { LeaguesMenu } from './leagues-menu';

/** A league: its games, and the star that keeps it among the favourites. */
@Component({
  selector: 'app-league-row',
  imports: [TranslatePipe],
  template: `
    <button class="cut" type="button" (click)="menu.SelectLeague(league().LeagueId)">
      {{ league().Description }}
    </button>
    @if (isRemovable()) {
      <button
        class="icon-button at-end"
        type="button"
        [attr.aria-label]="('BSLinesSection.Remove' | translate) + ' ' + league().Description"
        (click)="favorites.RemoveFavorite(league().LeagueId)"
      >
        <i class="icon icon-close"></i>
      </button>
    } @else if (favorites.areKept()) {
      <button
        class="icon-button at-end star"
        type="button"
        [attr.aria-label]="('Generics.Favorite' | translate) + ', ' + league().Description"
        [attr.aria-pressed]="isFavorite()"
        (click)="favorites.ModifyFavorite(league(), isFavorite())"
      >
        <i class="icon" [class]="isFavorite() ? 'icon-star-full' : 'icon-star'"></i>
      </button>
    }
  `,
  host: { class: 'league-row' },
})
export class LeagueRow {
  protected readonly favorites = inject(Favorites);
  protected readonly menu = inject(LeaguesMenu);

  readonly league = input.required<LeaguesIntegrationDto>();
  /** In a list of favourites. */
  readonly isRemovable = input(false);
  protected readonly isFavorite = computed(() => this.favorites.has(this.league().LeagueId));
}
