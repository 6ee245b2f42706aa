import { inject, Injectable } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import { Landing } from '../../../Services/landing';
import { hasCasinoLobby, isCasinoLobby } from '../../../Services/player-products';
import { isOwnPath, PageAddress } from '../page-address';
import { SiteDoor } from '../site-door';

/** Who is let into the lobby, and where everybody else is led. */
@Injectable()
export class LobbyDoor extends SiteDoor {
  private readonly landing = inject(Landing);
  private readonly navigation = inject(NavController);
  private readonly page = inject(PageAddress);

  constructor() {
    super({ admits: hasCasinoLobby, turnAway: () => void this.leave() });
  }

  /** Players of our own go on where the site wants them; nobody else has a page here. */
  private async leave(): Promise<void> {
    const paths = this.returnPaths();
    if (this.outsideSite() || !paths.length) {
      const isKnown = this.outsideSite() || this.place()?.user;
      return this.state.set(isKnown ? 'denied' : 'guest');
    }
    this.state.set('waiting');
    for (const path of paths) {
      // The way back must not lead here: the lobby would send the player on again.
      const options = { replaceUrl: true };
      if (await this.navigation.navigateRoot(path, options).catch(() => false)) return;
    }
  }

  private returnPaths(): readonly string[] {
    const own = this.landing.pathOf(this.place()?.host.BackEndLandingPage || 'routes.betslip');
    // The lobby itself is no way out.
    return [this.page.returnPath, own].filter((path) => isOwnPath(path) && !isCasinoLobby(path));
  }
}
