import { Component, computed, inject, input, output } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { PhoneBack } from '../../../ui/phone-back';
import { CashierDataService } from '../../Services/cashier-data.service';
import type { Method } from './method';

/** Whose page this is, and the way back to the methods. */
@Component({
  selector: 'app-method-head',
  imports: [PhoneBack, TranslatePipe],
  template: `
    <div class="method-head">
      <button appPhoneBack type="button" (click)="home.emit()">
        <i class="icon icon-back"></i>{{ 'Cashier.Home' | translate }}
      </button>
      <span>{{ method().label | translate }}</span>
      <img alt="" class="plate" [src]="picture()" />
    </div>
  `,
})
export class MethodHead {
  private readonly data = inject(CashierDataService);

  readonly method = input.required<Pick<Method, 'id' | 'label' | 'logo'>>();
  readonly home = output();

  protected readonly picture = computed(() => {
    const { id, logo } = this.method();
    return this.data.GetImgOfPaymentMethod(logo ?? id);
  });
}
