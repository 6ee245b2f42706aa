import { inject, Injectable } from '@angular/core';
import { LoadingController } from '@ionic/angular/loading-controller';
import { TranslateService } from '@ngx-translate/core';

/** The overlay that blocks the page while it waits for a server. */
@Injectable({ providedIn: 'root' })
export class LoadingService {
  private readonly overlays = inject(LoadingController);
  private readonly translate = inject(TranslateService);
  /** On screen and not asked to close; the last one opened is the last here. */
  private readonly open: HTMLIonLoadingElement[] = [];
  private dismissals = 0;
  private loading = false;

  get isLoading(): boolean {
    return this.loading;
  }

  async present(wait = false): Promise<void> {
    await this.show(wait ? 10_000 : 5_000);
  }

  async alwaysPresent(): Promise<void> {
    await this.show(1_000_000);
  }

  /** Keeps the player waiting until the work is done, however it ends. */
  async during<T>(work: () => Promise<T>): Promise<T> {
    // The work doesn't wait for the picture, but what comes after it does: a message gives the focus back
    // to where it found it, and that is the overlay while one is there.
    const shown = this.show(1_000_000);
    try {
      return await work();
    } finally {
      await (await shown).dismiss();
    }
  }

  /** Closes the last overlay on screen, and those that are still on their way there. */
  async dismiss(): Promise<void> {
    this.loading = false;
    this.dismissals++;
    const last = this.open.pop();
    if (last) await last.dismiss();
    else console.debug('No loading overlay is open.');
  }

  private async show(duration: number): Promise<HTMLIonLoadingElement> {
    this.loading = true;
    const { dismissals } = this;
    const name = String(this.translate.instant('Generics.Loading'));
    const overlay = await this.overlays.create({
      duration,
      htmlAttributes: { 'aria-label': name },
    });
    await overlay.present();
    if (this.dismissals !== dismissals) {
      await overlay.dismiss();
      return overlay;
    }
    this.open.push(overlay);
    void overlay.onWillDismiss().then(() => this.forget(overlay));
    return overlay;
  }

  private forget(overlay: HTMLIonLoadingElement): void {
    const place = this.open.indexOf(overlay);
    if (place < 0) return;
    this.open.splice(place, 1);
    this.loading = this.open.length > 0;
  }
}
