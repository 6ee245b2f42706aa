import { Pipe, type PipeTransform } from '@angular/core';

/**
 * What follows the first marker of a text, such as the "]" after a tag. The place is looked up in
 * `text` and cut from `value`; without a marker the text stays whole.
 */
@Pipe({ name: 'substring' })
export class SubstringPipe implements PipeTransform {
  transform(value: string, text: string, marker: string): string {
    const position = text.indexOf(marker);
    return position < 0 ? text : value.slice(position + 1, text.length);
  }
}
