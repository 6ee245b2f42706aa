import { Pipe, PipeTransform } from '@angular/core';

// One is expensive to make.
const day = new Intl.DateTimeFormat('en-US', { dateStyle: 'short' });
const month = new Intl.DateTimeFormat('en-US', { month: '2-digit', year: '2-digit' });
const time = new Intl.DateTimeFormat('en-US', { timeStyle: 'short' });

/** "12/22/26, 7:41 PM", in every language; of a note "12/26 7:41 PM": month and year. */
@Pipe({ name: 'shortDate' })
export class ShortDatePipe implements PipeTransform {
  transform(date: string | null | undefined, of: 'moment' | 'note' = 'moment'): string {
    const moment = Date.parse(date ?? '');
    if (!moment) return '';
    const begin = of === 'note' ? month.format(moment) : `${day.format(moment)},`;
    return `${begin} ${time.format(moment)}`;
  }
}
