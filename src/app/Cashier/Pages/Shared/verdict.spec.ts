import { plainAnswer } from '../../Services/plain-answer';
import { depositVerdict } from '../Agencies/agencies';
import { verdict as pagoEfectivo } from '../PagoEfectivo/transaction-pago-efectivo/transaction-pago-efectivo';
import { bareVerdict, plainVerdict, type Verdict } from './verdict';

/** As it comes from the server. */
const read = <A>(verdict: (answer: A) => Verdict, answer: string): Verdict =>
  verdict(plainAnswer(JSON.parse(answer) as A));

it('reads a status that is a text or a number, whichever the provider has promised', () => {
  for (const status of ['1', '"1"']) {
    expect(read(plainVerdict, `{ "StatusCode": ${status} }`)).toBe('accepted');
    expect(read(depositVerdict, `{ "Status": ${status} }`)).toBe('accepted');
    expect(read(bareVerdict(), status)).toBe('accepted');
    expect(read(pagoEfectivo, `{ "code": ${status.replace('1', '100')} }`)).toBe('accepted');
  }
});
