import { Component } from '@angular/core';
import { deviceKind } from '../../../device/device-kind';
import { ProviderGrid } from '../provider-grid';

/** The one studio that is told which device asks. */
@Component({
  selector: 'app-casino-xpress-gaming',
  imports: [ProviderGrid],
  template: `
    <app-provider-grid siteProduct="XpressGamingId" [productId]="40" [DeviceId]="DeviceId" />
  `,
})
export class CasinoXpressGamingComponent {
  protected readonly DeviceId = deviceKind();
}
