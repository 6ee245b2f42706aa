import { Component, inject } from '@angular/core';
import { map } from 'rxjs';
import { ProductEnum } from '../../../models/product';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { LiveCasinos } from './live-casinos';

@Component({
  selector: 'app-live-dealer',
  imports: [ProductFrame],
  template: `<app-product-frame class="tall" name="Live Dealer" [launch]="launch" />`,
})
export class LiveDealerComponent {
  private readonly casinos = inject(LiveCasinos);

  protected readonly launch = new ProductLaunch(
    ({ config, user }) =>
      this.casinos
        .address(config.LiveDealerUrl, '91187470', user)
        .pipe(map((address) => ({ address }))),
    { product: ProductEnum.LiveDealer },
  );
}
