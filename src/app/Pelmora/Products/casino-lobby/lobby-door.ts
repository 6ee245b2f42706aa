import { computed, inject, Injectable, signal } from '@angular/core';
import { NavController } from '@ionic/angular/nav-controller';
import {
  EMPTY,
  filter,
  from,
  map,
  merge,
  type Observable,
  Subject,
  switchMap,
  take,
  tap,
  timeout,
} from 'rxjs';
import type { AccessSite, PlayerDto } from '../../../models/player';
import { DataService } from '../../../Services/DataService';
import { Landing } from '../../../Services/landing';
import { PlayerRequests } from '../../../Services/player-requests';
import { PlayerService } from '../../../Services/player.service';
import { type PageSurroundings, Surroundings } from '../../../Services/surroundings';
import type { Load } from '../../../ui/player-load';
import { whileShown } from '../../../ui/while-shown';
import { OutsidePlayer } from '../outside-player';
import { isOwnPath, PageAddress } from '../page-address';
import { providersOf } from './shelves';

/** "failed" is a server that didn't answer. */
type Verdict = 'open' | 'closed' | 'failed';

/** How long the start may take to learn what the site grants: a reload of the lobby comes before it. */
const patience = 10_000;

/** Who is let into the lobby, and where everybody else is led. Asked anew at each visit. */
@Injectable()
export class LobbyDoor implements Load {
  private readonly data = inject(DataService);
  private readonly landing = inject(Landing);
  private readonly navigation = inject(NavController);
  private readonly page = inject(PageAddress);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly surroundings = inject(Surroundings);
  private readonly outside = new OutsidePlayer();

  private readonly repeats = new Subject<void>();

  /** "denied" tells a player so; a "guest" is asked to log in. */
  readonly state = signal<'waiting' | 'open' | 'denied' | 'failed' | 'guest'>('waiting');
  readonly place = signal<PageSurroundings | undefined>(undefined);
  readonly outsideSite = this.outside.site.asReadonly();

  readonly answer = signal(undefined).asReadonly();
  readonly progress = computed(() => {
    const state = this.state();
    return state === 'failed' || state === 'guest' ? state : 'loading';
  });

  constructor() {
    const { players } = this.requests;
    whileShown((visit) => {
      const questions = merge(players.pipe(map(() => patience)), this.repeats.pipe(map(() => 0)));
      visit.add(
        questions.pipe(switchMap((wait) => this.ask(wait))).subscribe((verdict) => {
          if (verdict === 'closed') void this.leave();
          else this.state.set(verdict);
        }),
      );
    });
  }

  repeat(): void {
    this.state.set('waiting');
    this.repeats.next();
  }

  private ask(wait: number): Observable<Verdict> {
    return from(this.surroundings.read()).pipe(
      switchMap((found) => {
        this.place.set(found);
        if (!found) return EMPTY;
        return found.user ? this.check(found, found.user, wait) : this.admit(found);
      }),
    );
  }

  private admit(found: PageSurroundings): Observable<Verdict> {
    return this.outside.logIn(found).pipe(
      // The session has a player now, and the question is asked again.
      filter((outcome) => outcome !== 'accepted'),
      map((outcome) => (outcome === 'refused' ? 'closed' : 'failed')),
    );
  }

  private check(found: PageSurroundings, user: PlayerDto, wait: number): Observable<Verdict> {
    // Somebody who logged in here has come in place of a player from outside.
    if (!user.Token) this.outside.site.set('');
    return this.ValidateSiteAccess(found, wait).pipe(
      map((access) => {
        if (access === undefined) return 'failed';
        const isGranted = access?.AccessCasino && user.EnableCasino && providersOf(user).length;
        return isGranted ? 'open' : 'closed';
      }),
    );
  }

  /** What the site grants; undefined when nobody can tell. */
  private ValidateSiteAccess(
    { config, host }: PageSurroundings,
    wait: number,
  ): Observable<AccessSite | null | undefined> {
    const site = this.outside.site();
    const answer = this.players.GetAccessSite(config.WebApiUrl ?? '', site || host.IdSite);
    if (site) return answer;
    const asked = answer.pipe(tap((access) => access && this.data.changeDataAccessSite(access)));
    return this.data.AccessSite.pipe(
      filter((access) => !!access),
      take(1),
      timeout({ first: wait, with: () => asked }),
    );
  }

  /** Players of our own go on where the site wants them; nobody else has a page here. */
  private async leave(): Promise<void> {
    const paths = this.returnPaths();
    if (this.outside.site() || !paths.length) {
      const isKnown = this.outside.site() || this.place()?.user;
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
    return [this.page.returnPath, own].filter((path) => isOwnPath(path) && !isLobby(path));
  }
}

function isLobby(path: string): boolean {
  return /\/casinoLobby(?![^?#])/.test(path);
}
