import type { AccessPaymentMethods } from '../../Models/payment-methods';
import { grantedMethods, type Method } from './method';

const methods: readonly Method[] = [
  { id: 8, label: 'Ria', code: 'depRia', step: 4 },
  { id: 9, label: 'MoneyGram', code: 'depMoneyGram', step: 5 },
  { id: 23, label: 'Crypto', step: 1 },
];

function entry(
  IdPaymentMethod: number,
  ...codes: (string | number | undefined)[]
): AccessPaymentMethods {
  return { IdPaymentMethod, components: codes.map((routerLink) => ({ routerLink })) };
}

describe('A menu', () => {
  it.each<[string, readonly AccessPaymentMethods[], string[]]>([
    [
      'keeps the order of the server',
      [entry(9, 'depMoneyGram'), entry(8, 'depRia')],
      ['MoneyGram', 'Ria'],
    ],
    [
      'takes a code in any letters and with blanks, beside anything else',
      [entry(8, undefined, 7, ' DEPRIA ')],
      ['Ria'],
    ],
    ['wants the code at its own method', [entry(8, 'depMoneyGram'), entry(9, 'depRia')], []],
    ['offers no payout among the deposits', [entry(8, 'payoutRia')], []],
    [
      'skips what has no codes',
      [{ IdPaymentMethod: 8, components: null }, { IdPaymentMethod: 9 }],
      [],
    ],
    ['skips a method without a row', [entry(99, 'depRia'), entry(8, 'depRia')], ['Ria']],
    ['takes any component for a method without a code', [entry(23, 'whatever')], ['Crypto']],
    ['wants a component for it all the same', [entry(23)], []],
    ['shows a method twice that is listed twice', [entry(8), entry(8, 'depRia')], ['Ria', 'Ria']],
  ])('%s', (_case, menu, labels) => {
    expect(grantedMethods(menu, methods).map(({ label }) => label)).toEqual(labels);
  });
});
