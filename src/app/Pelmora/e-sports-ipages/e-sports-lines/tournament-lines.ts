import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { type MatchDto, outright } from '../../../models/esports';
import { LongList } from '../../../ui/long-list';
import { LobbyBoard } from '../lobby-board';
import { ownLists, type ShownList } from '../lobby-lines';
import { MatchRow } from './match-row';

/** A list of matches under its title. */
@Component({
  selector: 'app-tournament-lines',
  imports: [LongList, MatchRow, TranslatePipe],
  templateUrl: './tournament-lines.html',
  host: { class: 'league', '[class.outrights]': 'hasOutrights()' },
})
export class TournamentLines {
  protected readonly board = inject(LobbyBoard);

  readonly list = input.required<ShownList>();
  readonly isResult = input(false);
  readonly isVersus = input(false);
  readonly canRemove = input(false);
  readonly watch = output<MatchDto>();
  readonly remove = output();

  protected readonly isOwn = computed(() => this.list().Id <= ownLists.upcoming);
  protected readonly hasOutrights = computed(() => this.list().Matches?.[0]?.Type === outright);
  protected readonly found = computed(() => {
    const list = this.list();
    return (list.Matches ?? []).filter((match) => !this.board.marks.isHidden(list, match));
  });

  protected readonly identify = ({ Id }: MatchDto): number => Id;
}
