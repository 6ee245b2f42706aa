import { computed, inject, Injectable, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import type {
  BasicSportDto,
  MenuCatalogTreeRegionsDto,
  MenuRegionTreeDto,
} from '../../../models/leagues-menu';
import { DataService } from '../../../Services/DataService';
import { lines } from '../../../Services/landing';

type View = 'tree' | 'favorites' | 'closed' | MenuRegionTreeDto;

/** What the player has opened of the sports: all of them, one, the favourites, or nothing. */
@Injectable()
export class LeaguesMenu {
  private readonly data = inject(DataService);
  private readonly navigation = inject(NavController);
  private readonly open = signal<ReadonlySet<MenuRegionTreeDto>>(new Set());
  private readonly chosen = signal<View>('tree');

  readonly view = this.chosen.asReadonly();
  /** The sport whose leagues have the page to themselves. */
  readonly sport = computed(() => {
    const view = this.chosen();
    return typeof view === 'string' ? undefined : view;
  });
  readonly menu = signal<MenuCatalogTreeRegionsDto | undefined>(undefined);
  readonly areFavoritesOpen = signal(false);

  isOpen(node: MenuRegionTreeDto): boolean {
    return this.open().has(node);
  }

  /** Opens a node with all that is below it, where that is little; or closes it. */
  ShowChild(node: MenuRegionTreeDto): void {
    this.open.update((open) => {
      const others = [...open].filter((other) => other !== node);
      return new Set(others.length === open.size ? [...open, node, ...fewBelow(node)] : others);
    });
  }

  showFavorites(): void {
    this.areFavoritesOpen.update((areOpen) => !areOpen);
  }

  showTree(): void {
    this.chosen.set('tree');
  }

  /** Opens the games of a league. */
  SelectLeague(id: number): void {
    this.data.changeLeagueSelected([id]);
    void this.navigation.navigateForward(lines);
    if (this.chosen() === 'tree') this.areFavoritesOpen.set(false);
  }

  ActionMenu(): void {
    this.areFavoritesOpen.set(false);
    this.chosen.update((view) => (view === 'tree' ? 'closed' : 'tree'));
  }

  /** Shows one sport; where that one is shown already, it closes. */
  ActionSportMenu2({ Id, Name }: BasicSportDto): void {
    const sport = this.menu()?.MenuRegionTree?.find(({ Description }) => Description === Name);
    const isNew = sport && this.sport()?.Id !== Id;
    if (isNew) this.open.update((open) => new Set([...open, ...fewBelow(sport)]));
    this.chosen.set(isNew ? sport : 'closed');
  }

  ActionFavoriteTagMenu(): void {
    this.chosen.set('favorites');
  }
}

/** Up to a screen of leagues is shown at once. */
const few = 16;

function fewBelow(node: MenuRegionTreeDto): readonly MenuRegionTreeDto[] {
  const below = nodesBelow(node);
  const leagues = [node, ...below].reduce((sum, { Leagues }) => sum + (Leagues?.length ?? 0), 0);
  return leagues <= few ? below : [];
}

function nodesBelow({ Children }: MenuRegionTreeDto): readonly MenuRegionTreeDto[] {
  return (Children ?? []).flatMap((child) => [child, ...nodesBelow(child)]);
}
