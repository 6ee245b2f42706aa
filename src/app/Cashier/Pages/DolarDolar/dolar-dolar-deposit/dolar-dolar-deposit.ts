import { Component } from '@angular/core';
import { EnumTransactionType } from '../../../Models/ids';
import { DolarDolar } from '../dolar-dolar';

@Component({
  selector: 'app-dolar-dolar-deposit',
  imports: [DolarDolar],
  template: '<app-dolar-dolar [IdTransactionType]="_IdTransactionType" />',
})
export class DolarDolarDepositComponent {
  protected readonly _IdTransactionType = EnumTransactionType.Deposit;
}
