import { inject, Injectable, Type } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';

/** Shows pages over the page, ones that a player comes back from. */
@Injectable({ providedIn: 'root' })
export class Dialogs {
  private readonly modals = inject(ModalController);

  /** Ends when the page is on screen. The class gives the dialog its size on a wide one. */
  async open(page: Promise<Type<unknown>>, cssClass = ''): Promise<void> {
    const modal = await this.modals.create({ component: await page, cssClass });
    await modal.present();
  }

  /** False when the page that asks isn't shown as a dialog. */
  async close(): Promise<boolean> {
    return !!(await this.modals.getTop()) && this.modals.dismiss();
  }
}
