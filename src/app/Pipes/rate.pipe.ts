import { Pipe, PipeTransform } from '@angular/core';

const rates = new Intl.NumberFormat('en-US', {
  minimumFractionDigits: 2,
  maximumFractionDigits: 20,
});

/** An exchange rate with two decimals, or all that it has: 0.058 is not 0.06. */
@Pipe({ name: 'rate' })
export class RatePipe implements PipeTransform {
  transform(rate: number | null | undefined): string {
    return Number.isFinite(rate) ? rates.format(rate as number) : '';
  }
}
