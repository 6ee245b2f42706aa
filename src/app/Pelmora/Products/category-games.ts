import { Component, computed, input } from '@angular/core';
import type { CategoryDto } from '../../models/casino';
import type { ConfigSite } from '../../models/site-config';
import { Choice } from './choice';
import { DisplayGamesComponent } from './game-grid/display-games.component';
import { TabRow } from './tab-row';

/** The games of several categories, one of which is open: the first one to begin with. */
@Component({
  selector: 'app-category-games',
  imports: [DisplayGamesComponent, TabRow],
  template: `
    @if (tabs().length) {
      <app-tab-row
        [name]="name()"
        [icon]="icon()"
        [tabs]="tabs()"
        [picked]="choice.picked()"
        (pick)="choice.pick($event, pause())"
      />
    }
    @if (games(); as shown) {
      <app-display-games [_configData]="_configData()" [_Games]="shown" />
    }
  `,
})
export class CategoryGames {
  readonly name = input.required<string>();
  readonly categories = input.required<readonly CategoryDto[]>();
  readonly _configData = input.required<ConfigSite>();
  readonly icon = input('');
  /** Milliseconds between a tap on a category and its games. */
  readonly pause = input.required<number>();

  // The server numbers them only where they are those of the lobby.
  protected readonly choice = new Choice(() => 0);
  protected readonly tabs = computed(() =>
    this.categories().flatMap(({ Description: text, Hidden }, id) => (Hidden ? [] : { id, text })),
  );
  protected readonly games = computed(() => {
    const shown = this.choice.shown();
    return shown === undefined ? undefined : (this.categories()[shown]?.Games ?? []);
  });
}
