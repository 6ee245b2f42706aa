import { computed, inject, Injectable, signal } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import type {
  LeaguesIntegrationDto,
  MenuCatalogTreeRegionsDto,
  MenuRegionTreeDto,
} from '../../../models/leagues-menu';
import type { PlayerDto } from '../../../models/player';
import { report } from '../../../Services/api';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';

/** The player's favourite leagues. A league has one star, wherever in the menu it stands. */
@Injectable()
export class Favorites {
  private readonly players = inject(PlayerService);
  private readonly notices = inject(NoticationService);
  private readonly requests = inject(PlayerRequests);

  private readonly kept = signal<readonly LeaguesIntegrationDto[]>([]);
  readonly list = this.kept.asReadonly();
  private readonly ids = computed(() => new Set(this.kept().map(({ LeagueId }) => LeagueId)));
  private menu: MenuCatalogTreeRegionsDto = {};
  /** A second tap on the same button. */
  private isAsking = false;
  private readonly owner = signal<PlayerDto | null>(null);
  /** Only for those who are logged in. */
  readonly areKept = computed(() => !!this.owner());

  /** Takes over what the server knows: its list, and the stars of leagues that the list lacks. */
  read(menu: MenuCatalogTreeRegionsDto, owner: PlayerDto | null): void {
    this.menu = menu;
    this.owner.set(owner);
    const listed = menu.FavoriteList?.Children?.[0]?.Leagues ?? [];
    const starred = leaguesOf(menu.MenuRegionTree ?? []).filter(({ isFavorite }) => isFavorite);
    const kept = new Map<number, LeaguesIntegrationDto>();
    for (const league of [...listed, ...starred]) {
      if (!kept.has(league.LeagueId)) kept.set(league.LeagueId, league);
    }
    this.kept.set([...kept.values()]);
  }

  has(idLeague: number): boolean {
    return this.ids().has(idLeague);
  }

  /** The star of a league, which is marked or not. */
  async ModifyFavorite(league: LeaguesIntegrationDto, isFavorite: boolean): Promise<void> {
    const { LeagueId } = league;
    if (isFavorite) return this.RemoveFavorite(LeagueId);
    const known = this.menu.AllLeagues?.find(({ IdLeague }) => IdLeague === LeagueId);
    const Description = known?.LeagueDescription ?? league.Description;
    const favorite = { LeagueId, LeagueRegionId: 0, Description, ShortDescription: Description };
    this.kept.update((list) => [...list, favorite]);
    await this.SetFavoritesByPlayer(LeagueId, true);
  }

  async RemoveFavorite(idLeague: number): Promise<void> {
    if (this.isAsking) return;
    this.isAsking = true;
    const isSure = await this.notices.confirm('Generics.DeleteFavorites');
    this.isAsking = false;
    if (!isSure) return;
    this.kept.update((list) => list.filter(({ LeagueId }) => LeagueId !== idLeague));
    await this.SetFavoritesByPlayer(idLeague, false);
  }

  private async SetFavoritesByPlayer(IdLeague: number, isFavorite: boolean): Promise<void> {
    const owner = this.owner();
    if (!owner) return;
    const favorite = { IdLeague, isFavorite, Show: true };
    try {
      await firstValueFrom(this.requests.send(this.players.SetFavoriteLeagues, favorite, owner));
    } catch (failure) {
      // The next menu shows what the server knows.
      report('Favorite league', failure);
    }
  }
}

function leaguesOf(nodes: readonly MenuRegionTreeDto[]): readonly LeaguesIntegrationDto[] {
  return nodes.flatMap(({ Leagues, Children }) => [
    ...(Leagues ?? []),
    ...leaguesOf(Children ?? []),
  ]);
}
