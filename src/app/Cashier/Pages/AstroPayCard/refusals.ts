import type { GenericResultDto } from '../../Models/transactions';
import { overLimit, refused, type Refusal } from '../Shared/verdict';

/** What a deposit and a payout are refused for alike. */
export function refusalOf({ StatusCode = 0, Message }: GenericResultDto): Refusal | undefined {
  switch (StatusCode) {
    case -3:
      return refused('Cashier.GenericErrors.InvalidObject');
    case -4:
      return refused('Cashier.GenericErrors.InvalidCustomer');
    case -5:
      return refused('Cashier.GenericErrors.InvalidCurrency');
    case -6:
      return refused('Cashier.GenericErrors.ErrorGetLimits');
    case -7:
      return overLimit(Message);
    default:
      return undefined;
  }
}
