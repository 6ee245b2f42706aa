import type { ConfigSite } from '../../src/app/models/site-config.ts';
import type { PlayerProducts } from '../../src/app/models/player.ts';
import { ProductEnum } from '../../src/app/models/product.ts';

/** The products of the casino. The bonuses of Blue Lantern are a product of their own. */
export const Provider = {
  Northreel: ProductEnum.Betsoft,
  BlueLantern: 57,
  SaltLake: 58,
  Tresor: 59,
  LiveSalon: 60,
  Octave: 61,
} as const;
export type Provider = (typeof Provider)[keyof typeof Provider];

const casinoCategory = 4;

export const providers: readonly PlayerProducts[] = [
  provider(Provider.Northreel, 'Northreel', 'northreel'),
  provider(Provider.BlueLantern, 'Blue Lantern', 'lantern'),
  provider(Provider.SaltLake, 'Salt Lake Gaming', 'saltlake'),
  provider(Provider.Tresor, 'Tresor', 'tresor'),
  provider(Provider.LiveSalon, 'Live Salon', 'salon'),
  provider(Provider.Octave, 'Octave', 'octave'),
];

function provider(Id: Provider, Name: string, picture: string): PlayerProducts {
  return { Id, Name, CategoryId: casinoCategory, ImageUrl: `providers.svg#${picture}` };
}

/** The page that stands for every game and product: it shows what it was opened with. */
export function gamePage(origin: string, query?: Readonly<Record<string, string>>): string {
  const page = `${outsideOrigin(origin)}/outside/game.html`;
  return query ? `${page}?${new URLSearchParams(query)}` : page;
}

/** The same server as another site: browsers keep it apart from a client at localhost. */
export function outsideOrigin(origin: string): string {
  return origin.replace(/(?<=^https?:\/\/)(?:[^/:]+\.)?localhost(?=:|$)/, '127.0.0.1');
}

/** Where the client itself makes the addresses of games: what they begin with. */
export function casinoAddresses(origin: string): Partial<ConfigSite> {
  const page = (id: number, rest: string): string =>
    `${gamePage(origin, { provider: String(id) })}&${rest}`;
  return {
    CasionoBetSoftId: Provider.Northreel,
    CasinoNucleusId: Provider.BlueLantern,
    CasinoConceptId: Provider.SaltLake,
    PatagoniaId: Provider.Tresor,
    BetSoftUrl: page(Provider.Northreel, 'bankId='),
    BetSoftUrlCashBonus: page(Provider.Northreel, 'bonus=cash&'),
    BetSoftUrlRoundsBonus: page(Provider.Northreel, 'bonus=rounds&'),
    NucleusUrl: page(Provider.BlueLantern, 'bankId='),
    NucleusUrlCashBonus: page(Provider.BlueLantern, 'bonus=cash&'),
    NucleusUrlRoundsBonus: page(Provider.BlueLantern, 'bonus=rounds&'),
    ConceptUrl: page(Provider.SaltLake, 'token='),
    PatagoniaUrl: page(Provider.Tresor, 'token='),
    TimeDelayCasino: 300,
  };
}
