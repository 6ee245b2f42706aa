import { Location } from '@angular/common';
import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';

/** What the address of the page says: other sites link to some pages. */
@Injectable({ providedIn: 'root' })
export class PageAddress {
  private readonly location = inject(Location);
  private readonly router = inject(Router);

  /** Empty for nothing. */
  read(name: string): string {
    return this.router.parseUrl(this.location.path()).queryParamMap.get(name) ?? '';
  }

  /** Where the link wants its player led afterwards. Anybody can write one: only a path of the client counts. */
  get returnPath(): string {
    const path = this.read('returnUrl');
    return isOwnPath(path) ? path : '';
  }
}

export function isOwnPath(path: string): boolean {
  return /^\/(?![/\\])/.test(path);
}
