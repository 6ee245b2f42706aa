import { Component, inject, input } from '@angular/core';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import type { Refusal } from './verdict';

/** Why a server has said no. It stays beside what was pressed, until the next press. */
@Component({
  selector: 'app-refusal-text',
  template: `<p class="wrong-text">{{ misc.joined(refusal().text, ...refusal().more) }}</p>`,
  styles: `
    :host {
      grid-column: 1 / -1;
    }
    p {
      white-space: pre-line;
    }
  `,
})
export class RefusalText {
  protected readonly misc = inject(CashierMiscService);
  readonly refusal = input.required<Refusal>();
}
