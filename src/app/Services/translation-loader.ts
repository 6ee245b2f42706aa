import { HttpClient, type HttpErrorResponse } from '@angular/common/http';
import { TranslateLoader, TranslationObject } from '@ngx-translate/core';
import { catchError, forkJoin, map, Observable, of, retry, throwError, timer } from 'rxjs';
import { environment } from '../../environments/environment';

/** The texts of a language: common, cashier, brand and routes; a later layer wins key by key. */
export function HttpLoaderFactory(http: HttpClient): TranslateLoader {
  const run = Math.floor(Math.random() * 500);
  const layers = ['', 'cashier_', `${environment.DefaultHostName}/`, 'route_'];

  return {
    getTranslation: (language: string): Observable<TranslationObject> =>
      forkJoin(
        layers.map((layer) =>
          http.get<TranslationObject>(`./assets/i18n/${layer}${language}.json?v=2.${run}`).pipe(
            retry({ count: 3, delay: laterIfLost }),
            catchError(() => of({})),
          ),
        ),
      ).pipe(map((texts) => texts.reduce(merge, {}))),
  };
}

/** A brand may lack a layer. One that got lost is asked for again: else its keys stand on every page. */
function laterIfLost(failure: HttpErrorResponse): Observable<unknown> {
  const isLost = !failure.status || failure.status >= 500;
  return isLost ? timer(1000) : throwError(() => failure);
}

function merge(below: TranslationObject, above: TranslationObject): TranslationObject {
  const merged = { ...below };
  for (const [key, value] of Object.entries(above)) {
    const old = merged[key];
    merged[key] = isNamespace(old) && isNamespace(value) ? merge(old, value) : value;
  }
  return merged;
}

function isNamespace(value: unknown): value is TranslationObject {
  return typeof value === 'object' && value !== null && !Array.isArray(value);
}
