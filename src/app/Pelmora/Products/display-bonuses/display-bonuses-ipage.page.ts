import { Component, input, ViewEncapsulation } from '@angular/core';
import type { ReponseBanksProvidersDto } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';
import { DisplayBonusesComponent } from './display-bonuses.component';

/** The bonus list as a page. */
@Component({
  selector: 'app-display-bonuses-ipage',
  imports: [DisplayBonusesComponent],
  template: `<app-display-bonuses
    [_configData]="_configData()"
    [_BanksProviders]="_BanksProviders()"
  />`,
  styleUrl: '../../../../styles/casino.css',
  encapsulation: ViewEncapsulation.None,
})
export class DisplayBonusesIpagePage {
  readonly _configData = input.required<ConfigSite>();
  readonly _BanksProviders = input.required<ReponseBanksProvidersDto>();
}
