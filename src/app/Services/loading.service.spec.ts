import { TestBed } from '@angular/core/testing';
import { provideIonicAngular } from '@ionic/angular/provide';
import { provideTranslateService } from '@ngx-translate/core';
import { LoadingService } from './loading.service';

describe('LoadingService', () => {
  let service: LoadingService;

  beforeEach(() => {
    TestBed.configureTestingModule({
      providers: [provideIonicAngular({ mode: 'ios', animated: false }), provideTranslateService()],
    });
    service = TestBed.inject(LoadingService);
  });

  afterEach(() => document.body.replaceChildren());

  /** The durations tell the overlays apart. */
  const open = (): number[] =>
    Array.from(document.querySelectorAll('ion-loading'), ({ duration }) => duration);

  it('closes an overlay that was dismissed before it appeared', async () => {
    await Promise.all([service.alwaysPresent(), service.dismiss()]);
    expect(open()).toEqual([]);
    expect(service.isLoading).toBe(false);
  });

  it('keeps only the overlay that was asked for after the dismissal', async () => {
    await Promise.all([service.alwaysPresent(), service.dismiss(), service.present(true)]);
    expect(open()).toEqual([10_000]);
    expect(service.isLoading).toBe(true);
    await service.dismiss();
    expect(open()).toEqual([]);
  });

  it('closes the last of several, one for each dismissal', async () => {
    await service.alwaysPresent();
    await service.present();
    await service.present(true);
    await service.dismiss();
    expect(open()).toEqual([1_000_000, 5_000]);
    await Promise.all([service.dismiss(), service.dismiss()]);
    expect(open()).toEqual([]);
    await service.dismiss();
  });

  it('passes over an overlay whose time ran out', async () => {
    await service.alwaysPresent();
    await service.present();
    await Array.from(document.querySelectorAll('ion-loading')).at(-1)?.dismiss();
    await service.dismiss();
    expect(open()).toEqual([]);
  });
});
