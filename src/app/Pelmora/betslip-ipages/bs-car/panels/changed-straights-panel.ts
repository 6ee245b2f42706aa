import { Component, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import {
  StrCalculateDefaultAmount,
  Straight_CalculateRisk,
  Straight_CalculateWin,
} from '../amounts';
import { type ChangedPress, ChangedStraights } from '../changed-straights';
import { BetRow } from './bet-row';

/** Straights whose lines moved. An amount may still be changed, or emptied to leave one out. */
@Component({
  selector: 'app-changed-straights-panel',
  imports: [BetRow, TranslatePipe],
  template: `
    @let press = changed();
    @for (straight of press.straights(); track $index) {
      @if ($first) {
        <h2 class="wager-name">{{ straight.wager.WagerDescription ?? '' | translate }}</h2>
      }
      <app-bet-row
        [isChanged]="true"
        [isFreePlay]="press.isFreePlay"
        [pick]="straight.pick"
        [wager]="straight.wager"
        (risk)="bets.edit(press, $index, Straight_CalculateWin, $event)"
        (win)="bets.edit(press, $index, Straight_CalculateRisk, $event)"
        (usual)="bets.edit(press, $index, usual, $event)"
      />
    }
    <button class="main-button danger" type="button" (click)="bets.PostWagerList(press)">
      {{ 'BSCarSection.AcceptLineChange' | translate }}
    </button>
    <button class="text-button" type="button" (click)="exclude()">
      {{ 'BSCarSection.CleanLine' | translate }}
    </button>
  `,
  host: { class: 'change', role: 'group' },
})
export class ChangedStraightsPanel {
  protected readonly bets = inject(ChangedStraights);
  readonly changed = input.required<ChangedPress>();
  readonly excluded = output();

  protected readonly Straight_CalculateWin = Straight_CalculateWin;
  protected readonly Straight_CalculateRisk = Straight_CalculateRisk;
  protected readonly usual: typeof Straight_CalculateWin = (wager, amount, terms) =>
    StrCalculateDefaultAmount(wager, amount ?? 0, terms);

  protected exclude(): void {
    this.bets.exclude(this.changed());
    this.excluded.emit();
  }
}
