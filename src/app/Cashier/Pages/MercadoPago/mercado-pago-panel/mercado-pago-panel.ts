import { Component, computed, inject, signal } from '@angular/core';
import { TranslatePipe } from '@ngx-translate/core';
import { nextFocus } from '../../../../ui/next-focus';
import type { MercadoPagoPaymentMethodDto } from '../../../Models/mercado-pago';
import { CashierService } from '../../../Services/cashier.service';
import { Form } from '../../Shared/form';
import { askOnce } from '../../Shared/form-loads';
import { PaymentChoice } from '../../Shared/payment-choice';
import { MercadoPagoCreditCardsComponent } from '../mercado-pago-credit-cards/mercado-pago-credit-cards';
import { MercadoPagoPaymentsComponent } from '../mercado-pago-payments/mercado-pago-payments';

interface TransactionType {
  /** Of all but cards the provider's own word for it. */
  readonly value: string;
  /** The key of its name. */
  readonly label: string;
  readonly isCard?: boolean;
}

/** How the player pays in at Mercado Pago. That decides the page, which leads back to this choice. */
@Component({
  selector: 'app-mercado-pago-panel',
  imports: [
    MercadoPagoCreditCardsComponent,
    MercadoPagoPaymentsComponent,
    PaymentChoice,
    TranslatePipe,
  ],
  templateUrl: './mercado-pago-panel.html',
})
export class MercadoPagoPanelComponent {
  private readonly focus = nextFocus();
  protected readonly _transactionTypes: readonly TransactionType[] = [
    { value: '0', label: 'Cashier.MercadoPago.CreditOrDebitCard', isCard: true },
    { value: '1', label: 'Cashier.MercadoPago.PrepaidCard', isCard: true },
    { value: 'ticket', label: 'Cashier.MercadoPago.Ticket' },
    { value: 'atm', label: 'Cashier.MercadoPago.Atm' },
    { value: 'bank_transfer', label: 'Cashier.MercadoPago.BankTransfer' },
  ];
  private readonly _TotalpaymentMethods = askOnce(
    inject(CashierService).GetAvailablePaymentMethodMercadoPago,
  );
  /** 0 the choice, 1 the card, 2 the method that was chosen. */
  protected readonly _Step = signal<0 | 1 | 2>(0);
  protected readonly typeChoice = {
    form: new Form(() => ({ _transactionTypeSelected: undefined as TransactionType | undefined })),
  };
  protected readonly type = computed(() => this.typeChoice.form.values()._transactionTypeSelected);
  /** Another type has another choice. */
  protected readonly methodChoice = computed(() => {
    this.type();
    return {
      form: new Form(() => ({
        _paymentMethodSelected: undefined as MercadoPagoPaymentMethodDto | undefined,
      })),
    };
  });
  protected readonly method = computed(
    () => this.methodChoice().form.values()._paymentMethodSelected,
  );
  /** Of the chosen type, as soon as they are known. */
  protected readonly _paymentMethods = {
    answer: computed(() =>
      this._TotalpaymentMethods
        .answer()
        ?.filter(({ payment_type_id }) => payment_type_id === this.type()?.value),
    ),
    progress: this._TotalpaymentMethods.progress,
    repeat: () => this._TotalpaymentMethods.repeat(),
  };

  protected GoPaymentMethod(): void {
    if (!this.typeChoice.form.press()) return;
    if (this.type()?.isCard) this._Step.set(1);
    else if (this.methodChoice().form.press()) this._Step.set(2);
  }

  protected GoStepCero(isBack: boolean): void {
    if (!isBack) return;
    this._Step.set(0);
    this.focus('select');
  }
}
