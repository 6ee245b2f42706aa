import { computed, inject, signal } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { Router } from '@angular/router';
import {
  filter,
  from,
  ignoreElements,
  map,
  merge,
  type Observable,
  of,
  Subject,
  switchMap,
  tap,
} from 'rxjs';
import { environment } from '../../environments/environment';
import { Network } from '../device/network';
import type { ReturnTokenDto } from '../models/cashier-session';
import { Balances } from '../Services/balances';
import { replyInTime } from '../Services/in-time';
import { PlayerRequests } from '../Services/player-requests';
import { stored } from '../Services/stored';
import { whileShown } from '../ui/while-shown';
import { fullCashierLink } from './full-cashier';
import { hasTurnedBack, paymentIn } from './payment-return';
import { CashierDataService, Step } from './Services/cashier-data.service';
import { CashierMiscService } from './Services/cashier-misc.service';
import { CashierSessions, patience, type Place } from './Services/cashier-sessions';
import { CashierService } from './Services/cashier.service';

/**
 * Opens a session of the cashier's own for whoever is logged in, and learns what they may use: each time
 * the page comes into sight, for each player who logs in, when the connection that it failed for is back,
 * and again on request. The newest start ends the one before it. Made where a page injects.
 */
export class Opening {
  private readonly balances = inject(Balances);
  private readonly cashier = inject(CashierService);
  private readonly data = inject(CashierDataService);
  private readonly misc = inject(CashierMiscService);
  private readonly players = inject(PlayerRequests);
  private readonly router = inject(Router);
  private readonly sessions = inject(CashierSessions);
  private readonly tries = new Subject<void>();

  private readonly user = toSignal(this.players.players, { requireSync: true });
  /** Nobody is logged in, or the platform knows them no more: another try helps nobody. */
  readonly needsLogin = computed(() => !this.user() || this.players.isShutOut());
  /** Of the full cashier web site; empty while it isn't known. */
  readonly _cashierLink = signal('');

  /** `isAddressed` where the address names a page of its own, which needs a session alone. */
  constructor(isAddressed: boolean) {
    const returns = inject(Network).returns.pipe(filter(() => this.data.StepMenu.value <= 0));
    whileShown((visit) => {
      const steps = merge(this.players.players, this.tries, returns).pipe(
        switchMap(() => this.Init()),
      );
      visit.add(
        steps.subscribe((found) => {
          // Whoever comes back from paying reads what became of it, also in a phone's browser, where they
          // never logged in: the app has sent them there.
          const hasPage = isAddressed && found !== Step.NoSession;
          const step = paymentIn(this.router) ? Step.PaymentResult : hasPage ? Step.Page : found;
          this.data.changeViewTab(step === found);
          this.data.changeStepMenu(step);
          if (step === found && hasTurnedBack()) {
            void this.misc.CustomAlert('Cashier.PaymentInfo', '', 'Cashier.PageLeft');
          }
        }),
      );
    });
  }

  repeat(): void {
    this.tries.next();
  }

  /** Ends in the step that the page begins with. */
  private Init(): Observable<Step> {
    // Money may have come by a payment page in another window. It also tells who has to log in again.
    this.balances.refresh();
    this.data.changeStepMenu(Step.Opening);
    this.data.changeMenuDetails(null);
    this._cashierLink.set('');
    return from(this.sessions.place()).pipe(
      switchMap((place) => {
        if (!place || !this.players.player.Player) return of(Step.NoSession);
        return this.sessions.open(place).pipe(
          switchMap((session) => {
            if (!session?.Status) return of(Step.NoSession);
            return merge(
              this.GetComponents(place, session),
              this.SetAccessFullCashier(place, session),
            );
          }),
        );
      }),
    );
  }

  private GetComponents({ config }: Place, session: ReturnTokenDto): Observable<Step> {
    const answer = this.cashier.GetComponentsByPlayer(config.CashierApiUrl ?? '', session);
    return replyInTime(answer, patience.answer).pipe(
      map((methods) => {
        this.data.changeMenuDetails(methods ?? null);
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
