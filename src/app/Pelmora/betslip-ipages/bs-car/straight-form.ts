import { computed, effect, inject, Injectable, signal, untracked } from '@angular/core';
import type {
  CompiledDetails,
  CompiledLineDetails,
  LineCompile,
  ListCompiledObjectList,
} from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { riskAndWinOf, type WagerTerms } from '../../../odds/wager';
import { nearestWhole } from '../../../odds/whole-amounts';
import { WagerService } from '../../../Services/wager.service';
import { pickKey } from '../pick';
import { Selection } from '../selection';
import { byRisk, onTerms, repriced, SetAmountForAllSelections } from './amounts';
import { CompactRoundRobin } from './compact-round-robin';
import { withFirst, withLines, withPoints } from './line-choices';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SlipServer } from './slip-server';
import type { Straight } from './straights';

type Change = (wager: CompiledDetails) => CompiledDetails;
type Calculate<V> = (wager: CompiledDetails, value: V, terms: WagerTerms) => CompiledDetails;

/** One straight for each pick, and the wagers that the house offers over all of them. */
@Injectable()
export class StraightForm {
  private readonly placing = inject(Placing);
  private readonly roundRobin = inject(CompactRoundRobin);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly terms = inject(PlayerTerms);

  /** What the server compiled; undefined while there is no form. */
  readonly ListCompile = signal<ListCompiledObjectList | undefined>(undefined);
  /** Its wagers with the player's amounts and choices: first the straights, in the order of the picks. */
  readonly wagers = signal<readonly CompiledDetails[]>([]);
  readonly picks = signal<readonly LineCompile[]>([]);
  /** The server hasn't priced it yet: nothing can be typed or bet. */
  readonly isExpected = computed(() => !this.ListCompile()?.Details);

  readonly straights = computed<readonly Straight[]>(() =>
    this.picks().flatMap((pick, place) => {
      const wager = this.wagers()[place];
      return wager?.WagerType === Type.Straight ? { pick, wager } : [];
    }),
  );
  /** What else is offered over the same picks. */
  readonly others = computed(() => this.wagers().slice(this.straights().length));
  readonly parlay = computed(() =>
    this.wagers().find(({ WagerType }) => WagerType === Type.Parlay),
  );
  readonly LittleParlayRisk = signal<number | undefined>(undefined);
  readonly LittleParlayWin = computed(() => {
    const [parlay, Amount] = [this.parlay(), this.LittleParlayRisk()];
    return parlay && riskAndWinOf({ ...parlay, Amount }, this.terms.all())?.[1];
  });
  /** It stays for the next picks. */
  readonly StraightBetAmountForAllLines = signal<number | undefined>(undefined);
  readonly _GenericUseFreePlay = signal(false);

  constructor() {
    // Amounts that were typed before the terms of their prices came get their other half now.
    effect(() => {
      this.terms.all();
      untracked(() => this.reprice(isIncomplete));
    });
    // The settings may stand beside the slip: no amount of the former line style stays on screen.
    effect(() => {
      this.terms.lineStyle();
      untracked(() => this.reprice(({ UsrRisk, UsrWin }) => !!(UsrRisk || UsrWin)));
    });
  }

  private reprice(isMeant: (wager: CompiledDetails) => boolean): void {
    if (!this.wagers().some(isMeant)) return;
    const terms = this.terms.all();
    this.wagers.update((wagers) =>
      wagers.map((wager) => (isMeant(wager) ? onTerms(wager, terms) : wager)),
    );
  }

  async WagerCompileList(): Promise<void> {
    const picks = this.selection.picks();
    this.expect(picks);
    const request = this.server.wagerOf(picks, Type.Straight);
    const answer = await this.server.latestAnswerTo(this.services.CompileList, request);
    if (answer?.ErrorMsgKey !== '') {
      this.ListCompile.set(undefined);
      this.placing.refuse(answer);
      return;
    }
    this.show(answer, picks);
    if (picks.length > 1 && this.StraightBetAmountForAllLines()) this.setAll();
    if (this.wagers().some(({ WagerType }) => WagerType === Type.CompactRoundRobin)) {
      await this.roundRobin.compile(picks);
    }
  }

  /**
   * Shows the picks as they were made until the server has compiled them. What the slip has on screen
   * stays where it is.
   */
  private expect(picks: readonly LineCompile[]): void {
    const known = new Map(this.straights().map(({ pick, wager }) => [pickKey(pick), wager]));
    const straights = picks.map((pick) => known.get(pickKey(pick)) ?? asPicked(pick));
    this.wagers.set([...straights, ...this.others()].map(withoutAmounts));
    this.picks.set(picks);
    this.ListCompile.set({});
  }

  reset(): void {
    this.ListCompile.set(undefined);
    this.LittleParlayRisk.set(undefined);
    this._GenericUseFreePlay.set(false);
    this.roundRobin._RoundRobinEspecialCompile.set(undefined);
  }

  hasAmounts(): boolean {
    const amounts = this.wagers().flatMap(({ UsrRisk, UsrWin }) => [UsrRisk, UsrWin]);
    return amounts.some(Boolean) || !!this.LittleParlayRisk() || this.roundRobin.isWanted();
  }

  /** Sets an amount or a choice of one wager, and what follows from it. */
  edit<V>(place: number, calculate: Calculate<V>, value: V): void {
    const terms = this.terms.all();
    const isFreePlay = this._GenericUseFreePlay();
    this.wagers.update((wagers) =>
      wagers.map((wager, index) => {
        if (index !== place) return wager;
        const edited = calculate(wager, value, terms);
        return isFreePlay ? byRisk(edited, terms) : edited;
      }),
    );
  }

  useFreePlay(isUsed: boolean): void {
    this._GenericUseFreePlay.set(isUsed);
    const terms = this.terms.all();
    if (isUsed) this.wagers.update((wagers) => wagers.map((wager) => byRisk(wager, terms)));
  }

  setAll(): void {
    const amount = this.StraightBetAmountForAllLines();
    for (const place of this.straights().keys()) {
      this.edit(place, SetAmountForAllSelections, amount);
    }
  }

  /** Parlays are bet on whole amounts. */
  setParlayRisk(risk: number | undefined): void {
    this.LittleParlayRisk.set(risk === undefined ? undefined : nearestWhole(risk));
  }

  empty(place: number): void {
    this.edit(place, withoutAmounts, undefined);
  }

  /** The points count for the line wherever it stands, but in a teaser, and the amount typed stays. */
  StraightCalculateRiskWinBuyPoints(place: number, points: number): void {
    const [line] = this.wagers()[place]?.CompiledLineDetailsList ?? [];
    const buy: Change = (wager) =>
      withLines(wager, (other) => (isSameLine(line, other) ? withPoints(other, points) : other));
    const terms = this.terms.all();
    this.wagers.update((wagers) =>
      wagers.map((wager, index) => {
        if (wager.WagerType === Type.Teaser) return wager;
        return index === place ? repriced(buy(wager), terms) : buy(wager);
      }),
    );
    const compiled = this.roundRobin._RoundRobinEspecialCompile();
    if (compiled) this.roundRobin._RoundRobinEspecialCompile.set(withFirst(compiled, buy));
  }

  private show(list: ListCompiledObjectList, picks: readonly LineCompile[]): void {
    this.ListCompile.set(list);
    this.terms.noteFreePlay(list.Details?.[0]);
    this.wagers.set(list.Details?.flatMap((detail) => detail.CompiledDetailsList ?? []) ?? []);
    this.picks.set(picks);
  }
}

const isIncomplete = ({ UsrRisk, UsrWin }: CompiledDetails): boolean => !UsrRisk !== !UsrWin;

// The same record where there is nothing to empty: its place on screen then needs no second look.
const withoutAmounts: Change = (wager) =>
  wager.UsrRisk || wager.UsrWin ? { ...wager, UsrRisk: undefined, UsrWin: undefined } : wager;

function asPicked({ IdGame, Team, Selection, Odds }: LineCompile): CompiledDetails {
  const odds = { IdSport: '', Odds: Number(Odds), OriginalOdds: Number(Odds) };
  const line = { ...odds, IdGame, TeamDescription: Team, LineDescription: Selection };
  const WagerDescription = 'STRAIGHT BET';
  return { WagerType: Type.Straight, WagerDescription, CompiledLineDetailsList: [line] };
}

function isSameLine(one: CompiledLineDetails | undefined, other: CompiledLineDetails): boolean {
  return one?.IdGame === other.IdGame && one?.Description === other.Description;
}
