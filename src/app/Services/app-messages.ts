import { inject, Injectable, signal } from '@angular/core';
import { catchError, EMPTY, firstValueFrom, Observable, switchMap, tap, timer } from 'rxjs';
import type { PlayerAppPushNotifications } from '../models/app-message';
import { report } from './api';
import { BrandConfiguration } from './brand-configuration';
import { DataService } from './DataService';
import { LocalNotificationsService } from './local-notifications.service';
import { PlayerService } from './player.service';

type Messages = readonly PlayerAppPushNotifications[];

const minute = 60_000;

/** The site's messages to its players: every page counts them, and the phone shows each new one once. */
@Injectable({ providedIn: 'root' })
export class AppMessages {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly notices = inject(LocalNotificationsService);
  private readonly players = inject(PlayerService);
  private lastTold: Promise<unknown> = Promise.resolve();

  /** Until the list is known it is empty. */
  readonly state = signal<'loading' | 'failed' | 'known'>('loading');

  /** Asks at once and then every minute, until it is unsubscribed. A question still out is dropped. */
  poll(base: string, idSite: number): Observable<Messages | null | undefined> {
    return timer(0, minute).pipe(
      switchMap(() =>
        this.players.GetPlayerAppPushNotifications(base, idSite).pipe(
          tap((messages) => this.publish(base, messages ?? [])),
          catchError((failure: unknown) => {
            report('App messages', failure);
            this.state.update((state) => (state === 'known' ? state : 'failed'));
            return EMPTY;
          }),
        ),
      ),
    );
  }

  private publish(base: string, messages: Messages): void {
    this.data.changeMsgTogleCounter(messages.filter(({ isReaded }) => !isReaded).length);
    const marked = messages.map((message) => {
      if (message.isReaded || message.isSended) return message;
      const sent = { ...message, isSended: true };
      void this.raise(base, sent);
      return sent;
    });
    this.data.changePushNotifications(marked);
    this.state.set('known');
  }

  /** Where the server doesn't hear of it, the next poll makes the message unread again. */
  async read(message: PlayerAppPushNotifications): Promise<void> {
    const read = { ...message, isReaded: true };
    const messages = this.data.PushNotifications.value;
    this.data.changePushNotifications(messages.map((one) => (one === message ? read : one)));
    const config = await this.configuration.current();
    await this.tell(config?.WebApiUrl ?? '', read);
  }

  /** Tells the server first: a message that it still holds as unsent comes again with the next poll. */
  private async raise(base: string, message: PlayerAppPushNotifications): Promise<void> {
    if (await this.tell(base, message)) await this.notices.customNotification(message);
  }

  /** One after the other: the server keeps of a message what it hears last. */
  private tell(base: string, message: PlayerAppPushNotifications): Promise<boolean> {
    const told = this.lastTold.then(async () => {
      try {
        await firstValueFrom(this.players.InsertPlayerAppPushNotifications(base, message));
        return true;
      } catch (failure) {
        report('App message', failure);
        return false;
      }
    });
    this.lastTold = told;
    return told;
  }
}
