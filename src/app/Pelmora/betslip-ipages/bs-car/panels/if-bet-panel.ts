import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { type CompiledDetails, RiskWin } from '../../../../models/wager-compile';
import { lineOdds } from '../../../../odds/lines';
import { Selection } from '../../selection';
import { IWO_CalculateRisk, IWO_CalculateWin, IWOCalculateDefaultAmount } from '../amounts';
import { BetRow } from './bet-row';
import { withLines, withPitcher, withPoints } from '../line-choices';
import { Placing } from '../placing';
import { SetAll } from './set-all';
import { SingleWager } from '../single-wager';
import { StraightForm } from '../straight-form';

type Amount = number | undefined;

/** Bets that follow one another, each with its own amounts. */
@Component({
  selector: 'app-if-bet-panel',
  imports: [BetRow, SetAll, TranslatePipe],
  template: `
    <app-set-all (apply)="IWBet_AmountForAllSelections()" />
    <section>
      @for (pick of selection.picks(); track $index) {
        @if (legs()[$index]; as leg) {
          @if ($first) {
            <h2 class="wager-name">{{ leg.WagerDescription ?? '' | translate }}</h2>
          }
          <app-bet-row
            [pick]="pick"
            [wager]="leg"
            [pitcherNow]="leg.CompiledLineDetailsList[0]?.WagerOptions?.OptionParameter ?? 0"
            (risk)="edit($index, IWO_CalculateWin, $event)"
            (win)="edit($index, IWO_CalculateRisk, $event)"
            (usual)="edit($index, IWOCalculateDefaultAmount, $event)"
            (points)="edit($index, BuyPointsSelected, $event)"
            (pitcher)="edit($index, choosePitcher, $event)"
          />
        }
      }
    </section>
    <button class="main-button last" type="button" (click)="IWO_Confirm()">
      {{ 'BSCarSection.Continue' | translate }}
    </button>
  `,
  styles: ':host { display: contents }',
})
export class IfBetPanel {
  private readonly form = inject(StraightForm);
  private readonly placing = inject(Placing);
  private readonly single = inject(SingleWager);
  protected readonly selection = inject(Selection);

  protected readonly IWO_CalculateWin = IWO_CalculateWin;
  protected readonly IWO_CalculateRisk = IWO_CalculateRisk;
  protected readonly IWOCalculateDefaultAmount = IWOCalculateDefaultAmount;

  protected legs(): readonly CompiledDetails[] {
    return this.single.CompiledObjectResult()?.CompiledDetailsList ?? [];
  }

  protected edit<V>(
    place: number,
    change: (leg: CompiledDetails, value: V) => CompiledDetails,
    value: V,
  ): void {
    this.single.edit(place, (leg) => change(leg, value));
  }

  /** The amount that was typed stays, and the other one follows the new price. */
  protected readonly BuyPointsSelected = (leg: CompiledDetails, points: number) => {
    const bought = withLines(leg, (line) => withPoints(line, points));
    return leg.CalRisk
      ? IWO_CalculateRisk(bought, leg.UsrWin)
      : IWO_CalculateWin(bought, leg.UsrRisk);
  };

  protected readonly choosePitcher = (leg: CompiledDetails, pitcher: number) =>
    withLines(leg, (line) => withPitcher(line, pitcher));

  protected IWBet_AmountForAllSelections(): void {
    const amount: Amount = this.form.StraightBetAmountForAllLines();
    for (const place of this.legs().keys()) this.edit(place, IWOCalculateDefaultAmount, amount);
  }

  /** A leg that can win more than it risks is sent by its win, any other by its risk. */
  protected async IWO_Confirm(): Promise<void> {
    const compiled = this.single.CompiledObjectResult();
    if (!compiled || this.legs().some(({ UsrRisk }) => !UsrRisk)) {
      this.placing.warnAmount();
      return;
    }
    const legs = this.legs().map((leg) => {
      const [line] = leg.CompiledLineDetailsList;
      const isByWin = !line || lineOdds(line) >= 0;
      return {
        ...leg,
        Amount: isByWin ? leg.UsrWin : leg.UsrRisk,
        RiskWin: isByWin ? RiskWin.Win : RiskWin.Risk,
      };
    });
    await this.single.confirm({ ...compiled, CompiledDetailsList: legs });
  }
}
