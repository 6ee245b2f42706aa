import { Component } from '@angular/core';
import { EnumTransactionType } from '../../../Models/ids';
import { MobilePayment, mobilePaymentWay } from '../mobile-payment';

/** Pays in by a service for phones. */
@Component({
  selector: 'app-mobilepayment-deposit',
  imports: [MobilePayment],
  template: '<app-mobile-payment />',
  providers: [{ provide: mobilePaymentWay, useValue: EnumTransactionType.Deposit }],
})
export class MobilepaymentDepositPage {}
