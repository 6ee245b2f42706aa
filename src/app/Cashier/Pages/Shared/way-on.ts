import { Component, inject } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { CashierMiscService } from '../../Services/cashier-misc.service';

/** From a page that has no more to ask: to the methods, or to the report. */
@Component({
  selector: 'app-way-on',
  imports: [TranslatePipe],
  template: `
    <button class="main-button" type="button" (click)="misc.GoDepositHome()">
      {{ 'Cashier.Home' | translate }}
    </button>
    <button class="button" type="button" (click)="misc.GoReport()">
      <i class="icon icon-history"></i>{{ 'Cashier.GoReport' | translate }}
    </button>
  `,
})
export class WayOn {
  protected readonly misc = inject(CashierMiscService);
}
