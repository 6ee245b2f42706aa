import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';
import { liveWagerAddress } from '../site-addresses';

/** Bets on games under way. The site lets in whom the server vouches for. */
@Component({
  selector: 'app-live-wager',
  imports: [ProductFrame, TranslatePipe],
  template: `<app-product-frame [name]="'MainMenu.LiveWager' | translate" [launch]="launch" />`,
  styles: `
    @media (max-width: 1024px) {
      app-product-frame.provided {
        min-height: 1229px;
      }
    }
  `,
})
export class LiveWagerPage {
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);

  protected readonly launch = new ProductLaunch(
    ({ config, host, user }) =>
      this.requests
        .send(this.players.GetWord, { Word: user.Player })
        .pipe(map((answer) => ({ address: liveWagerAddress(config, host, user, answer ?? '') }))),
    { leadsGuestsOn: true, whenLeft: 'ends' },
  );
}
