import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { MenuRegionTreeDto } from '../../../models/leagues-menu';
import { LeagueRow } from './league-row';
import { LeaguesMenu } from './leagues-menu';

const translated = new Map([
  ['MORE LEAGUES', 'sports.MORE LEAGUES'],
  ['OTHER LEAGUES', 'sports.OTHER LEAGUES'],
]);

/** A sport, a region or a group, with everything below it. */
@Component({
  selector: 'app-menu-node',
  imports: [LeagueRow, TranslatePipe],
  template: `
    <button
      class="node"
      type="button"
      [attr.aria-expanded]="hasContent() ? isOpen() : null"
      (click)="menu.ShowChild(node())"
    >
      @if (node().Icon?.trim(); as icon) {
        <img class="icon" alt="" [src]="icon" />
      }
      <span class="cut">{{ name() | translate }}</span>
      @if (hasContent()) {
        <i class="icon icon-down chevron"></i>
      }
    </button>
    @if (isOpen()) {
      <div class="branch">
        @for (league of node().Leagues; track league.LeagueId) {
          <app-league-row [league]="league" />
        }
        @for (child of node().Children; track $index) {
          <app-menu-node [node]="child" />
        }
      </div>
    }
  `,
})
export class MenuNode {
  protected readonly menu = inject(LeaguesMenu);

  readonly node = input.required<MenuRegionTreeDto>();
  protected readonly isOpen = computed(() => this.menu.isOpen(this.node()));
  protected readonly hasContent = computed(() => {
    const { Leagues, Children } = this.node();
    return !!(Leagues?.length || Children?.length);
  });
  protected readonly name = computed(() => {
    const { Description = '' } = this.node();
    return translated.get(Description) ?? Description;
  });
}
