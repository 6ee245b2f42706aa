import type { PayPalResultDto } from '../../Models/paypal';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

export function verdict({ StatusCode, Message }: PayPalResultDto): Verdict {
  switch (StatusCode) {
    case undefined:
      return unknown();
    case 1:
      return 'accepted';
    case -6:
      return overLimit(Message);
    case -7:
      return refused('Cashier.Skrill.ErrorMoreTransactions');
    default:
      return refused('Cashier.ErrorGeneric', ` Cod #: ${StatusCode}`);
  }
}
