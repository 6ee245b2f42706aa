import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { launchByDevice } from '../product-launch/launch-by-device';
import { ProductFrame } from '../product-launch/product-frame';

/** The horses of one region. */
@Component({
  selector: 'app-racebook-venhorses',
  imports: [ProductFrame, TranslatePipe],
  template: `
    <app-product-frame class="tall" [name]="'MainMenu.Horses' | translate" [launch]="launch" />
  `,
})
export class RacebookVenhorsesComponent {
  protected readonly launch = launchByDevice(({ config, host }) => ({
    SiteId: Number(host.IdSite),
    ProductId: Number(config.VenHorsesId),
  }));
}
