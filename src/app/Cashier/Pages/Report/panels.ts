import type { ModelSignal, Type } from '@angular/core';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import type { TransactionReportDto } from '../../Models/transactions';

/** Sets its transaction to a changed copy where the player did something about it. */
export interface Panel {
  readonly Transaction: ModelSignal<TransactionReportDto>;
}

/** What a provider adds to the details of a transaction, by the payment method. */
export const panels: Readonly<Record<number, () => Promise<Type<Panel>>>> = {
  [EnumPaymentMethodTolo.Skrill]: async () =>
    (await import('../Skrill/skrill-action/skrill-action')).SkrillActionComponent,
  [EnumPaymentMethodTolo.PayPal]: async () =>
    (await import('../PayPal/paypal-action/paypal-action')).PaypalActionComponent,
  [EnumPaymentMethodTolo.Directa24]: async () =>
    (await import('../Directa24/directa24-action/directa24-action')).Directa24ActionComponent,
  [EnumPaymentMethodTolo.AstroPayCard]: async () =>
    (await import('../AstroPayCard/astropaycard-action/astropaycard-action'))
      .AstropaycardActionComponent,
  [EnumPaymentMethodTolo.Zelle]: async () =>
    (await import('../Zelle/zelle-action/zelle-action')).ZelleActionComponent,
};
