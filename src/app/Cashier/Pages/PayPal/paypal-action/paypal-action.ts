import { Component, inject, model } from '@angular/core';
import type { PayPalDetailsDto } from '../../../Models/paypal';
import type { TransactionReportDto } from '../../../Models/transactions';
import { CashierService } from '../../../Services/cashier.service';
import { DetailsPanel, type Fact } from '../../Shared/details-panel';

/** Who pays at PayPal, and who is paid: a transaction names one of them. */
@Component({
  selector: 'app-paypal-action',
  imports: [DetailsPanel],
  template: `
    <app-details-panel
      [IdTransaction]="Transaction().IdTransaction"
      [question]="PayPalGetDetails"
      [rows]="rows"
    />
  `,
})
export class PaypalActionComponent {
  readonly Transaction = model.required<TransactionReportDto>();
  protected readonly PayPalGetDetails = inject(CashierService).PayPalGetDetails;

  protected readonly rows = (details: PayPalDetailsDto): readonly Fact[] =>
    [
      { label: 'Cashier.PayPal.OriginName', value: details.Name },
      { label: 'Cashier.PayPal.OriginEmail', value: details.Email },
      { label: 'Cashier.PayPal.DestinationName', value: details.DestinationName },
      { label: 'Cashier.PayPal.DestinationEmail', value: details.DestinationEmail },
      { label: 'Cashier.PayPal.Description', value: details.Note },
    ].filter(({ value }) => value);
}
