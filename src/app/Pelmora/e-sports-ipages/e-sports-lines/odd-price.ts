import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { priceText } from '../e-sports-car/line-texts';
import { LobbyBoard, type Spot } from '../lobby-board';
import { resultLabel } from './result-label';

/** The price of an odd: a press puts it into the slip, or takes it out. In the results, how it ended. */
@Component({
  selector: 'app-odd-price',
  imports: [TranslatePipe],
  template: `
    @if (!isResult()) {
      <button
        type="button"
        [class]="'price ' + place() + ' ' + way()"
        [attr.aria-label]="name()"
        [attr.aria-pressed]="board.isPicked(spot().odd)"
        (click)="board.AddWagerList(spot())"
      >
        <span>{{ price() }}</span>
      </button>
    } @else if (result(); as label) {
      <b [class]="'result ' + label.style">{{ label.text | translate }}</b>
    } @else {
      <b class="result"></b>
    }
  `,
  styles: ':host { display: contents; }',
})
export class OddPrice {
  protected readonly board = inject(LobbyBoard);

  readonly spot = input.required<Spot>();
  readonly isResult = input(false);
  /** The classes of its corners. */
  readonly place = input('');

  protected readonly result = computed(() => resultLabel(this.spot()));
  protected readonly way = computed(() => this.board.moved.wayOf(this.spot().odd.Id));
  protected readonly price = computed(() => priceText(this.spot().odd.Value));
  protected readonly name = computed(() => {
    const { market, odd } = this.spot();
    const moves = { up: 'BSLinesSection.MovedUp', down: 'BSLinesSection.MovedDown' };
    const way = this.way();
    const moved = way && `, ${this.board.text(moves[way])}`;
    return `${odd.Title}, ${market.Name} ${this.price()}${moved}`;
  });
}
