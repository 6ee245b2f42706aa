import { Component } from '@angular/core';
import { launchByDevice } from '../product-launch/launch-by-device';
import { ProductFrame } from '../product-launch/product-frame';

@Component({
  selector: 'app-casino-vig',
  imports: [ProductFrame],
  template: `<app-product-frame name="VIG" [launch]="launch" />`,
})
export class CasinoVIGComponent {
  protected readonly launch = launchByDevice(({ config, host }) => ({
    SiteId: Number(host.IdSite),
    ProductId: Number(config.VIGId),
  }));
}
