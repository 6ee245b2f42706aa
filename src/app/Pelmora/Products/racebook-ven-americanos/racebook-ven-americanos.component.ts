import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { launchByDevice } from '../product-launch/launch-by-device';
import { ProductFrame } from '../product-launch/product-frame';

/** The American horses of the same region. Some brands' servers know the product by themselves. */
@Component({
  selector: 'app-racebook-ven-americanos',
  imports: [ProductFrame, TranslatePipe],
  template: `<app-product-frame [name]="'MainMenu.Horses' | translate" [launch]="launch" />`,
})
export class RacebookVenAmericanosComponent {
  protected readonly launch = launchByDevice(({ config, host }) =>
    config.VenAmericanosId === undefined
      ? undefined
      : { SiteId: Number(host.IdSite), ProductId: config.VenAmericanosId },
  );
}
