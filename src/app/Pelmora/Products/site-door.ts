import { computed, inject, signal } from '@angular/core';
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
import type { AccessSite, PlayerDto } from '../../models/player';
import { DataService } from '../../Services/DataService';
import { PlayerRequests } from '../../Services/player-requests';
import { PlayerService } from '../../Services/player.service';
import { type PageSurroundings, Surroundings } from '../../Services/surroundings';
import type { Load } from '../../ui/player-load';
import { whileShown } from '../../ui/while-shown';
import { OutsidePlayer } from './outside-player';

/** "failed" is a server that didn't answer. */
type Verdict = 'open' | 'closed' | 'failed';

/** How long the start may take to learn what the site grants: a reload of the page comes before it. */
const patience = 10_000;

interface Terms {
  /** What the player and their site must have. */
  readonly admits: (user: PlayerDto, access: AccessSite) => unknown;
  /** The site that its players come from, where the page around this one knows it. */
  readonly site?: () => number | string | undefined;
  /** What becomes of those who stay outside; without it they are told so. */
  readonly turnAway?: () => void;
}

/**
 * Who is let into a page that other sites may send their players to. Asked anew at each visit, and for each
 * player. Made where a page injects.
 */
export class SiteDoor implements Load {
  private readonly data = inject(DataService);
  private readonly players = inject(PlayerService);
  private readonly requests = inject(PlayerRequests);
  private readonly surroundings = inject(Surroundings);
  private readonly outside = new OutsidePlayer();

  private readonly repeats = new Subject<void>();
  private admitted?: number;

  /** "denied" tells a player so; a "guest" is asked to log in. */
  readonly state = signal<'waiting' | 'open' | 'denied' | 'failed' | 'guest'>('waiting');
  readonly place = signal<PageSurroundings | undefined>(undefined);
  /** Empty for players of our own. */
  readonly outsideSite = computed(() => String(this.terms.site?.() || this.outside.site()));

  readonly answer = signal(undefined).asReadonly();
  readonly progress = computed(() => {
    const state = this.state();
    return state === 'failed' || state === 'guest' ? state : 'loading';
  });

  constructor(private readonly terms: Terms) {
    const { turnAway = () => this.state.set('denied') } = terms;
    whileShown((visit) => {
      const questions = merge(
        this.requests.players.pipe(map(() => patience)),
        this.repeats.pipe(map(() => 0)),
      );
      visit.add(
        questions.pipe(switchMap((wait) => this.ask(wait))).subscribe((verdict) => {
          const { IdPlayer } = this.requests.player;
          // Whoever is in, and looked at another page, stays in until a server says otherwise.
          if (verdict === 'failed' && this.state() === 'open' && this.admitted === IdPlayer) return;
          this.admitted = verdict === 'open' ? IdPlayer : undefined;
          if (verdict === 'closed') turnAway();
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
        return access && this.terms.admits(user, access) ? 'open' : 'closed';
      }),
    );
  }

  /** What the site grants; undefined when nobody can tell. */
  private ValidateSiteAccess(
    { config, host }: PageSurroundings,
    wait: number,
  ): Observable<AccessSite | null | undefined> {
    const site = this.outsideSite();
    const answer = this.players.GetAccessSite(config.WebApiUrl ?? '', site || host.IdSite);
    if (site) return answer;
    const asked = answer.pipe(tap((access) => access && this.data.changeDataAccessSite(access)));
    return this.data.AccessSite.pipe(
      filter((access) => !!access),
      take(1),
      timeout({ first: wait, with: () => asked }),
    );
  }
}
