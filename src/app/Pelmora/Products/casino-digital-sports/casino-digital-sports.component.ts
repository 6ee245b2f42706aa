import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { ProductFrame } from '../product-launch/product-frame';
import { digitalSportsLaunch, heightIn } from './digital-sports';

@Component({
  selector: 'app-casino-digital-sports',
  imports: [ProductFrame, TranslatePipe],
  template: `
    <app-product-frame
      frameId="IframeDigitalSports"
      [name]="'Generics.DigitalSports' | translate"
      [launch]="launch"
      [heightIn]="heightIn"
      [scrolls]="false"
    />
  `,
})
export class CasinoDigitalSportsComponent {
  protected readonly launch = digitalSportsLaunch(false);
  protected readonly heightIn = heightIn;
}
