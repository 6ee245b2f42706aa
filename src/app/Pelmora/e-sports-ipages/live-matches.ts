import { signal } from '@angular/core';
import type { LeagueDto, MatchDto } from '../../models/esports';
import { byId } from './changed-lines';

const videoPlayer = 'player.twitch.tv';

/** The matches that can be watched, and the one that plays. */
export class LiveMatches {
  readonly _MatchesLive = signal<readonly MatchDto[]>([]);
  readonly _MatcheLiveSelected = signal<MatchDto | undefined>(undefined);
  readonly _MatcheLiveURL = signal<string | undefined>(undefined);

  /** The one that plays goes on when it isn't in the list any more. */
  update(matches: readonly MatchDto[]): void {
    this._MatchesLive.set(matches);
    this.SelectDefaultLiveGame();
  }

  /** The hub may tell them once a connection: from then on their prices come with the lines. */
  follow(leagues: readonly LeagueDto[]): void {
    const tournaments = leagues.flatMap(({ Tournaments }) => Tournaments ?? []);
    const matches = tournaments.flatMap(({ Matches }) => Matches ?? []);
    this._MatchesLive.update((live) =>
      live.map((match) => {
        const offered = byId(matches, match.Id);
        return offered ? { ...match, PrincipalMarket: offered.PrincipalMarket } : match;
      }),
    );
  }

  SelectLiveGame(match: MatchDto): void {
    this._MatcheLiveSelected.set(match);
    this._MatcheLiveURL.set(streamAddress(match.StreamUrl ?? '', location.hostname));
  }

  stop(): void {
    this._MatchesLive.set([]);
    this._MatcheLiveSelected.set(undefined);
    this._MatcheLiveURL.set(undefined);
  }

  private SelectDefaultLiveGame(): void {
    const [first] = this._MatchesLive();
    if (first && !this._MatcheLiveSelected()) this.SelectLiveGame(first);
  }
}

/** The stream's site shows itself only in the frame of a page that it was told of. */
export function streamAddress(address: string, host: string): string {
  const layout = address.includes(videoPlayer) ? '&!autoplay&allowfullscreen&layout=video' : '';
  return `${address}${layout}&parent=${host}`;
}
