import {
  afterNextRender,
  booleanAttribute,
  Directive,
  ElementRef,
  inject,
  input,
} from '@angular/core';

/** Names a form or the field of a component as the provider's script looks for it. */
@Directive({ selector: '[appMarked]' })
export class Marked {
  readonly appMarked = input.required<string>();
  /** Whether the script reads it. */
  readonly isRead = input(true, { transform: booleanAttribute });

  constructor() {
    const element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
    afterNextRender({
      write: () => {
        const field = element.querySelector<HTMLElement>('form, input');
        const name = this.appMarked();
        field?.setAttribute('id', name);
        if (this.isRead()) field?.setAttribute('data-checkout', name);
      },
    });
  }
}
