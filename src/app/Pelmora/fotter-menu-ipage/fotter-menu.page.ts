/*
 * Builds the bottom bar from the site's configuration, the current route and the slip's selection.
 * One computed list puts the buttons in order and runs again when a signal it has read changes.
 * The template draws a button for an entry with a press and an empty span for a blank. Presses
 * that lead to a page go through the landing service, which turns a route into a path, except for
 * the slip, which opens as a dialog or a page by width.
 */
import { Component, computed, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import type { MenuEditableButtonsByRoutes } from '../../models/site-config';
import { DataService } from '../../Services/DataService';
import { Landing, leagues, lines } from '../../Services/landing';
import { BottomBar } from '../../ui/bottom-bar';
import { Dialogs } from '../../ui/dialogs';
import { SideMenu } from '../../ui/side-menu';
import { isWide } from '../../ui/wide';

/**
 * Loaded on the first call, and the module is reused after that.
 */
const slipPage = () =>
  import('../betslip-ipages/bs-car/bs-car.page').then((file) => file.BsCarPage);

/**
 * Labels are translation keys and also what the template tracks by, so no two entries of the bar
 * should share one.
 */
interface BarButton {
  readonly label: string;
  readonly icon: string;
  /**
   * Its presence tells a button from a blank in the template.
   */
  readonly press: () => void;
  /** The cashier and what stands in its place. */
  readonly style?: 'cashier' | 'no-cashier';
  /**
   * Zero shows no counter, just as a missing count does.
   */
  readonly count?: number;
}

/** Keeps a place for a button that isn't known yet: a tap on another one would go elsewhere. */
interface Blank {
  /**
   * Never drawn as text; it gives the template a key to track the empty place by.
   */
  readonly label: 'sports' | 'cashier' | 'product';
}

/** The bottom bar with the slip. Three of its buttons are the site's choice. */
@Component({
  selector: 'app-fotter-menu-ipage',
  imports: [TranslatePipe],
  template: `
    <nav class="bottom-bar" id="footerBar" [attr.aria-label]="'MainMenu.MenuTitle' | translate">
      @for (button of buttons(); track button.label) {
        @if ('press' in button) {
          <button type="button" [class]="button.style" (click)="button.press()">
            <i [class]="button.icon"></i>
            {{ button.label | translate }}
            @if (button.count) {
              <span class="slip-counter">{{ button.count }}</span>
            }
          </button>
        } @else {
          <span></span>
        }
      }
    </nav>
  `,
})
export class FotterMenuIpagePage {
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly landing = inject(Landing);
  private readonly menu = inject(SideMenu);
  private readonly navigation = inject(NavController);
  private readonly translate = inject(TranslateService);

  private readonly siteButtons = inject(BottomBar).siteButtons;
  /**
   * With requireSync these streams must emit on subscription, or toSignal throws while the
   * component is being created.
   */
  private readonly homeProduct = toSignal(this.data.homeProduct, { requireSync: true });
  private readonly access = toSignal(this.data.AccessSite, { requireSync: true });
  private readonly selection = toSignal(this.data.CurrentLineSelectedList, { requireSync: true });
  private readonly route = toSignal(this.data.CurrentNavRoute, { requireSync: true });

  /**
   * The home route is read inside the press, so a tap uses the product known at that moment.
   */
  protected readonly buttons = computed<readonly (BarButton | Blank)[]>(() => {
    const buttons = [
      barButton('Generics.Home', 'home', () => this.go(this.homeProduct()?.route)),
      ...this.placesOfSite(),
      this.buttonOfRoute(),
      {
        label: 'Generics.MoreProducts',
        icon: String(this.translate.instant('Generics.IconMenu')),
        press: () => this.MenuAction(),
      },
    ];
    // Drops the places that are undefined. Blanks are objects and stay.
    return buttons.filter((button) => !!button);
  });

  /**
   * Tells two kinds of absence apart: undefined is a button the site doesn't have, and the others
   * close up; a blank is one that isn't known yet, and holds its place.
   */
  private placesOfSite(): readonly (BarButton | Blank | undefined)[] {
    const buttons = this.siteButtons();
    if (!buttons) return [{ label: 'sports' }, { label: 'cashier' }, { label: 'product' }];
    const { sports, cashier, product } = buttons;
    // A site without a cashier button gets the history in the middle. Either one waits behind a
    // blank until access is given.
    const middle = cashier ? this.cashier(cashier) : this.history;
    return [
      sports && this.siteButton(sports),
      this.access() ? middle : { label: 'cashier' },
      product && this.siteButton(product, false),
    ];
  }

  /**
   * Declared after the computed list that uses it, which works because a computed runs when it is
   * first read, not when it is created.
   */
  private readonly history: BarButton = {
    ...barButton('Generics.History', 'history', () => this.go('routes.history')),
    style: 'cashier',
  };

  private cashier(button: MenuEditableButtonsByRoutes): BarButton {
    const isCashier = button.routeName === 'Cashier';
    // The order matters: the later entries override the site's own. Only the real cashier has its
    // icon replaced; another button in that place keeps the one configured.
    return {
      ...this.siteButton(button),
      ...(isCashier && { icon: 'icon icon-cashier' }),
      style: isCashier ? 'cashier' : 'no-cashier',
    };
  }

  private siteButton(
    { translate, icon = '', route }: MenuEditableButtonsByRoutes,
    hidesLeagues = true,
  ): BarButton {
    // The league menu is closed before leaving, except for the product button, which passes false.
    const press = (): void => {
      if (hidesLeagues) this.hideLeagueMenu();
      this.go(route);
    };
    return { label: translate, icon, press };
  }

  /**
   * The route is compared without its query, so "/backend/casinoLobby?a=1" still gets the lobby
   * button. On other routes the result is undefined and the bar has one button fewer.
   */
  private buttonOfRoute(): BarButton | undefined {
    // The lobby's address may say more than where it is.
    switch (this.route().replace(/\?.*/, '')) {
      case '/backend/casinoLobby':
        return barButton('Generics.Lobby', 'casino', () => {
          this.go('routes.casinoLobby');
          this.GoToCasinoLobby();
        });
      case leagues:
      case lines: {
        const button = barButton('Generics.MiBoleto', 'my-ticket', () => this.presentModal());
        // Reading the selection here makes the bar follow each change of the slip, though just on
        // these routes.
        return { ...button, count: this.selection().length };
      }
      default:
        return undefined;
    }
  }

  private presentModal(): void {
    if (isWide()) void this.dialogs.openSlip(slipPage());
    else void this.navigation.navigateForward('/backend/bscar');
  }

  private hideLeagueMenu(): void {
    this.data.changeleagueMenuToggle(false);
  }

  private GoToCasinoLobby(): void {
    this.data.changeNavigateToLobby(true);
  }

  private MenuAction(): void {
    void this.menu.open();
  }

  /**
   * Does nothing without a route, as when the home product isn't known yet.
   */
  private go(route: string | undefined): void {
    if (route) void this.navigation.navigateForward(this.landing.pathOf(route));
  }
}

/**
 * For icons of the app's own set: "home" becomes "icon icon-home". Icons from the site's
 * configuration are used as they come.
 */
function barButton(label: string, icon: string, press: () => void): BarButton {
  return { label, icon: `icon icon-${icon}`, press };
}
