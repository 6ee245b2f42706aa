import { Component, computed, inject, input, linkedSignal, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { LeagueSelected } from '../../../models/lines';
import { LongList } from '../../../ui/long-list';
import { ChoiceRows } from './choice-rows';
import { hasChoices } from './family-games';
import { GameBlock, notesOf } from './game-block';
import { baseball, match, regular } from './layouts';
import { LineHeads } from './line-heads';
import { LinesBoard } from './lines-board';

/** A league and its games. */
@Component({
  selector: 'app-league-lines',
  imports: [ChoiceRows, GameBlock, LineHeads, LongList, TranslatePipe],
  templateUrl: './league-lines.html',
  host: { class: 'league' },
})
export class LeagueLines {
  private readonly board = inject(LinesBoard);

  readonly league = input.required<LeagueSelected>();
  readonly show1X2 = input.required<boolean>();
  /** New prices are on their way. */
  readonly isLoading = input(false);
  readonly closeAll = output();
  readonly reload = output();
  readonly remove = output();

  /** Begins anew with every load. */
  protected readonly isHidden = linkedSignal({ source: this.league, computation: () => false });
  protected readonly isProposition = computed(() => this.league().IdSport === 'PROP');
  protected readonly is1X2 = computed(() => this.league().IdSport === 'SOC' && this.show1X2());
  protected readonly layout = computed(() => {
    if (this.is1X2()) return match;
    return this.league().IdSport === 'MLB' ? baseball : regular;
  });
  protected readonly hasHeads = computed(() => {
    const [first] = this.league().Games;
    return !!first && !hasChoices(first);
  });
  /** The time of the first game stands beside the heads of the columns, where no note precedes it. */
  protected readonly isOnHeads = computed(() => {
    const [first] = this.league().Games;
    return !this.stream() && !!first && !notesOf(first, undefined, this.is1X2()).length;
  });
  /** The leagues that come with a video. */
  protected readonly stream = computed(() => {
    const { config } = this.board.surroundings() ?? {};
    const addresses: Readonly<Record<number, string | undefined>> = {
      2312: config?.VirtualSports,
      2324: config?.VirtualSportsNFL,
    };
    const address = addresses[this.league().IdLeague];
    return address && `${address}&parent=${encodeURIComponent(location.hostname)}`;
  });

  protected ShowHideLeague(): void {
    this.isHidden.update((isHidden) => !isHidden);
  }
}
