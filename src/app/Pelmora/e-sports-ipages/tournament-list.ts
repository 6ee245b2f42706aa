/*
 * Draws the tournaments of one league as toggle buttons, each with the number of its matches. It
 * keeps no choice of its own: a click emits the tournament, and the pressed state is read back
 * from LobbyLines by Id.
 */
import { Component, input, output } from '@angular/core';
import type { LeagueDto, TournamentDto } from '../../models/esports';
import type { LobbyLines } from './lobby-lines';

/** The tournaments of a league. Any number of them can be chosen. */
@Component({
  selector: 'app-tournament-list',
  template: `
    @for (tournament of league().Tournaments; track tournament.Id) {
      <button
        type="button"
        [attr.aria-pressed]="lines().IsSelected(tournament)"
        (click)="choose.emit(tournament)"
      >
        @if (lines().IsSelected(tournament)) {
          <i class="icon icon-done"></i>
        }
        <span class="cut">{{ tournament.Name }}</span>
        <b class="sum">{{ tournament.Matches?.length ?? 0 }}</b>
      </button>
    }
  `,
  host: { class: 'tournaments', role: 'group', '[attr.aria-label]': 'league().Name' },
})
export class TournamentList {
  readonly league = input.required<LeagueDto>();
  readonly lines = input.required<LobbyLines>();
  /**
   * Emitted alike for choosing and for taking off, so the listener has to toggle.
   */
  readonly choose = output<TournamentDto>();
}
