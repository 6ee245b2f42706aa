import { Component, inject } from '@angular/core';
import { map } from 'rxjs';
import { ProductEnum } from '../../../models/product';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';

@Component({
  selector: 'app-casino-tom-horn',
  imports: [ProductFrame],
  template: `<app-product-frame class="tall" name="Tom Horn" [launch]="launch" />`,
})
export class CasinoTomHornComponent {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly launch = new ProductLaunch(
    () =>
      this.requests
        .ask(this.players.GetAccessCasinoTomHorn)
        .pipe(map((access) => ({ address: access?.Url }))),
    { product: ProductEnum.TomHorn },
  );
}
