import type { AccessSite, PlayerDto, PlayerProducts } from '../../models/player';
import { ProductEnum } from '../../models/product';
import type { HomeProductRequest, MenuEditableButtonsByRoutes } from '../../models/site-config';
import { hasCasinoLobby, hasProduct } from '../../Services/player-products';

/** What decides which entries the side menu has. */
export interface MenuSituation {
  /** The buttons that the bottom bar has already; undefined while the site hasn't told them. */
  readonly buttons: readonly MenuEditableButtonsByRoutes[] | undefined;
  readonly user: PlayerDto | null;
  readonly access: AccessSite | null;
  readonly homeProduct: HomeProductRequest | null;
  /** Undefined while the brand's settings aren't known. */
  readonly hasSports: boolean | undefined;
}

/** What the player may use, and what the menu leaves to the bottom bar. */
export class MenuAccess {
  constructor(private readonly now: MenuSituation) {}

  checkCustomButtons(name: string): boolean {
    return !!this.now.buttons?.every(({ routeName }) => plain(routeName) !== plain(name));
  }

  checkProductByIds(
    products: readonly PlayerProducts[] | undefined,
    ids: readonly number[],
  ): boolean {
    for (const id of ids) {
      if (this.now.buttons?.some(({ idProduct }) => idProduct === id)) return false;
      if (hasProduct({ Products: products }, id)) return true;
    }
    return false;
  }

  checkAccessEsports(): boolean {
    return this.hasProduct(ProductEnum.ESports);
  }

  checkAccessCasino(): boolean {
    return hasCasinoLobby(this.now.user, this.now.access);
  }

  checkAccessLiveWager(): boolean {
    return !!(this.now.user && this.now.access?.AccessLiveWager) && this.hasSports();
  }

  hasSports(): boolean {
    return this.now.hasSports ?? true;
  }

  hasProduct(id: number): boolean {
    return this.checkProductByIds(this.now.user?.Products, [id]);
  }

  hasCashier(): boolean {
    const isGranted = this.now.access?.AccessCashier && this.now.hasSports !== undefined;
    return !!isGranted && this.checkCustomButtons('Cashier');
  }

  hasSportsbookHome(): boolean {
    return this.now.homeProduct?.idProduct === ProductEnum.Sportsbook;
  }

  hasBonusPoints(): boolean {
    return this.hasSportsbookHome() && !!this.now.access?.AccessBonusPoints;
  }
}

const plain = (name: string | undefined): string => (name ?? '').trim().toUpperCase();

export interface MenuEntry {
  readonly label: string;
  readonly icon: string;
  /** Of its destination; the entry for updates has none. */
  readonly index?: number;
  readonly isShown?: (may: MenuAccess) => boolean;
}

const entries: readonly MenuEntry[] = [
  entry('MainMenu.Sports', 'sports', 1, (may) => may.hasSports()),
  entry('MainMenu.eSports', 'esports', 12, (may) => may.checkAccessEsports()),
  entry('MainMenu.CasinoLobby', 'casino', 7, (may) => may.checkAccessCasino()),
  entry('Generics.DigitalSports', 'props', 23, has(ProductEnum.DigitalSport)),
  entry('Generics.EuroSports', 'soccer', 26, has(ProductEnum.GamingArtTech)),
  entry('MainMenu.Trelliq', 'cards', 18, has(ProductEnum.Poker)),
  entry('MainMenu.LiveWager', 'live', 11, (may) => may.checkAccessLiveWager()),
  entry('MainMenu.Horses', 'horses', 6, has(ProductEnum.Racebook)),
  entry('MainMenu.ZezazuZedar', 'all-sports', 16, has(ProductEnum.BetConnectionSports)),
  entry('MainMenu.Hipismo', 'horses', 22, has(ProductEnum.Hipismo)),
  entry('MainMenu.OpenBets', 'open-bets', 2, (may) => may.checkCustomButtons('Open Bets')),
  entry('MainMenu.PlayerHistory', 'history', 3),
  entry('MainMenu.Settings', 'settings', 4),
  entry('MainMenu.Cashier', 'cashier', 13, (may) => may.hasCashier()),
  entry('MainMenu.PlayerInfo', 'account', 14),
  entry('MainMenu.Updates', 'updates'),
  entry('MainMenu.Fillopen', 'layers', 20, (may) => may.hasSportsbookHome()),
  entry('MainMenu.BonusPoints', 'star', 21, (may) => may.hasBonusPoints()),
  entry('MainMenu.DefaultBetAmount', 'amount', 27),
  entry('MainMenu.Logout', 'logout', 5),
];

function entry(
  label: string,
  icon: string,
  index?: number,
  isShown?: MenuEntry['isShown'],
): MenuEntry {
  return { label, icon, index, isShown };
}

function has(id: number) {
  return (may: MenuAccess): boolean => may.hasProduct(id);
}

export function menuEntries(situation: MenuSituation): readonly MenuEntry[] {
  const may = new MenuAccess(situation);
  return entries.filter(({ isShown }) => isShown?.(may) ?? true);
}

/** Where the indexes lead. */
export const destinations: Readonly<Record<number, string>> = {
  1: '/backend/bslip/bsleagues',
  2: '/backend/openbets',
  3: '/backend/phistory',
  4: '/backend/psettings',
  5: '/backend/plogout',
  6: '/backend/racebook',
  7: '/backend/casinoLobby',
  11: '/backend/livewager',
  12: '/backend/esports',
  13: '/backend/cashier',
  14: '/backend/playerInfo',
  16: '/backend/betConnSports',
  17: '/backend/trelliq',
  18: '/backend/poker',
  19: '/backend/updateService',
  20: '/backend/fill-choose',
  21: '/backend/player-bonus-point',
  22: '/backend/Hipismo',
  23: '/backend/PropsBuilder',
  24: '/backend/notification-center',
  25: '/backend/virtual-sports',
  26: '/backend/euro-sports',
  27: '/backend/default-amount',
};

/** The destinations that don't ask for a newer app on the way. */
export const withoutCheck: readonly number[] = [7, 17];
