import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { Selection } from '../selection';
import { DefaultAmounts } from './default-amounts';
import { SetAll } from './set-all';

/** The picks as they were made, while there is no wager of them. */
@Component({
  selector: 'app-pick-list',
  imports: [DefaultAmounts, SetAll, TranslatePipe],
  template: `
    @if (isLikeForm()) {
      @if (selection.picks().length > 1) {
        <app-set-all inert />
      }
      <h2 class="wager-name">{{ 'STRAIGHT BET' | translate }}</h2>
    }
    <ul>
      @for (pick of selection.picks(); track $index) {
        <li class="bet ledger">
          @if (pick.LineName) {
            <p class="bet-game">{{ pick.LineName }}</p>
          }
          <div class="pick">
            <button
              class="icon-button"
              type="button"
              [attr.aria-label]="('BSLinesSection.Remove' | translate) + ' ' + pick.Team"
              (click)="selection.DeleteSelectedLine(pick)"
            >
              <i class="icon icon-trash"></i>
            </button>
            <p>{{ pick.Team }} <b [innerHTML]="pick.Selection"></b></p>
          </div>
          @if (isLikeForm()) {
            <i class="field blank"></i>
            <i class="field blank"></i>
            <app-default-amounts inert />
          }
        </li>
      }
    </ul>
  `,
})
export class PickList {
  protected readonly selection = inject(Selection);
  /** Holds the places of what comes next, so that nothing jumps. */
  readonly isLikeForm = input(false);
}
