import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { map } from 'rxjs';
import type { PlayerDto } from '../../../models/player';
import { report } from '../../../Services/api';
import { NoticationService } from '../../../Services/notication.service';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { ScriptLoaderService } from '../../../Services/script-loader.service';
import type { PageSurroundings } from '../../../Services/surroundings';
import { ProductFrame } from '../product-launch/product-frame';
import { ProductLaunch } from '../product-launch/product-launch';

/** A sportsbook of another house. It tells its height, and has the client show its alerts. */
@Component({
  selector: 'app-bconnections-sports',
  imports: [ProductFrame, TranslatePipe],
  template: `
    <app-product-frame
      frameClass="lobbyBetc"
      [name]="'MainMenu.ZezazuZedar' | translate"
      [launch]="launch"
      [heightIn]="heightIn"
      [tellers]="[launch.address() ?? '']"
    />
  `,
})
export class BconnectionsSportsPage {
  private readonly notices = inject(NoticationService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly scripts = inject(ScriptLoaderService);

  /** The site's demo account plays, where it has one. */
  readonly UseDemoPlayer = input(false);

  protected readonly heightIn = heightIn;
  protected readonly launch = new ProductLaunch(
    ({ config: { BetConnectionSportsUrl: start }, host, user }) =>
      this.requests
        .send(this.players.GetAccessBetConnectionsSports, { SiteId: host.IdSite }, user)
        .pipe(
          // An empty access text opens the site, too.
          map((access) => ({
            address: start && access !== null ? start + access : undefined,
            delay: 0,
            followUp: () => void this.SetScriptsJs(start ?? ''),
          })),
        ),
    { leadsGuestsOn: true, player: (place) => this.playerOf(place), whenLeft: 'ends' },
  );

  private playerOf({ host, user }: PageSurroundings): PlayerDto | null {
    const { DemoPlayer: Player, DemoPlayerPass: Password } = host;
    return this.UseDemoPlayer() && Player && Password ? { Player, Password } : user;
  }

  private async SetScriptsJs(site: string): Promise<void> {
    try {
      await this.scripts.LoadScript(['ZezazuZedar']);
      window.ThrowAlertsZezazuZedar?.(site, (header, message) => {
        // The script listens for the rest of the run, and other products may come from the same site.
        if (this.launch.address()) void this.notices.presentAlert(header, message);
      });
    } catch (failure) {
      report('Script', failure);
    }
  }
}

/** The message is the text of a record. */
function heightIn(message: unknown): unknown {
  if (typeof message !== 'string') return undefined;
  try {
    return (JSON.parse(message) as { resize?: { h?: unknown } } | null)?.resize?.h;
  } catch {
    return undefined;
  }
}
