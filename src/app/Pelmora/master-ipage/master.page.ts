import { NgComponentOutlet } from '@angular/common';
import { Component, computed, inject, signal, Type } from '@angular/core';
import { takeUntilDestroyed, toSignal } from '@angular/core/rxjs-interop';
import { NavigationEnd, Router } from '@angular/router';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { TranslatePipe } from '@ngx-translate/core';
import { filter, switchMap } from 'rxjs';
import { Network } from '../../device/network';
import { ClientFiles } from '../../Services/client-files';
import { DataService } from '../../Services/DataService';
import { NoticationService } from '../../Services/notication.service';
import { MenuButton } from '../../ui/menu-button';
import { whileShown } from '../../ui/while-shown';

/** The bottom bars of the themes that have one. */
const bars: Readonly<Record<string, () => Promise<Type<unknown>>>> = {
  theme3: () =>
    import('../fotter-menu-ipage/fotter-menu.page').then((file) => file.FotterMenuIpagePage),
  theme6: () =>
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
    <div class="frame-content" [class]="theme()">
      <ion-router-outlet [animated]="false" />
    </div>
    @if (hasBottomBar()) {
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
  protected readonly theme = toSignal(this.data.BestLipTheme, { requireSync: true });
  protected readonly hasBottomBar = computed(() => Object.hasOwn(bars, this.theme()));
  /** Some control must open the menu: the title bar has one where nothing else does. */
  protected readonly hasTitleBar = computed(() => {
    // Without a theme of the site, the sportsbook's own header has the menu button.
    const isInShell = this.route().startsWith('/backend/bslip');
    const hasOther = this.hasBottomBar() || (this.theme() === 'defaultTheme' && isInShell);
    return !!this.theme() && !hasOther;
  });
  protected readonly bar = signal<Type<unknown> | null>(null);

  constructor() {
    const files = inject(ClientFiles);
    this.data.BestLipTheme.pipe(
      switchMap((theme) => files.bring<Type<unknown> | null>(bars[theme] ?? noBar)),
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
