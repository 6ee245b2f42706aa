import { Component, inject, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { GradedBetItem } from '../../../models/history';
import { listed } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ChoiceField } from '../../../ui/choice-field';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { weeks } from '../../../ui/weeks';
import { BetTable } from './bet-table';

/** The player's decided e-sports bets, a week at a time. */
@Component({
  selector: 'app-graded-bets',
  imports: [BetTable, ChoiceField, LoadProgress, TranslatePipe],
  template: `
    <app-choice-field
      name="week"
      label="playerHistory.week"
      class="corner-tl corner-tr corner-bl corner-br"
      [isNamed]="false"
      [options]="weeks"
      [value]="_WeekSelected()"
      (valueChange)="GetGradedBets($event)"
    />
    <app-load-progress [load]="bets" />
    @if (bets.answer(); as found) {
      @if (found.length) {
        <app-bet-table [bets]="found" [isGraded]="true" />
      } @else {
        <p class="nothing">{{ 'playerHistory.MessageNoData' | translate }}</p>
      }
    }
  `,
  host: { class: 'inset graded' },
})
export class GradedBets {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  readonly _WeekSelected = model(0);
  protected readonly weeks = weeks;

  protected readonly bets = new PlayerLoad<readonly GradedBetItem[]>(() =>
    this.requests
      .send(this.players.GetGradedBets, { Week: this._WeekSelected(), IdSport: 'ESPRT' })
      .pipe(map(listed)),
  );

  protected GetGradedBets(week: string): void {
    this._WeekSelected.set(Number(week));
    // Nobody may take the bets of the week before for those of this one.
    this.bets.answer.set(undefined);
    this.bets.repeat();
  }
}
