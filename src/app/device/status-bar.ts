import { Injectable } from '@angular/core';
import { isNative } from './native';

/** The bars of the phone's own system. A browser draws none that a page could change. */
@Injectable({ providedIn: 'root' })
export class StatusBar {
  async styleDefault(): Promise<void> {
    if (!isNative()) return;
    const { SystemBars, SystemBarsStyle } = await import('@capacitor/core');
    await SystemBars.setStyle({ style: SystemBarsStyle.Default });
  }

  async hide(): Promise<void> {
    if (!isNative()) return;
    const { SystemBars, SystemBarType } = await import('@capacitor/core');
    await SystemBars.hide({ bar: SystemBarType.StatusBar });
  }
}
