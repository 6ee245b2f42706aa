import { inject, Injectable, signal } from '@angular/core';
import { MenuController } from '@ionic/angular/menu-controller';
import { isWide } from './wide';

/** The menu of the frame. On a wide screen it stands beside the pages until the player puts it away. */
@Injectable({ providedIn: 'root' })
export class SideMenu {
  private readonly menus = inject(MenuController);
  private readonly isKept = signal(true);
  readonly standsBeside = this.isKept.asReadonly();

  async open(): Promise<void> {
    if (isWide()) this.isKept.set(true);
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
