import { TestBed } from '@angular/core/testing';
import { of } from 'rxjs';
import { AppVersion } from '../device/app-version';
import { AppUpdates } from './app-updates';
import { BrandConfiguration } from './brand-configuration';
import { ConfigService } from './config.service';
import { DataService } from './DataService';

describe('AppUpdates', () => {
  it.each([
    ['an older app', 19, '{"version":20}', true],
    ['the newest app', 20, '{"version":20}', false],
    ['no answer', 19, undefined, 'kept'],
    ['an answer that makes no sense', 19, 'soon', 'kept'],
    ['a browser', undefined, '{"version":20}', 'kept'],
  ])('marks %s', async (_name, installed, answer, mark) => {
    vi.spyOn(console, 'warn').mockReturnValue();
    const current = () => Promise.resolve({ WebApiUrl: '/api/', DefaultHostName: 'vesper' });
    TestBed.configureTestingModule({
      providers: [
        { provide: AppVersion, useValue: { versionCode: () => Promise.resolve(installed) } },
        { provide: BrandConfiguration, useValue: { current } },
        { provide: ConfigService, useValue: { CheckAppUpdates: () => of(answer) } },
      ],
    });
    const data = TestBed.inject(DataService);
    for (const before of [true, false]) {
      data.changeUpdateStatus(before);
      await TestBed.inject(AppUpdates).Checkupdates();
      expect(data.ValidateUpdate.value).toBe(mark === 'kept' ? before : mark);
    }
  });
});
