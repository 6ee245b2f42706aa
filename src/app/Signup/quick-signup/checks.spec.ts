import type { QuickSignUpDto } from '../../models/signup';
import { problemsOf } from './checks';
import { quickLoginAddress } from './quick-login';

const today = new Date(2026, 11, 22);
const none = { IdPlayerType: 1, DayBirth: 0, MonthBirth: 0, YearBirth: 0 };

function check(names: string[], fields: Partial<QuickSignUpDto>, mandatoryField = false) {
  const columns = names.map((name) => ({ name, pathLanguage: '', mandatoryField }));
  return Object.fromEntries(problemsOf(columns, { ...none, ...fields }, false, today));
}

describe('The sign-up form', () => {
  it.each([
    ['a missing name', ['First Name'], {}, { 'First Name': 'Generics.Mandatory' }],
    [
      'rules that were not accepted',
      ['Terms and Conditions'],
      {},
      { 'Terms and Conditions': 'Generics.Mandatory' },
    ],
    ['an unknown column', ['Poker'], {}, {}],
    ['a birth date of 18 years today', ['Date of Birth'], { DateBirth: '2008-12-22' }, {}],
    [
      'a birth date of 18 years tomorrow',
      ['Date of Birth'],
      { DateBirth: '2008-12-23' },
      { 'Date of Birth': 'signupColumns.TooYoung' },
    ],
  ])('says of %s what is wrong', (_case, names, fields, problems) => {
    expect(check(names, fields, true)).toEqual(problems);
  });

  it.each([
    ['ana@example.info', 'ana@example.info', {}],
    ['ana@example', 'ana@example', { Email: 'signupColumns.InvalidEmail' }],
    [
      'ana@example.com',
      'Ana@example.com',
      { 'Email Confirmation': 'signupColumns.EmailsNotMatch' },
    ],
    [
      'a-very-long-address@example.com',
      'a-very-long-address@example.com',
      { Email: 'signupColumns.LongEmail' },
    ],
    ['', '', {}],
  ])('takes the addresses "%s" and "%s" as told', (Email, EmailConfirmation, problems) => {
    expect(check(['Email', 'Email Confirmation'], { Email, EmailConfirmation })).toEqual(problems);
  });

  it('asks for no confirmation that it has no field for', () => {
    expect(check(['Email', 'Password'], { Email: 'a@b.co', Password: 'x' })).toEqual({});
  });
});

describe('The quick login of a new player', () => {
  it.each([
    ['vesper.example', 'https:', '//vesper.example/quicklogin?access=QTpwPw%3D%3D&welcome=1'],
    [
      'vesper.example',
      'capacitor:',
      'https://vesper.example/quicklogin?access=QTpwPw%3D%3D&welcome=1',
    ],
    ['', 'https:', undefined],
    ['evil.example/?x=', 'https:', undefined],
    ['user@evil.example', 'https:', undefined],
  ])('at "%s" from a page of %s leads to %s', (domain, scheme, address) => {
    expect(quickLoginAddress(domain, 'A', 'p?', scheme)).toBe(address);
  });
});
