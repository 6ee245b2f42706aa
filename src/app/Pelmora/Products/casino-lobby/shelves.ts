import { CasinoCategory, type CategoryDto, DeviceKind, type GameDto } from '../../../models/casino';

/** The categories with something to play on the device. The player's own ones are always there. */
export function categoriesFor(
  device: DeviceKind,
  categories: readonly CategoryDto[],
): readonly CategoryDto[] {
  return categories.filter(({ Id, Games }) => isOwn(Id) || hasGameFor(device, Games));
}

function isOwn(category: number): boolean {
  return category === CasinoCategory.Favorites || category === CasinoCategory.Bonuses;
}

function hasGameFor(device: DeviceKind, games: CategoryDto['Games']): boolean {
  return !!games?.some(({ GamesByDevice }) =>
    GamesByDevice?.some(({ DeviceId }) => DeviceId === device || DeviceId === DeviceKind.Any),
  );
}

/** The categories after a game's heart was pressed: it joins or leaves the favourites. */
export function withMark(
  categories: readonly CategoryDto[],
  game: GameDto,
): readonly CategoryDto[] {
  const isSame = ({ Id }: GameDto): boolean => Id === game.Id;
  // Among the favourites a game is played with the player's money, wherever its heart was pressed.
  const { BonusInfo, ...usual } = game;
  return categories.map((category) => {
    const { Id } = category;
    const Games = category.Games ?? [];
    const isThere = Games.some(isSame);
    if (Id === CasinoCategory.Bonuses) return category;
    if (Id === CasinoCategory.Favorites) {
      if (isThere === !!game.IsFavorite) return category;
      return {
        ...category,
        Games: isThere ? Games.filter((one) => !isSame(one)) : [...Games, usual],
      };
    }
    if (!isThere) return category;
    const { IsFavorite } = game;
    return { ...category, Games: Games.map((one) => (isSame(one) ? { ...one, IsFavorite } : one)) };
  });
}

/** Whether a name has what the player looks for in it. */
export function matches(name: string | undefined, sought: string): boolean {
  return (name ?? '').toLowerCase().includes(sought.toLowerCase());
}
