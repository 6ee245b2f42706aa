import { readdirSync, readFileSync } from 'node:fs';
import type { CardPacking } from '../src/app/Cashier/control-data.ts';
import type {
  ConfigSite,
  DomainConfigDto,
  SiteCountryLanguage,
  WebConfigDto,
} from '../src/app/models/site-config.ts';
import { casinoAddresses } from './casino/providers.ts';
import { productAddresses } from './products/products.ts';
import { regionalHorses, siteAddresses } from './products/sites.ts';
import type { World } from './world.ts';

/** What sets one brand of the platform apart from the others. */
export interface Brand {
  readonly Name: string;
  readonly idSite: number;
  readonly domain: string;
}

/** The sites are numbered as the list of domains has them; a brand that it lacks comes last. */
export const brands: readonly Brand[] = findBrands();

function findBrands(): Brand[] {
  const list = JSON.parse(readFileSync('public/assets/domains.json', 'utf8')) as DomainConfigDto;
  const domains = new Map(list.Domains.map(({ Domain, Name }) => [Name, Domain]));
  const names = new Set([...domains.keys(), ...readdirSync('brands')]);
  return [...names].map((Name, index) => ({
    Name,
    idSite: 101 + index,
    domain: domains.get(Name) ?? `${Name}.example`,
  }));
}

interface Settings {
  readonly ApplicationToken: string;
  readonly SignUpSeparator: string;
  readonly CardPacking: CardPacking;
  readonly LocationServices: Readonly<Record<'ipstack' | 'ipinfo' | 'ipdata', string>>;
}

/** The settings that the brand's builds carry: what they send must be what is expected here. */
export function buildSettings({ Name }: Brand): Settings {
  return JSON.parse(readFileSync(`brands/${Name}/settings.json`, 'utf8')) as Settings;
}

/** What the clients hand to the script of Mercado Pago. */
export const cardFormKey = 'demo-91c4e07b';

/** The configuration of a brand whose servers all answer at `origin`. */
export function siteConfiguration(brand: Brand, origin: string): Partial<ConfigSite> {
  const { ipstack, ipinfo, ipdata } = buildSettings(brand).LocationServices;
  return {
    IdSite: String(brand.idSite),
    WebApiUrl: `${origin}/api/`,
    webApiToloCore: `${origin}/core/`,
    CashierApiUrl: `${origin}/cashier/`,
    CashierUrl: `${origin}/outside/cashier.html?player=`,
    LocationServiceUrl: ipinfo,
    apiLocation: [
      { apiUrl: ipinfo, apiToken: 'demo' },
      { apiUrl: ipstack, apiToken: 'demo' },
      { apiUrl: ipdata, apiToken: 'demo' },
    ],
    RealTimeESportsUrl: `${origin}/hub`,
    ImgServerCashierPath: `${origin}/pictures/cashier/`,
    MercadoPagoAccess: cardFormKey,
    ImgServerPath: `${origin}/pictures/`,
    IconsPath: `${origin}/pictures/sports/`,
    VirtualSports: `${origin}/outside/stream.html?game=soccer`,
    VirtualSportsNFL: `${origin}/outside/stream.html?game=football`,
    DigitalSportWidgetUrl: `${origin}/outside/props.html?user=`,
    DefaultTeamImage: `${origin}/pictures/badges/none.svg`,
    ...casinoAddresses(origin),
    ...productAddresses(origin),
    ...siteAddresses(origin),
    // The servers of the other brands have to know the product by themselves.
    ...(brand.Name === 'vesper' && { VenAmericanosId: regionalHorses.VenAmericanosId }),
  };
}

/** Lets visitors of every site look at its games. */
export const guest = { GuestPlayer: 'GUEST', GuestPlayerPass: 'GUEST LOBBY' } as const;

/** A site without a client of its own: it sends its players to the brands' lobbies. */
export const outsideSite = 115;

export function hostSettings(
  brand: Brand,
  origin: string,
  { language: Language, lobby: UseLobby }: Pick<World, 'language' | 'lobby'>,
): WebConfigDto {
  return {
    Name: brand.Name,
    IdSite: String(brand.idSite),
    Language,
    BackEndLandingPage: '',
    UseLobby,
    // Above the bars of the first layout it would only push the games down.
    ...(UseLobby === 2 && { ImgLobbyCasino: `${origin}/pictures/casino.svg` }),
    ImagesPath: `${origin}/pictures/${brand.Name}/`,
    ...guest,
    DemoPlayer: 'DEMO',
    DemoPlayerPass: 'demo-pass',
    ActiveIframeSingUp: true,
    SingUpUrl: `${origin}/signup`,
    CashierUrl: `${origin}/outside/cashier.html`,
    DigitalSportTheme: 'dark',
    LiveWagerGoldTheme: 'gold',
  };
}

/** The languages that the sites speak, by country. */
export const siteLanguages: readonly SiteCountryLanguage[] = [
  { country: { idCountry: 'US' }, language: { idLanguage: 0 } },
  { country: { idCountry: 'CR' }, language: { idLanguage: 1 } },
  { country: { idCountry: 'MX' }, language: { idLanguage: 1 } },
  { country: { idCountry: 'DF' }, language: { idLanguage: 0 } },
];
