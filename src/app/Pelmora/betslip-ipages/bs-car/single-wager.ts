import { computed, inject, Injectable, signal, WritableSignal } from '@angular/core';
import {
  type CompiledDetails,
  type CompiledObject,
  type CompileWagerDto,
  RiskWin,
} from '../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { riskAndWinOf } from '../../../odds/wager';
import { nearestWhole } from '../../../odds/whole-amounts';
import { isCompiled, stepOutcome } from '../../../Services/wager-outcome';
import { WagerService } from '../../../Services/wager.service';
import { Selection } from '../selection';
import { reworded } from './line-changes';
import { combinationText, firstOf, withFirst, withLines, withPitcher } from './line-choices';
import { Placing } from './placing';
import { PlayerTerms } from './player-terms';
import { SlipServer } from './slip-server';

/**
 * The picks as one wager. Parlays, reverses and round robins are confirmed and booked by one call; the
 * others are confirmed first, and booked on the player's last word.
 */
@Injectable()
export class SingleWager {
  private readonly placing = inject(Placing);
  private readonly selection = inject(Selection);
  private readonly server = inject(SlipServer);
  private readonly services = inject(WagerService);
  private readonly terms = inject(PlayerTerms);

  readonly CompiledObjectResult = signal<CompiledObject | undefined>(undefined);
  /** Priced by the server, and waiting for the player's last word. */
  readonly ConfirmResultObjet = signal<CompiledObject | undefined>(undefined);
  /** The line style of those prices. */
  private pricedIn: string | undefined;
  /** What the player types: the risk of a parlay, else the amount of each bet. */
  readonly _BetGenericAmount = signal<number | undefined>(undefined);
  readonly _BetGenericOpenSpots = signal(0);
  /** One pick alone makes a parlay with a spot that is filled later; many leave no room for any. */
  readonly openSpots = computed(() => {
    const offered = this.terms._OpenSpotsParlay();
    const least = this.selection.picks().length > 1 ? 0 : 1;
    return Math.max(least, Math.min(this._BetGenericOpenSpots(), offered.at(-1) ?? least));
  });
  readonly _GenericUseFreePlay = signal(false);

  readonly type = computed(() => {
    const compiled = this.CompiledObjectResult();
    return compiled && firstOf(compiled)?.WagerType;
  });
  /** As it would be bet now. */
  private readonly filled = computed(() => {
    const compiled = this.CompiledObjectResult();
    if (!compiled) return undefined;
    const isReverse = this.type() === Type.WinReverse || this.type() === Type.ActionReverse;
    const chosen = {
      Amount: this._BetGenericAmount(),
      RiskWin: isReverse ? RiskWin.Plain : RiskWin.Risk,
      ...(this.type() === Type.RoundRobin && { RoundRobinCombination: combinationText(compiled) }),
    };
    const UserFreePlayAvailable = this._GenericUseFreePlay();
    return withFirst({ ...compiled, UserFreePlayAvailable }, (wager) => ({
      ...withLines(wager, (line) => withPitcher(line, line.WagerOptions?.OptionParameter ?? 0)),
      ...chosen,
    }));
  });
  readonly total = computed(() => {
    const filled = this.filled();
    const wager = filled && firstOf(filled);
    return wager && riskAndWinOf(wager, this.terms.all());
  });

  async CompileLines(type: number): Promise<void> {
    const OpenSpots = type === Type.Parlay ? this.openSpots() : 0;
    await this.compile(this.server.wagerOf(this.selection.picks(), type, { OpenSpots }));
  }

  async compile(request: CompileWagerDto): Promise<void> {
    const answer = await this.server.latestAnswerTo(this.services.Compile, request);
    if (!isCompiled(answer)) {
      this.placing.refuse(answer);
      return;
    }
    this.terms.noteFreePlay(answer);
    this.CompiledObjectResult.update((shown) => reworded(shown, answer));
  }

  reset(): void {
    this.CompiledObjectResult.set(undefined);
    this.ConfirmResultObjet.set(undefined);
    this._BetGenericAmount.set(undefined);
    this._GenericUseFreePlay.set(false);
  }

  setAmount(amount: number | undefined): void {
    const isWhole = this.type() === Type.Parlay && amount !== undefined;
    this._BetGenericAmount.set(isWhole ? nearestWhole(amount) : amount);
  }

  /** Changes one of its wagers, as of an if-bet, or the only one. */
  edit(place: number, change: (wager: CompiledDetails) => CompiledDetails): void {
    this.CompiledObjectResult.update((compiled) => {
      const wagers = compiled?.CompiledDetailsList?.map((wager, index) =>
        index === place ? change(wager) : wager,
      );
      return compiled && { ...compiled, CompiledDetailsList: wagers };
    });
  }

  /** Bets the wager as it is on screen. Lines that moved are shown, and the next press takes them. */
  async ConfirmAndPost(): Promise<void> {
    const wager = this.filled();
    if (!wager || !this.isComplete(wager)) return;
    await this.placing.place(() =>
      this.book(this.services.ComfirmPost, wager, this.CompiledObjectResult),
    );
  }

  /** Has the server price the wager, for the player's last word. Nothing is booked. */
  async confirm(wager: CompiledObject): Promise<void> {
    await this.placing.place(async () => void (await this.ask(wager)));
  }

  /**
   * Books what was confirmed. Where its lines had moved, this press is the player's word on them. What
   * ends with the wager ends within the press: nothing of it may flash up under the ticket.
   */
  async PostWager(end: () => void): Promise<void> {
    await this.placing.place(async () => {
      const shown = this.ConfirmResultObjet();
      const isRestyled = this.pricedIn !== this.terms.lineStyle();
      if (shown && (shown.LineChanged || isRestyled) && !(await this.ask(shown))) return;
      const confirmed = this.ConfirmResultObjet();
      // Another line style can have other amounts, which are laid before the player first.
      if (isRestyled && pricesOf(shown) !== pricesOf(confirmed)) this.placing.tellChange();
      else if (confirmed) {
        await this.book(this.services.Post, confirmed, this.ConfirmResultObjet);
        if (!this.ConfirmResultObjet()) end();
      }
    });
  }

  /** A wager whose lines moved takes the place of the one on screen. */
  private async book(
    operation: WagerService['Post'],
    wager: CompiledObject,
    onScreen: WritableSignal<CompiledObject | undefined>,
  ): Promise<void> {
    const { outcome, answer } = await this.placing.post(operation, wager);
    if (outcome === 'changed') {
      onScreen.set(answer);
      this.placing.tellChange();
    } else if (outcome !== 'refused') this.reset();
  }

  private async ask(wager: CompiledObject): Promise<boolean> {
    return this.lay(await this.placing.answerTo(this.services.Confirm, wager));
  }

  /** Lays what the server confirmed before the player; false when it can't be booked as it is. */
  lay(answer: CompiledObject | undefined): boolean {
    const outcome = stepOutcome(answer);
    if (answer && (outcome === 'accepted' || outcome === 'changed')) {
      this.pricedIn = this.terms.lineStyle();
      this.ConfirmResultObjet.set(answer);
    } else this.placing.refuse(answer);
    if (outcome === 'changed') this.placing.tellChange();
    return outcome === 'accepted';
  }

  private isComplete(wager: CompiledObject): boolean {
    const { Amount = 0, RoundRobinCombination } = firstOf(wager) ?? {};
    const isRoundRobin = this.type() === Type.RoundRobin;
    if (!(Amount > 0)) {
      if (isRoundRobin) this.placing.warnAmount();
      else {
        const header = 'ErrorMessages.error_Msg_Amount';
        this.placing.warn('ErrorMessages.error_Msg_InvalidRiskOrAmount', header);
      }
      return false;
    }
    if (isRoundRobin && !RoundRobinCombination) {
      this.placing.warn('ErrorMessages.error_Msg_RRCheckBoxSelections');
      return false;
    }
    return true;
  }
}

function pricesOf(confirmed: CompiledObject | undefined): string {
  const { CompiledDetailsList: wagers = [], IfBetRisk, IfBetWin } = confirmed ?? {};
  return [IfBetRisk, IfBetWin, ...wagers.flatMap(({ Risk, Win }) => [Risk, Win])].join();
}
