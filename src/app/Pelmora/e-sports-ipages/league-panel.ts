import { computed, signal } from '@angular/core';
import type { LeagueDto } from '../../models/esports';
import type { LobbyLines } from './lobby-lines';

/** Which league's tournaments are listed, if any are. */
export class LeaguePanel {
  private readonly _OpenLeaguePanel = signal(false);
  private readonly _leagueIdMenu = signal(-1);

  readonly isOpen = this._OpenLeaguePanel.asReadonly();
  readonly listed = computed(() => {
    const [isOpen, id] = [this._OpenLeaguePanel(), this._leagueIdMenu()];
    return isOpen ? this.lines._Leagues().find(({ Id }) => Id === id) : undefined;
  });

  constructor(private readonly lines: LobbyLines) {}

  open({ Id }: LeagueDto): void {
    this._leagueIdMenu.set(Id);
    this._OpenLeaguePanel.set(true);
  }

  /** Where the pictures alone are there, the one that is open closes the list. */
  toggle(league: LeagueDto): void {
    if (this.listed()?.Id === league.Id) this.close();
    else this.open(league);
  }

  close(): void {
    this._OpenLeaguePanel.set(false);
  }
}
