/*
 * Pins down what birthDateOf returns for whole, unlisted and unreadable dates, and on which side
 * of eighteen years isOfAge turns true.
 */
import { birthDateOf, isOfAge } from './birth-date';

describe('A birth date', () => {
  it.each([
    ['1990-05-07T00:00:00', '1990-05-07T00:00:00.000Z', [7, 5, 1990]],
    ['1990-05-07T00:00:00.000Z', '1990-05-07T00:00:00.000Z', [7, 5, 1990]],
    ['1929-12-31T00:00:00', '1929-12-31T00:00:00', [31, 12, undefined]],
    ['5/7/1990', '5/7/1990', [undefined, undefined, undefined]],
    [undefined, '', [undefined, undefined, undefined]],
  ])('of %j goes back as %j', (text, sent, parts) => {
    // 1929 lies below the first listed year, 1930, so only YearBirth is undefined there and the
    // text goes back untouched.
    const { DateOfBirth, DayBirth, MonthBirth, YearBirth } = birthDateOf(text);
    expect(DateOfBirth).toBe(sent);
    expect([DayBirth?.Id, MonthBirth?.Id, YearBirth?.Id]).toEqual(parts);
  });

  it('is of age after eighteen years, and never without a date', () => {
    // A tenth of a year is about 36 days, so cutting the time of day off cannot tip either case.
    const yearsAgo = (years: number) =>
      birthDateOf(new Date(Date.now() - years * 365.25 * 86_400_000).toISOString());
    expect(isOfAge(yearsAgo(18.1))).toBe(true);
    expect(isOfAge(yearsAgo(17.9))).toBe(false);
    expect(isOfAge(birthDateOf())).toBe(false);
  });
});
