/*
 * Takes PagoEfectivo deposits in two currencies. It checks the currency, books the payment and
 * answers with the address of the page where it is paid.
 */
import {
  EnumPaymentMethodTolo,
  EnumTransactionType,
  TlIdCurrencyEnum,
} from '../../src/app/Cashier/Models/ids.ts';
import type {
  PagoEfectivoRequestDto,
  PagoEfectivoResultAPIDto,
} from '../../src/app/Cashier/Models/pago-efectivo.ts';
import { type Operation, post } from '../operation.ts';
import { book, paymentPage } from './counter.ts';

const taken: readonly number[] = [TlIdCurrencyEnum.Usd, TlIdCurrencyEnum.Pen];

export const pagoEfectivo: Readonly<Record<string, Operation>> = {
  'Player/PagoEfectivoRequestDeposit': post<PagoEfectivoRequestDto>(
    (call): PagoEfectivoResultAPIDto => {
      const { amount: Amount, IdCurrency, BonusSelected } = call.body;
      if (!taken.includes(IdCurrency)) return { code: -5 };
      // This request spells its field `amount`, while `book` is handed `Amount`, so the body is
      // rebuilt and the rest of the call passed on.
      const found = book(
        { ...call, body: { Amount, BonusSelected } },
        EnumTransactionType.Deposit,
        EnumPaymentMethodTolo.PagoEfectivo,
        IdCurrency,
      );
      // Any string result shares one code, and must be handled before `in`, which throws on
      // strings.
      if (typeof found === 'string') return { code: -12 };
      if ('limit' in found) return { code: -7, message: `Cashier.ErrorLimits.${found.limit}` };
      return { code: 100, IdTransaction: found.id, data: { cipUrl: paymentPage(call, found) } };
    },
  ),
};
