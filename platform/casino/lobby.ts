import {
  CasinoCategory,
  type CategoryDto,
  type GameDto,
  type RequestGamesCategory,
} from '../../src/app/models/casino.ts';
import { allGames, type CasinoGame, shelves } from './games.ts';

export function gameRecord(
  { id, name, picture, provider, versions }: CasinoGame,
  favorites: ReadonlySet<number>,
): GameDto {
  return {
    Id: id,
    Name: name,
    ImageUrl: picture,
    ProductId: provider,
    LastModificationDate: '2026-11-02T08:00:00',
    FreeRoundsEnabled: false,
    IsFavorite: favorites.has(id),
    GamesByDevice: versions,
  };
}

/** The games by category, of one provider or of all. The versions for every device come along. */
export function categoriesOf(
  { ProductId, FavoriteCategory, BonusCategory }: RequestGamesCategory,
  favorites: ReadonlySet<number>,
): readonly CategoryDto[] {
  const records = (games: readonly CasinoGame[]): GameDto[] =>
    games
      .filter(({ provider }) => !ProductId || provider === ProductId)
      .map((game) => gameRecord(game, favorites));
  const found = shelves
    .map(({ games, ...category }): CategoryDto => ({ ...category, Games: records(games) }))
    .filter(({ Games }) => Games?.length);
  if (FavoriteCategory) {
    found.push({
      Id: CasinoCategory.Favorites,
      Description: 'Favorites',
      IconClass: 'icon icon-heart',
      Games: records(allGames.filter(({ id }) => favorites.has(id))),
    });
  }
  if (BonusCategory) {
    found.push({
      Id: CasinoCategory.Bonuses,
      Description: 'Bonuses',
      IconClass: 'icon icon-gift',
      Games: [],
    });
  }
  return found;
}
