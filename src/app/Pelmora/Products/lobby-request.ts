import type { RequestGamesCategory } from '../../models/casino';

/** Asks for the games of all providers, with the player's favourites and bonuses. */
export const everything: RequestGamesCategory = {
  ProductId: 0,
  CategoryId: 0,
  DeviceId: 0,
  FavoriteCategory: true,
  BonusCategory: true,
};
