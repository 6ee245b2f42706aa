import { Component, inject, model } from '@angular/core';
import type { SkrillDetailsDto } from '../../../Models/skrill';
import type { TransactionReportDto } from '../../../Models/transactions';
import { CashierService } from '../../../Services/cashier.service';
import { DetailsPanel, type Fact } from '../../Shared/details-panel';

/** What Skrill knows of a transaction. */
@Component({
  selector: 'app-skrill-action',
  imports: [DetailsPanel],
  template: `
    <app-details-panel
      [IdTransaction]="Transaction().IdTransaction"
      [question]="SkrillGetDetails"
      [rows]="rows"
    />
  `,
})
export class SkrillActionComponent {
  readonly Transaction = model.required<TransactionReportDto>();
  protected readonly SkrillGetDetails = inject(CashierService).SkrillGetDetails;

  protected readonly rows = (details: SkrillDetailsDto): readonly Fact[] => [
    { label: 'Cashier.Skrill.Name', value: details.SkrillName },
    { label: 'Cashier.Skrill.Description', value: details.SkrillDescription },
    { label: 'Cashier.Skrill.SendTo', value: details.SkrillAccount },
  ];
}
