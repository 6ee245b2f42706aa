import type { Choice } from '../../../ui/choice-field';
import type { SearchGenericModel, TransactionReportDto } from '../../Models/transactions';

/** What narrows the report: the dates on the server, all the others on the device. */
export interface FiltersDataDto {
  /** Such as "2026-12-16"; empty: without an end. */
  readonly StartDate: string;
  readonly EndDate: string;
  /** The ids are texts, as the fields have them; "0": all. */
  readonly IdPaymentMethod: string;
  readonly IdTransactionType: string;
  readonly IdStatus: string;
  /** Any piece of the number. */
  readonly IdTransaction: string;
}

export const all: Choice = { value: '0', text: 'Cashier.TransactionType.All' };

/** Today and the seven days before it, by UTC. */
export function freshFilters(now = new Date()): FiltersDataDto {
  const start = new Date(now);
  start.setDate(start.getDate() - 7);
  return {
    StartDate: start.toISOString().slice(0, 10),
    EndDate: now.toISOString().slice(0, 10),
    IdPaymentMethod: all.value,
    IdTransactionType: all.value,
    IdStatus: all.value,
    IdTransaction: '',
  };
}

export function searchFor({ StartDate, EndDate }: FiltersDataDto): SearchGenericModel {
  const midnight = (day: string): string | null => day && `${day}T00:00:00.000Z`;
  return {
    DateStart: midnight(StartDate) || null,
    DateEnd: midnight(EndDate) || null,
    IdPaymentMethod: 0,
  };
}

/** In the server's order. */
export function filterRows(
  rows: readonly TransactionReportDto[],
  { IdPaymentMethod, IdTransactionType, IdStatus, IdTransaction }: FiltersDataDto,
): readonly TransactionReportDto[] {
  const piece = Number(IdTransaction) > 0 ? IdTransaction : '';
  const fits = (chosen: string, id: number | undefined): boolean =>
    chosen === all.value || Number(chosen) === id;
  return rows.filter(
    (row) =>
      fits(IdPaymentMethod, row.IdPaymentMethod) &&
      fits(IdTransactionType, row.IdTransactionType) &&
      // One that nobody knows for now may be the chosen one.
      (row.IdTransStatus === undefined || fits(IdStatus, row.IdTransStatus)) &&
      String(row.IdTransaction).includes(piece),
  );
}
