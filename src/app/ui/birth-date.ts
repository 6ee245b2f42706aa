/**
 * Year, month and day of a date, as its text has them: as a moment it would be another day in the time
 * zones of the west.
 */
export function dayIn(text = ''): readonly string[] {
  return /^(\d{4})-(\d\d)-(\d\d)/.exec(text)?.slice(1) ?? [];
}

const format = new Intl.DateTimeFormat('en-GB', {
  day: '2-digit',
  month: 'long',
  year: 'numeric',
  timeZone: 'UTC',
});

/** "07 May 1981", in every language; empty for what is no date. */
export function birthDate(text: string | undefined): string {
  const time = Date.parse(dayIn(text).join('-'));
  return time ? format.format(time) : '';
}
