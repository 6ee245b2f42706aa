import type { TransferNotificationResultDto } from '../../Models/transfers';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

/** Of notices and payouts alike. */
export function verdict({ Status }: TransferNotificationResultDto): Verdict {
  if (Status === undefined) return unknown();
  // Whoever is told that a number 1 has failed pays twice.
  const status = String(Status);
  if (status.includes('ErrorL')) return overLimit(status);
  switch (status) {
    case '1':
      return 'accepted';
    case '-2':
      return refused('Cashier.InsufficientFunds');
    case '-3':
      return refused('Cashier.GenericErrors.ErrorReferenceNumberExist');
    default:
      return refused('Cashier.ErrorGeneric');
  }
}
