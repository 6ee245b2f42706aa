import { Component, computed, inject, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { MoneyField } from '../../../../ui/money-field';
import { DefaultAmounts } from './default-amounts';
import { FreePlay } from './free-play';
import { Legs } from './legs';
import { firstOf } from '../line-choices';
import { OpenSpots } from './open-spots';
import { PickList } from './pick-list';
import { SingleWager } from '../single-wager';
import { SlipServer } from '../slip-server';
import { Teaser } from '../teaser';
import { TeaserPoints } from './teaser-points';

/** The first two steps of a teaser: which one, and for how much. */
@Component({
  selector: 'app-teaser-panel',
  imports: [
    DefaultAmounts,
    FreePlay,
    Legs,
    MoneyField,
    OpenSpots,
    PickList,
    PlainTextPipe,
    TeaserPoints,
    TranslatePipe,
  ],
  templateUrl: './teaser-panel.html',
  styles: ':host { display: contents }',
})
export class TeaserPanel {
  protected readonly server = inject(SlipServer);
  protected readonly single = inject(SingleWager);
  protected readonly teaser = inject(Teaser);

  /** The player begins anew. */
  readonly cancelled = output();

  protected readonly wager = computed(() => {
    const compiled = this.single.CompiledObjectResult();
    return compiled && firstOf(compiled);
  });

  protected enter(event: Event): void {
    if (!(event as KeyboardEvent).repeat) void this.teaser.Teaser_Confirm();
  }
}
