import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { launchByDevice } from '../product-launch/launch-by-device';
import { ProductFrame } from '../product-launch/product-frame';

/** The horses of one region. */
@Component({
  selector: 'app-racebook-venhorses',
  imports: [ProductFrame, TranslatePipe],
  template: `<app-product-frame [name]="'MainMenu.Horses' | translate" [launch]="launch" />`,
  styles: `
    @media (max-width: 1024px) {
      app-product-frame.provided {
        min-height: 1000px;
      }
    }
  `,
})
export class RacebookVenhorsesComponent {
  protected readonly launch = launchByDevice(({ config, host }) => ({
    SiteId: Number(host.IdSite),
    ProductId: Number(config.VenHorsesId),
  }));
}
