import { Pipe, PipeTransform } from '@angular/core';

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
    // Rounded by its decimals: in binary 1.005 is a little less than that.
    const cents = Math.round(Number(`${Math.abs(value).toFixed(6)}e2`));
    return money.format((Math.sign(value) * cents) / 100);
  }
}
