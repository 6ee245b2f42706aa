import { Component, inject, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { MoneyField } from '../../../../ui/money-field';
import { DefaultAmounts } from './default-amounts';
import { StraightForm } from '../straight-form';

/** One amount for all lines. A usual amount only fills the field. */
@Component({
  selector: 'app-set-all',
  imports: [DefaultAmounts, MoneyField, TranslatePipe],
  template: `
    <app-money-field
      label="Generics.Amount"
      [value]="form.StraightBetAmountForAllLines()"
      (amount)="form.StraightBetAmountForAllLines.set($event)"
      (keydown.enter)="apply.emit()"
    />
    <button class="button wide" type="button" (click)="apply.emit()">
      {{ 'BSCarSection.SetAllAmount' | translate }}
    </button>
    <app-default-amounts (picked)="form.StraightBetAmountForAllLines.set($event)" />
  `,
  host: { class: 'ledger set-all' },
})
export class SetAll {
  protected readonly form = inject(StraightForm);
  readonly apply = output();
}
