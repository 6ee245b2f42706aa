import { Component, computed, inject, output, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CompiledLineDetails } from '../../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../../models/wager-type';
import { MoneyField } from '../../../../ui/money-field';
import { DefaultAmounts } from './default-amounts';
import { FreePlay } from './free-play';
import { type LineChoice, Legs } from './legs';
import { firstOf, withLines, withPitcher, withPoints, withSize } from '../line-choices';
import { OpenSpots } from './open-spots';
import { PlayerTerms } from '../player-terms';
import { RiskAndWinFields } from './risk-and-win';
import { RoundRobinSizes } from './round-robin-sizes';
import { SingleWager } from '../single-wager';

/** All picks as a parlay, a reverse or a round robin. */
@Component({
  selector: 'app-single-panel',
  imports: [
    DefaultAmounts,
    FreePlay,
    Legs,
    MoneyField,
    OpenSpots,
    RiskAndWinFields,
    RoundRobinSizes,
    TranslatePipe,
  ],
  template: `
    @let compiled = single.CompiledObjectResult();
    @let isParlay = single.type() === Type.Parlay;
    @if (single.type() === Type.RoundRobin) {
      <app-round-robin-sizes
        [sizes]="compiled?.RoundRobinCombinations ?? []"
        (toggled)="toggle($event)"
      />
    }
    <app-legs
      [lines]="lines()"
      (points)="choose($event, withPoints)"
      (pitcher)="choose($event, withPitcher)"
    />
    <div class="ledger stake">
      @if (isParlay) {
        <app-open-spots
          [counts]="terms._OpenSpotsParlay()"
          [value]="single.openSpots()"
          (picked)="leaveOpen($event)"
        />
      } @else {
        <app-money-field
          label="BSCarSection.Amount"
          [value]="single._BetGenericAmount()"
          (amount)="single.setAmount($event)"
        />
      }
      <app-risk-and-win
        [risk]="isParlay ? single._BetGenericAmount() : single.total()?.[0]"
        [typed]="isParlay ? 'risk' : 'none'"
        [isWhole]="true"
        [win]="single.total()?.[1]"
        (riskTyped)="single.setAmount($event)"
        (keydown.enter)="enter($event)"
      />
      <app-default-amounts (picked)="single.setAmount($event)" />
    </div>
    @if (isParlay) {
      <app-free-play [(isUsed)]="single._GenericUseFreePlay" />
    }
    <button
      class="main-button last"
      type="button"
      [class.danger]="compiled?.LineChanged"
      (click)="single.ConfirmAndPost()"
    >
      {{
        (compiled?.LineChanged ? 'BSCarSection.AcceptLineChange' : 'BSCarSection.PlaceBet')
          | translate
      }}
    </button>
  `,
  styles: ':host { display: contents }',
})
export class SinglePanel {
  protected readonly single = inject(SingleWager);
  protected readonly terms = inject(PlayerTerms);
  protected readonly Type = Type;
  protected readonly withPitcher = withPitcher;
  protected readonly withPoints = withPoints;

  private readonly amount = viewChild(MoneyField);

  /** Another count of open spots makes another parlay. */
  readonly recompile = output();

  protected readonly lines = computed(() => {
    const compiled = this.single.CompiledObjectResult();
    return (compiled && firstOf(compiled)?.CompiledLineDetailsList) ?? [];
  });

  protected choose(
    { place, value }: LineChoice,
    change: (line: CompiledLineDetails, value: number) => CompiledLineDetails,
  ): void {
    this.single.edit(0, (wager) =>
      withLines(wager, (line, index) => (index === place ? change(line, value) : line)),
    );
  }

  protected toggle(size: number): void {
    this.single.CompiledObjectResult.update((compiled) => compiled && withSize(compiled, size));
    this.amount()?.focus();
  }

  /** A key that is held down, or that closed the word on moved lines, is no word on them. */
  protected enter(event: Event): void {
    const isMoved = this.single.CompiledObjectResult()?.LineChanged;
    const isHeld = (event as KeyboardEvent).repeat;
    if (this.single.type() === Type.Parlay && !isMoved && !isHeld)
      void this.single.ConfirmAndPost();
  }

  protected leaveOpen(spots: number): void {
    this.single._BetGenericOpenSpots.set(spots);
    this.recompile.emit();
  }
}
