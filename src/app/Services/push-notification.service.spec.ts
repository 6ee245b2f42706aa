import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import { NEVER, throwError } from 'rxjs';
import english from '../../../public/assets/i18n/en.json';
import { PushListener, PushNotices } from '../device/push-notices';
import { NoticationService } from './notication.service';
import { PlayerService } from './player.service';
import { PushNotificationService } from './push-notification.service';
import { stored } from './stored';

describe('PushNotificationService', () => {
  const InsertPlayerAppPushNotifications = vi.fn();
  const navigateByUrl = vi.fn();
  const presentAlert = vi.fn();
  let push: PushListener;

  beforeEach(async () => {
    vi.resetAllMocks();
    InsertPlayerAppPushNotifications.mockReturnValue(NEVER);
    TestBed.configureTestingModule({
      providers: [
        { provide: PushNotices, useValue: { register: (face: PushListener) => (push = face) } },
        { provide: PlayerService, useValue: { InsertPlayerAppPushNotifications } },
        { provide: NoticationService, useValue: { presentAlert } },
        { provide: Router, useValue: { navigateByUrl } },
        provideTranslateService({ lang: 'en' }),
      ],
    });
    TestBed.inject(TranslateService).setTranslation('en', english);
    const host = { Name: 'brand', IdSite: '12' };
    stored.ConfigSiteInfo.write({
      DefaultHostName: 'brand',
      WebApiUrl: 'https://api.example/',
      WebConfig: [host],
    });
    await TestBed.inject(PushNotificationService).InitPush();
  });

  afterEach(() => stored.ConfigSiteInfo.remove());

  it('stores a push message as unread and not yet announced', () => {
    const notification = { tag: 'x' };
    push.received({ id: 'p1', title: 'A', subtitle: 'B', body: 'C', notification });
    expect(InsertPlayerAppPushNotifications).toHaveBeenCalledExactlyOnceWith(
      'https://api.example/',
      {
        id: null,
        idNotify: 'p1',
        idSite: 12,
        title: 'A',
        subtitle: 'B',
        body: 'C',
        notification,
        isReaded: false,
        isSended: false,
      },
    );
  });

  it('only logs a message that the server refuses', () => {
    const log = vi.spyOn(console, 'warn').mockReturnValue();
    InsertPlayerAppPushNotifications.mockReturnValue(throwError(() => new Error('refused')));
    push.received({ id: 'p1' });
    expect(log).toHaveBeenCalledWith('Push message: refused');
    log.mockRestore();
  });

  it('opens the entry page for a tapped message', () => {
    push.tapped();
    expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('/home');
  });

  it('tells a failed registration', async () => {
    push.failed({ error: 'no service' });
    const text = 'Error on registration: {"error":"no service"}';
    await vi.waitFor(() => expect(presentAlert).toHaveBeenCalledWith('', text));
  });
});
