import { inject, Injectable, Type } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { ModalController } from '@ionic/angular/modal-controller';
import { filter, take } from 'rxjs';
import { isWide, wide } from './wide';

type Page = Promise<Type<unknown>>;

/** Shows pages over the page, ones that a player comes back from. */
@Injectable({ providedIn: 'root' })
export class Dialogs {
  private readonly modals = inject(ModalController);
  private readonly router = inject(Router);
  private isOpening = false;
  private hasOneBeside = false;

  /** Ends when the page is on screen. The class gives the dialog its size on a wide one. */
  async open(page: Page, cssClass = ''): Promise<void> {
    await this.present(page, { cssClass }, () => true);
  }

  /** On a wide screen the dialog stands beside the pages of the frame, which stay in use. */
  async openBeside(page: Page, cssClass: string): Promise<void> {
    if (!isWide()) return this.open(page, cssClass);
    if (this.hasOneBeside) return;
    const options = { cssClass, showBackdrop: false, focusTrap: false };
    const isOutside = (url: string): boolean => !url.startsWith('/backend/');
    this.hasOneBeside = await this.present(page, options, isOutside, () => {
      this.hasOneBeside = false;
    });
  }

  /** False when the page that asks isn't shown as a dialog. */
  async close(): Promise<boolean> {
    return !!(await this.modals.getTop()) && this.modals.dismiss();
  }

  /** False for a second tap on the same button. A dialog goes with the page that it belongs to. */
  private async present(
    page: Page,
    options: object,
    endsWith: (url: string) => boolean,
    closed = (): void => undefined,
  ): Promise<boolean> {
    if (this.isOpening) return false;
    this.isOpening = true;
    try {
      const modal = await this.modals.create({ component: await page, ...options });
      const leaving = this.router.events
        .pipe(
          filter((event) => event instanceof NavigationStart && endsWith(event.url)),
          take(1),
        )
        .subscribe(() => void modal.dismiss());
      // A turned tablet has another kind of room.
      const turning = new AbortController();
      const close = (): void => void modal.dismiss();
      wide().addEventListener('change', close, { once: true, signal: turning.signal });
      void modal.onDidDismiss().then(() => {
        turning.abort();
        leaving.unsubscribe();
        closed();
      });
      await modal.present();
      return true;
    } finally {
      this.isOpening = false;
    }
  }
}
