import { Component, inject } from '@angular/core';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { pickedPrice } from '../../price-text';
import { Selection } from '../../selection';
import { RemovePick } from './remove-pick';

/** The picks as they were made, while there is no wager of them. */
@Component({
  selector: 'app-pick-list',
  imports: [PlainTextPipe, RemovePick],
  template: `
    <ul>
      @for (pick of selection.picks(); track $index) {
        <li class="bet ledger">
          @if (pick.LineName) {
            <p class="bet-game">{{ pick.LineName }}</p>
          }
          <div class="pick">
            <app-remove-pick [about]="pick.Team" [pick]="pick" />
            <p>
              {{ pick.Team }} <b>{{ pickedPrice(pick) | plainText }}</b>
            </p>
          </div>
        </li>
      }
    </ul>
  `,
})
export class PickList {
  protected readonly selection = inject(Selection);
  protected readonly pickedPrice = pickedPrice;
}
