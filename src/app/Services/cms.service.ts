import { HttpErrorResponse } from '@angular/common/http';
import { inject, Injectable } from '@angular/core';
import { catchError, Observable, of } from 'rxjs';
import type { SiteCountryLanguage } from '../models/site-config';
import { Api, withQuery } from './api';

@Injectable({ providedIn: 'root' })
export class CmsService {
  private readonly api = inject(Api);

  /** A failed call delivers the failure in place of the list. */
  getLanguagesSite(
    base: string,
    idSite: number,
  ): Observable<readonly SiteCountryLanguage[] | HttpErrorResponse | null | undefined> {
    const address = withQuery(`${base}cms/getSiteCountryLanguageBySiteTag`, { idSite });
    return this.api
      .request<readonly SiteCountryLanguage[]>('GET', address)
      .pipe(catchError((failure: HttpErrorResponse) => of(failure)));
  }
}
