import { Directive, input } from '@angular/core';

/** How many characters can be typed into the field within. */
@Directive({ host: { '(beforeinput)': 'keepShort($event)' } })
export class Most {
  readonly most = input(Infinity);

  /** What is pasted stays whole, for the player to see: cut off, a number would be another one. */
  protected keepShort(event: InputEvent): void {
    const { data, target: field } = event;
    if (data?.length !== 1 || !(field instanceof HTMLInputElement)) return;
    const isFull = field.value.length >= this.most();
    if (isFull && field.selectionStart === field.selectionEnd) event.preventDefault();
  }
}
