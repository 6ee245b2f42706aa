import type { Directa24ResultDto } from '../../Models/directa24';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { _DaysDetails, _MonthDetails, _YearDetails, midnightOf } from './birth-date';
import { verdict as depositVerdict } from './directa24-deposit/directa24-deposit';
import { verdict as payoutVerdict } from './directa24-payout/directa24-payout';

const errors = 'Cashier.GenericErrors.';

it.each<[Directa24ResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [
    { StatusCode: -8, IdTypeStatusCode: 0, ErrorCode: 'ErrorL2' },
    refused('Cashier.ErrorLimits.ErrorL2'),
  ],
  [{ StatusCode: -8, IdTypeStatusCode: 2, ErrorCode: 'ErrorL2' }, refused('Cashier.ErrorGeneric')],
  [{ StatusCode: -3, IdTypeStatusCode: 0 }, refused('Cashier.ErrorGeneric')],
  [{ IdTypeStatusCode: 0 }, unknown()],
])('reads %o as the answer to a deposit', (answer, verdict) => {
  expect(depositVerdict(answer)).toEqual(verdict);
});

it.each<[Directa24ResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -5 }, refused(`${errors}InvalidCustomer`)],
  [{ StatusCode: -6 }, refused(`${errors}InvalidCurrency`)],
  [{ StatusCode: -8 }, refused(`${errors}ErrorGetLimits`)],
  [{ StatusCode: -9, ErrorCode: 'ErrorL3' }, refused('Cashier.ErrorLimits.ErrorL3')],
  [{ StatusCode: -10 }, refused('Cashier.ErrorPendingTransfer')],
  [{ StatusCode: -13 }, refused('Cashier.NotFounds')],
  [{ StatusCode: -14 }, refused(`${errors}ErrorInsertTransaction`)],
  [{ StatusCode: 0 }, refused('Cashier.MercadoPago.GenericError-1')],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, verdict) => {
  expect(payoutVerdict(answer)).toEqual(verdict);
});

it.each([
  ['1990', '05', '07', '1990-05-07T00:00:00.000Z'],
  ['1988', '02', '29', '1988-02-29T00:00:00.000Z'],
  ['1990', '02', '29', ''],
  ['2022', '04', '31', ''],
])('finds the day %s-%s-%s, or that there is none', (year, month, day, midnight) => {
  const lists = [_YearDetails, _MonthDetails, _DaysDetails];
  const [chosenYear, chosenMonth, chosenDay] = [year, month, day].map((part, place) =>
    lists[place]?.find(({ Value }) => Value === part),
  );
  if (!chosenYear || !chosenMonth || !chosenDay) throw new Error('not to be chosen');
  expect(midnightOf(chosenYear, chosenMonth, chosenDay)).toBe(midnight);
});
