import { Component, input, output } from '@angular/core';
import { MoneyField } from '../../../../ui/money-field';

/** The two amounts of a bet, side by side. */
@Component({
  selector: 'app-risk-and-win',
  imports: [MoneyField],
  template: `
    <app-money-field
      label="BSCarSection.Risk"
      [about]="about()"
      [isReadOnly]="typed() === 'none'"
      [isWhole]="isWhole()"
      [value]="risk()"
      (amount)="riskTyped.emit($event)"
    />
    <app-money-field
      label="BSCarSection.Win"
      [about]="about()"
      [isReadOnly]="typed() !== 'both'"
      [value]="win()"
      (amount)="winTyped.emit($event)"
    />
  `,
  styles: ':host { display: contents }',
})
export class RiskAndWinFields {
  /** The bet, for those who don't see where the fields stand. */
  readonly about = input('');
  readonly risk = input<number>();
  readonly win = input<number>();
  /** Which of them the player can type; the other follows. */
  readonly typed = input<'both' | 'risk' | 'none'>('both');
  /** The risk is rounded to a whole amount. */
  readonly isWhole = input(false);
  readonly riskTyped = output<number | undefined>();
  readonly winTyped = output<number | undefined>();
}
