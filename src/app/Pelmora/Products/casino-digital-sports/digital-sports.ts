import { Component, inject, input } from '@angular/core';
import { TranslatePipe, TranslateService } from '@ngx-translate/core';
import { of } from 'rxjs';
import { lengthOf } from '../../../ui/outside-page';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { digitalSportsAddress } from '../site-addresses';

/** The site of digital sports, on both of its pages. */
@Component({
  selector: 'app-digital-sports-site',
  imports: [ProductFrame, TranslatePipe],
  template: `
    <app-product-frame
      frameId="IframeDigitalSports"
      [name]="'Generics.DigitalSports' | translate"
      [launch]="launch()"
      [heightIn]="heightIn"
      [scrolls]="false"
    />
  `,
  styles: ':host { display: contents; }',
})
export class DigitalSportsSite {
  readonly launch = input.required<ProductLaunch>();

  protected readonly heightIn = heightIn;
}

/**
 * The page that the menu leads to names the player's currency, and begins anew at each visit. Made where a
 * page injects.
 */
export function digitalSportsLaunch(isInMenu: boolean): ProductLaunch {
  const translate = inject(TranslateService);
  return new ProductLaunch(
    ({ config, host, user }) => {
      const language = translate.getCurrentLang() ?? 'en';
      const currency = isInMenu ? (user.Currency ?? '') : undefined;
      return of({ address: digitalSportsAddress(config, host, user, language, currency) });
    },
    { leadsGuestsOn: true, whenLeft: isInMenu ? 'renews' : 'goes on' },
  );
}

/** The site sends a list, whose fourth entry is its height. It tells a little less than it needs. */
function heightIn(message: unknown): number | undefined {
  const told = Array.isArray(message) ? lengthOf(message[3]) : undefined;
  return told && told + 60;
}
