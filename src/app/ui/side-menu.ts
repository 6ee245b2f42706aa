import { computed, inject, Injectable, signal } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { MenuController } from '@ionic/angular/menu-controller';
import { filter } from 'rxjs';
import { widest } from './wide';

/** The menu of the frame. On the widest screens it stands beside the pages until the player puts it away. */
@Injectable({ providedIn: 'root' })
export class SideMenu {
  private readonly menus = inject(MenuController);
  private readonly isKept = signal(true);
  /** On which screens; false for none. */
  readonly standsBeside = computed(() => this.isKept() && widest);

  constructor() {
    // A player who goes back by the browser's button wants to see the page.
    inject(Router)
      .events.pipe(filter((event) => event instanceof NavigationStart))
      .subscribe(() => void this.cover());
  }

  /** Where it stands beside the pages, the same button puts it away. */
  async open(): Promise<void> {
    if (matchMedia(widest).matches) this.isKept.update((isKept) => !isKept);
    else await this.menus.open();
  }

  async putAway(): Promise<void> {
    if (matchMedia(widest).matches) this.isKept.set(false);
    await this.cover();
  }

  /** Gives the page back to a player who has chosen; a menu that covers nothing stays. */
  async cover(): Promise<void> {
    await this.menus.close();
  }
}
