/*
 * Builds the league menus from the board. plainMenu lists the leagues of a sport flat, while
 * treeMenu nests them by menu.region, a path with slashes that regionsOf walks level by level.
 * Both go through the same list of sports, so a league of another sport gets no place under a
 * sport, though AllLeagues still has it.
 */
import type {
  ActiveLeaguesModel,
  LeaguesIntegrationDto,
  MenuCatalogTreeRegionsDto,
  MenuRegionTreeDto,
  SportLeaguesInfoModel,
} from '../../src/app/models/leagues-menu.ts';
import type { Board, League } from './board.ts';

/** The sports in the order of the menus, each with its picture. */
const sports = ['Football', 'Basketball', 'Baseball', 'Hockey', 'Soccer'];

const leagueRow = ({ id, name, sport }: League): ActiveLeaguesModel => ({
  IdLeague: id,
  LeagueDescription: name,
  IdSport: sport,
});

export function plainMenu(board: Board): SportLeaguesInfoModel[] {
  return sports.map((sport, index) => ({
    IdWebRow: index + 1,
    Sport: sport,
    Img: `${sport.toLowerCase()}.svg`,
    Leagues: board.filter(({ menu }) => menu.sport === sport).map(leagueRow),
  }));
}

/** The regions directly below a path such as "Europe/", each with its leagues and regions. */
function regionsOf(
  leagues: readonly League[],
  path: string,
  id: number,
  leaf: (league: League) => LeaguesIntegrationDto,
): MenuRegionTreeDto[] {
  // Below "Europe/", the region "Europe/Spain/Cup" gives the name "Spain". The region "Europe"
  // itself lacks the slash and isn't below, and the recursion ends once no region starts with the
  // longer path.
  const below = leagues.filter(({ menu }) => menu.region.startsWith(path));
  const names = new Set(
    below.map(({ menu }) => menu.region.slice(path.length).split('/')[0] ?? ''),
  );
  // An empty region gives an empty name, which is dropped. The Set keeps the order in which the
  // board first names the regions.
  return [...names].filter(Boolean).map((name, place) => {
    const region = path + name;
    // Ids from 100 give the first region 100 with children from 1000, and the second 101 with
    // children from 1010. They stay apart as long as a level has at most ten regions.
    const idBelow = (id + place) * 10;
    return {
      Id: id + place,
      Description: name,
      Icon: '',
      Leagues: below.filter(({ menu }) => menu.region === region).map(leaf),
      Children: regionsOf(below, `${region}/`, idBelow, leaf),
    };
  });
}

export function treeMenu(
  board: Board,
  favorites: ReadonlySet<number>,
  origin: string,
): MenuCatalogTreeRegionsDto {
  const leaf = ({ id, name }: League): LeaguesIntegrationDto => ({
    LeagueId: id,
    LeagueRegionId: 1,
    Description: name,
    ShortDescription: name,
    isFavorite: favorites.has(id),
  });
  // Featured leagues come in the order of the board and appear in the tree below as well.
  const featured = board.filter(({ id }) => [11, 21, 51].includes(id));
  const favoriteLeagues = board.filter(({ id }) => favorites.has(id)).map(leaf);

  const tree = sports.map((sport, index): MenuRegionTreeDto => {
    const leagues = board.filter(({ menu }) => menu.sport === sport);
    return {
      Id: index + 1,
      Description: sport,
      Icon: `${origin}/pictures/sports/${sport.toLowerCase()}.svg`,
      Leagues: [],
      Children: regionsOf(leagues, '', (index + 1) * 100, leaf),
    };
  });
  return {
    Sports: tree.map(({ Id = 0, Description = '', Icon = '' }) => ({
      Id,
      Name: Description,
      Description,
      Icon,
    })),
    FavoriteList: {
      Description: 'Favorites',
      Children: favoriteLeagues.length
        ? [{ Description: 'Favorites', Leagues: favoriteLeagues, Children: [] }]
        : [],
    },
    MenuRegionTree: [
      {
        Id: 900,
        Description: 'FEATURED LEAGUES',
        Icon: '',
        Leagues: featured.map(leaf),
        Children: [],
      },
      ...tree,
    ],
    AllLeagues: board.map(leagueRow),
  };
}
