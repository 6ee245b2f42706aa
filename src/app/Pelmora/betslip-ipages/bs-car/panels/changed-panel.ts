import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PlainTextPipe } from '../../../../Pipes/plain-text.pipe';
import { riskAndWinOf } from '../../../../odds/wager';
import { ChangedWagers, type ShownWager } from '../changed-wagers';
import { hasMoved } from '../line-changes';
import { firstOf } from '../line-choices';
import { LineText } from './line-text';
import { PlayerTerms } from '../player-terms';
import { RiskAndWinFields } from './risk-and-win';
import { RoundRobinSizes } from './round-robin-sizes';

/** A wager whose lines moved: what changed, and what it would risk and win now. */
@Component({
  selector: 'app-changed-panel',
  imports: [LineText, PlainTextPipe, RiskAndWinFields, RoundRobinSizes, TranslatePipe],
  template: `
    <h2 class="wager-name">{{ wager()?.WagerDescription | plainText }}</h2>
    <ul>
      @for (line of moved(); track $index) {
        <li class="line"><app-line-text [line]="line" /></li>
      }
    </ul>
    <app-round-robin-sizes
      [isReadOnly]="true"
      [sizes]="changed().wager.RoundRobinCombinations ?? []"
    />
    <div class="ledger stake">
      <app-risk-and-win typed="none" [risk]="total()?.[0]" [win]="total()?.[1]" />
    </div>
    <button class="main-button danger" type="button" (click)="wagers.accept(changed())">
      {{ 'BSCarSection.AcceptLineChange' | translate }}
    </button>
    <button class="text-button" type="button" (click)="exclude()">
      {{ 'BSCarSection.CleanLine' | translate }}
    </button>
  `,
  host: { class: 'change', role: 'group', '[attr.aria-label]': 'wager()?.WagerDescription' },
})
export class ChangedPanel {
  private readonly terms = inject(PlayerTerms);
  protected readonly wagers = inject(ChangedWagers);
  readonly changed = input.required<ShownWager>();
  readonly excluded = output();

  protected readonly wager = computed(() => firstOf(this.changed().wager));
  protected readonly moved = computed(
    () => this.wager()?.CompiledLineDetailsList.filter(hasMoved) ?? [],
  );
  protected readonly total = computed(() => {
    const wager = this.wager();
    return wager && riskAndWinOf(wager, this.terms.all());
  });

  protected exclude(): void {
    this.wagers.exclude(this.changed());
    this.excluded.emit();
  }
}
