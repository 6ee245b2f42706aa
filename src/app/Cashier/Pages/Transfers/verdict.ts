import { statusVerdict } from '../Shared/verdict';

/** Of notices and payouts alike. */
export const verdict = statusVerdict({
  '-2': 'Cashier.InsufficientFunds',
  '-3': 'Cashier.GenericErrors.ErrorReferenceNumberExist',
});
