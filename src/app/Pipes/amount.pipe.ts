import { formatNumber } from '@angular/common';
import { Pipe, PipeTransform } from '@angular/core';

/** Money as every page shows it: two decimals, thousands apart, and nothing for an amount that is missing. */
@Pipe({ name: 'amount' })
export class AmountPipe implements PipeTransform {
  transform(amount: number | null | undefined): string {
    return Number.isFinite(amount) ? formatNumber(amount as number, 'en-US', '1.2-2') : '';
  }
}
