import { inject, Injectable, Injector, runInInjectionContext, Type } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import type { ModalController } from '@ionic/angular/modal-controller';
import { TranslateService } from '@ngx-translate/core';
import { filter, take } from 'rxjs';
import { SplashScreen } from '../device/splash-screen';
import { ClientFiles } from '../Services/client-files';
import { isWide, wide } from './wide';

type Page = Promise<Type<unknown>>;

/** The style sheets give this dialog its place. */
const slip = 'slip-dialog';
const slipName = 'Generics.BetSlip';

/** Shows pages over the page, ones that a player comes back from. */
@Injectable({ providedIn: 'root' })
export class Dialogs {
  private readonly files = inject(ClientFiles);
  private readonly injector = inject(Injector);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);
  private isOpening = false;
  /** The slip that stands beside the page. */
  private beside?: HTMLIonModalElement;

  constructor() {
    // The first page does without the toolkit's dialogs; no later press waits for them.
    void inject(SplashScreen)
      .hidden.then(() => this.controller())
      .catch(() => undefined);
  }

  /**
   * Ends when the page is on screen. The name is a key of the texts; the class gives the dialog its size on
   * a wide screen.
   */
  async open(page: Page, name: string, cssClass = ''): Promise<void> {
    await this.present(page, name, { cssClass }, () => true);
  }

  /** On a wide screen the slip stands beside the pages of the frame, which stay in use. */
  async openSlip(page: Page): Promise<void> {
    if (!isWide()) return this.open(page, slipName, slip);
    if (this.beside) return;
    const options = { cssClass: slip, showBackdrop: false, focusTrap: false };
    await this.present(page, slipName, options, (url) => !url.startsWith('/backend/'), true);
  }

  /** Makes room for a page that has a slip of its own. */
  async closeSlip(): Promise<void> {
    const { beside } = this;
    this.beside = undefined;
    await beside?.dismiss();
  }

  /** False when the page that asks isn't shown as a dialog. */
  async close(): Promise<boolean> {
    const modals = await this.controller();
    const top = await modals.getTop();
    // Whoever wants the slip back doesn't wait until it has gone.
    if (top === this.beside) this.beside = undefined;
    return !!top && top.dismiss();
  }

  private async controller(): Promise<ModalController> {
    const { ModalController } = await import('@ionic/angular/modal-controller');
    return runInInjectionContext(this.injector, () => new ModalController());
  }

  /** Ignores a second tap on the same button. A dialog goes with the page that it belongs to. */
  private async present(
    page: Page,
    name: string,
    options: object,
    endsWith: (url: string) => boolean,
    isBeside = false,
  ): Promise<void> {
    if (this.isOpening) return;
    this.isOpening = true;
    try {
      const files = Promise.all([this.controller(), page]);
      const [modals, component] = await this.files.fetched(files);
      const htmlAttributes = {
        'aria-label': String(this.translate.instant(name)),
        role: isBeside ? 'region' : 'dialog',
      };
      const modal = await modals.create({ component, htmlAttributes, ...options });
      if (isBeside) {
        this.beside = modal;
        // The toolkit takes everything that it opens for modal.
        modal.shadowRoot?.querySelector('[aria-modal]')?.removeAttribute('aria-modal');
      }
      void modal.onWillDismiss().then(() => {
        if (this.beside === modal) this.beside = undefined;
      });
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
      });
      await modal.present();
    } finally {
      this.isOpening = false;
    }
  }
}
