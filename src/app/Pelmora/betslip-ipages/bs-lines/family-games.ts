import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Games } from '../../../models/lines';
import type { ChoicePlace } from '../pick';
import { KvpPeriodPipe } from '../Utils/Pipes/KvpPeriod/kvp-period.pipe';
import { ChoiceRows } from './choice-rows';
import { GameTime } from './game-time';
import { moneyFirst, regular } from './layouts';
import { LineRows } from './line-rows';
import { LinesBoard, offered } from './lines-board';
import { LineHeads } from './line-heads';

/** The games that belong to a game, such as its periods and propositions, with a search among them. */
@Component({
  selector: 'app-family-games',
  providers: [KvpPeriodPipe],
  imports: [ChoiceRows, GameTime, LineHeads, LineRows, TranslatePipe],
  template: `
    <label class="field search">
      <input
        #field
        type="search"
        placeholder=" "
        autocomplete="off"
        [value]="view().search()"
        (input)="view().search.set(field.value)"
      />
      <span>{{ 'BSLinesSection.Search' | translate }}</span>
      <i class="icon icon-search"></i>
    </label>
    @for (entry of entries(); track entry.game.IdGame) {
      @if (entry.place; as place) {
        <app-choice-rows
          [game]="entry.game"
          [place]="place"
          [sport]="sport()"
          [isHeaded]="entry.isHeaded"
          [heading]="entry.heading"
        />
      } @else {
        <div class="game board" [class]="layout().style">
          @if (entry.notes.length) {
            <app-line-heads [layout]="layout()" />
          }
          @for (note of entry.notes; track $index) {
            <p class="banner">{{ note }}</p>
          }
          @if (entry.game.Gdesc) {
            <p class="banner">{{ entry.game.Gdesc }}</p>
          }
          <app-game-time [game]="game()" />
          @if (entry.game.Lines[0]; as line) {
            <app-line-rows
              [game]="entry.game"
              [line]="line"
              [layout]="layout()"
              [sport]="sport()"
              [isFamily]="true"
            />
          }
        </div>
      }
    }
  `,
  styles: ':host { display: block; grid-column: 1 / -1 }',
})
export class FamilyGames {
  private readonly board = inject(LinesBoard);
  private readonly period = inject(KvpPeriodPipe);

  readonly game = input.required<Games>();
  readonly sport = input<string>();
  /** Under the rows of a match, whose columns begin with the money line. */
  readonly is1X2 = input(false);

  protected readonly view = computed(() => this.board.viewOf(this.game()));
  protected readonly layout = computed(() => (this.is1X2() ? moneyFirst : regular));
  protected readonly entries = computed(() => {
    const isFound = searchFor(this.view().search());
    const found = offered(this.game().Childs).filter(({ Gdesc, Vtm, Htm }) =>
      // In the player's language as well, as the rows show them.
      [Gdesc, Vtm, Htm].some((name) => isFound(name) || isFound(this.period.transform(name ?? ''))),
    );
    return found.map((game, place) => {
      const before = found[place - 1];
      const isChoices = hasChoices(game);
      return {
        game,
        place: isChoices ? this.placeOf(game) : undefined,
        isHeaded: isChoices && !(before && hasChoices(before)),
        heading: before?.Htm === game.Htm ? undefined : game.Htm,
        notes: this.notesOf(game),
      };
    });
  });

  private placeOf({ Idspt }: Games): ChoicePlace {
    if (!this.is1X2()) return 'family';
    return Idspt === 'PROP' ? 'propositionOf1X2' : 'familyOf1X2';
  }

  private notesOf({ Banner, Banner2, Banner3 }: Games): readonly string[] {
    if (!Banner?.length) return [];
    const more = this.sport() === 'SOC' ? [Banner2, Banner3] : [];
    return [...Banner, ...more.flatMap((note) => note || [])];
  }
}

export function hasChoices({ Lines }: Games): boolean {
  return !!Lines[0]?.IsTnt;
}

/** Finds a text or a pattern. A broken pattern finds everything. */
function searchFor(text: string): (name: string | null | undefined) => boolean {
  try {
    const pattern = new RegExp(text.toUpperCase());
    return (name) => pattern.test((name ?? '').toUpperCase());
  } catch {
    return () => true;
  }
}
