import { computed, Directive, input, linkedSignal } from '@angular/core';

/** A server's picture. Where there is none, or it doesn't come, one of the client's stands in for it. */
@Directive({
  selector: 'img[appPicture]',
  host: {
    '[src]': 'address()',
    '[class.missing]': 'isMissing()',
    '(error)': 'isMissing.set(true)',
  },
})
export class Picture {
  readonly appPicture = input.required<string>();
  readonly standIn = input.required<string>();

  protected readonly isMissing = linkedSignal(() => !this.appPicture());
  protected readonly address = computed(() =>
    this.isMissing() ? this.standIn() : this.appPicture(),
  );
}
