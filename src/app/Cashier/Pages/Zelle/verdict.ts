import type { ZelleResultDto } from '../../Models/zelle';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

export function verdict({ StatusCode, Message }: ZelleResultDto): Verdict {
  switch (StatusCode) {
    case undefined:
      return unknown();
    case 1:
      return 'accepted';
    case -6:
      return overLimit(Message);
    case -7:
      return refused('Cashier.Zelle.ErrorMoreTransactions');
    case -9:
      return refused('Cashier.Zelle.NotFounds');
    default:
      return refused('Cashier.ErrorGeneric', ` Cod #: ${StatusCode}`);
  }
}
