import type { GenericResultDto } from '../../Models/transactions';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict as depositVerdict } from './paycips-deposit/paycips-deposit';
import { verdict as payoutVerdict } from './paycips-payout/paycips-payout';

const errors = 'Cashier.GenericErrors.';

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -3 }, refused(`${errors}InvalidObject`)],
  [{ StatusCode: -7, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -8 }, unknown(`${errors}ProviderError`, '.  Code: -8')],
  [{ StatusCode: -11 }, unknown(`${errors}ProviderError`, '.  Code: -11')],
  [{ StatusCode: -12 }, unknown(`${errors}ErrorInsertTransaction`)],
  [{ StatusCode: -13 }, unknown(`${errors}ErrorUpdateBalance`, '.  Code: -13')],
  [{ StatusCode: -14 }, refused(`${errors}ErrorInvalidAmount`, '.  Code: -14')],
  [{ StatusCode: -23 }, refused(`${errors}ErrorInvalidExpirationDate`, '.  Code: -23')],
  [{ StatusCode: -24 }, refused('Cashier.ErrorGeneric')],
  [{}, unknown()],
])('reads %o as the answer to a deposit', (answer, verdict) => {
  expect(depositVerdict(answer)).toEqual(verdict);
});

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -7, Message: 'ErrorL3' }, refused('Cashier.ErrorLimits.ErrorL3')],
  [{ StatusCode: -8 }, refused('Cashier.ErrorPendingTransfer')],
  [{ StatusCode: -10 }, refused(`${errors}ErrorInsufficientFunds`)],
  [{ StatusCode: -11 }, refused(`${errors}ErrorInsertTransaction`)],
  [{ StatusCode: -12 }, refused('Cashier.ErrorGeneric')],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, verdict) => {
  expect(payoutVerdict(answer)).toEqual(verdict);
});
