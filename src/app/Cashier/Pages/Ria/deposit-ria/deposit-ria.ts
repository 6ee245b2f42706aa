import { Component } from '@angular/core';
import { AgencyTransfer, transferBy } from '../../Agencies/agency-transfer';

/** Pays in through Ria. */
@Component({
  selector: 'app-deposit-ria',
  imports: [AgencyTransfer],
  template: '<app-agency-transfer />',
  providers: [transferBy('Ria', 'deposit')],
})
export class DepositRiaComponent {}
