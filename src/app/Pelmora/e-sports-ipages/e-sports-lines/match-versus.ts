import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { MarketDto, MatchDto } from '../../../models/esports';
import { Picture } from '../../../ui/picture';
import { LobbyBoard } from '../lobby-board';
import { OddPrice } from './odd-price';

/** One side against the other, in one row. */
@Component({
  selector: 'app-match-versus',
  imports: [OddPrice, Picture, TranslatePipe],
  template: `
    @for (odd of sides(); track odd.Id) {
      @if ($first) {
        <span>{{ odd.Title }}</span>
      } @else {
        <img
          class="vs"
          [alt]="'BSLinesSection.Versus' | translate"
          [src]="board.picture('UltraPlay/vs.png')"
        />
        <app-odd-price
          [spot]="{ match: match(), market: market(), odd }"
          [isResult]="isResult()"
          place="corner-tl corner-tr corner-bl corner-br"
        />
      }
      <img
        alt=""
        [appPicture]="board.picture(board.teamOf(match(), odd)?.ImageUrl)"
        [standIn]="board.standIn()"
      />
      @if ($first) {
        <app-odd-price
          [spot]="{ match: match(), market: market(), odd }"
          [isResult]="isResult()"
          place="corner-tl corner-tr corner-bl corner-br"
        />
      } @else {
        <span>{{ odd.Title }}</span>
      }
    }
  `,
  host: { class: 'sides versus' },
})
export class MatchVersus {
  protected readonly board = inject(LobbyBoard);

  readonly match = input.required<MatchDto>();
  readonly market = input.required<MarketDto>();
  readonly isResult = input(false);

  protected readonly sides = computed(() => (this.market().Odds ?? []).slice(0, 2));
}
