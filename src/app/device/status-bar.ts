import { DOCUMENT, inject, Injectable } from '@angular/core';
import { isNative } from './native';

/** The bars of the phone's own system. A browser draws none that a page could change. */
@Injectable({ providedIn: 'root' })
export class StatusBar {
  private readonly document = inject(DOCUMENT);

  /** The system's own default goes by the phone's theme, but its signs stand on the brand's ground. */
  async styleDefault(): Promise<void> {
    if (!isNative()) return;
    const { SystemBars, SystemBarsStyle } = await import('@capacitor/core');
    const { colorScheme } = getComputedStyle(this.document.documentElement);
    const style = colorScheme === 'light' ? SystemBarsStyle.Light : SystemBarsStyle.Dark;
    await SystemBars.setStyle({ style });
  }

  async hide(): Promise<void> {
    if (!isNative()) return;
    const { SystemBars, SystemBarType } = await import('@capacitor/core');
    await SystemBars.hide({ bar: SystemBarType.StatusBar });
  }
}
