/*
 * Checks how the `payment` value of an address is read: base64 around fields between colons, of
 * which the first seven count. Whatever can't be read gives undefined, never an exception.
 */
import { paymentReturn } from './payment-return';

describe('A return from a payment page', () => {
  const details = {
    IdTransaction: 5120964,
    IdTransactionStatus: 2,
    Amount: 250.5,
    CurrencyCode: 'USD',
    Customer: 'Lucía Peñón',
    IdPaymentMethod: 10,
    IdSite: 101,
  };

  // The seventh field decides whether there is a payment at all. An empty figure counts as 0,
  // because `Number('')` is 0, while 'much' becomes NaN and voids the whole payment.
  it.each<[string, string, object | undefined]>([
    ['seven fields', '5120964:2:250.5:USD:Lucía Peñón:10:101', details],
    ['more than seven', '5120964:2:250.5:USD:Lucía Peñón:10:101:x', details],
    ['six', '5120964:2:250.5:USD:Lucía Peñón:10', undefined],
    ['an empty amount', '1:2::USD::10:101', { Amount: 0, IdTransaction: 1 }],
    ['an amount that is none', '1:2:much:USD::10:101', undefined],
  ])('with %s', (_case, fields, expected) => {
    const found = paymentReturn(btoa(fields));
    if (expected) expect(found).toMatchObject(expected);
    else expect(found).toBeUndefined();
  });

  // The first expectation makes sure that the sample has a plus sign, without which the test would
  // prove nothing.
  it('survives a router that reads plus signs as blanks', () => {
    const payment = btoa('5120964:2:250.5:USD:Núñez:10:101');
    expect(payment).toContain('+');
    expect(paymentReturn(payment.replaceAll('+', ' '))).toMatchObject({ Amount: 250.5 });
  });

  it.each([null, '', '%%%'])('is none where the address has %j', (payment) => {
    expect(paymentReturn(payment)).toBeUndefined();
  });
});
