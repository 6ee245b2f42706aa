import { Component, computed, effect, inject, input } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { LoadProgress } from '../../../ui/load-progress';
import { CheckAction, IdDolarDolar } from '../../Models/check-action';
import { EnumTransactionType } from '../../Models/ids';
import { CashierService } from '../../Services/cashier.service';
import { checkAction } from '../Shared/check-action';
import { ContactMessage } from '../Shared/contact-message';
import { Redirect, RedirectProgress } from '../Shared/redirect';

/** What differs between the two ways: what the player reads, and who is sent on to the provider's page. */
const ways = {
  [EnumTransactionType.Deposit]: { intro: 'Cashier.DolarDolar.InfoDeposit', goesOn: true },
  [EnumTransactionType.Payout]: { intro: 'Cashier.DolarDolar.InfoPayout', goesOn: false },
};

/** Whom the player arranges a payment with. Nothing is paid here. */
@Component({
  selector: 'app-dolar-dolar',
  imports: [ContactMessage, LoadProgress, RedirectProgress, TranslatePipe],
  template: `
    <app-load-progress [load]="_ResultMessagePayment" />
    @if (_ResultMessagePayment.answer()) {
      <h2 class="result-head">{{ 'Cashier.Information' | translate }}</h2>
      @if (message().Email || !redirect.address()) {
        <app-contact-message [intro]="way().intro" [message]="message()" />
      }
      @if (redirect.address()) {
        <app-redirect [redirect]="redirect" />
      }
    }
  `,
})
export class DolarDolar {
  private readonly cashier = inject(CashierService);
  protected readonly redirect = new Redirect({ target: '_blank' });

  readonly IdTransactionType = input.required<keyof typeof ways>();

  protected readonly _ResultMessagePayment = checkAction(
    this.cashier.GetCheckActionDolarDolar,
    () => ({ IdTransactionType: this.IdTransactionType(), IdPaymentMethod: IdDolarDolar }),
    Object.values(CheckAction),
  );
  protected readonly way = computed(() => ways[this.IdTransactionType()]);
  private readonly contact = computed(() => {
    const answer = this._ResultMessagePayment.answer();
    return answer?.StatusCode === CheckAction.Message ? answer : undefined;
  });
  /** They answer e-mails alone. */
  protected readonly message = computed(() => {
    const { Email, OtherInfo } = this.contact() ?? {};
    return Email ? { Email, OtherInfo } : {};
  });

  constructor() {
    effect(() => {
      const { UrlRedirect } = this.contact() ?? {};
      if (UrlRedirect && this.way().goesOn) this.redirect.start(UrlRedirect);
    });
  }
}
