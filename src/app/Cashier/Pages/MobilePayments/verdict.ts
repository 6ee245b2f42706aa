import type { GenericResultDto } from '../../Models/transactions';
import { textOf } from '../../Services/cashier-texts';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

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

export function verdict({ StatusCode, Message }: GenericResultDto): Verdict {
  if (StatusCode === undefined) return unknown();
  if (StatusCode === 1) return 'accepted';
  if (StatusCode === -10) return overLimit(Message);
  if (isOfProvider(StatusCode)) {
    return refused('Cashier.GenericErrors.ProviderError', `.  Code: ${StatusCode}`);
  }
  const text = textOf(refusals, StatusCode);
  return text ? refused(text) : refused('Cashier.ErrorGeneric', ` Cod #: ${StatusCode}`);
}
