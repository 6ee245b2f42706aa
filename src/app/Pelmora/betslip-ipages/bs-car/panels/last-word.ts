import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CompiledLineDetails } from '../../../../models/wager-compile';
import { AmountPipe } from '../../../../Pipes/amount.pipe';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { LineText } from './line-text';
import { SingleWager } from '../single-wager';

/** What the server confirmed, before it is booked: a teaser, an if-bet or a filled wager. */
@Component({
  selector: 'app-last-word',
  imports: [AmountPipe, LineText, PlainTextPipe, TranslatePipe],
  template: `
    @let confirmed = single.ConfirmResultObjet();
    @for (wager of wagers(); track $index) {
      @if ($first) {
        <h2 class="wager-name">{{ wager.WagerDescription | plainText }}</h2>
      }
      <div class="ledger">
        <ul>
          @for (line of lines() ?? wager.CompiledLineDetailsList; track $index) {
            <li class="line"><app-line-text [line]="line" /></li>
          }
        </ul>
        <p class="money-cell">
          {{ 'BSCarSection.Risk' | translate }} <b class="sum">{{ wager.Risk | amount }}</b>
        </p>
        <p class="money-cell">
          {{ 'BSCarSection.Win' | translate }} <b class="sum">{{ wager.Win | amount }}</b>
        </p>
      </div>
    }
    @if (wagers().length > 1) {
      <div class="ledger whole">
        <p>{{ 'BSCarSection.Total' | translate }}</p>
        <p class="money-cell">
          {{ 'BSCarSection.Risk' | translate }}
          <b class="sum">{{ confirmed?.IfBetRisk | amount }}</b>
        </p>
        <p class="money-cell">
          {{ 'BSCarSection.Win' | translate }} <b class="sum">{{ confirmed?.IfBetWin | amount }}</b>
        </p>
      </div>
    }
    <button
      class="main-button last"
      type="button"
      [class.danger]="confirmed?.LineChanged"
      (click)="pressed.emit()"
    >
      {{ (confirmed?.LineChanged ? 'BSCarSection.AcceptLineChange' : label()) | translate }}
    </button>
  `,
  styles: ':host { display: contents }',
})
export class LastWord {
  protected readonly single = inject(SingleWager);
  /** The key of what the button says. */
  readonly label = input('BSCarSection.ConfirmBet');
  /** In place of the order that they came in. */
  readonly lines = input<readonly CompiledLineDetails[]>();
  readonly pressed = output();

  protected readonly wagers = computed(
    () => this.single.ConfirmResultObjet()?.CompiledDetailsList ?? [],
  );
}
