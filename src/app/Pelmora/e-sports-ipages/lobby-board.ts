import { computed, inject, Injectable, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslateService } from '@ngx-translate/core';
import type { MarketDto, MatchDto, OddDto, TeamDto } from '../../models/esports';
import { ESportsService } from '../../Services/eSportsService';
import { LobbyMarks } from './lobby-marks';
import { MovedPrices } from './moved-prices';

/** An odd, and where it stands. */
export interface Spot {
  readonly match: MatchDto;
  readonly market: MarketDto;
  readonly odd: OddDto;
}

/** What every price and picture of the lobby needs to know. */
@Injectable()
export class LobbyBoard {
  private readonly slip = inject(ESportsService);
  private readonly translate = inject(TranslateService);

  readonly marks = new LobbyMarks();
  readonly moved = new MovedPrices();
  /** Where the pictures of products are. */
  readonly pictures = signal('');

  private readonly lines = toSignal(this.slip._ListESportBet, { requireSync: true });
  /** How many lines the slip has. */
  readonly _CarItems = computed(() => this.lines().length);
  private readonly picked = computed(() => new Set(this.lines().map(({ Odd }) => Odd.Id)));

  isPicked({ Id }: OddDto): boolean {
    return this.picked().has(Id);
  }

  /** Puts an odd into the slip, or takes it out again. */
  AddWagerList({ match, market, odd }: Spot): void {
    this.slip.AddRemoveBet({
      Match: { ...match, Markets: [] },
      Market: { ...market, Odds: [] },
      Odd: { ...odd },
    });
  }

  picture(name: string | undefined): string {
    return name ? this.pictures() + name : '';
  }

  readonly standIn = computed(() => this.picture('UltraPlay/default.png'));

  /** The team that an odd is on; a draw has none. */
  teamOf({ HomeTeam, AwayTeam }: MatchDto, { Name }: OddDto): TeamDto | undefined {
    if (Name === '1') return HomeTeam;
    return Name === '2' ? AwayTeam : undefined;
  }

  text(key: string): string {
    return String(this.translate.instant(key));
  }
}
