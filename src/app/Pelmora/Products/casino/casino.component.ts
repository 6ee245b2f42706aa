import { Component } from '@angular/core';
import { of } from 'rxjs';
import { ProductEnum } from '../../../models/product';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { platinumAddress } from '../site-addresses';

/** The Platinum casino. It has to load twice before it works. */
@Component({
  selector: 'app-casino-platinium',
  imports: [ProductFrame],
  template: `
    <app-product-frame name="Platinum" frameClass="product-lobby-iframe" [launch]="launch" />
  `,
  styles: `
    /* A little more than the lobby gives every house */
    app-product-frame {
      --least: 650px;
    }
  `,
})
export class CasinoComponent {
  protected readonly launch = new ProductLaunch(
    ({ config, user }) => of({ address: platinumAddress(config, user), loadsTwice: true }),
    { product: ProductEnum.Platinum },
  );
}
