import { Component, computed, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { OutsidePage } from '../../ui/outside-page';
import { Picture } from '../../ui/picture';
import { MatchSides } from './e-sports-lines/match-sides';
import type { LiveMatches } from './live-matches';
import { LobbyBoard } from './lobby-board';

/** The matches that can be watched with their prices, and the one that plays. */
@Component({
  selector: 'app-live-area',
  imports: [MatchSides, OutsidePage, Picture, TranslatePipe],
  template: `
    <ul class="live-matches slides">
      @for (match of duels(); track match.Id) {
        <li>
          <p class="game-time">
            <img
              class="league-logo"
              alt=""
              [appPicture]="board.picture(match.LeagueImageUrl)"
              [standIn]="board.standIn()"
            />
            <span class="cut">{{ match.PrincipalMarket?.Name }}</span>
            <button
              class="plays corner-tl corner-tr"
              type="button"
              [attr.aria-label]="('esports.Watch' | translate) + ' ' + match.Description"
              [attr.aria-pressed]="match.Id === live()._MatcheLiveSelected()?.Id"
              (click)="live().SelectLiveGame(match)"
            >
              <i class="icon icon-tv"></i>
            </button>
          </p>
          @if (match.PrincipalMarket; as market) {
            <app-match-sides [match]="match" [market]="market" [isBelow]="true" />
          }
        </li>
      }
    </ul>
    @if (live()._MatcheLiveURL(); as address) {
      <app-outside-page
        class="stream"
        [name]="live()._MatcheLiveSelected()?.Description ?? ''"
        [address]="address"
      />
    }
  `,
  host: { class: 'live' },
})
export class LiveArea {
  protected readonly board = inject(LobbyBoard);

  readonly live = input.required<LiveMatches>();

  /** A match with a third odd has no place here. */
  protected readonly duels = computed(() =>
    this.live()
      ._MatchesLive()
      .filter(({ PrincipalMarket }) => PrincipalMarket?.Odds?.length === 2),
  );
}
