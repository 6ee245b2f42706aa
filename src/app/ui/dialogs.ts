import { inject, Injectable, Type } from '@angular/core';
import { ModalController } from '@ionic/angular/modal-controller';

/** Shows pages over the page, ones that a player comes back from. */
@Injectable({ providedIn: 'root' })
export class Dialogs {
  private readonly modals = inject(ModalController);
  private isOpening = false;

  /** Ends when the page is on screen. The class gives the dialog its size on a wide one. */
  async open(page: Promise<Type<unknown>>, cssClass = ''): Promise<void> {
    // A second tap on the same button.
    if (this.isOpening) return;
    this.isOpening = true;
    try {
      const modal = await this.modals.create({ component: await page, cssClass });
      await modal.present();
    } finally {
      this.isOpening = false;
    }
  }

  /** False when the page that asks isn't shown as a dialog. */
  async close(): Promise<boolean> {
    return !!(await this.modals.getTop()) && this.modals.dismiss();
  }
}
