import { inject, Injectable } from '@angular/core';
import { map } from 'rxjs';
import { environment } from '../../../../environments/environment';
import type { PlayerDto } from '../../../models/player';
import type { Reply } from '../../../Services/api';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';

/** Makes the addresses of the casinos that let players in by a live token. */
@Injectable({ providedIn: 'root' })
export class LiveCasinos {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  /** Empty without a token. The provider takes it as it comes. */
  address(start: string | undefined, operator: string, { IdPlayer }: PlayerDto): Reply<string> {
    const request = { IdPlayer, IpAddress: environment.LiveTokenPlaceholderIp };
    return this.requests
      .send(this.players.GetLiveToken, request)
      .pipe(
        map((token) =>
          start && token ? `${start}?operatorId=${operator}&token=${token}&clientType=html5` : '',
        ),
      );
  }
}
