import { Component, inject, input, signal } from '@angular/core';
import type { SportLeaguesInfoModel } from '../../../models/leagues-menu';
import { LeaguesMenu } from './leagues-menu';

/** Every sport in a plain list; one at a time shows its leagues. */
@Component({
  selector: 'app-sport-list',
  template: `
    @for (sport of sports(); track sport.IdWebRow) {
      <button
        class="node"
        type="button"
        [attr.aria-expanded]="selectionado() === sport.IdWebRow"
        (click)="selectThisSport(sport.IdWebRow)"
      >
        @if (sport.Img) {
          <img class="icon" alt="" [src]="icons() + sport.Img" />
        }
        <span class="cut">{{ sport.Sport }}</span>
        <i class="icon icon-down chevron"></i>
      </button>
      @if (selectionado() === sport.IdWebRow) {
        <div class="branch">
          @for (league of sport.Leagues; track league.IdLeague) {
            <div class="league-row">
              <button class="cut" type="button" (click)="SelectLeague(league.IdLeague)">
                {{ league.LeagueDescription }}
              </button>
            </div>
          }
        </div>
      }
    }
  `,
})
export class SportList {
  private readonly menu = inject(LeaguesMenu);

  readonly sports = input.required<readonly SportLeaguesInfoModel[]>();
  /** Where the pictures of the sports lie. */
  readonly icons = input.required<string>();
  protected readonly selectionado = signal<number | undefined>(undefined);

  protected selectThisSport(row: number): void {
    this.selectionado.update((open) => (open === row ? undefined : row));
  }

  protected SelectLeague(id: number): void {
    this.selectionado.set(undefined);
    this.menu.SelectLeague(id);
  }
}
