import { Component, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CashierMiscService } from '../../Services/cashier-misc.service';

/** For a player whose money may have moved or not: the report knows. */
@Component({
  selector: 'app-payment-doubt',
  imports: [TranslatePipe],
  template: `
    <p class="notice danger" role="alert">{{ misc.joined(text(), ...more()) }}</p>
    <button class="button" type="button" (click)="misc.GoReport()">
      <i class="icon icon-history"></i>{{ 'Cashier.GoReport' | translate }}
    </button>
  `,
  styles: `
    :host {
      display: grid;
      gap: var(--s2);
      margin-bottom: var(--s2);
    }
    .button {
      gap: var(--s2);
    }
  `,
})
export class PaymentDoubt {
  protected readonly misc = inject(CashierMiscService);
  /** The key of what is said. */
  readonly text = input.required<string>();
  /** What stands behind it: keys, or finished texts. */
  readonly more = input<readonly string[]>([]);
}
