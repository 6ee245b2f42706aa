import { Pipe, PipeTransform } from '@angular/core';

const dateStyle = 'medium';
// One is expensive to make, and there are hundreds of dates.
const formats = {
  day: new Intl.DateTimeFormat('en-US', { dateStyle }),
  moment: new Intl.DateTimeFormat('en-US', { dateStyle, timeStyle: 'medium' }),
};

/** "Dec 23, 2026, 7:30:00 PM", in every language, as the server's own texts have it; of a day the date alone. */
@Pipe({ name: 'mediumDate' })
export class MediumDatePipe implements PipeTransform {
  transform(date: string | null | undefined, part: keyof typeof formats = 'moment'): string {
    const time = Date.parse(date ?? '');
    return time ? formats[part].format(time) : '';
  }
}
