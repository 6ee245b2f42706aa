import { inject, Injectable } from '@angular/core';
import { firstValueFrom } from 'rxjs';
import { environment } from '../../environments/environment';
import type { AuthenticationDto } from '../models/login';
import type { PlayerDto } from '../models/player';
import type { ConfigSite, WebConfigDto } from '../models/site-config';
import { AnalyticsService } from '../Services/analytics.service';
import { AuthService } from '../Services/auth.service';
import { BrandConfiguration, hostSettings } from '../Services/brand-configuration';
import { ConfigService } from '../Services/config.service';
import { DataService, notLocated } from '../Services/DataService';
import { inTime } from '../Services/in-time';
import { PlayerService } from '../Services/player.service';
import { Session } from '../Services/session';
import { stored } from '../Services/stored';

/** "unknown" is a server that didn't answer, or not with an answer to the question. */
export type LoginOutcome = 'accepted' | 'refused' | 'unknown';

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
  private readonly players = inject(PlayerService);
  private readonly session = inject(Session);

  async attempt(AccountName: string, Password: string): Promise<LoginOutcome> {
    const config = await inTime(this.configuration.Load(), patience);
    const host = config && hostSettings(config);
    if (!config || !host) return 'unknown';

    const credentials = { AccountName, Password };
    const login = { IdSite: host.IdSite, IpAddress: environment.LoginPlaceholderIpAddress };
    const reply = this.auth.Login(config.WebApiUrl ?? '', login, credentials);
    const player = (await inTime(firstValueFrom(reply), patience)) ?? {};

    const isAccepted = (player.IdPlayer ?? 0) > 0;
    this.log(config, host, player, isAccepted ? player.Player : AccountName, !isAccepted);
    const isRefused = player.ApiStatusResult === 401 || player.IdPlayer !== undefined;
    if (!isAccepted) return isRefused ? 'refused' : 'unknown';
    this.announce(config, player, credentials);
    await this.welcome(player, Password);
    return 'accepted';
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
      .subscribe({ error: ignore });
  }

  private announce(config: ConfigSite, player: PlayerDto, credentials: AuthenticationDto): void {
    this.analytics.logEvent(player.Player ?? '', 'login_appEvent');
    const location = this.data.locationSession.value;
    if (location.ip === notLocated) return;
    this.players
      .InsertPlayerAppIps(config.WebApiUrl ?? '', location, credentials)
      .subscribe({ error: ignore });
  }

  private async welcome(player: PlayerDto, Password: string): Promise<void> {
    this.data.changeLanguage(player.IdLanguage === 0 ? 'en' : 'es');
    const RememberMe = stored.UserInfo.read()?.RememberMe ?? false;
    await this.session.begin({ ...player, Password, RememberMe });
    this.data.ChangeHomeLottoLobbyProducts(true);
  }
}

/** The servers' records of a login never hold it up. */
const ignore = (): void => undefined;
