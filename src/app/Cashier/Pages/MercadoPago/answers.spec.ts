import type { MercadoPagoResultDto } from '../../Models/mercado-pago';
import { refused, unknown, type Verdict } from '../Shared/verdict';
import { cardVerdict, invoiceVerdict, payoutVerdict } from './answers';

const other = refused('Cashier.MercadoPago.GenericError-1');

it.each<[MercadoPagoResultDto, card: Verdict, invoice: Verdict, payout: Verdict]>([
  [{ Status: '1' }, 'accepted', 'accepted', 'accepted'],
  [{ Status: '2' }, 'accepted', other, other],
  [{ Status: '-2' }, other, other, refused('Cashier.NotFounds')],
  [{ Status: '-7' }, refused('Cashier.MercadoPago.ErrorCVV'), other, other],
  [{}, unknown(), unknown(), unknown()],
])('reads %o as the answer to a card payment, an invoice and a payout', (answer, ...verdicts) => {
  const read = [cardVerdict, invoiceVerdict, payoutVerdict].map((verdict) => verdict(answer));
  expect(read).toEqual(verdicts);
});

it('names the limit that a payment broke', () => {
  const limit = refused('Cashier.ErrorLimits.ErrorL2');
  expect(payoutVerdict({ Status: 'ErrorL2' })).toEqual(limit);
});
