import type { ZelleResultDto } from '../../Models/zelle';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict } from './verdict';

it.each<[ZelleResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -6, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -7 }, refused('Cashier.Zelle.ErrorMoreTransactions')],
  [{ StatusCode: -9 }, refused('Cashier.Zelle.NotFounds')],
  [{ StatusCode: 0 }, refused('Cashier.ErrorGeneric', ' Cod #: 0')],
  [{}, unknown()],
])('reads %o as the answer to a request', (answer, expected) => {
  expect(verdict(answer)).toEqual(expected);
});
