import { Pipe, PipeTransform } from '@angular/core';

const characters: Readonly<Record<string, string>> = {
  '&frac14;': '¼',
  '&frac12;': '½',
  '&frac34;': '¾',
  '&nbsp;': ' ',
};

/** The characters that the server writes as markup wherever points are. */
export function withCharacters(markup: string): string {
  return markup.replace(/&\w+;/g, (entity) => characters[entity] ?? entity);
}

/** The text of the server's markup, for places that can't hold any, such as the choices of a list. */
export function plainText(markup: string): string {
  const text = withCharacters(markup);
  if (!/[<&]/.test(text)) return text;
  // A parsed document of its own loads nothing and runs nothing.
  return new DOMParser().parseFromString(text, 'text/html').body.textContent;
}

@Pipe({ name: 'plainText' })
export class PlainTextPipe implements PipeTransform {
  transform(markup = ''): string {
    return plainText(markup);
  }
}
