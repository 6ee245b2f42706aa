import { Injectable } from '@angular/core';
import { isNative } from './native';

export interface PushNotice {
  readonly id: string;
  readonly title?: string;
  readonly subtitle?: string;
  readonly body?: string;
  readonly notification?: unknown;
}

export interface PushListener {
  received(notice: PushNotice): void;
  tapped(): void;
  failed(error: unknown): void;
}

/** Notices that reach the phone from outside. A browser gets none. */
@Injectable({ providedIn: 'root' })
export class PushNotices {
  /** Asks the player for permission; without it nothing more happens. */
  async register(listener: PushListener): Promise<void> {
    if (!isNative()) return;
    const { PushNotifications: push } = await import('@capacitor/push-notifications');
    const { receive } = await push.requestPermissions();
    if (receive !== 'granted') return;
    await push.addListener('registrationError', (error) => listener.failed(error));
    await push.addListener('pushNotificationReceived', (notice) => listener.received(notice));
    await push.addListener('pushNotificationActionPerformed', () => listener.tapped());
    await push.register();
  }
}
