import type { PayPalResultDto } from '../../Models/paypal';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict } from './verdict';

it.each<[PayPalResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -6, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -7 }, refused('Cashier.Skrill.ErrorMoreTransactions')],
  [{ StatusCode: -3 }, refused('Cashier.ErrorGeneric', ' Cod #: -3')],
  [{}, unknown()],
])('reads %o as the answer to a transfer', (answer, expected) => {
  expect(verdict(answer)).toEqual(expected);
});
