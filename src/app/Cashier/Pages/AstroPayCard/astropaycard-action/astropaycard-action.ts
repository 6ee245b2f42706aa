import { Component, inject, model } from '@angular/core';
import type { AstroPayCardDetailsDto } from '../../../Models/astropay-card';
import type { TransactionReportDto } from '../../../Models/transactions';
import { CashierService } from '../../../Services/cashier.service';
import { DetailsPanel, type Fact } from '../../Shared/details-panel';

/** Who paid by an AstroPay Card, or is paid. */
@Component({
  selector: 'app-astropaycard-action',
  imports: [DetailsPanel],
  template: `
    <app-details-panel
      [IdTransaction]="Transaction().IdTransaction"
      [question]="AstroPayCardGetDetails"
      [rows]="rows"
    />
  `,
})
export class AstropaycardActionComponent {
  readonly Transaction = model.required<TransactionReportDto>();
  protected readonly AstroPayCardGetDetails = inject(CashierService).AstroPayCardGetDetails;

  protected readonly rows = (details: AstroPayCardDetailsDto): readonly Fact[] => [
    { label: 'Cashier.AstroPay.Name', value: details.Name },
    { label: 'Cashier.AstroPay.Email', value: details.Email },
    { label: 'Cashier.PhoneNumber', value: details.PhoneNumber },
    { label: 'Cashier.DocumentNumber', value: details.Document },
    { label: 'Cashier.Country', value: details.Country?.Country },
  ];
}
