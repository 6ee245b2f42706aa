/*
 * Runs the lobby page: it keeps a connection to the hub while the page is shown and spreads what
 * arrives over the lines, the results, the live matches and the board. Each visit starts in
 * enter(), which reads the settings and then lets the session decide: a user with a hub credential
 * gets a connection, a logout ends it. Everything begun for a visit hangs on its subscription and
 * ends with it. The view, the filter text and the open panels are signals of the page, and a
 * changed selection or result has to be followed by Filter() to renew the marks.
 */
import { NgTemplateOutlet } from '@angular/common';
import {
  afterNextRender,
  ChangeDetectorRef,
  Component,
  computed,
  effect,
  ElementRef,
  inject,
  Injector,
  linkedSignal,
  signal,
  ViewEncapsulation,
} from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { TranslatePipe } from '@ngx-translate/core';
import {
  defer,
  distinctUntilChanged,
  EMPTY,
  filter,
  firstValueFrom,
  map,
  type Observable,
  type Subscription,
  switchMap,
} from 'rxjs';
import type { ESportsDto, MatchDto, TournamentDto } from '../../models/esports';
import type { ConfigSite } from '../../models/site-config';
import { MediumDatePipe } from '../../Pipes/medium-date.pipe';
import { Balances } from '../../Services/balances';
import { DataService } from '../../Services/DataService';
import { ESportsService } from '../../Services/eSportsService';
import { LoadingService } from '../../Services/loading.service';
import { Surroundings } from '../../Services/surroundings';
import { Dialogs } from '../../ui/dialogs';
import { LoadProgress } from '../../ui/load-progress';
import { Picture } from '../../ui/picture';
import { PlainPage } from '../../ui/plain-page';
import { SearchField } from '../../ui/search-field';
import { whileShown } from '../../ui/while-shown';
import { holds } from '../../ui/wide';
import { GradedBets } from './bets/graded-bets';
import { PendingBets } from './bets/pending-bets';
import { ESportsCarPage } from './e-sports-car/e-sports-car.page';
import { ESportsLinesPage } from './e-sports-lines/e-sports-lines.page';
import { hubCredential } from './hub-credential';
import { LeaguePanel } from './league-panel';
import { LiveArea } from './live-area';
import { LiveMatches } from './live-matches';
import { LobbyBoard } from './lobby-board';
import { LobbyHub } from './lobby-hub';
import { LobbyLines } from './lobby-lines';
import { LobbyResults } from './lobby-results';
import { TournamentList } from './tournament-list';

/** By the numbers that the slip knows, too. */
const views = [
  { id: 1, name: 'esports.Games' },
  { id: 2, name: 'esports.Outrights' },
  { id: 3, name: 'esports.Results' },
  { id: 4, name: 'esports.PendingBets', isPlayers: true },
  { id: 5, name: 'esports.GradedBets', isPlayers: true },
] as const;

/** Matches while they are played: their prices, their streams, and the slip beside them. */
@Component({
  selector: 'app-e-sports-ipage',
  imports: [
    ESportsCarPage,
    ESportsLinesPage,
    GradedBets,
    LiveArea,
    LoadProgress,
    MediumDatePipe,
    NgTemplateOutlet,
    PendingBets,
    Picture,
    PlainPage,
    SearchField,
    TournamentList,
    TranslatePipe,
  ],
  providers: [LobbyBoard],
  templateUrl: './e-sports-ipage.page.html',
  styleUrls: ['../../../styles/esports.css', '../../../styles/esports-slip.css'],
  encapsulation: ViewEncapsulation.None,
  host: { '(click)': 'closeLeagues($event.target)' },
})
export class ESportsIpagePage {
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly injector = inject(Injector);
  private readonly overlay = inject(LoadingService);
  private readonly page = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly slip = inject(ESportsService);
  private readonly surroundings = inject(Surroundings);
  private readonly view = inject(ChangeDetectorRef);
  protected readonly board = inject(LobbyBoard);

  /**
   * The order of these fields counts: the lines need the slip, and the league panel needs the
   * lines.
   */
  protected readonly lines = new LobbyLines(this.slip);
  protected readonly leagues = new LeaguePanel(this.lines);
  protected readonly live = new LiveMatches();
  /**
   * The hub is created only after this field, so it is looked up when the question is asked;
   * LobbyResults must not ask in its constructor.
   */
  protected readonly results = new LobbyResults(() => this.hub.ask('GetUpdateAllLinesResult'));
  /**
   * SuccessConnect begins the lines afresh and lets the results resume, while UpdateAllLines
   * carries changes into lines that are already there. Both read the prices first.
   */
  protected readonly hub = new LobbyHub({
    SuccessConnect: (lines) => {
      this.readPrices(lines);
      this.lines.begin(lines);
      this.results.resume();
    },
    UpdateAllLines: (lines) => {
      this.readPrices(lines);
      this.lines.update(lines);
    },
    UpdateAllLinesResult: (days) => {
      this.results.update(days);
      // Results that have just arrived carry no marks for the text in the search field yet, so the
      // same filter runs again.
      this.Filter();
    },
    UpdateLiveGamesStreaming: (matches) => {
      this.board.moved.read(matches);
      this.live.update(matches);
    },
  });

  private readonly user = toSignal(this.data.UserSession, { requireSync: true });
  /**
   * Follows the session: it turns true at a logout, which also hides the slip.
   */
  protected readonly _DenegateAccess = computed(() => !hubCredential(this.user()));
  /**
   * Without a user the views 4 and 5 fall away and 1 to 3 are left. ChangeView checks against this
   * list too.
   */
  protected readonly views = computed(() =>
    views.filter((view) => !('isPlayers' in view && !this.user())),
  );
  protected readonly isPhone = holds('(max-width: 767px)');

  protected readonly _ViewSelected = signal(1);
  protected readonly _Filter = signal('');
  protected readonly _WeekSelected = signal(0);
  /** Each view begins without it. */
  protected readonly OneXTwoLines = linkedSignal({
    source: this._ViewSelected,
    computation: () => false,
  });
  /** Outrights have no sides. */
  protected readonly hasSwitch = computed(() => [1, 3].includes(this._ViewSelected()));
  protected readonly _OpenBetSlipPanel = signal(false);
  /** It always has its place beside the lobby. */
  protected readonly isSlipFixed = holds('(min-width: 1281px)');
  /**
   * On a wide screen the slip shows whether its panel was opened or not, but never without access.
   */
  protected readonly isSlipShown = computed(
    () => !this._DenegateAccess() && (this.isSlipFixed() || this._OpenBetSlipPanel()),
  );
  /** Whether the live area is open. */
  protected readonly matchShow = signal(false);

  constructor() {
    const balances = inject(Balances);
    effect(() => {
      // The hub doesn't say why it refuses somebody: this tells who has to log in again.
      if (this.hub.progress() === 'failed') balances.refresh();
    });
    // The callback expects nothing back, so the promise is dropped on purpose; what has to end
    // with the visit is added to its subscription.
    whileShown((visit) => void this.enter(visit));
  }

  /**
   * What is added before the first await works at once, without the settings; the connection has
   * to wait for them.
   */
  private async enter(visit: Subscription): Promise<void> {
    visit.add(() => {
      // Stopping comes before the drawing, so that the last drawing already shows the page without
      // the live match.
      this.live.stop();
      // The toolkit draws a page no more that is being left: its video would go on.
      this.view.detectChanges();
    });
    visit.add(this.results.upkeep.subscribe());
    // The slip can change elsewhere, for instance when a line is deleted in its card, and the
    // lobby has to follow each time.
    visit.add(this.slip._ListESportBet.subscribe(() => this.lines.catchUp()));
    void this.dialogs.closeSlip();
    const found = await this.surroundings.read();
    // The player may have left while the settings were being read. Going on would open a
    // connection for a page that is no longer shown.
    if (!found || visit.closed) return;
    // No slash is put in between: a path "/img/" gives "/img/Products/", and a missing path gives
    // "Products/".
    this.board.pictures.set(`${found.config.ImgServerPath ?? ''}Products/`);
    // A player who is published again keeps the connection.
    const isWelcome = this.data.UserSession.pipe(
      map((user) => !!hubCredential(user)),
      distinctUntilChanged(),
    );
    // A logout switches to EMPTY, which unsubscribes from the hub; the next login calls talk()
    // again and opens a new connection.
    const talk = isWelcome.pipe(switchMap((yes) => (yes ? this.talk(found.config) : EMPTY)));
    visit.add(talk.subscribe());
  }

  private talk({
    RealTimeESportsHubName: hubName,
    RealTimeESportsUrl: url,
  }: ConfigSite): Observable<unknown> {
    // A changed credential reaches the open connection through this stream instead of opening
    // another. A logout is filtered out here, as it ends the connection from outside.
    const credentials = this.data.UserSession.pipe(
      map(hubCredential),
      filter((credential) => credential !== undefined),
      distinctUntilChanged(),
    );
    // Nothing starts before somebody subscribes, so the overlay and the connection belong to the
    // same attempt.
    return defer(() => {
      // The overlay stays until the hub settles for the first time. It isn't waited for, or the
      // connection that has to settle would never be opened.
      void this.overlay.during(() => firstValueFrom(this.hub.settled));
      return this.hub.open({ hubName, url }, credentials);
    });
  }

  private readPrices(lines: ESportsDto): void {
    this.board.moved.readLines(lines);
    // A snapshot without leagues counts as an empty list.
    this.live.follow(lines.Leagues ?? []);
  }

  protected ChangeView(view: number): void {
    // Turns away unknown numbers and views that the user doesn't have, such as 4 without a login.
    if (!this.views().some(({ id }) => id === view)) return;
    // The results are forgotten at each change, also when the results view is chosen again, and
    // only that view asks for them anew.
    this.results.forget();
    this._ViewSelected.set(view);
    if (view === 3) this.results.repeat();
  }

  protected TournamentSelected(tournament: TournamentDto): void {
    // Tournaments can be picked from another view, so the games come to the front first. The
    // filter runs last because it works on the new selection.
    this._ViewSelected.set(1);
    this.lines.TournamentSelected(tournament);
    this.Filter();
  }

  /**
   * Without an argument the last text is used again, which is how new results and selections get
   * their marks. An empty text is taken as it is and replaces the old one.
   */
  protected Filter(text = this._Filter()): void {
    this._Filter.set(text);
    // The marks cover games, outrights and results together, so the text stays in force when the
    // view changes.
    this.board.marks.Filter(text, [
      ...this.lines._TournamentsSelected(),
      ...this.lines._OutRightsSelected(),
      ...this.results._ResultSelected(),
    ]);
  }

  /** The picture is at the top of the page, wherever the match was found. */
  protected SelectLiveGame(match: MatchDto): void {
    this.live.SelectLiveGame(match);
    this.matchShow.set(true);
    // The scrolling takes 240 milliseconds and is not waited for; without a content element
    // nothing happens.
    void this.page.querySelector('ion-content')?.scrollToTop(240);
  }

  /** On a phone one covers the other: whoever works by keyboard or ear goes on where there is something. */
  protected showSlip(isOpen: boolean): void {
    this._OpenBetSlipPanel.set(isOpen);
    // Opening leads the focus into the slip, closing leads it back to the button that toggles it.
    const next = isOpen ? '.lobby-slip .slip' : '.slip-toggle';
    const focus = (): void =>
      this.page.querySelector<HTMLElement>(next)?.focus({ preventScroll: true });
    // The target may not exist until the signal has been drawn, so the focus waits for the next
    // rendering. The injector is handed over because an event handler runs outside an injection
    // context, where the call would throw.
    afterNextRender(focus, { injector: this.injector });
  }

  /** A press anywhere in the main area. */
  protected closeLeagues(place: EventTarget | null): void {
    // The target of an event need not be an element, and only elements have closest(). A press
    // outside the main area leaves the panel open.
    if (place instanceof Element && place.closest('.lobby-main')) this.leagues.close();
  }
}
