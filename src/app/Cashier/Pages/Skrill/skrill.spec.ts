import type { SkrillResultDto } from '../../Models/skrill';
import {
  plainPayoutVerdict,
  plainVerdict,
  refused,
  unknown,
  type Verdict,
} from '../Shared/verdict';
import { verdict as depositVerdict } from './deposit-skrill/deposit-skrill';

const generic = 'Cashier.ErrorGeneric';
const service = 'Cashier.GenericErrors.ErrorInProcess';

it.each<[SkrillResultDto, Verdict]>([
  [{ Status: '1' }, 'accepted'],
  [{ Status: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ Status: 'ErrorL77' }, refused(service, 'Home.Details', 'ErrorL77')],
  [{ Status: '-2' }, refused(generic, ' Ref # 002')],
  [{ Status: '-4' }, refused(generic, ' Ref # 004')],
  [{ Status: '-5' }, refused(generic)],
  [{ Status: '' }, unknown()],
  [{}, unknown()],
])('reads %o as the answer to a deposit', (answer, verdict) => {
  expect(depositVerdict(answer)).toEqual(verdict);
});

it.each<[SkrillResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [
    { StatusCode: -8, Message: 'ErrorLDefault_Max' },
    refused('Cashier.ErrorLimits.ErrorLDefault_Max'),
  ],
  [{ StatusCode: -8 }, refused(service)],
  [{ StatusCode: -9 }, refused('Cashier.Skrill.ErrorMoreTransactions')],
  [{ StatusCode: -11 }, refused('Cashier.Skrill.NotFounds')],
  [{ StatusCode: 0 }, refused(generic, ' Cod #: 0')],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, verdict) => {
  expect(plainPayoutVerdict(answer)).toEqual(verdict);
});

it('speaks of missing funds to whoever is paid out alone', () => {
  expect(plainVerdict({ StatusCode: -11 })).toEqual(refused(generic, ' Cod #: -11'));
});
