/*
 * Gets the start address of a live casino and shows it in one of two ways. On a desktop the
 * address goes back to the launch and the product frame displays it. On other devices the launch
 * hears only that the casino is placed, and its follow-up sends the address out through
 * `GameService`; a button that repeats the launch then replaces the frame.
 */
import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import { deviceKind } from '../../../device/device-kind';
import { DeviceKind } from '../../../models/casino';
import { ProductEnum } from '../../../models/product';
import { GameService } from '../../../Services/game.service';
import { LiveCasinos } from '../live-dealer/live-casinos';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';

/** On phones the page around it shows the casino over the whole window. */
@Component({
  selector: 'app-evolution-gaming',
  imports: [ProductFrame, TranslatePipe],
  template: `
    @if (isDesktop || launch.step() !== 'shown') {
      <app-product-frame name="Evolution Gaming" [launch]="launch" />
    } @else {
      <div class="form inset">
        <button class="button" type="button" (click)="launch.repeat()">
          {{ 'Casino.OpenAgain' | translate }}
        </button>
      </div>
    }
  `,
})
export class EvolutionGamingComponent {
  private readonly casinos = inject(LiveCasinos);
  private readonly games = inject(GameService);

  protected readonly isDesktop = deviceKind() === DeviceKind.Desktop;

  protected readonly launch = new ProductLaunch(
    ({ config, user }) =>
      this.casinos.address(config.EvolutionGamingUrl, '45322475', user).pipe(
        map((start) => {
          // An empty start stays empty: joined regardless, it would become a text that passes for
          // an address. The addition begins with `&`, so the start must already carry a query.
          const address = start && `${start}&openTable=1000000`;
          if (!address || this.isDesktop) return { address };
          return { isPlaced: true, delay: 0, followUp: () => this.games.EmitOpenUrl(address) };
        }),
      ),
    { product: ProductEnum.EvolutionGaming },
  );
}
