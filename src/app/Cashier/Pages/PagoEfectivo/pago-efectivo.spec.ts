import type { PagoEfectivoResultAPIDto } from '../../Models/pago-efectivo';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { verdict } from './transaction-pago-efectivo/transaction-pago-efectivo';

it.each<[PagoEfectivoResultAPIDto, Verdict]>([
  [{ code: 100 }, 'accepted'],
  [{ code: -5, message: 'Currency' }, refused('Cashier.GenericErrors.InvalidCurrency')],
  [{ code: -12 }, refused('Cashier.GenericErrors.ErrorInsertTransaction')],
  [{ code: -7, message: 'Closed until 6:00' }, refused('Closed until 6:00')],
  [{ code: -7 }, refused('Cashier.ErrorGeneric')],
  [{ message: 'Closed until 6:00' }, unknown()],
])('reads %o as the answer to a deposit', (answer, expected) => {
  expect(verdict(answer)).toEqual(expected);
});
