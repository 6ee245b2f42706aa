import { Component, computed, effect, ElementRef, inject, signal, viewChild } from '@angular/core';
import { toSignal } from '@angular/core/rxjs-interop';
import { IonContent } from '@ionic/angular/ion-content';
import { IonRouterOutlet } from '@ionic/angular/ion-router-outlet';
import { NavController } from '@ionic/angular/nav-controller';
import { TranslatePipe } from '@ngx-translate/core';
import { distinctUntilChanged, EMPTY, map, merge, skip, Subscription, switchMap, tap } from 'rxjs';
import { BsWagerTypeEnum as Type, type WagerTypeModel } from '../../../models/wager-type';
import { hasAsianHandicap } from '../../../odds/lines';
import { report } from '../../../Services/api';
import { DataService } from '../../../Services/DataService';
import { leagues, lines } from '../../../Services/landing';
import { persistently } from '../../../Services/persistently';
import { PlayerChanges } from '../../../Services/player-changes';
import { Surroundings } from '../../../Services/surroundings';
import { WagerService } from '../../../Services/wager.service';
import { Dialogs } from '../../../ui/dialogs';
import { LogInAgain } from '../../../ui/log-in-again';
import { whileShown } from '../../../ui/while-shown';
import { BetSlipPostMessagesClass } from '../../Utils/bs-post-messages.util';
import { Selection } from '../selection';
import { ChangedPanel } from './panels/changed-panel';
import { ChangedStraightsPanel } from './panels/changed-straights-panel';
import { ChangedStraights } from './changed-straights';
import { ChangedWagers } from './changed-wagers';
import { CompactRoundRobin } from './compact-round-robin';
import { actionFor, type Beginning } from './dispatch';
import { FillOpen } from './fill-open';
import { IfBetPanel } from './panels/if-bet-panel';
import { LastWord } from './panels/last-word';
import { PickList } from './panels/pick-list';
import { PlaceBet } from './place-bet';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SinglePanel } from './panels/single-panel';
import { SingleWager } from './single-wager';
import { SlipServer } from './slip-server';
import { StraightForm } from './straight-form';
import { StraightList } from './panels/straight-list';
import { Teaser } from './teaser';
import { TeaserPanel } from './panels/teaser-panel';
import { TicketList } from './panels/ticket-list';

/** The bet slip, as a page and as a dialog. Each one on screen has a state of its own. */
@Component({
  selector: 'app-bs-car',
  imports: [
    ChangedPanel,
    ChangedStraightsPanel,
    IfBetPanel,
    IonContent,
    LastWord,
    LogInAgain,
    PickList,
    SinglePanel,
    StraightList,
    TeaserPanel,
    TicketList,
    TranslatePipe,
  ],
  providers: [
    ChangedStraights,
    ChangedWagers,
    CompactRoundRobin,
    FillOpen,
    PlaceBet,
    Placing,
    PlayerTerms,
    SingleWager,
    SlipServer,
    StraightForm,
    Teaser,
  ],
  templateUrl: './bs-car.page.html',
})
export class BsCarPage {
  private readonly changes = inject(PlayerChanges);
  private readonly data = inject(DataService);
  private readonly dialogs = inject(Dialogs);
  private readonly messages = new BetSlipPostMessagesClass();
  private readonly navigation = inject(NavController);
  private readonly services = inject(WagerService);
  private readonly surroundings = inject(Surroundings);
  private readonly terms = inject(PlayerTerms);
  private readonly roundRobin = inject(CompactRoundRobin);
  private readonly selection = inject(Selection);
  private readonly single = inject(SingleWager);
  /** None where the slip is a dialog. */
  private readonly outlet = inject(IonRouterOutlet, { optional: true });

  protected readonly changed = inject(ChangedWagers);
  protected readonly changedStraights = inject(ChangedStraights);
  protected readonly fillOpen = inject(FillOpen);
  protected readonly form = inject(StraightForm);
  protected readonly placing = inject(Placing);
  protected readonly server = inject(SlipServer);
  protected readonly teaser = inject(Teaser);

  protected readonly _Theme = toSignal(this.data.BestLipTheme, { requireSync: true });
  protected readonly user = toSignal(this.data.UserSession, { requireSync: true });
  protected readonly _FillOpenChoose = toSignal(this.data.FillOpenChoose, { requireSync: true });
  /** The kinds of wager that the site offers. */
  protected readonly _WagerTypeList = signal<readonly WagerTypeModel[]>([]);
  protected readonly WagerTypeSelectedId = signal<number>(Type.Straight);

  protected readonly isTeaser = computed(() => this.WagerTypeSelectedId() === Type.Teaser);

  /** What the slip is about at this moment. */
  protected readonly view = computed(() => {
    if (!this.user()) return 'guest';
    if (this.single.ConfirmResultObjet()) return 'last word';
    if (this.fillOpen._FillOpenWager()) return 'open wager';
    if (this.form.ListCompile()) return 'straights';
    if (this.teaser.Teaser_WagerTypeList().length) return 'teaser';
    const type = this.single.type();
    if (type !== undefined) return isIfBet(type) ? 'if-bet' : 'single';
    if (this.placing.TicketList().length || this.areWaiting()) return 'tickets';
    return this.selection.picks().length ? 'picks' : 'nothing';
  });

  /** Moved lines come first: nothing else asks for a press until the player has decided. */
  protected readonly areWaiting = computed(
    () => !!this.changed.list().length || !!this.changedStraights.list().length,
  );
  protected readonly canClear = computed(
    () =>
      (this.view() === 'tickets' && !this.areWaiting()) ||
      (['straights', 'single', 'if-bet', 'teaser', 'picks'].includes(this.view()) &&
        !this.teaser.TeaserSteps()),
  );
  /** The server didn't compile the picks. Picks that can't be that kind of wager need no second try. */
  protected readonly canTryAgain = signal(false);

  private readonly content = viewChild.required(IonContent);
  private readonly slip = viewChild.required<ElementRef<HTMLElement>>('slip');

  constructor() {
    effect(() => {
      if (this.placing.presses()) void this.content().scrollToTop();
    });
    // The pressed button may be gone: who works by keyboard goes on in the slip, not at the page's start.
    effect(() => {
      const isOver = !this.placing.isSettling();
      const { activeElement, body } = document;
      if (isOver && this.placing.presses() && activeElement === body) {
        this.slip().nativeElement.focus({ preventScroll: true });
      }
    });
    whileShown((visit) => {
      this.placing.isInSight = true;
      visit.add(() => this.leave());
      this.WagerTypeSelectedId.set(Type.Straight);
      void this.enter(visit);
    });
  }

  private async enter(visit: Subscription): Promise<void> {
    const found = await this.surroundings.read();
    if (!found || visit.closed) return;
    const [base, idSite] = [found.config.WebApiUrl ?? '', Number(found.host.IdSite ?? 0)];
    const types = this.services.GetWagerType(base, idSite);
    visit.add(persistently(types).subscribe((list) => this._WagerTypeList.set(list ?? [])));
    visit.add(
      this.server.players.pipe(switchMap((user) => (user ? this.terms.load() : EMPTY))).subscribe(),
    );
    visit.add(
      this.changes.made
        .pipe(switchMap(() => merge(this.terms.loadChoices(), this.terms.loadFreePlay())))
        .subscribe(),
    );
    visit.add(this.fillOpen.lookUp.subscribe());
    const picks = this.data.CurrentLineSelectedList.pipe(tap(() => this.follow()));
    visit.add(
      picks
        .pipe(switchMap(() => (this.user() ? this.terms.GetLineStyleOdds() : EMPTY)))
        .subscribe(),
    );
    const styles = this.data.UserSession.pipe(
      map((user) => user?.LineStyle),
      distinctUntilChanged(),
      skip(1),
    );
    visit.add(styles.subscribe(() => void this.placing.end.then(() => this.reword())));
    const filled = this.data.WagerFillOpen.pipe(
      map((wager) => wager?.IdWager),
      distinctUntilChanged(),
      skip(1),
    );
    visit.add(
      filled.subscribe((id) => {
        this.WagerTypeSelectedId.set(Type.Straight);
        // The picks are for another wager from then on.
        if (id) this.CheckWagerCompileRules();
      }),
    );
  }

  private leave(): void {
    this.placing.isInSight = false;
    this.data.changeFillopenChoose(false);
    this.server.restart();
    // What a press has sent is settled first.
    void this.placing.end.then(() => {
      if (this.placing.isInSight) return;
      this.form.leave();
      this.changedStraights.leave();
    });
  }

  /** The picks changed. */
  private follow(): void {
    this.CheckWagerCompileRules();
    const count = this.selection.picks().length;
    this.messages.NotifyWagerCounts(count || (this.fillOpen._FillOpenWager() ? 1 : 0));
  }

  /** Begins anew with the picks, as the kind of wager that is chosen. */
  protected CheckWagerCompileRules(): void {
    this.server.restart();
    this.placing.reset();
    this.form.reset();
    this.single.reset();
    this.teaser.reset();
    const picks = this.selection.picks();
    if (!this.user()) return;
    const action = actionFor({
      count: picks.length,
      type: this.WagerTypeSelectedId(),
      areFilling: !!this.fillOpen._FillOpenWager(),
      haveAsianHandicap: hasAsianHandicap(picks),
    });
    if (!action) return;
    if ('problem' in action) this.placing.tell(action.problem);
    else this.begin(action.begin);
    this.canTryAgain.set('begin' in action);
  }

  /**
   * The settings may stand beside the slip. The server words lines in the player's line style: a form has
   * them compiled anew, and what was typed stays. Nothing of a press is lost.
   */
  private reword(): void {
    const view = this.view();
    if (view !== 'straights' && view !== 'single') return;
    this.server.restart();
    this.form.keep();
    this.begin(view === 'single' ? 'wager' : view);
  }

  protected async PostWager(): Promise<void> {
    await this.single.PostWager(() => this.teaser.reset());
  }

  /** The player doesn't want what waited here: without anything else to show, the picks begin anew. */
  protected beginAnew(): void {
    if (this.view() === 'picks') this.CheckWagerCompileRules();
  }

  /** A teaser of one pick would only ask its question again. */
  protected cancelTeaser(): void {
    if (this.selection.picks().length > 1) this.CheckWagerCompileRules();
    else this.onSelectWagerType(Type.Straight);
  }

  protected onSelectWagerType(type: number): void {
    this.WagerTypeSelectedId.set(type);
    this.single._BetGenericOpenSpots.set(0);
    this.CheckWagerCompileRules();
  }

  protected ClearAllSelections(): void {
    this.selection.clear();
    this.form.StraightBetAmountForAllLines.set(undefined);
    this.roundRobin._BetRRGenericAmount.set(undefined);
    this.single._BetGenericOpenSpots.set(0);
    if (!this.outlet) void this.dialogs.close();
  }

  /** A dialog shows what is below it again; a page has nothing below. */
  protected async close(): Promise<void> {
    if (this.outlet) await this.navigation.navigateForward(lines);
    else await this.dialogs.close();
  }

  /** To the lines that may fill an open spot. */
  protected NavigateLine(): void {
    void this.navigation.navigateForward(leagues);
  }

  /** An if-bet is compiled anew; a teaser returns to its amount. */
  protected goBack(): void {
    if (this.isTeaser()) this.single.ConfirmResultObjet.set(undefined);
    else this.CheckWagerCompileRules();
  }

  protected cancelFill(): void {
    this.fillOpen.FillOpen_Cancel();
    this.ClearAllSelections();
  }

  protected logIn(): void {
    void this.navigation.navigateRoot('/home');
  }

  protected showOpenBets(): void {
    void this.navigation.navigateForward('/backend/openbets');
  }

  /** An answer that can't be read is none. */
  private fail(failure: unknown): void {
    report('Compile', failure);
    this.form.ListCompile.set(undefined);
    this.single.reset();
    this.placing.refuse(undefined);
  }

  private begin(beginning: Beginning): void {
    void this.server.compile(() => this.stepsOf(beginning).catch((odd) => this.fail(odd)));
  }

  private stepsOf(beginning: Beginning): Promise<void> {
    switch (beginning) {
      case 'straights':
        return this.form.WagerCompileList();
      case 'wager':
        return this.single.CompileLines(this.WagerTypeSelectedId());
      case 'teaser':
        return this.teaser.Teaser_GetWagerTypes(0);
      case 'teaser with an open spot':
        return this.teaser.presentAlertConfirm();
      case 'fill':
        return this.fillOpen.compile();
    }
  }
}

const isIfBet = (type: number): boolean => type === Type.IfWinOnly || type === Type.IfWinOrTie;
