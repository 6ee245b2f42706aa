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
    default:
      return refused('Cashier.ErrorGeneric', ` Cod #: ${StatusCode}`);
  }
}

/** Only who is paid out can lack funds. */
export function payoutVerdict(answer: ZelleResultDto): Verdict {
  return answer.StatusCode === -9 ? refused('Cashier.Zelle.NotFounds') : verdict(answer);
}
