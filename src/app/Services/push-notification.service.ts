import { inject, Injectable, Injector } from '@angular/core';
import { Router } from '@angular/router';
import { TranslateService } from '@ngx-translate/core';
import { PushNotice, PushNotices } from '../device/push-notices';
import { report } from './api';
import { hostSettings } from './brand-configuration';
import { PlayerService } from './player.service';
import { stored } from './stored';

/** Keeps the push messages that reach the open client in the site's message store. */
@Injectable({ providedIn: 'root' })
export class PushNotificationService {
  private readonly device = inject(PushNotices);
  private readonly player = inject(PlayerService);
  private readonly router = inject(Router);
  private readonly injector = inject(Injector);
  private readonly translate = inject(TranslateService);

  async InitPush(): Promise<void> {
    const config = stored.ConfigSiteInfo.read();
    const host = config && hostSettings(config);
    if (!host) return;
    const base = config.WebApiUrl ?? '';
    await this.device.register({
      received: (notice) => this.store(base, Number(host.IdSite), notice),
      tapped: () => void this.router.navigateByUrl('/home'),
      failed: (error) => void this.tell(error),
    });
  }

  private store(base: string, idSite: number, notice: PushNotice): void {
    const { id: idNotify, title, subtitle, body, notification } = notice;
    const texts = { title, subtitle, body, notification };
    this.player
      .InsertPlayerAppPushNotifications(base, {
        ...texts,
        id: null,
        idNotify,
        idSite,
        isReaded: false,
        isSended: false,
      })
      .subscribe({ error: (failure) => report('Push message', failure) });
  }

  private async tell(error: unknown): Promise<void> {
    // Only phones get here: a browser need not load the messages with its first page.
    const { NoticationService } = await import('./notication.service');
    const text = String(this.translate.instant('Device.RegistrationError')) + JSON.stringify(error);
    await this.injector.get(NoticationService).presentAlert('', text);
  }
}
