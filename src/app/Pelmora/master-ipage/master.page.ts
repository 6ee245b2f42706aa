/*
 * Frames the router outlet with the bars that the site's theme asks for. The theme's name comes
 * from DataService and is resolved to a theme, which decides between a title bar, a bottom bar or
 * neither. Finished navigations are written to DataService and come back as the route signal, on
 * which the title bar here and the buttons of a bottom bar depend.
 */
import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject, type Type } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslatePipe } from '@ngx-translate/core';
import { filter } from 'rxjs';
import { Network } from '../../device/network';
import { DataService } from '../../Services/DataService';
import { NoticationService } from '../../Services/notication.service';
import { MenuButton } from '../../ui/menu-button';
import { type Theme, themeOf } from '../../ui/theme';
import { whileShown } from '../../ui/while-shown';
import { FotterMenuIpagePage } from '../fotter-menu-ipage/fotter-menu.page';
import { FotterMenuTheme6IpagePage } from '../fotter-menu-theme6-ipage/fotter-menu-theme6.page';

/** They come with the frame: without its bar a page has no way to the others. */
const bars: Readonly<Record<NonNullable<Theme['bottomBar']>, Type<unknown>>> = {
  buttons: FotterMenuIpagePage,
  player: FotterMenuTheme6IpagePage,
};

/** Draws what the site's theme puts around every page: a title bar, or a bar at the bottom. */
@Component({
  selector: 'app-master',
  imports: [IonRouterOutlet, MenuButton, NgComponentOutlet, TranslatePipe],
  template: `
    @if (hasTitleBar()) {
      <header class="page-title title-bar">
        <app-menu-button />
        <h1>{{ 'MainMenu.SiteName' | translate }}</h1>
      </header>
    }
    <div class="frame-content" [class]="themeName()">
      <ion-router-outlet [animated]="false" />
    </div>
    @if (theme()?.bottomBar; as bar) {
      <footer class="bottom">
        <ng-container [ngComponentOutlet]="bars[bar]" />
      </footer>
    }
  `,
})
export class MasterPage {
  private readonly data = inject(DataService);
  private readonly network = inject(Network);
  private readonly notices = inject(NoticationService);

  private readonly route = toSignal(this.data.CurrentNavRoute, { requireSync: true });
  /** Brands restyle their pages by it. */
  protected readonly themeName = toSignal(this.data.BestLipTheme, { requireSync: true });
  /**
   * May be undefined for a name without a theme; then neither bar is drawn.
   */
  protected readonly theme = computed(() => themeOf(this.themeName()));
  /** Some control must open the menu: the title bar has one where nothing else does. */
  protected readonly hasTitleBar = computed(() => {
    // A bottom bar rules the title bar out. Otherwise a theme whose header ends in "menu" goes
    // without it under "/backend/bslip" and has it on other routes, while a theme with another
    // header has it everywhere.
    const theme = this.theme();
    if (!theme || theme.bottomBar) return false;
    return theme.header?.end !== 'menu' || !this.route().startsWith('/backend/bslip');
  });
  /**
   * Templates see members of the class alone, not constants of the module.
   */
  protected readonly bars = bars;

  constructor() {
    // Must stay in the constructor: takeUntilDestroyed without an argument needs the injection
    // context to end the subscription with the component.
    inject(Router)
      .events.pipe(
        filter((event) => event instanceof NavigationEnd),
        takeUntilDestroyed(),
      )
      .subscribe(({ url }) => this.data.changeCurrentNavRoute(url.trim()));
    whileShown(() => this.checkNetworkStatus());
  }

  /**
   * Says something only when the connection is missing.
   */
  private checkNetworkStatus(): void {
    if (this.network.isConnected) return;
    void this.notices.SetMsjError('ErrorMessages.error_Msg_ConectionStatus');
  }
}
