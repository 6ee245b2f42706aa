import type { ConfigSite } from '../../src/app/models/site-config.ts';
import { ProductEnum } from '../../src/app/models/product.ts';
import { gamePage } from '../casino/providers.ts';

/** The horses of one region are two products. */
export const regionalHorses = { VenHorsesId: 91, VenAmericanosId: 92 } as const;

/** Sites that the client frames: what their addresses begin with, and the products that the server opens. */
export function siteAddresses(origin: string): Partial<ConfigSite> {
  const page = gamePage(origin);
  return {
    LiveWagerUrl: page,
    RacebookUrl: page,
    BetConnectionSportsUrl: `${page}?access=`,
    DigitalSportUrl: `${page}?user=`,
    PlatinumUrl: `${page}?user=`,
    BetGamesId: ProductEnum.BetGames,
    VenHorsesId: regionalHorses.VenHorsesId,
  };
}
