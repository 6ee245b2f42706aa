import type { ZelleResultDto } from '../../Models/zelle';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { payoutVerdict } from './verdict';

it.each<[ZelleResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -6, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -7 }, refused('Cashier.Zelle.ErrorMoreTransactions')],
  [{ StatusCode: -9 }, refused('Cashier.Zelle.NotFounds')],
  [{ StatusCode: 0 }, refused('Cashier.ErrorGeneric', ' Cod #: 0')],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, expected) => {
  expect(payoutVerdict(answer)).toEqual(expected);
});
