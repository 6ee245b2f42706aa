import { Component, inject } from '@angular/core';
import { EMPTY, from, map, switchMap } from 'rxjs';
import type { ReponseBanksProvidersDto } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Surroundings } from '../../../Services/surroundings';
import { LoadProgress } from '../../../ui/load-progress';
import { PlayerLoad } from '../../../ui/player-load';
import { DisplayBonusesIpagePage } from '../display-bonuses/display-bonuses-ipage.page';

interface Terms {
  readonly config: ConfigSite;
  readonly banks: ReponseBanksProvidersDto;
}

/** The bonuses as a page, with what a lobby would give it. */
@Component({
  selector: 'app-demo-bonuses',
  imports: [DisplayBonusesIpagePage, LoadProgress],
  template: `
    <app-load-progress class="inset" [load]="load" />
    @if (load.answer(); as terms) {
      <app-display-bonuses-ipage [_configData]="terms.config" [_BanksProviders]="terms.banks" />
    }
  `,
})
export class DemoBonusesComponent {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly surroundings = inject(Surroundings);

  protected readonly load = new PlayerLoad<Terms>(() =>
    from(this.surroundings.read()).pipe(
      switchMap((found) => {
        if (!found) return EMPTY;
        const { config, host } = found;
        const request = { SiteId: Number(host.IdSite), ProductId: 0 };
        const answer = this.requests.send(this.players.GetBanksProvidersBySite, request);
        return answer.pipe(map((banks) => banks && { config, banks }));
      }),
    ),
  );
}
