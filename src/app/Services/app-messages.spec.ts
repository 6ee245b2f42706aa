import { TestBed } from '@angular/core/testing';
import { of, throwError } from 'rxjs';
import type { PlayerAppPushNotifications } from '../models/app-message';
import { DataService } from './DataService';
import { LocalNotificationsService } from './local-notifications.service';
import { PlayerService } from './player.service';
import { AppMessages } from './app-messages';

const message = (id: number, isReaded: boolean, isSended: boolean): PlayerAppPushNotifications => ({
  id,
  isReaded,
  isSended,
});

describe('AppMessages', () => {
  const GetPlayerAppPushNotifications = vi.fn();
  const InsertPlayerAppPushNotifications = vi.fn();
  const customNotification = vi.fn();
  let data: DataService;

  beforeEach(() => {
    vi.resetAllMocks();
    vi.useFakeTimers();
    vi.spyOn(console, 'warn').mockReturnValue();
    const players = { GetPlayerAppPushNotifications, InsertPlayerAppPushNotifications };
    TestBed.configureTestingModule({
      providers: [
        { provide: PlayerService, useValue: players },
        { provide: LocalNotificationsService, useValue: { customNotification } },
      ],
    });
    data = TestBed.inject(DataService);
  });
  afterEach(() => vi.useRealTimers());

  it('counts the unread, raises each new one once the server knows, and outlives a failure', async () => {
    const list = [message(1, true, true), message(2, false, true), message(3, false, false)];
    GetPlayerAppPushNotifications.mockReturnValueOnce(of([...list, message(4, false, false)]))
      .mockReturnValueOnce(throwError(() => new Error('away')))
      .mockReturnValue(of([]));
    InsertPlayerAppPushNotifications.mockReturnValueOnce(of(1)).mockReturnValueOnce(
      throwError(() => new Error('away')),
    );

    const poll = TestBed.inject(AppMessages).poll('/api/', 101).subscribe();
    await vi.advanceTimersByTimeAsync(0);
    expect(GetPlayerAppPushNotifications).toHaveBeenCalledExactlyOnceWith('/api/', 101);
    expect(data.MsgTogleCounter.value).toBe(3);
    expect(data.PushNotifications.value.map(({ isSended }) => isSended)).toEqual([
      true,
      true,
      true,
      true,
    ]);
    expect(InsertPlayerAppPushNotifications.mock.calls).toEqual([
      ['/api/', message(3, false, true)],
      ['/api/', message(4, false, true)],
    ]);
    expect(customNotification.mock.calls).toEqual([[message(3, false, true)]]);

    await vi.advanceTimersByTimeAsync(60_000);
    expect(data.MsgTogleCounter.value).toBe(3);
    await vi.advanceTimersByTimeAsync(60_000);
    expect(data.MsgTogleCounter.value).toBe(0);
    poll.unsubscribe();
    await vi.advanceTimersByTimeAsync(120_000);
    expect(GetPlayerAppPushNotifications).toHaveBeenCalledTimes(3);
  });
});
