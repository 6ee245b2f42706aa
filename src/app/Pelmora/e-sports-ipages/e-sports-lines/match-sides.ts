import { Component, inject, input } from '@angular/core';
import type { MarketDto, MatchDto } from '../../../models/esports';
import { Picture } from '../../../ui/picture';
import { LobbyBoard } from '../lobby-board';
import { OddPrice } from './odd-price';

/** The sides of a match, each with its price: one a row. */
@Component({
  selector: 'app-match-sides',
  imports: [OddPrice, Picture],
  template: `
    @for (odd of market().Odds; track odd.Id) {
      <div class="team">
        <img
          alt=""
          [appPicture]="board.picture(board.teamOf(match(), odd)?.ImageUrl)"
          [standIn]="board.standIn()"
        />
        <span>{{ odd.Title }}</span>
      </div>
      <app-odd-price
        [spot]="{ match: match(), market: market(), odd }"
        [isResult]="isResult()"
        [place]="
          ($first && !isBelow() ? 'corner-tl corner-tr ' : '') +
          ($last ? 'corner-bl corner-br' : '')
        "
      />
    }
  `,
  host: { class: 'sides' },
})
export class MatchSides {
  protected readonly board = inject(LobbyBoard);

  readonly match = input.required<MatchDto>();
  readonly market = input.required<MarketDto>();
  readonly isResult = input(false);
  /** Another button stands on top of the prices. */
  readonly isBelow = input(false);
}
