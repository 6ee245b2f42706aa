import { Pipe, PipeTransform } from '@angular/core';

const figures = new Intl.NumberFormat('en-US', { maximumFractionDigits: 3 });

/** A sum or count of the server's reports: thousands apart, and no decimals that it doesn't have. */
@Pipe({ name: 'figure' })
export class FigurePipe implements PipeTransform {
  transform(value: number | null | undefined): string {
    return Number.isFinite(value) ? figures.format(value as number) : '';
  }
}
