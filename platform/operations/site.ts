import type { PlayerAppPushNotifications } from '../../src/app/models/app-message.ts';
import type { AccessSite } from '../../src/app/models/player.ts';
import type {
  BestlipThemeBySiteResponse,
  ConfigurationAnswer,
  HomeProductRequest,
  MenuEditableButtonsByRoutes,
} from '../../src/app/models/site-config.ts';
import {
  type Brand,
  brands,
  buildSettings,
  hostSettings,
  outsideSite,
  siteConfiguration,
  siteLanguages,
} from '../brands.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { nextMessage } from '../world.ts';

const access: AccessSite = {
  AccessCashier: true,
  AccessCasino: true,
  AccessLiveWager: true,
  AccessBonusPoints: true,
};

const buttons: readonly MenuEditableButtonsByRoutes[] = [
  button('Cashier', 'routes.cashier', 'Generics.Cashier', 'icon icon-cashier'),
  button('Sports', 'routes.mainBetslip', 'Generics.Sports', 'icon icon-sports'),
  button('Open Bets', 'routes.mainOpenbets', 'Generics.OpenBets', 'icon icon-open-bets'),
];

function button(
  routeName: string,
  route: string,
  translate: string,
  icon: string,
): MenuEditableButtonsByRoutes {
  return { routeName, route, translate, icon, idProduct: 0 };
}

function theme({ query, world }: Call): BestlipThemeBySiteResponse | null {
  brandOf(query['idSite']);
  return world.theme
    ? { name: world.theme, idBestLipTheme: world.theme === 'theme3' ? 1 : 2 }
    : null;
}

function brandOf(site: string | undefined): Brand {
  const brand = brands.find(({ idSite }) => String(idSite) === site);
  if (!brand) throw new Refusal(404, 'unknown site');
  return brand;
}

function configuration({ query, origin, credentials, world }: Call): ConfigurationAnswer {
  const brand = brands.find(({ Name }) => Name === query['hostName']);
  if (!brand) throw new Refusal(404, 'unknown brand');
  if (credentials !== buildSettings(brand).ApplicationToken) throw new Refusal(401);
  return {
    AppConfig: JSON.stringify(siteConfiguration(brand, origin)),
    HostConfig: JSON.stringify(hostSettings(brand, origin, world)),
  };
}

/** Stores a new message, or the flags of one that is listed. */
function storeMessage({ body, world }: Call<PlayerAppPushNotifications>): number {
  const id = body.id ?? nextMessage(world);
  const place = world.messages.findIndex((message) => message.id === id);
  world.messages.splice(place < 0 ? world.messages.length : place, 1, { ...body, id });
  return 1;
}

/** What concerns a site and its visitors, whoever they are. */
export const siteOperations: Readonly<Record<string, Operation>> = {
  'Guest/GetAppMobileConfigurations': get(configuration),
  // A JSON text inside a JSON text.
  'Guest/CheckAppUpdates': get(() => JSON.stringify({ version: 20 })),
  'Guest/InsertPlayerAppLog': post(() => 1),
  'Guest/InsertNewAppDownload': post(() => 1),
  'Guest/ValidateUrl': post(() => true),
  'Guest/GetAccessSite': get(({ query }) =>
    [outsideSite, ...brands.map(({ idSite }) => idSite)].includes(Number(query['IdSite']))
      ? access
      : null,
  ),
  'Guest/GetPlayerAppPushNotifications': get(({ world, query }) =>
    world.messages.filter(({ idSite }) => String(idSite) === query['idSite']),
  ),
  'Guest/InsertPlayerAppPushNotifications': post(storeMessage),

  'SiteAdmin/GetAppMobileThemesBySite': get(theme),
  'SiteAdmin/GetThemesByBestLipSite': get((call) => [theme(call)]),
  'SiteAdmin/GetMenuEditableButtonsByRoutes': get(() => buttons),
  'SiteAdmin/GetMenuEditableButtonsBySite': get(() => buttons),
  'SiteAdmin/GetHomeRouteBySite': get(({ query }): HomeProductRequest => {
    brandOf(query['idSite']);
    return { idProduct: 71, route: 'routes.mainBetslip' };
  }),

  'cms/getSiteCountryLanguageBySiteTag': get(() => siteLanguages),
};
