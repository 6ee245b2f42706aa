/*
 * Turns the shelves of the catalogue into the categories that one visitor sees. The games are
 * narrowed to the provider asked for and marked with the visitor's favourites, then the categories
 * of favourites and bonuses are added on request, and the names are translated last.
 */
import {
  CasinoCategory,
  type CategoryDto,
  type GameDto,
  type RequestGamesCategory,
} from '../../src/app/models/casino.ts';
import type { Account } from '../accounts.ts';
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

export type Visitor = Pick<Account, 'idLanguage'> & { readonly favoriteGames: ReadonlySet<number> };

/** Names of categories that read otherwise in Spanish. */
const spanish: Readonly<Record<string, string>> = {
  'Table Games': 'Juegos de mesa',
  'Video Poker': 'Video póker',
  'Virtual Sports': 'Deportes virtuales',
  Favorites: 'Favoritos',
  Bonuses: 'Bonos',
};

/** The games by category, of one provider or of all. The versions for every device come along. */
export function categoriesOf(
  { ProductId, FavoriteCategory, BonusCategory }: RequestGamesCategory,
  { favoriteGames, idLanguage }: Visitor,
): readonly CategoryDto[] {
  // A ProductId that is missing or 0 lets every provider through.
  const records = (games: readonly CasinoGame[]): GameDto[] =>
    games
      .filter(({ provider }) => !ProductId || provider === ProductId)
      .map((game) => gameRecord(game, favoriteGames));
  // Shelves left without games are dropped: for Live Salon only Table Games remains. The filter
  // also makes a new array, so the pushes below never touch the shared shelves.
  const found = shelves
    .map(({ games, ...category }): CategoryDto => ({ ...category, Games: records(games) }))
    .filter(({ Games }) => Games?.length);
  // Added after the filter above, so this category is there even when it is empty.
  if (FavoriteCategory) {
    found.push({
      Id: CasinoCategory.Favorites,
      Description: 'Favorites',
      IconClass: 'icon icon-heart',
      Games: records(allGames.filter(({ id }) => favoriteGames.has(id))),
    });
  }
  if (BonusCategory) {
    found.push({
      Id: CasinoCategory.Bonuses,
      Description: 'Bonuses',
      IconClass: 'icon icon-gift',
    });
  }
  // Translating at the end covers the two added categories as well. Slots and Jackpots have no
  // entry and keep their names.
  if (idLanguage !== 1) return found;
  return found.map(({ Description = '', ...category }) => ({
    ...category,
    Description: spanish[Description] ?? Description,
  }));
}
