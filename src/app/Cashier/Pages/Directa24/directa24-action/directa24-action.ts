import { Component, inject, model } from '@angular/core';
import { birthDate } from '../../../../ui/birth-date';
import type { Directa24DetailsDto } from '../../../Models/directa24';
import type { TransactionReportDto } from '../../../Models/transactions';
import { CashierService } from '../../../Services/cashier.service';
import { DetailsPanel, type Fact } from '../../Shared/details-panel';

/** Who pays or is paid through which bank, and what the provider shows of it. */
@Component({
  selector: 'app-directa24-action',
  imports: [DetailsPanel],
  template: `
    <app-details-panel
      [IdTransaction]="Transaction().IdTransaction"
      [question]="Directa24GetDetails"
      [rows]="rows"
    />
  `,
})
export class Directa24ActionComponent {
  readonly Transaction = model.required<TransactionReportDto>();
  protected readonly Directa24GetDetails = inject(CashierService).Directa24GetDetails;

  protected readonly rows = (details: Directa24DetailsDto): readonly Fact[] => {
    const birth = birthDate(details.BirthDate);
    return [
      { label: 'Cashier.AstroPay.Name', value: details.Name },
      { label: 'Cashier.AstroPay.LastName', value: details.LastName },
      { label: 'Cashier.AstroPay.Email', value: details.Email },
      { label: 'Cashier.AstroPay.Address', value: details.Address },
      { label: 'Cashier.AstroPay.Description', value: details.Description },
      { label: 'Cashier.AstroPay.BankName', value: details.BankName },
      { label: 'Cashier.AstroPay.BankAccount', value: details.BankAccount },
      ...(birth ? [{ label: 'Cashier.AstroPay.BirthDate', value: birth }] : []),
      { label: 'Cashier.AstroPay.City', value: details.City },
      { label: 'Cashier.AstroPay.Cpf', value: details.Cpf },
      { label: 'Cashier.AstroPay.Country', value: details.IdCountry },
      { label: 'Cashier.AstroPay.DocumentUrl', link: details.DocumentUrl },
      { label: 'Cashier.LinkViewInfoPayment', link: details.LinkResponse },
    ];
  };
}
