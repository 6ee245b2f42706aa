import { inject, Injectable } from '@angular/core';
import { catchError, EMPTY, firstValueFrom, Observable, switchMap, tap, timer } from 'rxjs';
import type { PlayerAppPushNotifications } from '../../models/app-message';
import { report } from '../../Services/api';
import { DataService } from '../../Services/DataService';
import { LocalNotificationsService } from '../../Services/local-notifications.service';
import { PlayerService } from '../../Services/player.service';

type Messages = readonly PlayerAppPushNotifications[];

const minute = 60_000;

/** The site's messages to its players: every page counts them, and the phone shows each new one once. */
@Injectable({ providedIn: 'root' })
export class AppMessages {
  private readonly data = inject(DataService);
  private readonly notices = inject(LocalNotificationsService);
  private readonly players = inject(PlayerService);

  /** Asks at once and then every minute, until it is unsubscribed. A question still out is dropped. */
  poll(base: string, idSite: number): Observable<Messages | null | undefined> {
    return timer(0, minute).pipe(
      switchMap(() =>
        this.players.GetPlayerAppPushNotifications(base, idSite).pipe(
          tap((messages) => this.publish(base, messages ?? [])),
          catchError((failure: unknown) => {
            report('App messages', failure);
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
  }

  /** Tells the server first: a message that it still holds as unsent comes again with the next poll. */
  private async raise(base: string, message: PlayerAppPushNotifications): Promise<void> {
    try {
      await firstValueFrom(this.players.InsertPlayerAppPushNotifications(base, message));
      await this.notices.customNotification(message);
    } catch (failure) {
      report('App message', failure);
    }
  }
}
