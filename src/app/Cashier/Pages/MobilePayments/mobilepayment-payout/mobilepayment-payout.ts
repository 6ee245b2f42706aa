import { Component } from '@angular/core';
import { EnumTransactionType } from '../../../Models/ids';
import { MobilePayment, mobilePaymentWay } from '../mobile-payment';

/** Pays out by a service for phones. */
@Component({
  selector: 'app-mobilepayment-payout',
  imports: [MobilePayment],
  template: '<app-mobile-payment />',
  providers: [{ provide: mobilePaymentWay, useValue: EnumTransactionType.Payout }],
})
export class MobilepaymentPayoutPage {}
