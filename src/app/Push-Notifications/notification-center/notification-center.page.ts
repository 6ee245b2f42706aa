/*
 * Lists the push notifications that DataService shares and opens a clicked one as an alert. The
 * list and its loading state come from different services: messages.state() is looked at only
 * while the list is empty, to choose between no messages, a failure and still loading. A click
 * tells AppMessages which message was read and hands its texts to the alert.
 */
import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import type { PlayerAppPushNotifications } from '../../models/app-message';
import { AppMessages } from '../../Services/app-messages';
import { DataService } from '../../Services/DataService';
import { NoticationService } from '../../Services/notication.service';
import { LoadingText } from '../../ui/loading-text';
import { PlainPage } from '../../ui/plain-page';

/** What the site has told its players. */
@Component({
  selector: 'app-notification-center',
  imports: [LoadingText, PlainPage, TranslatePipe],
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
        @switch (messages.state()) {
          @case ('known') {
            <p class="notice">{{ 'Generics.NoMessages' | translate }}</p>
          }
          @case ('failed') {
            <p class="notice danger" role="alert">{{ 'Generics.NotLoaded' | translate }}</p>
          }
          @default {
            <app-loading-text />
          }
        }
      }
    </app-plain-page>
  `,
})
export class NotificationCenterPage {
  private readonly notices = inject(NoticationService);
  protected readonly messages = inject(AppMessages);
  /**
   * True while an alert is awaited. A second click in that time is dropped before it can read or
   * open anything.
   */
  private isOpening = false;

  /**
   * With requireSync, toSignal throws unless a value arrives during the subscription. In return
   * the signal is never undefined, so the template loops over it without a check.
   */
  protected readonly _PushNotificationList = toSignal(inject(DataService).PushNotifications, {
    requireSync: true,
  });

  protected async presentAlert(message: PlayerAppPushNotifications): Promise<void> {
    if (this.isOpening) return;
    this.isOpening = true;
    // Not awaited, so the alert doesn't wait for the reading to be recorded.
    void this.messages.read(message);
    const { title = '', subtitle = '', body = '' } = message;
    await this.notices.presentAlert(title, body, subtitle);
    this.isOpening = false;
  }
}
