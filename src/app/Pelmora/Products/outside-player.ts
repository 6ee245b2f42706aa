import { Location } from '@angular/common';
import { inject, signal } from '@angular/core';
import { NavigationStart, Router } from '@angular/router';
import { filter, type Observable, of, switchMap } from 'rxjs';
import { environment } from '../../../environments/environment';
import { AuthService, type LoginOutcome, outcomeOf } from '../../Services/auth.service';
import { replyInTime } from '../../Services/in-time';
import { Session } from '../../Services/session';
import { stored } from '../../Services/stored';
import type { PageSurroundings } from '../../Services/surroundings';
import { whileShown } from '../../ui/while-shown';
import { PageAddress } from './page-address';

/** How long a server may think about a login. */
const patience = 30_000;

/**
 * A player whom an outside site sends with a link: it names the site, the player, and a token in place of
 * a password. Made where a page injects.
 */
export class OutsidePlayer {
  private readonly auth = inject(AuthService);
  private readonly location = inject(Location);
  private readonly page = inject(PageAddress);
  private readonly router = inject(Router);
  private readonly session = inject(Session);

  /** The site that sent whoever plays here; empty for a player of our own. */
  readonly site = signal('');

  constructor() {
    const starts = this.router.events.pipe(filter((event) => event instanceof NavigationStart));
    whileShown((visit) => visit.add(starts.subscribe(() => this.forgetToken())));
  }

  /** Whoever is accepted is the session's player by then, and nobody is remembered. */
  logIn({ config, host }: PageSurroundings): Observable<LoginOutcome> {
    this.site.set(this.page.read('SId'));
    const [AccountName, Token] = [this.page.read('Player'), this.page.read('Token')];
    if (!AccountName || !Token) return of('refused');

    const login = {
      IdSite: this.site() || host.IdSite,
      IpAddress: stored.ClientIp.read() ?? environment.TokenLoginPlaceholderIp,
    };
    const credentials = { AccountName, Password: '-1', Token };
    const answer = this.auth.Login(config.WebApiUrl ?? '', login, credentials);
    return replyInTime(answer, patience).pipe(
      switchMap(async (player) => {
        const outcome = outcomeOf(player ?? {});
        if (outcome === 'accepted') await this.session.beginOnce({ ...player, Token });
        return outcome;
      }),
    );
  }

  /** The browser's way back must not log a player in who has left. */
  private forgetToken(): void {
    const address = this.router.parseUrl(this.location.path());
    const { Token, ...queryParams } = address.queryParams;
    if (!Token) return;
    address.queryParams = queryParams;
    this.location.replaceState(address.toString(), '', this.location.getState());
  }
}
