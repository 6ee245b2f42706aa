import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

/** The name of a side with its period: the H of "1H" is for halves, which are T in Spanish. */
@Pipe({ name: 'kvpPeriod' })
export class KvpPeriodPipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(name: string | undefined): string {
    if (!name || this.translate.getCurrentLang() === 'en') return name ?? '';
    return name.replace(/\b(\d)H\b/g, '$1T');
  }
}
