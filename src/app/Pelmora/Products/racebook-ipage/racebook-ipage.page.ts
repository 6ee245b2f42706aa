import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { of } from 'rxjs';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { racebookAddress } from '../site-addresses';

@Component({
  selector: 'app-racebook-ipage',
  imports: [ProductFrame, TranslatePipe],
  template: `<app-product-frame [name]="'MainMenu.Horses' | translate" [launch]="launch" />`,
  styles: `
    app-product-frame.provided {
      min-height: 2000px;
    }
  `,
})
export class RacebookIpagePage {
  protected readonly launch = new ProductLaunch(
    ({ config, user }) => of({ address: racebookAddress(config, user) }),
    { leadsGuestsOn: true, whenLeft: 'renews' },
  );
}
