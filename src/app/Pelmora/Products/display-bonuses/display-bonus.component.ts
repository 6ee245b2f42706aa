import { Component, computed, input, model } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import type { BonusTransactionBetsoftCashDto } from '../../../models/casino-bonus';
import type { ConfigSite } from '../../../models/site-config';
import { AmountPipe } from '../../../Pipes/amount.pipe';
import { MediumDatePipe } from '../../../Pipes/medium-date.pipe';
import { CategoryGames } from '../category-games';

/** One bonus: its figures stay in sight, its name opens the games that it can be played on. */
@Component({
  selector: 'app-display-bonus',
  imports: [AmountPipe, CategoryGames, MediumDatePipe, TranslatePipe],
  templateUrl: './display-bonus.component.html',
  host: { class: 'bonus' },
})
export class DisplayBonusComponent {
  readonly _BonusTransacion = input.required<BonusTransactionBetsoftCashDto>();
  readonly _configData = input.required<ConfigSite>();
  readonly _IdHeader = input.required<string>();
  readonly _IdCollapse = input.required<string>();
  readonly isOpen = model(false);

  protected readonly _TabsCategory = computed(() => this._BonusTransacion().Games ?? []);
  protected readonly kind = computed(() => this._BonusTransacion().TransactionType?.Id);
}
