import { Component } from '@angular/core';
import { AgencyTransfer, transferBy } from '../../Agencies/agency-transfer';

/** Pays out through MoneyGram. */
@Component({
  selector: 'app-payout-moneygram',
  imports: [AgencyTransfer],
  template: '<app-agency-transfer />',
  providers: [transferBy('MoneyGram', 'payout')],
})
export class PayoutMoneygramComponent {}
