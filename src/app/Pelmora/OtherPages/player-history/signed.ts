import { Directive, input } from '@angular/core';

/** An amount that is good to have above zero, and bad below. */
@Directive({
  selector: '[appSigned]',
  host: { class: 'sum', '[class.gain]': 'isGain()', '[class.loss]': 'isLoss()' },
})
export class Signed {
  readonly appSigned = input.required<number | undefined>();

  protected isGain(): boolean {
    return (this.appSigned() ?? 0) > 0;
  }

  protected isLoss(): boolean {
    return (this.appSigned() ?? 0) < 0;
  }
}
