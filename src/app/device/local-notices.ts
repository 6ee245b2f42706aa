import { Injectable } from '@angular/core';
import { isNative } from './native';

export interface LocalNotice {
  readonly id: number;
  readonly title: string;
  readonly body: string;
  readonly iconColor: string;
}

/** Notices that the client itself raises. */
@Injectable({ providedIn: 'root' })
export class LocalNotices {
  async raise({ id, title, body, iconColor }: LocalNotice): Promise<void> {
    if (isNative()) {
      const { LocalNotifications } = await import('@capacitor/local-notifications');
      await LocalNotifications.schedule({ notifications: [{ id, title, body, iconColor }] });
      return;
    }
    // A browser shows them to those who have allowed it; a page must not ask out of the blue.
    if (globalThis.Notification?.permission === 'granted') new Notification(title, { body });
  }

  async onTap(listener: () => void): Promise<void> {
    if (!isNative()) return;
    const { LocalNotifications } = await import('@capacitor/local-notifications');
    await LocalNotifications.addListener('localNotificationActionPerformed', listener);
  }
}
