import type { DatePart, PlayerInfoDetailsDto } from '../../../models/player-details';
import { dayIn } from '../../../ui/birth-date';

type BirthDate = Pick<
  PlayerInfoDetailsDto,
  'DateOfBirth' | 'DayBirth' | 'MonthBirth' | 'YearBirth'
>;

/** Eighteen years, as the server counts them, in milliseconds. */
const fullAge = 568_148_471_175;

/** A birth date with its day, month and year. A date that the lists don't have stays as it came. */
export function birthDateOf(text = ''): BirthDate {
  const [year = '', month = '', day = ''] = dayIn(text);
  const YearBirth = part(year, 1930, 2022);
  const MonthBirth = part(month, 1, 12);
  const DayBirth = part(day, 1, 31);
  const isWhole = YearBirth && MonthBirth && DayBirth;
  const DateOfBirth = isWhole ? `${year}-${month}-${day}T00:00:00.000Z` : text;
  return { DateOfBirth, DayBirth, MonthBirth, YearBirth };
}

function part(Value: string, from: number, to: number): DatePart | undefined {
  const Id = Number(Value);
  return Id >= from && Id <= to ? { Id, Name: Value, Value } : undefined;
}

export function isOfAge({ DateOfBirth, DayBirth, MonthBirth, YearBirth }: BirthDate): boolean {
  const isWhole = DateOfBirth && DayBirth && MonthBirth && YearBirth;
  return !!isWhole && Date.now() - Date.parse(DateOfBirth) > fullAge;
}
