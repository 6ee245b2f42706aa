import type { GenericResultDto } from '../../Models/transactions';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict } from './verdict';

const provider = 'Cashier.GenericErrors.ProviderError';

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -8 }, refused('Cashier.GenericErrors.InvalidCurrency')],
  [{ StatusCode: -10, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -12 }, refused('Cashier.ErrorGeneric', ' Cod #: -12')],
  [{ StatusCode: -13 }, refused(provider, '.  Code: -13')],
  [{ StatusCode: -18 }, refused(provider, '.  Code: -18')],
  [{ StatusCode: -19 }, refused('Cashier.GenericErrors.ErrorInsertTransaction')],
  [{}, unknown()],
])('reads %o as the answer to a mobile payment', (answer, expected) => {
  expect(verdict(answer)).toEqual(expected);
});
