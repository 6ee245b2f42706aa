import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { MatchDto, TournamentDto } from '../../../models/esports';
import { MediumDatePipe } from '../../../Pipes/medium-date.pipe';
import { Picture } from '../../../ui/picture';
import { LobbyBoard } from '../lobby-board';
import { MatchSides } from './match-sides';
import { MatchVersus } from './match-versus';
import { OddPrice } from './odd-price';

export const outright = 3;

/** A match or an outright: when it is, its main prices, and what opens below it. */
@Component({
  selector: 'app-match-row',
  imports: [MatchSides, MatchVersus, MediumDatePipe, OddPrice, Picture, TranslatePipe],
  templateUrl: './match-row.html',
  host: { class: 'game duel' },
})
export class MatchRow {
  protected readonly board = inject(LobbyBoard);

  readonly match = input.required<MatchDto>();
  readonly list = input.required<TournamentDto>();
  readonly isResult = input(false);
  /** One against the other. */
  readonly isVersus = input(false);
  readonly watch = output();

  protected readonly isOutright = computed(() => this.match().Type === outright);
  protected readonly canWatch = computed(() => {
    const { IsLive, StreamUrl } = this.match();
    return !this.isResult() && !!IsLive && !!StreamUrl;
  });
  protected readonly isOpen = computed(() =>
    this.board.marks.hasOpenMarkets(this.list(), this.match()),
  );
}
