import type { GenericResultDto } from '../../Models/transactions';
import { codeVerdict, refused, type Verdict } from '../Shared/verdict';

const invalidCurrency = 'Cashier.GenericErrors.InvalidCurrency';
const refusals: Readonly<Record<number, string>> = {
  [-3]: 'Cashier.GenericErrors.InvalidObject',
  [-4]: 'Cashier.GenericErrors.InvalidCustomer',
  [-5]: invalidCurrency,
  [-6]: invalidCurrency,
  [-7]: invalidCurrency,
  [-8]: invalidCurrency,
  [-9]: 'Cashier.GenericErrors.ErrorGetLimits',
  [-11]: 'Cashier.Skrill.ErrorMoreTransactions',
  [-19]: 'Cashier.GenericErrors.ErrorInsertTransaction',
};

/** The service was asked, or couldn't be. */
const isOfProvider = (code: number): boolean => code <= -13 && code >= -18;

const plainVerdict = codeVerdict(-10, refusals);

export function verdict(answer: GenericResultDto): Verdict {
  const { StatusCode = 0 } = answer;
  return isOfProvider(StatusCode)
    ? refused('Cashier.GenericErrors.ProviderError', `.  Code: ${StatusCode}`)
    : plainVerdict(answer);
}
