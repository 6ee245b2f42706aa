import { Route, Routes } from '@angular/router';
import { environment } from '../../../environments/environment';
import { LogoutPage } from '../../logout-ipage/logout.page';
import { ProductEnum } from '../../models/product';
import { BsLeaguesPage } from '../../Pelmora/betslip-ipages/bs-leagues/bs-leagues.page';
import { MasterbsPage } from '../../Pelmora/betslip-ipages/masterbs/masterbs.page';
import type { LauncherLoad } from '../../Pelmora/Products/launcher-place';
import type { ProductRoute } from '../../Pelmora/Products/product-page';

export { MasterPage } from '../../Pelmora/master-ipage/master.page';
export { AdminLayoutPage } from './admin-layout.page';

/** A page around another house's product. */
function product(path: string, heading: string, launcher: LauncherLoad, inputs = {}): Route {
  const data: ProductRoute = { heading, launcher, inputs };
  return {
    path,
    loadComponent: () =>
      import('../../Pelmora/Products/product-page').then((file) => file.ProductPage),
    data: { ...data },
  };
}

/** A provider's own lobby, in a frame of the page. */
function lobby(path: string, name: string, ProductId?: number): Route {
  const launcher = () =>
    import('../../Pelmora/Products/display-product/display-product.component').then(
      (file) => file.DisplayProductComponent,
    );
  return product(path, name, launcher, { ProductId, name, _ManagerType: 3 });
}

const historyPage = () =>
  import('../../Pelmora/OtherPages/player-history/player-history.page').then(
    (file) => file.PlayerHistoryPage,
  );
const informationPage = () =>
  import('../../Pelmora/OtherPages/player-info/player-info.page').then(
    (file) => file.PlayerInfoPage,
  );
const slipPage = () =>
  import('../../Pelmora/betslip-ipages/bs-car/bs-car.page').then((file) => file.BsCarPage);

const cashier: Route = {
  path: 'cashier',
  loadChildren: () => import('../../Cashier/cashier.routes').then((file) => file.cashierRoutes),
};

const casinoLobby: Route = {
  path: 'casinoLobby',
  loadComponent: () =>
    import('../../Pelmora/Products/casino-lobby/casino-lobby.page').then(
      (file) => file.CasinoLobbyPage,
    ),
};

const sportsbook: Routes = [
  { path: 'bsleagues', component: BsLeaguesPage },
  {
    path: 'bslines',
    loadComponent: () =>
      import('../../Pelmora/betslip-ipages/bs-lines/bs-lines.page').then(
        (file) => file.BsLinesPage,
      ),
  },
  { path: 'bscar', loadComponent: slipPage },
  {
    path: 'mirelo-lotto',
    loadComponent: () =>
      import('../../Pelmora/Products/mirelo-lotto-ipage/mirelo-lotto.page').then(
        (file) => file.MireloLottoIpagePage,
      ),
  },
  casinoLobby,
  cashier,
  { path: 'playerInfo', loadComponent: informationPage },
  { path: 'phistory', loadComponent: historyPage },
];

const demo: Route = {
  path: 'demo',
  loadChildren: () =>
    import('../../Pelmora/Products/demo/demo.routes').then((file) => file.demoRoutes),
};

/** Every address below "/backend". */
export const AdminLayoutRoutes: Routes = [
  {
    path: 'bslip',
    component: MasterbsPage,
    children: sportsbook,
  },
  // Nobody stays logged in for want of a file.
  { path: 'plogout', component: LogoutPage },
  { path: 'phistory', loadComponent: historyPage },
  {
    path: 'openbets',
    loadComponent: () =>
      import('../../Pelmora/OtherPages/open-bets/open-bets.page').then((file) => file.OpenBetsPage),
  },
  product('racebook', 'MainMenu.Horses', () =>
    import('../../Pelmora/Products/racebook-ipage/racebook-ipage.page').then(
      (file) => file.RacebookIpagePage,
    ),
  ),
  {
    path: 'psettings',
    loadComponent: () =>
      import('../../Pelmora/OtherPages/player-settings/player-settings.page').then(
        (file) => file.PlayerSettingsPage,
      ),
  },
  casinoLobby,
  product('livewager', 'MainMenu.LiveWager', () =>
    import('../../Pelmora/Products/live-wager-ipage/live-wager.page').then(
      (file) => file.LiveWagerPage,
    ),
  ),
  product('betGamesTV', 'Generics.BetGamesTv', () =>
    import('../../Pelmora/Products/casino-bet-games-tv/casino-bet-games-tv.component').then(
      (file) => file.CasinoBetGamesTvComponent,
    ),
  ),
  product('DigitalSport', 'Generics.DigitalSports', () =>
    import('../../Pelmora/Products/casino-digital-sports/casino-digital-sports.component').then(
      (file) => file.CasinoDigitalSportsComponent,
    ),
  ),
  product('venHorses', 'MainMenu.Horses', () =>
    import('../../Pelmora/Products/racebook-venhorses/racebook-venhorses.component').then(
      (file) => file.RacebookVenhorsesComponent,
    ),
  ),
  product('venAmericanas', 'MainMenu.Horses', () =>
    import('../../Pelmora/Products/racebook-ven-americanos/racebook-ven-americanos.component').then(
      (file) => file.RacebookVenAmericanosComponent,
    ),
  ),
  {
    path: 'esports',
    loadComponent: () =>
      import('../../Pelmora/e-sports-ipages/e-sports-ipage.page').then(
        (file) => file.ESportsIpagePage,
      ),
  },
  cashier,
  { path: 'playerInfo', loadComponent: informationPage },
  product('betConnSports', 'MainMenu.ZezazuZedar', () =>
    import('../../Pelmora/Products/bconnections-sports/bconnections-sports.page').then(
      (file) => file.BconnectionsSportsPage,
    ),
  ),
  {
    path: 'updateService',
    loadComponent: () =>
      import('../../update-service/update-service.page').then((file) => file.UpdateServicePage),
  },
  {
    path: 'fill-choose',
    loadComponent: () =>
      import('../../Pelmora/FillOpen/fill-choose/fill-choose.page').then(
        (file) => file.FillChoosePage,
      ),
  },
  {
    path: 'player-bonus-point',
    loadComponent: () =>
      import('../../Pelmora/OtherPages/player-bonus-point/player-bonus-point.page').then(
        (file) => file.PlayerBonusPointPage,
      ),
  },
  lobby('trelliq', 'MainMenu.Trelliq'),
  lobby('poker', 'MainMenu.Trelliq', ProductEnum.Poker),
  lobby('Hipismo', 'MainMenu.Hipismo', ProductEnum.Hipismo),
  lobby('euro-sports', 'Generics.EuroSports', ProductEnum.GamingArtTech),
  product('PropsBuilder', 'Generics.DigitalSports', () =>
    import('../../Pelmora/Products/digital-sports-ipage/digital-sports.page').then(
      (file) => file.DigitalSportsPage,
    ),
  ),
  {
    path: 'notification-center',
    loadComponent: () =>
      import('../../Push-Notifications/notification-center/notification-center.page').then(
        (file) => file.NotificationCenterPage,
      ),
  },
  {
    path: 'virtual-sports',
    loadComponent: () =>
      import('../../Pelmora/Products/virtual-sports/virtual-sports.page').then(
        (file) => file.VirtualSportsPage,
      ),
  },
  {
    path: 'default-amount',
    loadComponent: () =>
      import('../../Pelmora/OtherPages/default-bet-amount/default-bet-amount.page').then(
        (file) => file.DefaultBetAmountPage,
      ),
  },
  { path: 'bscar', loadComponent: slipPage },
  ...(environment.Demo ? [demo] : []),
];
