import { inject, Pipe, PipeTransform } from '@angular/core';
import { TranslateService } from '@ngx-translate/core';

export interface LineFormat {
  readonly text: string;
  /** An arrow to draw in place of the letter: over is up, under is down. */
  readonly arrow?: 'up' | 'down';
}

/** A total: "o" and "u" stand for over and under in English only. */
@Pipe({ name: 'kvplineFormat' })
export class LineFormatPipe implements PipeTransform {
  private readonly translate = inject(TranslateService);

  transform(text: string): LineFormat {
    const [letter] = text;
    const isLetter = letter === 'o' || letter === 'u';
    if (!isLetter || this.translate.getCurrentLang() === 'en') return { text };
    return { text: text.slice(1), arrow: letter === 'o' ? 'up' : 'down' };
  }
}
