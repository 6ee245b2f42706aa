/*
 * Renders one history record as an article: header, detail lines, then a list of result, amounts,
 * ticket, date and user. All of it derives from the entry input, with hasAmounts deciding on one
 * row and date choosing the moment to print. Header and details are bound as innerHTML, so markup
 * in them is rendered instead of printed.
 */
import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { PH_wager } from '../../../models/history';
import { Signed } from './signed';

/** A wager that was decided, or money that came or went. */
@Component({
  selector: 'app-history-entry',
  imports: [Signed, TranslatePipe],
  template: `
    @let wager = entry();
    <article class="entry">
      <h3 [innerHTML]="wager.HeaderDesc"></h3>
      @for (line of wager.Details; track $index) {
        <p>
          <b [innerHTML]="line.DetailResult"></b>&ngsp; <span [innerHTML]="line.DetailDesc"></span>
        </p>
      }
      <dl>
        <dt>
          @if (wager.Result) {
            {{ 'playerHistory.Result' | translate }}:
          } @else {
            {{ 'playerHistory.Transaction' | translate }}
          }
        </dt>
        <dd [appSigned]="wager.WinLoss">{{ wager.Result }} {{ wager.WinLoss }}</dd>
        @if (hasAmounts()) {
          <dt>{{ 'OpenBets.risk' | translate }}/{{ 'OpenBets.win' | translate }}:</dt>
          <dd>{{ wager.RiskAmount }} / {{ wager.WinAmount }}</dd>
        }
        @if (wager.TicketNumber) {
          <dt>
            {{ 'OpenBets.ticketNumber' | translate }} / {{ 'OpenBets.gameDate' | translate }}:
          </dt>
          <dd>#{{ wager.TicketNumber }} / {{ wager.Details?.[0]?.GameDate }}</dd>
        }
        <dt>{{ 'OpenBets.datePlaced' | translate }}:</dt>
        <dd>{{ date() }}</dd>
        <dt>{{ 'OpenBets.userPhone' | translate }}:</dt>
        <dd>{{ wager.UserName }}</dd>
      </dl>
    </article>
  `,
})
export class HistoryEntry {
  readonly entry = input.required<PH_wager>();

  protected readonly hasAmounts = computed(() => {
    // A missing amount counts as 0, and both must be above it. Risk 110 with win 100 shows the
    // row; risk 0 with win 100 hides it.
    const { RiskAmount = 0, WinAmount = 0 } = this.entry();
    return RiskAmount > 0 && WinAmount > 0;
  });

  /** Of the game, where there is one. */
  protected readonly date = computed(() => {
    const { Details, PlacedDate, PlacedTime } = this.entry();
    const game = Details?.[0];
    // Date and time come from the same pair, so a game date is never joined with the time of
    // placement. The filter drops a missing time, which would otherwise leave a trailing space.
    const moment = game?.GameDate ? [game.GameDate, game.GameTime] : [PlacedDate, PlacedTime];
    return moment.filter(Boolean).join(' ');
  });
}
