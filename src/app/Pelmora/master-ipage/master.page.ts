import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject, signal, Type } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslatePipe } from '@ngx-translate/core';
import { defer, filter, map, type Observable, retry, switchMap, timer } from 'rxjs';
import { Network } from '../../device/network';
import { ClientFiles } from '../../Services/client-files';
import { DataService } from '../../Services/DataService';
import { NoticationService } from '../../Services/notication.service';
import { MenuButton } from '../../ui/menu-button';
import { type Theme, themeOf } from '../../ui/theme';
import { whileShown } from '../../ui/while-shown';

const bars: Readonly<Record<NonNullable<Theme['bottomBar']>, () => Promise<Type<unknown>>>> = {
  buttons: () =>
    import('../fotter-menu-ipage/fotter-menu.page').then((file) => file.FotterMenuIpagePage),
  player: () =>
    import('../fotter-menu-theme6-ipage/fotter-menu-theme6.page').then(
      (file) => file.FotterMenuTheme6IpagePage,
    ),
};

const noBar = (): Promise<Type<unknown> | null> => Promise.resolve(null);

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
    @if (theme()?.bottomBar) {
      <footer class="bottom">
        <ng-container [ngComponentOutlet]="bar()" />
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
  protected readonly theme = computed(() => themeOf(this.themeName()));
  /** Some control must open the menu: the title bar has one where nothing else does. */
  protected readonly hasTitleBar = computed(() => {
    const theme = this.theme();
    if (!theme || theme.bottomBar) return false;
    return theme.header?.end !== 'menu' || !this.route().startsWith('/backend/bslip');
  });
  protected readonly bar = signal<Type<unknown> | null>(null);

  constructor() {
    const files = inject(ClientFiles);
    // Without its bar the page has no way to the others. Nobody has pressed anything: the player is asked.
    const delay = (_: unknown, tries: number): Observable<unknown> => {
      if (tries === 2) void files.startAnew('', false);
      return timer(2000);
    };
    this.data.BestLipTheme.pipe(
      map((name) => themeOf(name)?.bottomBar),
      switchMap((bar) =>
        defer<Promise<Type<unknown> | null>>(bar ? bars[bar] : noBar).pipe(retry({ delay })),
      ),
      takeUntilDestroyed(),
    ).subscribe((bar) => this.bar.set(bar));
    inject(Router)
      .events.pipe(
        filter((event) => event instanceof NavigationEnd),
        takeUntilDestroyed(),
      )
      .subscribe(({ url }) => this.data.changeCurrentNavRoute(url.trim()));
    whileShown(() => this.checkNetworkStatus());
  }

  private checkNetworkStatus(): void {
    if (this.network.isConnected) return;
    void this.notices.SetMsjError('ErrorMessages.error_Msg_ConectionStatus');
  }
}
