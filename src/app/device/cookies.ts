import { DOCUMENT, inject, Injectable } from '@angular/core';

/** The cookies that the brand's web site sets for the client. */
@Injectable({ providedIn: 'root' })
export class Cookies {
  private readonly document = inject(DOCUMENT);

  read(name: string): string | undefined {
    const start = `${name}=`;
    const cookie = this.document.cookie.split('; ').find((entry) => entry.startsWith(start));
    return cookie === undefined ? undefined : decode(cookie.slice(start.length));
  }
}

/** Most sites escape what they write; some write it as it is. */
function decode(value: string): string {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}
