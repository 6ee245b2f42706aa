import { Component, inject, viewChild } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { CompiledDetails } from '../../../../models/wager-compile';
import { BsWagerTypeEnum as Type } from '../../../../models/wager-type';
import { MoneyField } from '../../../../ui/money-field';
import * as amounts from '../amounts';
import { BetRow } from './bet-row';
import { CompactRoundRobin } from '../compact-round-robin';
import { DefaultAmounts } from './default-amounts';
import { FreePlay } from './free-play';
import { withSize } from '../line-choices';
import { PlaceBet } from '../place-bet';
import { PlayerTerms } from '../player-terms';
import { RiskAndWinFields } from './risk-and-win';
import { RoundRobinSizes } from './round-robin-sizes';
import { SetAll } from './set-all';
import { StraightForm } from '../straight-form';
import { TeaserPoints } from './teaser-points';

/** The straights, and beside them what else the house offers over the same picks. */
@Component({
  selector: 'app-straight-list',
  imports: [
    BetRow,
    DefaultAmounts,
    FreePlay,
    MoneyField,
    RiskAndWinFields,
    RoundRobinSizes,
    SetAll,
    TeaserPoints,
    TranslatePipe,
  ],
  templateUrl: './straight-list.html',
  styles: ':host { display: contents }',
})
export class StraightList {
  protected readonly form = inject(StraightForm);
  protected readonly press = inject(PlaceBet);
  protected readonly roundRobin = inject(CompactRoundRobin);
  protected readonly terms = inject(PlayerTerms);
  protected readonly amounts = amounts;
  /** Of the round robin. */
  private readonly amount = viewChild(MoneyField);
  protected readonly Type = Type;

  protected toggle(size: number): void {
    const compiled = this.roundRobin._RoundRobinEspecialCompile();
    if (compiled) this.roundRobin._RoundRobinEspecialCompile.set(withSize(compiled, size));
    this.amount()?.focus();
  }

  protected readonly usualTeaser = ({ TeaserOdds }: CompiledDetails) =>
    (TeaserOdds?.Odds ?? 0) > 0
      ? amounts.ListTeaser_CalculateWin
      : amounts.ListTeaser_CalculateRisk;
}
