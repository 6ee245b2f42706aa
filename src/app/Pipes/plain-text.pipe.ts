import { Pipe, PipeTransform } from '@angular/core';

/** The text of the server's markup, for places that can't hold any, such as the choices of a list. */
@Pipe({ name: 'plainText' })
export class PlainTextPipe implements PipeTransform {
  transform(markup: string | undefined): string {
    // A parsed document of its own loads nothing and runs nothing.
    return new DOMParser().parseFromString(markup ?? '', 'text/html').body.textContent;
  }
}
