import { Component } from '@angular/core';
import { AgencyTransfer, transferBy } from '../../Agencies/agency-transfer';

/** Pays out through Ria. */
@Component({
  selector: 'app-payout-ria',
  imports: [AgencyTransfer],
  template: '<app-agency-transfer />',
  providers: [transferBy('Ria', 'payout')],
})
export class PayoutRiaComponent {}
