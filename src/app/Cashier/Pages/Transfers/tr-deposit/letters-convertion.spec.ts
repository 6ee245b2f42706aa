import { LettersConvertion } from './letters-convertion';

it.each([
  [0, 'CERO PESO (s)'],
  [0.75, 'CERO PESO (s) CON 75/100'],
  [1, 'UN PESO'],
  ['1.05', 'UN PESO CON 5/100'],
  [1.999, 'DOS PESO (s)'],
  [16, 'DIECISEIS PESO (s)'],
  [20, 'VEINTE PESO (s)'],
  [21, 'VEINTIUN PESO (s)'],
  [31, 'TREINTA Y UN PESO (s)'],
  [100, 'CIEN PESO (s)'],
  [115, 'CIENTO QUINCE PESO (s)'],
  [1001, 'MIL UN PESO (s)'],
  [100_000, 'CIEN MIL PESO (s)'],
  [1_000_000, 'UN MILLON PESO (s)'],
  [2_521_000, 'DOS MILLONES QUINIENTOS VEINTIUN MIL PESO (s)'],
  [
    '999999999.99',
    'NOVECIENTOS NOVENTA Y NUEVE MILLONES NOVECIENTOS NOVENTA Y NUEVE MIL ' +
      'NOVECIENTOS NOVENTA Y NUEVE PESO (s) CON 99/100',
  ],
  [1_000_000_000, 'MIL MILLONES PESO (s)'],
])('writes %s in words', (amount, words) => {
  expect(new LettersConvertion().NumberToLetter(amount, 'PESO')).toBe(words);
});

it('writes an amount without a currency', () => {
  expect(new LettersConvertion().NumberToLetter('2', '')).toBe('DOS (s)');
});
