import { Injectable } from '@angular/core';
import { isNative } from './native';

@Injectable({ providedIn: 'root' })
export class AppVersion {
  /** The code that grows with every release. A browser always has the newest client: undefined. */
  async versionCode(): Promise<number | undefined> {
    if (!isNative()) return undefined;
    const { App } = await import('@capacitor/app');
    const { build } = await App.getInfo();
    return Number(build);
  }
}
