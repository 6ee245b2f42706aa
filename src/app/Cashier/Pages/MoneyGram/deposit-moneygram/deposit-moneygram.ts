import { Component } from '@angular/core';
import { AgencyTransfer, transferBy } from '../../Agencies/agency-transfer';

/** Pays in through MoneyGram. */
@Component({
  selector: 'app-deposit-moneygram',
  imports: [AgencyTransfer],
  template: '<app-agency-transfer />',
  providers: [transferBy('MoneyGram', 'deposit')],
})
export class DepositMoneygramComponent {}
