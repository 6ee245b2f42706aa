import { TestBed } from '@angular/core/testing';
import type { ResultCryptoDepositDto } from '../../Models/crypto';
import type { AccessPaymentMethods } from '../../Models/payment-methods';
import type { GenericResultDto } from '../../Models/transactions';
import { CashierDataService } from '../../Services/cashier-data.service';
import { overLimitToService, refused, unknown, type Verdict } from '../Shared/verdict';
import { offeredCoins } from './coins';
import { verdict as depositVerdict } from './deposit-crypto/deposit-crypto';
import { verdict as payoutVerdict } from './payout-crypto/payout-crypto';

const errors = 'Cashier.GenericErrors';

it.each<[ResultCryptoDepositDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -6 }, refused(`${errors}.InvalidPaymentMethod`)],
  [{ StatusCode: -8, Message: 'ErrorL2' }, refused('Cashier.ErrorLimits.ErrorL2')],
  [{ StatusCode: -9 }, refused(`${errors}.ErrorPendingTransaction`)],
  [{ StatusCode: 0 }, refused(`${errors}.ErrorInProcess`, 'Code: 0')],
  [{}, unknown()],
])('reads %o as the answer to a deposit', (answer, verdict) => {
  expect(depositVerdict(answer)).toEqual(verdict);
});

it.each<[GenericResultDto, Verdict]>([
  [{ StatusCode: 1 }, 'accepted'],
  [{ StatusCode: -7, ErrorCode: 'ErrorL3' }, overLimitToService('ErrorL3')],
  [{ StatusCode: -8 }, refused(`${errors}.ErrorPendingPayout`)],
  [{ StatusCode: -10 }, refused(`${errors}.ErrorInsufficientFunds`)],
  [{ StatusCode: -3 }, refused('Cashier.ErrorGeneric', ' Cod: 00-3')],
  [{}, unknown()],
])('reads %o as the answer to a payout', (answer, verdict) => {
  expect(payoutVerdict(answer)).toEqual(verdict);
});

it('offers each coin that its own code grants, in the order of the client', () => {
  const entry = (IdPaymentMethod: number, ...codes: string[]): AccessPaymentMethods => ({
    IdPaymentMethod,
    ImgPaymentMethod: `${IdPaymentMethod}.svg`,
    components: codes.map((routerLink) => ({ routerLink })),
  });
  const value = [entry(7, 'depLite'), entry(2, ' DEPETH '), entry(1, 'depBtc'), entry(5, 'depBtc')];
  const data = TestBed.inject(CashierDataService);
  data.changeMenuDetails(value);
  const names = (way: 'deposit' | 'payout') =>
    TestBed.runInInjectionContext(() => offeredCoins(way)).map(({ Name, Img }) => [Name, Img]);
  expect(names('deposit')).toEqual([
    ['Bitcoin', '1.svg'],
    ['Ethereum', '2.svg'],
    ['Litecoin', '7.svg'],
  ]);
  expect(names('payout')).toEqual([]);
});
