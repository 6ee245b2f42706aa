import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { Games } from '../../../models/lines';
import { OutsidePage } from '../../../ui/outside-page';
import { ChoiceRows } from './choice-rows';
import { DerivativeLine } from './derivative-line';
import { FamilyGames, hasChoices } from './family-games';
import { GameTime } from './game-time';
import { match, moneyFirst, regular } from './layouts';
import { LineHeads } from './line-heads';
import { LineRows } from './line-rows';
import { LinesBoard } from './lines-board';
import { PropsFrame } from './props-frame';

/** A game of the board: its notes, its lines, and what can be opened below them. */
@Component({
  selector: 'app-game-block',
  imports: [
    ChoiceRows,
    DerivativeLine,
    FamilyGames,
    GameTime,
    LineHeads,
    LineRows,
    OutsidePage,
    PropsFrame,
    TranslatePipe,
  ],
  templateUrl: './game-block.html',
  host: { '[class.spaced]': 'isSpaced()' },
})
export class GameBlock {
  private readonly board = inject(LinesBoard);

  readonly game = input.required<Games>();
  /** The game above; the league's first has none. */
  readonly before = input<Games>();
  readonly sport = input<string>();
  /** Only who wins, in one row. */
  readonly is1X2 = input(false);
  /** The address of a video of the league's games. */
  readonly stream = input<string>();

  protected readonly view = computed(() => this.board.viewOf(this.game()));
  protected readonly layout = computed(() => (this.is1X2() ? match : regular));
  protected readonly fullLayout = moneyFirst;
  protected readonly isChoices = computed(() => hasChoices(this.game()));
  protected readonly mainLines = computed(() => {
    const lines = this.game().Lines.filter(({ IsDerivative }) => !IsDerivative);
    // Without a price of its own it keeps its names, over what else can be bet on.
    return lines.length ? lines : [{}];
  });
  protected readonly derivatives = computed(() =>
    this.game().Lines.filter(({ IsDerivative }) => IsDerivative),
  );
  protected readonly hasFamily = computed(() => !!this.game().Childs?.length);

  protected readonly notes = computed(() => notesOf(this.game(), this.before(), this.is1X2()));
  protected readonly heading = computed(() => {
    const { Htm } = this.game();
    return this.before()?.Htm === Htm ? undefined : Htm;
  });

  protected readonly isSpaced = computed(() => {
    const before = this.before();
    return !!before && !this.hasToggles(before);
  });

  protected hasToggles({ Childs, Lines }: Games): boolean {
    return !!Childs?.length || (!this.is1X2() && Lines.some(({ IsDerivative }) => IsDerivative));
  }

  protected ShowHideChildsLeague(): void {
    this.view().ShowChilds.update((isShown) => !isShown);
  }

  protected showDerivatives(): void {
    this.view().ShowDerivatives.update((isShown) => !isShown);
  }
}

/** The notes above a game. What a run of games has in common is said once. */
export function notesOf(
  { Banner, Banners, Gdesc }: Games,
  before: Games | undefined,
  is1X2: boolean,
): readonly string[] {
  const isSaid = Banner?.join('\n') === before?.Banner?.join('\n');
  const more = is1X2 ? (Banners ?? []).map(({ Description }) => Description) : [];
  return [...((!isSaid && Banner) || []), Gdesc, ...more].flatMap((note) => note || []);
}
