import { Component, type ElementRef, inject, type OnInit, viewChild } from '@angular/core';
import { environment } from '../../../../environments/environment';
import { report } from '../../../Services/api';
import { OutsidePage } from '../../../ui/outside-page';
import { CashierScriptLoaderService } from '../../Services/cashier-script-loader.service';

declare global {
  interface Window {
    /** The 3-D Secure library of the gateway's card payments. */
    readonly Cardinal?: { setup(event: 'init', settings: { readonly jwt: string }): void };
  }
}

/**
 * The services that guard the gateway's card payments, out of sight. They know the device again and watch
 * the payment. Nobody waits for them, and a deposit goes on without them.
 */
@Component({
  selector: 'app-card-guard',
  imports: [OutsidePage],
  template: `
    <input #token id="JWTContainer" type="hidden" [value]="settings.token" />
    <app-outside-page name="PayCips" [address]="address" />
  `,
  host: { hidden: '' },
})
export class CardGuard implements OnInit {
  private readonly scripts = inject(CashierScriptLoaderService);
  private readonly token = viewChild.required<ElementRef<HTMLInputElement>>('token');
  protected readonly settings = environment.PayCips;
  protected readonly address = addressOf(environment.PayCips);

  ngOnInit(): void {
    void this.SetScripts();
  }

  private async SetScripts(): Promise<void> {
    await this.scripts.GetScript('PayCipsLibrary');
    try {
      window.Cardinal?.setup('init', { jwt: this.token().nativeElement.value });
    } catch (failure) {
      report('PayCipsLibrary', failure);
    }
  }
}

function addressOf({ fingerprint, organisation, access }: typeof environment.PayCips): string {
  if (!fingerprint) return '';
  const query = new URLSearchParams({ org_id: organisation, session_id: access });
  return new URL(`${fingerprint}/fp/tags?${query}`, location.href).href;
}
