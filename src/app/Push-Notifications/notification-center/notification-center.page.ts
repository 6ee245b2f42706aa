import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import { firstValueFrom } from 'rxjs';
import type { PlayerAppPushNotifications } from '../../models/app-message';
import { report } from '../../Services/api';
import { BrandConfiguration } from '../../Services/brand-configuration';
import { DataService } from '../../Services/DataService';
import { NoticationService } from '../../Services/notication.service';
import { PlayerService } from '../../Services/player.service';
import { PlainPage } from '../../ui/plain-page';

/** What the site has told its players. */
@Component({
  selector: 'app-notification-center',
  imports: [PlainPage, TranslatePipe],
  template: `
    <app-plain-page heading="Generics.NotificationCenter">
      @for (message of _PushNotificationList(); track $index) {
        <button
          class="message"
          type="button"
          [class.unread]="!message.isReaded"
          (click)="presentAlert(message)"
        >
          <i class="icon icon-message"></i>
          <span class="cut">{{ message.title }}</span>
          @if (!message.isReaded) {
            &ngsp;<span class="badge">1</span>
          }
        </button>
      } @empty {
        <p class="notice">{{ 'Generics.NoMessages' | translate }}</p>
      }
    </app-plain-page>
  `,
})
export class NotificationCenterPage {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly notices = inject(NoticationService);
  private readonly players = inject(PlayerService);

  protected readonly _PushNotificationList = toSignal(this.data.PushNotifications, {
    requireSync: true,
  });

  /** The server hears that it was read; if it doesn't, the next poll brings the badge back. */
  protected async presentAlert(message: PlayerAppPushNotifications): Promise<void> {
    const read = { ...message, isReaded: true };
    const messages = this._PushNotificationList();
    this.data.changePushNotifications(messages.map((one) => (one === message ? read : one)));
    void this.tell(read);
    const { title = '', subtitle = '', body = '' } = message;
    await this.notices.presentAlert(title, body, subtitle);
  }

  private async tell(message: PlayerAppPushNotifications): Promise<void> {
    try {
      const config = await this.configuration.current();
      const base = config?.WebApiUrl ?? '';
      await firstValueFrom(this.players.InsertPlayerAppPushNotifications(base, message));
    } catch (failure) {
      report('App message', failure);
    }
  }
}
