import { textOf } from '../../../Services/cashier-texts';
import { refused, type Refusal } from '../../Shared/verdict';
import type { CardToken } from './card-script';

/** The keys of what the provider's script finds wrong with a card, by its codes. */
const problems = {
  '209': 'Cashier.MercadoPago.InvalidCardExpirationYearNull',
  '214': 'Cashier.MercadoPago.InvalidDocNumber',
  '221': 'Cashier.MercadoPago.InvalidCardholderName',
  '316': 'Cashier.MercadoPago.InvalidCardholderName',
  '325': 'Cashier.MercadoPago.InvalidCardExpirationMonth',
  '326': 'Cashier.MercadoPago.InvalidCardExpirationYear',
  E301: 'Cashier.MercadoPago.InvalidCardNumber',
  E302: 'Cashier.MercadoPago.InvalidSecurityCode',
};

export function tokenRefusal(cause: CardToken['cause'] = []): Refusal {
  const texts = new Set(cause.map(({ code }) => textOf(problems, code)).filter(Boolean));
  // One message, a line for each: several would lie on one another.
  const lines = [...texts].flatMap((text) => ['\n', text]);
  return refused('Cashier.MercadoPago.GenericError', ...lines);
}
