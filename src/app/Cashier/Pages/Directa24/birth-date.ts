import type { DatePart } from '../../../models/player-details';

export const _DaysDetails = partsOf(1, 31);
/** Named by keys. */
export const _MonthDetails = partsOf(1, 12).map((month) => ({
  ...month,
  Name: `signupColumns.Date.Date${month.Id}`,
}));
export const _YearDetails = partsOf(1930, 2022);

function partsOf(from: number, to: number): readonly DatePart[] {
  return Array.from({ length: to - from + 1 }, (_, place) => {
    const Value = String(from + place).padStart(2, '0');
    return { Id: from + place, Name: Value, Value };
  });
}

/** Midnight by UTC; empty for a day that its month doesn't have. */
export function midnightOf(year: DatePart, month: DatePart, day: DatePart): string {
  const date = new Date(Date.UTC(year.Id, month.Id - 1, day.Id));
  return date.getUTCDate() === day.Id ? date.toISOString() : '';
}
