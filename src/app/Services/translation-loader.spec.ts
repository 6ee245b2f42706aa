import { HttpClient, provideHttpClient } from '@angular/common/http';
import { HttpTestingController, provideHttpClientTesting } from '@angular/common/http/testing';
import { TestBed } from '@angular/core/testing';
import { firstValueFrom } from 'rxjs';
import { HttpLoaderFactory } from './translation-loader';

afterEach(() => vi.useRealTimers());

it('merges the four layers of a language key by key, and does without a missing one', async () => {
  vi.useFakeTimers();
  TestBed.configureTestingModule({ providers: [provideHttpClient(), provideHttpClientTesting()] });
  const texts = firstValueFrom(HttpLoaderFactory(TestBed.inject(HttpClient)).getTranslation('es'));
  const answer = (layer: string, body: object | null, status = 200) =>
    TestBed.inject(HttpTestingController)
      .expectOne(({ url }) => url.startsWith(`./assets/i18n/${layer}es.json?v=2.`))
      .flush(body, { status, statusText: 'told' });

  answer('', { Generics: { Home: 'common', Menu: 'common' }, routes: { cashier: '/common' } });
  answer('cashier_', null, 404);
  answer('vesper/', null, 503);
  vi.advanceTimersByTime(1000);
  answer('vesper/', { Generics: { Home: 'brand' } });
  answer('route_', { routes: { cashier: '/routes' } });
  expect(await texts).toEqual({
    Generics: { Home: 'brand', Menu: 'common' },
    routes: { cashier: '/routes' },
  });
});
