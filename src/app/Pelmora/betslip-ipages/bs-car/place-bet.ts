import { inject, Injectable } from '@angular/core';
import {
  type CompiledDetails,
  type CompiledLineDetails,
  type CompiledObject,
  type ListCompiledObjectList,
  OptionType,
  RiskWin,
  type SetOfListCompilesResult,
} from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { listOutcome, postedListOutcome, type WagerOutcome } from '../../../Services/wager-outcome';
import { WagerService } from '../../../Services/wager.service';
import { ChangedWagers } from './changed-wagers';
import { CompactRoundRobin } from './compact-round-robin';
import { firstOf, hasMoved, sinceShownAll, type Straight, textOf, withPicks } from './line-changes';
import { withLines, withPitcher } from './line-choices';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SlipServer } from './slip-server';
import { StraightForm } from './straight-form';

/** Books everything in the straight form that has an amount, each wager for itself. */
@Injectable()
export class PlaceBet {
  private readonly changed = inject(ChangedWagers);
  private readonly form = inject(StraightForm);
  private readonly placing = inject(Placing);
  private readonly roundRobin = inject(CompactRoundRobin);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly terms = inject(PlayerTerms);

  async ConfirmAndPostList(): Promise<void> {
    if (!this.form.hasAmounts()) {
      this.placing.warn('ErrorMessages.error_Msg_InvalidWagerAmount');
      return;
    }
    if (this.exceedsFreePlay()) {
      this.placing.warn('Generics.ExceededFreePlay');
      return;
    }
    await this.placing.place(async () => {
      await this.placeRoundRobin();
      const straights = await this.sendStraights();
      try {
        await this.placeTeasers();
        await this.placeParlay();
      } finally {
        // Last, as their tickets stand first.
        if (straights) this.settleStraights(straights);
      }
      const isSettled = this.placing.TicketList().length || this.changed.list().length;
      if (isSettled && !this.form.hasAmounts()) this.form.ListCompile.set(undefined);
    });
  }

  /** Books the straights whose lines moved, once the player has accepted what the form shows. */
  async PostWagerList(): Promise<void> {
    const straights = this.form.straights().filter(({ wager }) => wager.UsrRisk);
    if (!straights.length) {
      this.placing.warn('ErrorMessages.error_Msg_InvalidWagerAmount');
      return;
    }
    await this.placing.place(async () => {
      const picks = straights.map(({ pick }) => pick);
      const request = this.server.wagerOf(picks, Type.Straight);
      const fresh = await this.server.answerTo(this.services.CompileList, request);
      const [detail] = fresh?.Details ?? [];
      if (fresh?.ErrorMsgKey !== '' || !detail) {
        this.placing.refuse(fresh);
        return;
      }
      const present = sinceShownAll(straights, detail.CompiledDetailsList ?? []);
      const sent = present.map(({ pick, wager }) => ({ pick, wager: this.prepared(wager) }));
      const areGone = sent.length < straights.length;
      if (areGone) this.placing.tell('BSCarSection.GamesNoLongerAv');
      if (areGone || sent.some(({ wager }) => wager.CompiledLineDetailsList.some(hasMoved))) {
        this.showChanged(sent);
      } else await this.postAccepted({ ...fresh, Details: [detail] }, sent);
    });
  }

  private async postAccepted(
    list: ListCompiledObjectList,
    straights: readonly Straight[],
  ): Promise<void> {
    const CompiledDetailsList = straights.map(({ wager }) => wager);
    const detail = this.withFreePlay({ ...list.Details?.[0], CompiledDetailsList });
    const answer = await this.server.answerTo(this.services.ConfirmAndPostList, {
      ...list,
      Details: [detail],
    });
    const outcome = postedListOutcome(answer);
    if (outcome === 'refused') {
      this.placing.refuse(answer);
      return;
    }
    if (outcome === 'unknown') this.placing.loseSight();
    const moved = (answer?.Details ?? []).filter((result) => this.settle(result) === 'changed');
    const wagers = moved.flatMap((result) => result.CompiledDetailsList ?? []);
    this.showChanged(withPicks(wagers, straights));
  }

  private async placeRoundRobin(): Promise<void> {
    if (!this.roundRobin.isWanted()) return;
    const wager = this.roundRobin.filled();
    if (!wager) {
      this.placing.tell('ErrorMessages.error_Msg_RRCheckBoxSelections');
      return;
    }
    if (await this.book(wager, Type.RoundRobin)) this.roundRobin.setAmount(undefined);
  }

  private async placeTeasers(): Promise<void> {
    for (const [place, wager] of this.form.wagers().entries()) {
      const { WagerType, UsrRisk: Amount, IDWT } = wager;
      if (WagerType !== Type.Teaser || !Amount) continue;
      const teaser = { ...wager, Amount, RiskWin: RiskWin.Risk };
      if (await this.book({ CompiledDetailsList: [teaser] }, Type.Teaser, IDWT)) {
        this.form.empty(place);
      }
    }
  }

  private async placeParlay(): Promise<void> {
    const Amount = this.form.LittleParlayRisk();
    const parlay = this.form.parlay();
    if (!parlay || !Amount) return;
    const wager = { ...parlay, Amount, RiskWin: RiskWin.Risk };
    if (await this.book({ CompiledDetailsList: [wager] }, Type.Parlay)) {
      this.form.LittleParlayRisk.set(undefined);
    }
  }

  /** False when the wager was refused, and its amount may stay for another try. */
  private async book(wager: CompiledObject, type: number, IdWagerType = 0): Promise<boolean> {
    const request = this.server.wagerOf(this.form.picks(), type, { IdWagerType });
    const outcome = await this.changed.book({ request, wager: this.withFreePlay(wager) });
    return outcome !== 'refused';
  }

  /** Undefined without a straight that has an amount. */
  private async sendStraights(): Promise<SetOfListCompilesResult | undefined> {
    const list = this.form.ListCompile();
    const wagers = this.form.wagers();
    const isBet = wagers.some((wager) => wager.WagerType === Type.Straight && wager.UsrRisk);
    if (!list || !isBet) return undefined;
    const prepared = wagers.map((wager) => this.prepared(wager));
    let place = 0;
    const Details = list.Details?.map((detail) => {
      const next = place + (detail.CompiledDetailsList?.length ?? 0);
      const CompiledDetailsList = prepared.slice(place, next);
      place = next;
      return this.withFreePlay({ ...detail, CompiledDetailsList });
    });
    const { services } = this;
    const answer = await this.server.answerTo(
      (...given) => services.ConfirmAndPostListProcess(...given),
      {
        listCompile: { ...list, Details },
        lineCompile: this.form.picks(),
        currentUser: this.server.player,
      },
    );
    return answer ?? {};
  }

  private settleStraights(answer: SetOfListCompilesResult): void {
    const { CompileResultModel, CompileResultLineChanged, OffBoardCompiledDetailsList } = answer;
    const outcome = listOutcome(answer);
    const offBoard = OffBoardCompiledDetailsList ?? [];
    this.placing.offBoardList.set(offBoard);
    for (const result of CompileResultModel?.Details ?? []) this.settle(result);
    if (outcome === 'refused') {
      if (offBoard.length) this.placing.tell('BSCarSection.GamesNoLongerAv');
      else
        this.placing.refuse({
          ...answer,
          ErrorMsg: answer.ErrorMsg || CompileResultModel?.ErrorMsg,
        });
      return;
    }
    if (outcome === 'unknown') this.placing.loseSight();
    if (outcome !== 'changed') {
      this.form.emptyStraights();
      return;
    }
    if (offBoard.length) this.placing.tell('BSCarSection.GamesNoLongerAv');
    const moved = CompileResultLineChanged?.Details ?? [];
    const wagers = moved.flatMap(({ CompiledDetailsList }) => CompiledDetailsList ?? []);
    const picks = answer._ListOfLinesSelectedByPlayerChanged;
    this.showChanged(withPicks(wagers, this.form.straights(), picks));
  }

  /** A refusal among several wagers names its own. */
  private settle(result: CompiledObject): WagerOutcome {
    const [line] = firstOf(result)?.CompiledLineDetailsList ?? [];
    return this.placing.settle(result, line && textOf(line));
  }

  private showChanged(straights: readonly Straight[]): void {
    if (straights.length) this.placing.tellChange();
    this.form.showChanged(straights);
  }

  /** A straight as it is sent. All else in the list is left out: it is booked by calls of its own. */
  private prepared(wager: CompiledDetails): CompiledDetails {
    const { UsrRisk, UsrWin, IsRisk } = wager;
    if (wager.WagerType !== Type.Straight || !UsrRisk) {
      return withLines(wager, (line) => ({ ...line, MarkForDeletion: true }));
    }
    const isRisk = IsRisk || this.form._GenericUseFreePlay();
    const pitcher = this.terms._PlayerPitcherSelected();
    return {
      ...withLines(wager, (line) => ({
        ...withPitcher(withOptionType(line), pitcher),
        MarkForDeletion: false,
      })),
      Amount: isRisk ? UsrRisk : UsrWin,
      RiskWin: isRisk ? RiskWin.Risk : RiskWin.Win,
    };
  }

  private withFreePlay(compiled: CompiledObject): CompiledObject {
    return { ...compiled, UserFreePlayAvailable: this.form._GenericUseFreePlay() };
  }

  private exceedsFreePlay(): boolean {
    if (!this.form._GenericUseFreePlay()) return false;
    const risks = [
      ...this.form.wagers().map(({ UsrRisk }) => UsrRisk),
      this.form.LittleParlayRisk(),
      this.roundRobin.total()?.[0],
    ];
    const total = risks.reduce<number>((sum, risk) => sum + (risk ?? 0), 0);
    return total > (this.form.FreePlayAvailable() ?? 0);
  }
}

/** Baseball lines keep the option that they came with. */
function withOptionType(line: CompiledLineDetails): CompiledLineDetails {
  if (line.IdSport === 'MLB') return line;
  const OptionParameter = line.WagerOptions?.OptionParameter ?? 0;
  return { ...line, WagerOptions: { OptionType: OptionType.BoughtPoints, OptionParameter } };
}
