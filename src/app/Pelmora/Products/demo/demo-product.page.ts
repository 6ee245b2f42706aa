import { Component, inject } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { ActivatedRoute } from '@angular/router';
import { from } from 'rxjs';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { Surroundings } from '../../../Services/surroundings';
import { GameLaunch } from '../game-launch/game-launch';
import { GameWindow } from '../game-launch/game-window';
import { ProductPage } from '../product-page';

/** Shows a launcher that no screen of the brands has. Those that open nothing themselves find the lobby's game window here. */
@Component({
  selector: 'app-demo-product',
  imports: [GameWindow, ProductPage],
  template: `
    <app-product-page />
    @if (launch) {
      <app-game-window [launch]="launch" />
    }
  `,
})
export class DemoProductPage {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly place = toSignal(from(inject(Surroundings).read()));

  protected readonly launch = inject(ActivatedRoute).snapshot.data['opensNothing']
    ? new GameLaunch(() => {
        const { config, host } = this.place() ?? {};
        const SiteId = Number(host?.IdSite);
        const request = { SiteId, ProductId: 0 };
        const banks = this.requests.send(this.players.GetBanksProvidersBySite, request);
        return config && { config, SiteId, lobby: { banks } };
      })
    : undefined;
}
