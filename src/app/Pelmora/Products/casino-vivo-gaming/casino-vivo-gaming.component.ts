import { Component, inject } from '@angular/core';
import { map } from 'rxjs';
import { ProductEnum } from '../../../models/product';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';

@Component({
  selector: 'app-casino-vivo-gaming',
  imports: [ProductFrame],
  template: `<app-product-frame class="tall" name="Vivo Gaming" [launch]="launch" />`,
})
export class CasinoVivoGamingComponent {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly launch = new ProductLaunch(
    () =>
      this.requests
        .ask(this.players.GetAccessCasinoVivoGaming)
        .pipe(map((access) => ({ address: access?.Url }))),
    { product: ProductEnum.VivoGaming },
  );
}
