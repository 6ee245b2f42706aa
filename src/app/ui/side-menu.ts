import { inject, Injectable, signal } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { MenuController } from '@ionic/angular/menu-controller';
import { filter } from 'rxjs';
import { isWide } from './wide';

/** The menu of the frame. On a wide screen it stands beside the pages until the player puts it away. */
@Injectable({ providedIn: 'root' })
export class SideMenu {
  private readonly menus = inject(MenuController);
  private readonly isKept = signal(true);
  readonly standsBeside = this.isKept.asReadonly();

  constructor() {
    // A player who goes back by the browser's button wants to see the page.
    inject(Router)
      .events.pipe(filter((event) => event instanceof NavigationStart))
      .subscribe(() => void this.cover());
  }

  /** Where it stands beside the pages, the same button puts it away. */
  async open(): Promise<void> {
    if (isWide()) this.isKept.update((isKept) => !isKept);
    else await this.menus.open();
  }

  async putAway(): Promise<void> {
    if (isWide()) this.isKept.set(false);
    await this.cover();
  }

  /** Gives the page back to a player who has chosen; a menu that covers nothing stays. */
  async cover(): Promise<void> {
    await this.menus.close();
  }
}
