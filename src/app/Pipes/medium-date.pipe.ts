import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

type Part = 'day' | 'moment';

const formats = new Map<string, Intl.DateTimeFormat>();

/** "Dec 23, 2026, 7:30:00 PM", in the player's language; of a day the date alone. */
@Pipe({ name: 'mediumDate' })
export class MediumDatePipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(date: string | null | undefined, part: Part = 'moment'): string {
    const time = Date.parse(date ?? '');
    return time ? formatOf(this.translate.getCurrentLang() ?? 'en', part).format(time) : '';
  }
}

/** One is expensive to make, and there are hundreds of dates. */
function formatOf(language: string, part: Part): Intl.DateTimeFormat {
  const key = `${language} ${part}`;
  const clock = { timeStyle: 'medium', hour12: true } as const;
  const format =
    formats.get(key) ??
    new Intl.DateTimeFormat(language, { dateStyle: 'medium', ...(part === 'moment' && clock) });
  formats.set(key, format);
  return format;
}
