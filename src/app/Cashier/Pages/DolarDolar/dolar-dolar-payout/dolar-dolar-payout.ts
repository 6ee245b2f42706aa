import { Component } from '@angular/core';
import { EnumTransactionType } from '../../../Models/ids';
import { DolarDolar } from '../dolar-dolar';

@Component({
  selector: 'app-dolar-dolar-payout',
  imports: [DolarDolar],
  template: '<app-dolar-dolar [IdTransactionType]="_IdTransactionType" />',
})
export class DolarDolarPayoutComponent {
  protected readonly _IdTransactionType = EnumTransactionType.Payout;
}
