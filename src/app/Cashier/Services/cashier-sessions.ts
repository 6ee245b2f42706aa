import { inject, Injectable } from '@angular/core';
import { firstValueFrom, map, type Observable, of, skip, switchMap, takeUntil } from 'rxjs';
import { DeviceInfo } from '../../device/device-info';
import type { CustomerInfoServiceDto, ReturnTokenDto } from '../../models/cashier-session';
import type { Reply } from '../../Services/api';
import { BrandConfiguration, hostSettings } from '../../Services/brand-configuration';
import { ConfigService } from '../../Services/config.service';
import { replyInTime } from '../../Services/in-time';
import { PlayerRequests } from '../../Services/player-requests';
import { stored } from '../../Services/stored';
import type { PageSurroundings } from '../../Services/surroundings';
import { CashierDataService, Step } from './cashier-data.service';
import { CashierService } from './cashier.service';

export type Place = Omit<PageSurroundings, 'user'>;

/** How long the cashier waits for a server: to learn where the player is, and for what it can't do without. */
export const patience = { location: 3000, answer: 15_000 };

/** Sessions of the cashier's own, for whoever is logged in. */
@Injectable({ providedIn: 'root' })
export class CashierSessions {
  private readonly cashier = inject(CashierService);
  private readonly config = inject(ConfigService);
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(CashierDataService);
  private readonly device = inject(DeviceInfo);
  private readonly players = inject(PlayerRequests);
  private renewal?: Promise<void>;
  private found: CustomerInfoServiceDto = {};

  /** Where the player was when the session opened; the address alone, where that couldn't be found. */
  get CustomerInfo(): CustomerInfoServiceDto {
    return this.found;
  }

  /** Undefined for a brand that isn't known. */
  async place(): Promise<Place | undefined> {
    const config = await this.configuration.current();
    const host = config && hostSettings(config);
    return host && { config, host };
  }

  /** Publishes the session, if the server opened one: its `Status` says so. */
  open(place: Place): Reply<ReturnTokenDto> {
    const { config, host } = place;
    return this.SetLocation(config.LocationServiceUrl).pipe(
      switchMap((CustomerInfo) => {
        this.found = CustomerInfo;
        const { Player, Password } = this.players.player;
        const DeviceInfo = this.device.read();
        const request = { IdSite: host.IdSite, DeviceInfo, CustomerInfo, Player, Password };
        const answer = this.cashier.CashierLogin(config.CashierApiUrl ?? '', request);
        return replyInTime(answer, patience.answer);
      }),
      map((session) => {
        if (!session?.Status) return session;
        const opened = { ...session, IdSite: Number(host.IdSite) };
        this.data.changeCashierSession(opened);
        return opened;
      }),
    );
  }

  /**
   * Replaces a session that the server takes no more, and leaves the page as it is: a payout may wait
   * there for its code. Requests that were refused together share the new one.
   */
  async renew(refused: ReturnTokenDto | null): Promise<void> {
    if (this.data.CashierSession.value !== refused) return;
    this.renewal ??= this.replace().finally(() => (this.renewal = undefined));
    await this.renewal;
  }

  private async replace(): Promise<void> {
    const place = await this.place();
    if (!place || !this.players.player.Player) return;
    const hasLeft = this.players.players.pipe(skip(1));
    const answer = this.open(place).pipe(takeUntil(hasLeft));
    const session = await firstValueFrom(answer, { defaultValue: undefined });
    // Without an answer the next request may try again.
    if (session && !session.Status) this.data.changeStepMenu(Step.NoSession);
  }

  /** Where the player is; the address alone, where that can't be found in time. */
  private SetLocation(service: string | undefined): Observable<CustomerInfoServiceDto> {
    const found = service ? this.config.GetCurrentLocation(service, '') : of(null);
    return replyInTime(found, patience.location).pipe(
      map((place) => {
        if (!place) return { ip: stored.ClientIp.read() };
        const { ip, hostname, city, region, country, loc, org, postal } = place;
        return { ip, hostname, city, region, country, loc, org, postal };
      }),
    );
  }
}
