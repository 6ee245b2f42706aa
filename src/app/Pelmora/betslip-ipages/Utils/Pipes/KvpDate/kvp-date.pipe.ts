import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** The month and day of a game, whose date begins with year, month and day as digits. */
@Pipe({ name: 'kvpDate' })
export class KvpDatePipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(date: string | undefined): string {
    if (!date || date.length < 8) return date ?? '';
    const month = String(this.translate.instant(`MonthsTranslates.${date.slice(4, 6)}`));
    return `${month} ${date.slice(6, 8)}`;
  }
}
