import { newestFirst, ReplaceDescription, ReplaceHours } from './bet-texts';

describe('The texts of an open bet', () => {
  it.each([
    [' Harbor City Gulls -7&frac12; -110 ', 'Harbor City Gulls -7&frac12; -110'],
    ['(Denver +3 -115)', 'Denver +3 -115'],
    ['Duluth o45 -110(THEN $50 to win $45)', 'Duluth o45 -110'],
    ['(Denver $10 of $20)', 'Denver 10 of $20'],
    [undefined, ''],
  ])('%j is the line %j', (text, line) => expect(ReplaceDescription(text)).toBe(line));

  it.each([
    ['1/2/2021 9:05:30 AM', '1/2/2021 9:05 AM'],
    [' 12/22/2026 11:32:07 PM', '12/22/2026 11:32 PM'],
    ['2026-12-22 23:32', '2026-12-22 23:32'],
    ['12/22/2026 5:41 PM', '12/22/2026 5:41 PM'],
  ])('%j is the time %j', (text, time) => expect(ReplaceHours(text)).toBe(time));

  it('puts the newest first, and leaves those of one second as they came', () => {
    const bet = (TicketNumber: number, DatePlaced: string) => ({ TicketNumber, DatePlaced });
    const bets = [
      bet(1, '12/22/2026 9:05:30 AM'),
      bet(2, 'soon'),
      bet(3, '12/22/2026 12:05:30 PM'),
      bet(4, '12/22/2026 9:05:30 AM'),
    ];
    expect(newestFirst(bets).map(({ TicketNumber }) => TicketNumber)).toEqual([3, 1, 4, 2]);
  });
});
