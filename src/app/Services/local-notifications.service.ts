import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { LocalNotices } from '../device/local-notices';
import type { PlayerAppPushNotifications } from '../models/app-message';

/** Notices that the client raises on the phone; a tap on one opens the notification centre. */
@Injectable({ providedIn: 'root' })
export class LocalNotificationsService {
  private readonly device = inject(LocalNotices);
  private readonly router = inject(Router);
  private readonly translate = inject(TranslateService);

  InitPush(): Promise<void> {
    return this.device.onTap(() => void this.router.navigateByUrl('/backend/notification-center'));
  }

  customNotification({ id, title, body }: PlayerAppPushNotifications): Promise<void> {
    return this.raise(id ?? 0, title ?? '', body ?? '');
  }

  /** The next game of the player's favourite team. */
  AutomaticNotification(team: string, body: string, date: string): Promise<void> {
    const title = String(this.translate.instant('Device.NextGame', { team }));
    return this.raise(1, title, `${date}\n${body}`);
  }

  private async raise(id: number, title: string, body: string): Promise<void> {
    try {
      await this.device.raise({ id, title, body, iconColor: '#0000FF' });
    } catch {
      // The player has turned notices off, and knows it.
    }
  }
}
