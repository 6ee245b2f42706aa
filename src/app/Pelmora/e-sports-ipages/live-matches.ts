import { signal } from '@angular/core';
import type { MatchDto } from '../../models/esports';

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
