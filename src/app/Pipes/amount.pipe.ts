import { Pipe, PipeTransform } from '@angular/core';
import { cents } from '../odds/whole-amounts';

const money = new Intl.NumberFormat('en-US', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 2,
});

/** Money as every page shows it: two decimals, thousands apart, and nothing for an amount that is missing. */
@Pipe({ name: 'amount' })
export class AmountPipe implements PipeTransform {
  transform(amount: number | null | undefined): string {
    if (!Number.isFinite(amount)) return '';
    const value = amount as number;
    return money.format(Math.sign(value) * cents(Math.abs(value)));
  }
}
