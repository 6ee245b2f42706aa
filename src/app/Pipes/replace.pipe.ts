import { Pipe, PipeTransform } from '@angular/core';

/** A text with every occurrence of another one replaced. */
@Pipe({ name: 'replace' })
export class ReplacePipe implements PipeTransform {
  transform(value: string | undefined, search: string, replacement: string): string {
    return (value ?? '').replaceAll(search, replacement);
  }
}
