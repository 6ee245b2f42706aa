import { computed, signal } from '@angular/core';
import type { ESportsDto, LeagueDto, MatchDto, TournamentDto } from '../../models/esports';
import type { ESportsService } from '../../Services/eSportsService';
import { byId, markChanges } from './changed-lines';

/** The lists that no tournament stands behind need an Id of their own, too. Their names are keys. */
export const ownLists = { upcoming: 0, outrights: -1, results: -2 } as const;

export interface ShownList extends TournamentDto {
  /** What results are of. */
  readonly day?: string;
}

/** What the hub offers, and which of it the player has chosen. Every snapshot brings all lines anew. */
export class LobbyLines {
  readonly _Leagues = signal<readonly LeagueDto[]>([]);
  readonly _DefaultMatches = signal<readonly MatchDto[]>([]);
  /** The latest choice first. */
  readonly _TournamentsSelected = signal<readonly TournamentDto[]>([]);
  readonly _OutRightsSelected = signal<readonly TournamentDto[]>([]);

  private readonly chosen = computed(
    () => new Set(this._TournamentsSelected().map(({ Id }) => Id)),
  );

  /** The outrights of lines that the slip hasn't seen, as its bets were being posted. */
  private missed?: readonly MatchDto[];

  constructor(private readonly slip: ESportsService) {}

  IsSelected({ Id }: TournamentDto): boolean {
    return this.chosen().has(Id);
  }

  /** Adds a tournament to the lines, or takes it off again. */
  TournamentSelected(tournament: TournamentDto): void {
    if (this.IsSelected(tournament)) this.RemoveTournament(tournament);
    else this._TournamentsSelected.update((others) => [tournament, ...others]);
  }

  RemoveTournament({ Id }: TournamentDto): void {
    this._TournamentsSelected.update((all) => all.filter((other) => other.Id !== Id));
  }

  /** The first lines of a connection. Without a list of leagues they are none. */
  begin({ Leagues, Matches, Outrights }: ESportsDto): void {
    if (!Leagues) return;
    this._Leagues.set(Leagues);
    this._DefaultMatches.set(Matches ?? []);
    this.InitOrUpdateOdds(Outrights);
  }

  /** Lines that don't come any more leave the menu; what the player looks at stays until others come. */
  update({ Leagues, Matches, Outrights }: ESportsDto): void {
    const isEmpty = !Leagues?.length;
    this._DefaultMatches.set((!isEmpty && Matches) || []);
    this.InitOrUpdateLeagues(Leagues ?? []);
    if (!isEmpty) this.InitOrUpdateOdds(Outrights);
  }

  /** Known leagues keep their places in the menu. */
  private InitOrUpdateLeagues(fresh: readonly LeagueDto[]): void {
    const known = this._Leagues().flatMap(({ Id }) => byId(fresh, Id) ?? []);
    const added = fresh.filter((league) => !known.includes(league));
    this._Leagues.set([...known, ...added]);
  }

  private InitOrUpdateOdds(offered: readonly MatchDto[] | undefined): void {
    const outrights = offered ?? [];
    this._OutRightsSelected.set([
      { Id: ownLists.outrights, Name: 'esports.OutrightsList', Matches: outrights },
    ]);
    if (!this._TournamentsSelected().length) {
      const Matches = this._DefaultMatches();
      this._TournamentsSelected.set([
        { Id: ownLists.upcoming, Name: 'esports.UpcomingList', Matches },
      ]);
      return;
    }
    this._TournamentsSelected.update((all) => all.flatMap((one) => this.refreshed(one) ?? []));
    this.checkSlip(outrights);
  }

  /** Undefined when it isn't offered any more. One without matches keeps those that it showed. */
  private refreshed(shown: TournamentDto): TournamentDto | undefined {
    if (shown.Id === ownLists.upcoming) return { ...shown, Matches: this._DefaultMatches() };
    const fresh = byId(byId(this._Leagues(), shown.LeagueId)?.Tournaments, shown.Id);
    return fresh && { ...fresh, Matches: fresh.Matches?.length ? fresh.Matches : shown.Matches };
  }

  /** What a post left in the slip learns of the prices that moved meanwhile. */
  catchUp(): void {
    if (this.missed) this.checkSlip(this.missed);
  }

  /** While bets are being posted the list is closed: then it has no lines, and takes none. */
  private checkSlip(outrights: readonly MatchDto[]): void {
    this.missed = this.slip._enabledUpdateOddsCar ? undefined : outrights;
    const lines = this.slip.GetList();
    const marked = markChanges(lines, { leagues: this._Leagues(), outrights });
    if (marked.some((line, index) => line !== lines[index])) this.slip.UpdateList(marked);
  }
}
