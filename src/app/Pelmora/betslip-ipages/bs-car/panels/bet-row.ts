import { Component, computed, input, output } from '@angular/core';
import type {
  CompiledDetails,
  CompiledLineDetails,
  LineCompile,
} from '../../../../models/wager-compile';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { textOf } from '../line-changes';
import { DefaultAmounts } from './default-amounts';
import { LineText } from './line-text';
import { PitcherChoice } from './pitcher-choice';
import { RemovePick } from './remove-pick';
import { RiskAndWinFields } from './risk-and-win';

/** A bet on one line, with its two amounts. */
@Component({
  selector: 'app-bet-row',
  imports: [DefaultAmounts, LineText, PitcherChoice, PlainTextPipe, RiskAndWinFields, RemovePick],
  template: `
    @let pick = this.pick();
    @let about = text() | plainText;
    @if (pick.LineName) {
      <p class="bet-game">{{ pick.LineName }}</p>
    }
    <div class="pick">
      @if (!isChanged()) {
        <app-remove-pick [about]="about" [pick]="pick" />
      }
      <app-line-text
        [canBuy]="!isChanged()"
        [line]="line()"
        [pick]="pick"
        (points)="points.emit($event)"
      />
    </div>
    <app-risk-and-win
      [about]="about"
      [risk]="wager().UsrRisk"
      [typed]="isFreePlay() ? 'risk' : 'both'"
      [win]="wager().UsrWin"
      (riskTyped)="risk.emit($event)"
      (winTyped)="win.emit($event)"
    />
    @if (!isChanged()) {
      <app-pitcher-choice
        [about]="about"
        [line]="line()"
        [value]="pitcherNow()"
        (pitcher)="pitcher.emit($event)"
      />
    }
    <app-default-amounts [about]="about" (picked)="usual.emit($event)" />
  `,
  host: { class: 'bet ledger' },
})
export class BetRow {
  readonly wager = input.required<CompiledDetails>();
  readonly pick = input.required<LineCompile>();
  /** It waits for the player's word on its line: only its amounts can be changed. */
  readonly isChanged = input(false);
  /** The win follows from the risk. */
  readonly isFreePlay = input(false);
  readonly pitcherNow = input(0);

  readonly risk = output<number | undefined>();
  readonly win = output<number | undefined>();
  /** One of the player's usual amounts. */
  readonly usual = output<number>();
  readonly points = output<number>();
  readonly pitcher = output<number>();

  protected readonly line = computed(() => this.wager().CompiledLineDetailsList[0] ?? noLine);
  /** Tells it from another bet on the same team. */
  protected readonly text = computed(() => textOf(this.line(), this.pick()));
}

const noLine: CompiledLineDetails = { IdSport: '', Odds: 0, OriginalOdds: 0 };
