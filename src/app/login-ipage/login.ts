import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../environments/environment';
import type { PlayerDto } from '../models/player';
import type { ConfigSite, WebConfigDto } from '../models/site-config';
import { AnalyticsService } from '../Services/analytics.service';
import { AuthService, type LoginOutcome, outcomeOf } from '../Services/auth.service';
import { BrandConfiguration, hostSettings } from '../Services/brand-configuration';
import { ConfigService } from '../Services/config.service';
import { DataService } from '../Services/DataService';
import { inTime } from '../Services/in-time';
import { Session } from '../Services/session';

/** How long a server may think about it. */
const patience = 30_000;

/** One attempt to log in with account name and password, and what the servers hear of it. */
@Injectable({ providedIn: 'root' })
export class Login {
  private readonly analytics = inject(AnalyticsService);
  private readonly auth = inject(AuthService);
  private readonly configuration = inject(BrandConfiguration);
  private readonly config = inject(ConfigService);
  private readonly data = inject(DataService);
  private readonly session = inject(Session);

  async attempt(AccountName: string, Password: string): Promise<LoginOutcome> {
    const config = await inTime(this.configuration.Load(), patience);
    const host = config && hostSettings(config);
    if (!config || !host) return 'unknown';

    const login = { IdSite: host.IdSite, IpAddress: environment.LoginPlaceholderIpAddress };
    const reply = this.auth.Login(config.WebApiUrl ?? '', login, { AccountName, Password });
    const player = (await inTime(firstValueFrom(reply), patience)) ?? {};

    const outcome = outcomeOf(player);
    const isAccepted = outcome === 'accepted';
    this.log(config, host, player, isAccepted ? player.Player : AccountName, !isAccepted);
    if (!isAccepted) return outcome;
    this.analytics.logEvent(player.Player ?? '', 'login_appEvent');
    await this.session.begin({ ...player, Password });
    this.data.ChangeHomeLottoLobbyProducts(true);
    return outcome;
  }

  private log(
    config: ConfigSite,
    host: WebConfigDto,
    { IdPlayer: idPlayer }: PlayerDto,
    player: string | undefined,
    loginFail: boolean,
  ): void {
    this.config
      .InsertPlayerLog(config.WebApiUrl ?? '', {
        idPlayer,
        host: config.DefaultHostName,
        player,
        idSite: Number(host.IdSite),
        loginFail,
        wrongPass: null,
        date: new Date().toISOString(),
      })
      // The server's records never hold up a login.
      .subscribe({ error: () => undefined });
  }
}
