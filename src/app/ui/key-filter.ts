import { Directive, ElementRef, inject, input } from '@angular/core';

const refused = { digits: /\D/g, letters: /[^\p{L} ]/gu, noSpaces: /\s/g };
export type Keys = keyof typeof refused;

/** Cleans what was typed or pasted, before the field's own listeners read it. */
@Directive({ selector: 'input[appKeys]' })
export class KeyFilter {
  readonly appKeys = input<Keys>();

  constructor() {
    const field = inject<ElementRef<HTMLInputElement>>(ElementRef).nativeElement;
    const first = { capture: true };
    field.addEventListener('input', (event) => this.clean(field, event), first);
    // Phone keyboards compose a word, and repeat it if it is changed before its end.
    field.addEventListener('compositionend', () =>
      field.dispatchEvent(new InputEvent('input', { bubbles: true })),
    );
  }

  private clean(field: HTMLInputElement, { isComposing }: InputEvent): void {
    const keys = this.appKeys();
    if (!keys || isComposing) return;
    const kept = field.value.replace(refused[keys], '');
    if (kept === field.value) return;
    const caret = (field.selectionEnd ?? 0) - (field.value.length - kept.length);
    field.value = kept;
    // A field for e-mail addresses has no caret to set.
    if (field.selectionEnd !== null) field.setSelectionRange(caret, caret);
  }
}
