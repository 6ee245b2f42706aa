import { DOCUMENT, inject, Injectable } from '@angular/core';
import { AlertController } from '@ionic/angular/alert-controller';
import { ToastController } from '@ionic/angular/toast-controller';
import { TranslateService } from '@ngx-translate/core';
import { report } from './api';

/**
 * Short toasts and alerts with one button. Texts are keys or finished texts, a server's included: they
 * are shown as text, never as markup. No operation fails, or says when its message closes.
 */
@Injectable({ providedIn: 'root' })
export class NoticationService {
  private readonly toasts = inject(ToastController);
  private readonly alerts = inject(AlertController);
  private readonly translate = inject(TranslateService);
  private readonly document = inject(DOCUMENT);

  SetMsjSuccess(message: string, second = ''): Promise<void> {
    return this.toast('success', 'Cashier.Information', this.joined(message, second));
  }

  SetMsjInfo(message: string, second = ''): Promise<void> {
    return this.toast('secondary', 'Cashier.Information', this.joined(message, second));
  }

  SetMsjWarning(message: string): Promise<void> {
    return this.toast('warning', 'Cashier.Warning', this.text(message));
  }

  SetMsjError(message: string, ...more: readonly string[]): Promise<void> {
    return this.toast('danger', 'Cashier.Error', this.joined(message, ...more));
  }

  ErrorAlert(message: string): Promise<void> {
    return this.presentAlert(this.text('Cashier.Error'), message);
  }

  ErrorAlertWithHeader(header: string, message: string, translate: boolean): Promise<void> {
    return this.presentAlert(this.text(header), translate ? this.text(message) : message);
  }

  CustomAlert(
    header: string,
    subHeader: string,
    message: string,
    ...more: readonly string[]
  ): Promise<void> {
    const text = this.joined(message, ...more);
    return this.presentAlert(this.text(header), text, this.text(subHeader));
  }

  /** Asks for a yes or a no; whoever closes the question has said no. */
  async confirm(message: string): Promise<boolean> {
    const alert = await this.alerts.create({
      header: this.text('Generics.Confirm'),
      message: this.text(message),
      buttons: [
        { text: this.text('casinoLobby.text8'), role: 'cancel' },
        { text: this.text('casinoLobby.text7'), role: 'yes' },
      ],
    });
    const answer = alert.onDidDismiss();
    await alert.present();
    return (await answer).role === 'yes';
  }

  presentAlert(header: string, message: string, subHeader = ''): Promise<void> {
    const buttons = [this.text('Device.OK')];
    // A second tap of the same finger must not close what the first one brought.
    const options = { header, subHeader, message, buttons, backdropDismiss: false };
    return show(this.alerts.create(options));
  }

  presentToastWithOptions(message: string): Promise<void> {
    const options = { header: '', message, color: 'success', buttons: [this.text('Device.Ok')] };
    return show(this.toasts.create({ ...options, position: 'middle' }));
  }

  Test(message: string): Promise<void> {
    const options = { message, color: 'success', duration: 6000 };
    return show(this.toasts.create({ ...options, position: 'top' }));
  }

  /** Some texts end with the blank that parts them from what follows, others don't. */
  joined(...parts: readonly string[]): string {
    return parts
      .map((part) => this.text(part))
      .reduce((start, end) => {
        if (/^[.,:;]/.test(end)) return start.trimEnd() + end;
        const isParted = !start || !end || /\s$/.test(start) || /^\s/.test(end);
        return isParted ? start + end : `${start} ${end}`;
      });
  }

  PrintWindows(): void {
    this.document.defaultView?.print();
  }

  private toast(color: string, header: string, message: string): Promise<void> {
    const options = { color, header: this.text(header), message, duration: 2000 };
    return show(this.toasts.create({ ...options, position: 'middle' }));
  }

  /** The text of a key; anything else comes back as it is. */
  private text(key: string): string {
    const text: unknown = this.translate.instant(key);
    return typeof text === 'string' ? text : key;
  }
}

async function show(creation: Promise<{ present(): Promise<void> }>): Promise<void> {
  try {
    const overlay = await creation;
    await overlay.present();
  } catch (failure) {
    report('Message to the player', failure);
  }
}
