import { inject } from '@angular/core';
import { map } from 'rxjs';
import { deviceKind } from '../../../device/device-kind';
import { DeviceKind } from '../../../models/casino';
import type { InitProductRequest } from '../../../models/product-launch';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { textIn } from './launch-address';
import { type LaunchPlace, ProductLaunch } from './product-launch';

/**
 * Opens a product that phones need a window of its own for; computers show it in the frame. Without a
 * request the server knows by itself what to open. Made where a component injects.
 */
export function launchByDevice(
  request: (place: LaunchPlace) => InitProductRequest | undefined,
): ProductLaunch {
  const players = inject(PlayerService);
  const requests = inject(PlayerRequests);
  const isDesktop = deviceKind() === DeviceKind.Desktop;
  return new ProductLaunch(
    (place) =>
      requests.send(players.InitProduct, request(place)).pipe(
        // It opens beside an error code, too.
        map((answer) => ({
          address: textIn(answer ?? {}),
          delay: 4500,
          ...(!isDesktop && { opens: 'beside' }),
        })),
      ),
    { leadsGuestsOn: true },
  );
}
