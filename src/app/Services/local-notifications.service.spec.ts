import { TestBed } from '@angular/core/testing';
import { Router } from '@angular/router';
import { provideTranslateService, TranslateService } from '@ngx-translate/core';
import english from '../../../public/assets/i18n/en.json';
import { LocalNotices } from '../device/local-notices';
import { LocalNotificationsService } from './local-notifications.service';

describe('LocalNotificationsService', () => {
  const navigateByUrl = vi.fn();
  const raise = vi.fn();
  let tap: () => void;
  let service: LocalNotificationsService;

  beforeEach(() => {
    vi.resetAllMocks();
    const onTap = (listener: () => void): void => void (tap = listener);
    TestBed.configureTestingModule({
      providers: [
        { provide: LocalNotices, useValue: { raise, onTap } },
        { provide: Router, useValue: { navigateByUrl } },
        provideTranslateService({ lang: 'en' }),
      ],
    });
    TestBed.inject(TranslateService).setTranslation('en', english);
    service = TestBed.inject(LocalNotificationsService);
  });

  it('opens the notification centre for a tapped notice', async () => {
    await service.InitPush();
    tap();
    expect(navigateByUrl).toHaveBeenCalledExactlyOnceWith('/backend/notification-center');
  });

  it('raises notices, and bears it when the phone refuses one', async () => {
    raise.mockRejectedValueOnce(new Error('denied'));
    const state = { isReaded: false, isSended: true };
    await service.customNotification({ id: 7, title: 'A', body: 'C', ...state });
    await service.AutomaticNotification('Lions', 'Lions -110', '12/24 18:00');
    const iconColor = '#0000FF';
    expect(raise.mock.calls).toEqual([
      [{ id: 7, title: 'A', body: 'C', iconColor }],
      [{ id: 1, title: 'Next Lions game is coming.', body: '12/24 18:00\nLions -110', iconColor }],
    ]);
  });
});
