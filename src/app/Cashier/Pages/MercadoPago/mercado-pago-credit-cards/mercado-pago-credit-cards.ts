import { Component, computed, effect, ElementRef, inject, output, untracked } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { EnumPaymentMethodTolo, EnumTransactionType, TlIdCurrencyEnum } from '../../../Models/ids';
import { CashierService } from '../../../Services/cashier.service';
import { BonusComponent } from '../../Shared/bonus';
import { CardField, lastMonth } from '../../Shared/card-field';
import { ofLength } from '../../Shared/form';
import { Payment } from '../../Shared/payment';
import { PaymentAmount } from '../../Shared/payment-amount';
import { PaymentField } from '../../Shared/payment-field';
import { PaymentForm } from '../../Shared/payment-form';
import { PaymentResult } from '../../Shared/payment-result';
import { cardVerdict, isInReview } from '../answers';
import { CardScript } from './card-script';
import { Marked } from './marked';
import { tokenRefusal } from './token-refusal';

/** Pays in by a card that only the provider's script reads whole. */
@Component({
  selector: 'app-mercado-pago-credit-cards',
  imports: [
    BonusComponent,
    CardField,
    Marked,
    PaymentAmount,
    PaymentField,
    PaymentForm,
    PaymentResult,
    TranslatePipe,
  ],
  templateUrl: './mercado-pago-credit-cards.html',
})
export class MercadoPagoCreditCardsComponent {
  private readonly element = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private readonly script = new CardScript();
  /** Of the press that is under way. */
  private token = '';

  /** Back to the choice. */
  readonly GoBackComponent = output<true>();

  protected readonly _requestCreditCard = new Payment({
    _IdTransactionType: EnumTransactionType.Deposit,
    _IdPaymentMethod: () => EnumPaymentMethodTolo.MercadoPago,
    _IdCurrency: () => TlIdCurrencyEnum.Ars,
    fresh: () => ({
      CardholderName: '',
      Email: '',
      DocNumber: '',
      Amount: '',
      CardNumber: '',
      CardExpirationMonth: '',
      CardExpirationYear: '',
      SecurityCode: '',
    }),
    rules: {
      CardExpirationMonth: ofLength('Cashier.Mandatory', 2),
      CardExpirationYear: ofLength('Cashier.Mandatory', 2),
      SecurityCode: ofLength('Cashier.Mandatory', 3, 4),
    },
    checks: ['box', 'limits', () => this.SendRequest()],
    operation: inject(CashierService).MercadoPagoCreditCardTransaction,
    body: ({ Email, Amount, CardNumber, CardholderName }, { IdSite }, BonusSelected) => ({
      IdSite,
      Email,
      Amount,
      CardNumber: MaskCC(CardNumber),
      CardPaymentMethod: this.script.CardPaymentMethod(CardNumber),
      CardholderName,
      BonusSelected,
      Token: this.token,
    }),
    verdict: cardVerdict,
    home: () => this.GoBackComponent.emit(true),
  });
  protected readonly _result = this._requestCreditCard.result;
  protected readonly isInReview = computed(() => isInReview(this._result() ?? {}));
  private readonly number = computed(() => this._requestCreditCard.form.values().CardNumber);
  protected readonly lastMonth = lastMonth;
  protected readonly shortYear = shortYear;

  constructor() {
    effect(() => {
      if (this._requestCreditCard._Step() === 0)
        untracked(() => this.script.SetMercadoPagoScript());
    });
    effect(() => void this.script.GuessingPaymentMethod(this.number()));
  }

  /** A token pays once: each press asks for another. */
  private async SendRequest(): Promise<boolean> {
    const form = this.element.querySelector('form');
    void this.script.GuessingPaymentMethod(this.number());
    const answer = form && (await this.script.createToken(form));
    this.token = answer?.id ?? '';
    if (!this.token) this._requestCreditCard.refuse(tokenRefusal(answer?.cause));
    return !!this.token;
  }
}

/** Only its first and its last four figures leave the page. */
function MaskCC(number: string): string | undefined {
  if (number.length <= 8) return undefined;
  return number.slice(0, 4) + '*'.repeat(number.length - 8) + number.slice(-4);
}

/** Whoever types the century as well means the same year. */
function shortYear(figures: string): string {
  const year = figures.replace(/^20(?=\d\d)/, '');
  return /^20\d$/.test(year) ? year : year.slice(0, 2);
}
