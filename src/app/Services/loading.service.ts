import { inject, Injectable } from '@angular/core';
import { LoadingController } from '@ionic/angular/loading-controller';

/** The overlay that blocks the page while it waits for a server. */
@Injectable({ providedIn: 'root' })
export class LoadingService {
  private readonly overlays = inject(LoadingController);
  /** On screen and not asked to close; the last one opened is the last here. */
  private readonly open: HTMLIonLoadingElement[] = [];
  private dismissals = 0;
  private loading = false;

  get isLoading(): boolean {
    return this.loading;
  }

  present(wait = false): Promise<void> {
    return this.show(wait ? 10_000 : 5_000);
  }

  alwaysPresent(): Promise<void> {
    return this.show(1_000_000);
  }

  /** Keeps the player waiting until the work is done, however it ends. */
  async during<T>(work: () => Promise<T>): Promise<T> {
    // The work doesn't wait for the picture, but what comes after it does: the toolkit loses count of
    // overlays that come and go at the same time.
    const shown = this.alwaysPresent();
    try {
      return await work();
    } finally {
      await this.dismiss();
      await shown;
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

  private async show(duration: number): Promise<void> {
    this.loading = true;
    const { dismissals } = this;
    const overlay = await this.overlays.create({ duration });
    await overlay.present();
    if (this.dismissals !== dismissals) {
      await overlay.dismiss();
      return;
    }
    this.open.push(overlay);
    void overlay.onWillDismiss().then(() => this.forget(overlay));
  }

  private forget(overlay: HTMLIonLoadingElement): void {
    const place = this.open.indexOf(overlay);
    if (place >= 0) this.open.splice(place, 1);
  }
}
