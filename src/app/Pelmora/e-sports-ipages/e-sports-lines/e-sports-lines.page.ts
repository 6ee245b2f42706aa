import { Component, input, output } from '@angular/core';
import type { MatchDto, TournamentDto } from '../../../models/esports';
import { TournamentLines } from './tournament-lines';

/** Tournaments with their matches and every price that can be picked, or the results of a day. */
@Component({
  selector: 'app-e-sports-lines',
  imports: [TournamentLines],
  template: `
    @for (list of _TournamentsSelected(); track list.Id) {
      <app-tournament-lines
        [list]="list"
        [isResult]="_IsResult()"
        [isVersus]="OneXTwoLines()"
        [canRemove]="canRemove()"
        (watch)="EmitterLiveGame.emit($event)"
        (remove)="EmitterRemoveTournament.emit(list)"
      />
    }
  `,
})
export class ESportsLinesPage {
  readonly _TournamentsSelected = input.required<readonly TournamentDto[]>();
  readonly _IsResult = input(false);
  /** One side against the other, in one row. */
  readonly OneXTwoLines = input(false);
  readonly canRemove = input(false);
  readonly EmitterLiveGame = output<MatchDto>();
  readonly EmitterRemoveTournament = output<TournamentDto>();
}
