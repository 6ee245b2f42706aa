import { inject, Injectable } from '@angular/core';
import { Router } from '@angular/router';
import type { PlayerDto } from '../models/player';
import type { ConfigSite, WebConfigDto } from '../models/site-config';
import { BrandConfiguration, hostSettings } from './brand-configuration';
import { DataService } from './DataService';

export interface PageSurroundings {
  readonly config: ConfigSite;
  readonly host: WebConfigDto;
  /** Null for a guest. */
  readonly user: PlayerDto | null;
}

/** What a page reads when it opens. */
@Injectable({ providedIn: 'root' })
export class Surroundings {
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(DataService);
  private readonly router = inject(Router);

  /** Undefined when there is no configuration at all: the player is then on the way to the login. */
  async read(): Promise<PageSurroundings | undefined> {
    const config = await this.configuration.current();
    const host = config && hostSettings(config);
    if (!config || !host) {
      await this.router.navigateByUrl('/home');
      return undefined;
    }
    return { config, host, user: this.data.UserSession.value };
  }
}
