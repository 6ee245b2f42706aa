import { inject, Injectable } from '@angular/core';
import type { PreloadingStrategy } from '@angular/router';
import { catchError, defer, from, Observable, of, switchMap } from 'rxjs';
import { SplashScreen } from './device/splash-screen';

/** Fetches the other pages once the first one shows: none of them delays it. */
@Injectable({ providedIn: 'root' })
export class PreloadAfterStart implements PreloadingStrategy {
  private readonly splash = inject(SplashScreen);

  preload(_route: unknown, load: () => Observable<unknown>): Observable<unknown> {
    return defer(() => from(this.splash.hidden)).pipe(
      switchMap(load),
      // A page that can't be had must not end it for all others: it is asked for again later.
      catchError(() => of(undefined)),
    );
  }
}
