import { inject, Injectable } from '@angular/core';
import {
  type CompiledDetails,
  type CompiledObject,
  type ListCompiledObjectList,
  type ListCompileProcessObject,
  RiskWin,
  type SetOfListCompilesResult,
} from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { listOutcome } from '../../../Services/wager-outcome';
import { WagerService } from '../../../Services/wager.service';
import { type Answer, resultsOf } from './answers';
import { Selection } from '../selection';
import { ChangedStraights } from './changed-straights';
import { ChangedWagers, type ShownWager } from './changed-wagers';
import { CompactRoundRobin } from './compact-round-robin';
import { withLines } from './line-choices';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SlipServer } from './slip-server';
import { StraightForm } from './straight-form';
import { isUnpriced, movedOf, type Straight, wagersOf, withAmount, withOptions } from './straights';

/** A wager of the form besides the straights, and what empties its amount. */
interface Bet {
  readonly shown: ShownWager;
  readonly empty: () => void;
}

/** Books everything in the straight form that has an amount, each wager for itself. */
@Injectable()
export class PlaceBet {
  private readonly changed = inject(ChangedWagers);
  private readonly changedStraights = inject(ChangedStraights);
  private readonly form = inject(StraightForm);
  private readonly placing = inject(Placing);
  private readonly roundRobin = inject(CompactRoundRobin);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly terms = inject(PlayerTerms);

  async ConfirmAndPostList(): Promise<void> {
    const unpriced = this.form.wagers().find(isUnpriced);
    if (unpriced || !this.form.hasAmounts()) {
      this.placing.warnAmount(unpriced);
      return;
    }
    if (this.exceedsFreePlay()) {
      this.placing.warn('Generics.ExceededFreePlay');
      return;
    }
    await this.placing.place(async () => {
      // All of it is taken at the press, whatever happens to the form while the first answers come.
      const straights = this.form
        .straights()
        .filter(({ wager }) => wager.UsrRisk)
        .map(({ pick, wager }) => ({ pick, wager: this.prepared(wager) }));
      const list = this.straightsToSend();
      // On its way it is nobody's to type on: a visit that begins meanwhile must not offer it again.
      for (const { pick } of straights) this.selection.straights.delete(pick);
      const roundRobin = this.roundRobinBets();
      const others = [...this.teaserBets(), ...this.parlayBets()];
      await this.book(roundRobin);
      const { ConfirmAndPostListProcess: post } = this.services;
      const toldLate = (late: SetOfListCompilesResult) => lateResultsOf(late, straights);
      const answer = list && ((await this.placing.send(post, list, toldLate)) ?? {});
      try {
        await this.book(others);
      } finally {
        // Last, as their tickets stand first.
        if (answer) this.settleStraights(answer, straights);
      }
      const isSettled =
        this.placing.TicketList().length ||
        this.changed.list().length ||
        this.changedStraights.list().length;
      if (isSettled && !this.form.hasAmounts()) this.form.ListCompile.set(undefined);
    });
  }

  private roundRobinBets(): Bet[] {
    if (!this.roundRobin.isWanted()) return [];
    const wager = this.roundRobin.filled();
    if (wager)
      return [
        this.bet(wager, Type.RoundRobin, () => this.roundRobin._BetRRGenericAmount.set(undefined)),
      ];
    this.placing.tell('ErrorMessages.error_Msg_RRCheckBoxSelections');
    return [];
  }

  private teaserBets(): Bet[] {
    return this.form.wagers().flatMap((wager, place) => {
      const { WagerType, UsrRisk, IDWT } = wager;
      if (WagerType !== Type.Teaser || !UsrRisk) return [];
      const teaser = withAmount(wager, this.form._GenericUseFreePlay());
      const empty = (): void => this.form.emptyAt(place);
      return [this.bet({ CompiledDetailsList: [teaser] }, Type.Teaser, empty, IDWT)];
    });
  }

  private parlayBets(): Bet[] {
    const Amount = this.form.LittleParlayRisk();
    const parlay = this.form.parlay();
    if (!parlay || !Amount) return [];
    const wager = { ...parlay, Amount, RiskWin: RiskWin.Risk };
    const empty = (): void => this.form.LittleParlayRisk.set(undefined);
    return [this.bet({ CompiledDetailsList: [wager] }, Type.Parlay, empty)];
  }

  private bet(wager: CompiledObject, type: number, empty: () => void, IdWagerType = 0): Bet {
    const request = this.server.wagerOf(this.form.picks(), type, { IdWagerType });
    return { shown: { request, wager: this.withFreePlay(wager) }, empty };
  }

  /** A wager that was refused keeps its amount for another try. */
  private async book(bets: readonly Bet[]): Promise<void> {
    for (const { shown, empty } of bets) {
      if ((await this.changed.book(shown)) !== 'refused') empty();
    }
  }

  /** Undefined without a straight that has an amount. */
  private straightsToSend(): ListCompileProcessObject | undefined {
    const list = this.form.ListCompile();
    if (!list || !this.form.straights().some(({ wager }) => wager.UsrRisk)) return undefined;
    const prepared = this.form.wagers().map((wager) => this.prepared(wager));
    let place = 0;
    const Details = list.Details?.map((detail) => {
      const next = place + (detail.CompiledDetailsList?.length ?? 0);
      const CompiledDetailsList = prepared.slice(place, next);
      place = next;
      return this.withFreePlay({ ...detail, CompiledDetailsList });
    });
    const lineCompile = this.form.picks();
    return { listCompile: { ...list, Details }, lineCompile, currentUser: this.server.player };
  }

  /** Only what was refused keeps its amount: all else is booked, or may be. */
  private settleStraights(answer: SetOfListCompilesResult, sent: readonly Straight[]): void {
    let refused: readonly Straight[] = [];
    try {
      const fates = this.tellStraights(answer, sent);
      refused = sent.filter((_, place) => fates[place]?.outcome === 'refused');
      const moved = movedOf(sent, fates, answer._ListOfLinesSelectedByPlayerChanged);
      this.changedStraights.ask(moved, this.form._GenericUseFreePlay());
    } finally {
      for (const straight of sent) if (!refused.includes(straight)) this.form.empty(straight.pick);
      if (!refused.length) this.form.StraightBetAmountForAllLines.set(undefined);
    }
  }

  private tellStraights(answer: SetOfListCompilesResult, sent: readonly Straight[]): Answer[] {
    const offBoard = answer.OffBoardCompiledDetailsList ?? [];
    this.placing.offBoardList.set(offBoard);
    if (offBoard.length && listOutcome(answer) !== 'accepted') {
      this.placing.tell('BSCarSection.GamesNoLongerAv');
    }
    return this.placing.settleEach(sent, postedOf(answer), othersOf(answer));
  }

  /** A straight as it is sent. All else in the list is left out: it is booked by calls of its own. */
  private prepared(wager: CompiledDetails): CompiledDetails {
    const isBet = wager.WagerType === Type.Straight && !!wager.UsrRisk;
    const marked = withLines(wager, (line) => ({ ...line, MarkForDeletion: !isBet }));
    if (!isBet) return marked;
    const chosen = withOptions(marked, this.terms._PlayerPitcherSelected());
    return withAmount(chosen, this.form._GenericUseFreePlay());
  }

  private withFreePlay(compiled: CompiledObject): CompiledObject {
    return { ...compiled, UserFreePlayAvailable: this.form._GenericUseFreePlay() };
  }

  private exceedsFreePlay(): boolean {
    if (!this.form._GenericUseFreePlay()) return false;
    const risks = [
      ...this.form.wagers().map(({ UsrRisk }) => UsrRisk),
      this.form.LittleParlayRisk(),
      this.roundRobin.isWanted() ? this.roundRobin.total()?.[0] : 0,
    ];
    const total = risks.reduce<number>((sum, risk) => sum + (risk ?? 0), 0);
    return total > (this.terms.FreePlayAvailable() ?? 0);
  }
}

/** What was posted, and the message to the player. */
function postedOf(answer: SetOfListCompilesResult): ListCompiledObjectList {
  const { CompileResultModel: posted } = answer;
  const ErrorMsgKey = answer.ErrorMsgKey || posted?.ErrorMsgKey;
  const isWordless = listOutcome(answer) === 'refused' && !ErrorMsgKey;
  const ErrorMsg =
    answer.ErrorMsg || posted?.ErrorMsg || (isWordless ? 'Generics.ErrorProcess' : '');
  return { Details: posted?.Details, ErrorMsg, ErrorMsgKey };
}

/** What the answer says of straights that were not posted. */
function othersOf(answer: SetOfListCompilesResult): Answer[] {
  const { CompileResultLineChanged: kept, OffBoardCompiledDetailsList: gone } = answer;
  const moved = (listOutcome(answer) === 'changed' && kept?.Details) || [];
  return [
    ...moved
      .flatMap(({ CompiledDetailsList }) => CompiledDetailsList ?? [])
      .map((wager): Answer => ({ outcome: 'changed', wager })),
    ...(gone ?? []).map((wager): Answer => ({ outcome: 'gone', wager })),
  ];
}

/** What an answer that comes late tells of the straights, each for itself. */
function lateResultsOf(
  answer: SetOfListCompilesResult,
  sent: readonly Straight[],
): readonly CompiledObject[] {
  // All else in the list of moved lines is only offered.
  const moved = (answer.CompileResultLineChanged?.Details ?? []).filter(
    ({ LineChanged }) => LineChanged,
  );
  const gone = answer.OffBoardCompiledDetailsList ?? [];
  const each = (wagers: readonly CompiledDetails[], end: CompiledObject): CompiledObject[] =>
    wagers.map((wager) => ({ ...end, CompiledDetailsList: [wager] }));
  return [
    ...resultsOf(postedOf(answer), wagersOf(sent), othersOf(answer)),
    ...moved.flatMap((detail) => each(detail.CompiledDetailsList ?? [], { LineChanged: true })),
    ...each(gone, { ErrorMsg: 'BSCarSection.WagerRemovedFromBoard' }),
  ];
}
