import { DOCUMENT, inject } from '@angular/core';
import { CashierScriptLoaderService } from '../../Services/cashier-script-loader.service';

/**
 * What the fraud screening calls this device. Its script leaves the name in the page a moment after it has
 * loaded, so it is loaded when a form opens and read when the request leaves. Made where a page injects.
 */
export class DeviceId {
  private readonly document = inject(DOCUMENT);
  private readonly scripts = inject(CashierScriptLoaderService);

  SetCSid(): void {
    if (!this.read()) void this.scripts.LoadScript('GProCSid');
  }

  /** Undefined where it isn't known: nobody waits for it. */
  read(): string | undefined {
    const field = this.document.querySelector<HTMLInputElement>('input[name="csid"]');
    return field?.value || undefined;
  }
}
