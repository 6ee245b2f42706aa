import type { PlayerProducts } from '../../src/app/models/player.ts';
import { ProductEnum } from '../../src/app/models/product.ts';
import type { ConfigSite } from '../../src/app/models/site-config.ts';
import { gamePage, Provider } from '../casino/providers.ts';
import { regionalHorses } from './sites.ts';

const casinoCategory = 4;

/** Casinos that the lobby opens in ways of their own. */
const casinos: Readonly<Record<number, string>> = {
  [ProductEnum.Platinum]: 'Platinum',
  [ProductEnum.TomHorn]: 'Tom Horn',
  [ProductEnum.VivoGaming]: 'Vivo Gaming',
  [ProductEnum.LiveDealer]: 'Live Dealer',
  [ProductEnum.BetGames]: 'BetGames TV',
  [ProductEnum.EvolutionGaming]: 'Evolution Gaming',
  [ProductEnum.VIG]: 'VIG',
  96: 'Old Harbor',
  103: 'Closed Room',
};

/** What the studios' own pages want the player to have. */
const studios = [13, 24, 40];

/** Everything that the client can open, beside the products that most players have. */
export const everyProduct: readonly PlayerProducts[] = [
  ...Object.entries(casinos).map(([id, Name]) => ({
    Id: Number(id),
    Name,
    CategoryId: casinoCategory,
    ImageUrl: `${Name.toLowerCase().replaceAll(' ', '-')}.svg`,
  })),
  ...[
    ProductEnum.BetConnectionSports,
    ProductEnum.Poker,
    ProductEnum.Hipismo,
    ProductEnum.GamingArtTech,
    ...Object.values(regionalHorses),
    ...studios,
  ].map((Id) => ({ Id, CategoryId: 1 })),
];

/** Where the client itself makes the addresses of products: what they begin with. */
export function productAddresses(origin: string): Partial<ConfigSite> {
  const page = gamePage(origin);
  return {
    LiveDealerUrl: page,
    EvolutionGamingUrl: page,
    ErrorLoadProductUrl: gamePage(origin, { game: 'closed-for-now' }),
    VIGId: ProductEnum.VIG,
    CasinoEndorphinaId: Provider.Octave,
    XpressGamingId: Provider.LiveSalon,
  };
}
