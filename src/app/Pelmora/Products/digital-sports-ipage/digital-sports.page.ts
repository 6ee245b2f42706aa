import { Component } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { digitalSportsLaunch, heightIn } from '../casino-digital-sports/digital-sports';
import { ProductFrame } from '../product-launch/product-frame';

/** Bets that the player puts together from what single athletes do. */
@Component({
  selector: 'app-digital-sports',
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
export class DigitalSportsPage {
  protected readonly launch = digitalSportsLaunch(true);
  protected readonly heightIn = heightIn;
}
