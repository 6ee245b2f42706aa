import { Component, inject } from '@angular/core';
import { map } from 'rxjs';
import { deviceKind } from '../../../device/device-kind';
import { DeviceKind } from '../../../models/casino';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { textIn } from '../product-launch/launch-address';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';

/** On phones it needs a window of its own. */
@Component({
  selector: 'app-casino-vig',
  imports: [ProductFrame],
  template: `<app-product-frame name="VIG" [launch]="launch" />`,
})
export class CasinoVIGComponent {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly launch = new ProductLaunch(
    ({ config, host }) => {
      const request = { SiteId: Number(host.IdSite), ProductId: Number(config.VIGId) };
      const isDesktop = deviceKind() === DeviceKind.Desktop;
      return this.requests.send(this.players.InitProduct, request).pipe(
        // It opens beside an error code, too.
        map((answer) => ({
          address: textIn(answer ?? {}),
          delay: 4500,
          ...(!isDesktop && { opens: 'beside' }),
        })),
      );
    },
    { leadsGuestsOn: true },
  );
}
