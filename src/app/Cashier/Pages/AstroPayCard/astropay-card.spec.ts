import type { GenericResultDto } from '../../Models/transactions';
import { laterYear } from '../Shared/card-field';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict as depositVerdict } from './astropaycard-deposit/astropaycard-deposit';
import { verdict as payoutVerdict } from './astropaycard-payout/astropaycard-payout';

const errors = 'Cashier.GenericErrors.';

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -3 }, refused(`${errors}InvalidObject`)],
  [{ StatusCode: -7, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -8 }, unknown(`${errors}ProviderError`, '-8')],
  [{ StatusCode: -10 }, refused(`${errors}ProviderError`)],
  [{ StatusCode: -11 }, unknown(`${errors}ErrorInsertTransaction`)],
  [{ StatusCode: -12 }, unknown(`${errors}ErrorUpdateBalance`, '-12')],
  [{ StatusCode: -14 }, refused('Cashier.AstroPayCard.InvalidCVV')],
  [{ StatusCode: -17 }, refused('Cashier.ErrorGeneric')],
  [{}, unknown()],
])('reads %o as the answer to a deposit', (answer, verdict) => {
  expect(depositVerdict(answer)).toEqual(verdict);
});

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -6 }, refused(`${errors}ErrorGetLimits`)],
  [{ StatusCode: -8 }, refused('Cashier.ErrorPendingTransfer')],
  [{ StatusCode: -10 }, refused('Cashier.NotFounds')],
  [{ StatusCode: -11 }, refused(`${errors}ErrorInsertTransaction`)],
  [{ StatusCode: 0 }, refused(`${errors}GenericError-1`)],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, verdict) => {
  expect(payoutVerdict(answer)).toEqual(verdict);
});

it('takes an early year for this one', () => {
  const thisYear = String(new Date().getFullYear());
  expect(['201', '2019', '2020'].map(laterYear)).toEqual(['201', thisYear, '2020']);
});
