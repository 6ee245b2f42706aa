import { Component, computed, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { birthDate } from '../../../ui/birth-date';
import type { CustomerModel } from '../../Models/customer';
import type { CreditCardInfoDto } from '../../Models/credit-card';
import { CardLogo } from './card-logo';

/** Whom a card must belong to, a stored card, or both. */
@Component({
  selector: 'app-card-holder',
  imports: [CardLogo, TranslatePipe],
  template: `
    <dl class="facts">
      @if (customer()) {
        <dt>{{ 'Cashier.Name' | translate }}</dt>
        <dd>{{ name() }}</dd>
        <dt>{{ 'Cashier.DateOfBirth' | translate }}</dt>
        <dd>{{ birth() }}</dd>
      }
      @if (card(); as card) {
        <dt class="beside">{{ 'Cashier.CardNumber' | translate }}</dt>
        <dd class="number beside">
          <app-card-logo [IdTypeCreditCard]="card.IdTypeCreditCard" />
          <span class="sum">**** **** **** {{ card.Last4DigitsCC }}</span>
        </dd>
        <dt>{{ 'Cashier.ExpirationDate' | translate }}</dt>
        <dd class="sum">{{ card.Exp_Month }} / {{ card.Exp_Year }}</dd>
      }
    </dl>
  `,
  styles: `
    :host {
      display: block;
      margin-bottom: var(--s2);
    }
    .beside {
      align-self: center;
    }
    .number {
      display: flex;
      align-items: center;
      justify-content: flex-end;
      gap: var(--s3);
    }
  `,
})
export class CardHolder {
  readonly customer = input<CustomerModel>();
  readonly card = input<CreditCardInfoDto>();

  protected readonly name = computed(() => {
    const { Name, LastName, LastName2 } = this.customer() ?? {};
    return [Name, LastName, LastName2].filter(Boolean).join(' ');
  });
  protected readonly birth = computed(() => birthDate(this.customer()?.DateOfBirth));
}
