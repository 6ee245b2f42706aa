import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import {
  defaultIfEmpty,
  defer,
  from,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  Subject,
  switchMap,
  takeUntil,
  tap,
  timer,
} from 'rxjs';
import { environment } from '../../environments/environment';
import { DeviceInfo } from '../device/device-info';
import type { CustomerInfoServiceDto, ReturnTokenDto } from '../models/cashier-session';
import type { Reply } from '../Services/api';
import { BrandConfiguration, hostSettings } from '../Services/brand-configuration';
import { ConfigService } from '../Services/config.service';
import { PlayerRequests } from '../Services/player-requests';
import { stored } from '../Services/stored';
import type { PageSurroundings } from '../Services/surroundings';
import { whileShown } from '../ui/while-shown';
import { fullCashierLink } from './full-cashier';
import { paymentIn } from './payment-return';
import { CashierDataService, Step } from './Services/cashier-data.service';
import { CashierService } from './Services/cashier.service';

type Place = Omit<PageSurroundings, 'user'>;

/** How long the cashier waits for a server: to learn where the player is, and for what it can't do without. */
const patience = { location: 3000, answer: 15_000 };

/**
 * Opens a session of the cashier's own for whoever is logged in, and learns what they may use: each time
 * the page comes into sight, for each player who logs in, and again on request. The newest start ends the
 * one before it. Made where a page injects.
 */
export class Opening {
  private readonly cashier = inject(CashierService);
  private readonly config = inject(ConfigService);
  private readonly configuration = inject(BrandConfiguration);
  private readonly data = inject(CashierDataService);
  private readonly device = inject(DeviceInfo);
  private readonly players = inject(PlayerRequests);
  private readonly router = inject(Router);
  private readonly tries = new Subject<void>();

  private readonly user = toSignal(this.players.players, { requireSync: true });
  /** Nobody is logged in, or the platform knows them no more: another try helps nobody. */
  readonly needsLogin = computed(() => !this.user() || this.players.isShutOut());
  /** Of the full cashier web site; empty while it isn't known. */
  readonly _cashierLink = signal('');

  constructor() {
    whileShown((visit) => {
      const steps = merge(this.players.players, this.tries).pipe(switchMap(() => this.Init()));
      visit.add(
        steps.subscribe((step) => {
          this.data.changeViewTab(step !== Step.PaymentResult);
          this.data.changeStepMenu(step);
        }),
      );
    });
  }

  repeat(): void {
    this.tries.next();
  }

  /** Ends in the step that the page begins with. */
  private Init(): Observable<Step> {
    this.data.changeStepMenu(Step.Opening);
    this.data.changeMenuDetails(null);
    this._cashierLink.set('');
    return from(this.configuration.current()).pipe(
      switchMap((config) => {
        const host = config && hostSettings(config);
        if (!host || !this.players.player.Player) return of(Step.NoSession);
        const place = { config, host };
        return this.CashierLogin(place).pipe(
          switchMap((session) => {
            if (!session?.Status) return of(Step.NoSession);
            const opened = { ...session, IdSite: Number(host.IdSite) };
            this.data.changeCashierSession(opened);
            return merge(
              this.GetComponents(place, opened),
              this.SetAccessFullCashier(place, opened),
            );
          }),
        );
      }),
    );
  }

  private CashierLogin({ config, host }: Place): Reply<ReturnTokenDto> {
    return this.SetLocation(config.LocationServiceUrl).pipe(
      switchMap((CustomerInfo) => {
        const { Player, Password } = this.players.player;
        const DeviceInfo = this.device.read();
        const request = { IdSite: host.IdSite, DeviceInfo, CustomerInfo, Player, Password };
        const answer = this.cashier.CashierLogin(config.CashierApiUrl ?? '', request);
        return inTime(answer, patience.answer);
      }),
    );
  }

  /** Where the player is; the address alone, where that can't be found in time. */
  private SetLocation(service: string | undefined): Observable<CustomerInfoServiceDto> {
    const found = service ? this.config.GetCurrentLocation(service, '') : of(null);
    return inTime(found, patience.location).pipe(
      map((place) => {
        if (!place) return { ip: stored.ClientIp.read() };
        const { ip, hostname, city, region, country, loc, org, postal } = place;
        return { ip, hostname, city, region, country, loc, org, postal };
      }),
    );
  }

  /** Whoever comes back from paying reads what became of it, also without any method. */
  private GetComponents({ config }: Place, session: ReturnTokenDto): Observable<Step> {
    const answer = this.cashier.GetComponentsByPlayer(config.CashierApiUrl ?? '', session);
    return inTime(answer, patience.answer).pipe(
      map((methods) => {
        this.data.changeMenuDetails(methods ?? null);
        if (paymentIn(this.router)) return Step.PaymentResult;
        return methods?.length ? Step.Deposits : Step.NoMethods;
      }),
    );
  }

  private SetAccessFullCashier(place: Place, { Token }: ReturnTokenDto): Observable<never> {
    const { player } = this.players;
    const IdSite = Number(place.host.IdSite);
    const Ip = stored.ClientIp.read() ?? environment.FraudPlaceholderIp;
    const credentials = { IdSite, Player: player.Player, Token };
    const base = place.config.CashierApiUrl ?? '';
    return this.cashier.SetAccessFullCashier(base, { IdSite, Ip }, credentials).pipe(
      tap((access) => this._cashierLink.set(fullCashierLink(place, player, access))),
      ignoreElements(),
    );
  }
}

function inTime<T>(answer: Reply<T>, milliseconds: number): Reply<T> {
  return defer(() => answer).pipe(takeUntil(timer(milliseconds)), defaultIfEmpty(undefined));
}
