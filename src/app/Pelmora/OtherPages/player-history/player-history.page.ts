import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { PlayerHistoryDto, WeekDay } from '../../../models/history';
import { FigurePipe } from '../../../Pipes/figure.pipe';
import { Balances } from '../../../Services/balances';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ChoiceField } from '../../../ui/choice-field';
import { LoadProgress } from '../../../ui/load-progress';
import { PlainPage } from '../../../ui/plain-page';
import { PlayerLoad } from '../../../ui/player-load';
import { weeks } from '../../../ui/weeks';
import { whileShown } from '../../../ui/while-shown';
import { HistoryEntry } from './history-entry';
import { Signed } from './signed';

const days: readonly WeekDay[] = [1, 2, 3, 4, 5, 6, 7];
const names = ['mon', 'tue', 'wed', 'thu', 'fri', 'sat', 'sun'];

/** What the player won, lost, paid in and took out: a week at a time, and each day of it. */
@Component({
  selector: 'app-player-history',
  imports: [ChoiceField, FigurePipe, HistoryEntry, LoadProgress, PlainPage, Signed, TranslatePipe],
  templateUrl: './player-history.page.html',
})
export class PlayerHistoryPage {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly _WeekSelected = signal(0);
  /** The day on show; undefined for the whole week. */
  protected readonly _day = signal<WeekDay | undefined>(undefined);

  protected readonly history = new PlayerLoad<PlayerHistoryDto>(
    ({ IdPlayer }) =>
      this.requests
        .send(this.players.GetPlayerHistory, { IdPlayer, Week: this._WeekSelected() })
        .pipe(
          // The server knows no week without its days.
          map((week) => (week && !week.Details ? undefined : week)),
        ),
    { followsBets: true },
  );

  /** The days keep their place while their week is loaded. */
  protected readonly hasDays = computed(() =>
    ['loading', 'found'].includes(this.history.progress()),
  );

  protected readonly weeks = weeks;

  protected readonly days = computed(() => {
    const week = this.history.answer();
    return days.map((day) => ({
      day,
      name: `playerHistory.${names[day - 1]}`,
      date: week?.[`Day${day}`],
      won: week?.[`WonLost${day}`],
      cash: week?.[`Cash${day}`],
      balance: week?.[`Bal${day}`],
    }));
  });

  /** The day on show, with the balance that it began with. The server may have sent fewer than seven. */
  protected readonly dayInfo = computed(() => {
    const [week, day] = [this.history.answer(), this._day()];
    const details = day && week?.Details?.[day - 1];
    return details && { ...details, initial: week[`Bal${(day - 1) as 0 | WeekDay}`] };
  });

  constructor() {
    // What was decided meanwhile is in these figures: the balance of the frame must not contradict them.
    const balances = inject(Balances);
    whileShown(() => {
      this._day.set(undefined);
      balances.refresh();
    });
  }

  protected GetPlayerHistory(week: string): void {
    this._WeekSelected.set(Number(week));
    this._day.set(undefined);
    // Nobody may take the figures of the week before for those of this one.
    this.history.answer.set(undefined);
    this.history.repeat();
  }
}
