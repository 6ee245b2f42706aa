import { statusVerdict } from '../Shared/verdict';

/** Both ways have numbers of their own: who pays in can't lack funds, and a payout has no reference yet. */
export const noticeVerdict = statusVerdict({
  '-3': 'Cashier.GenericErrors.ErrorReferenceNumberExist',
});
export const payoutVerdict = statusVerdict({ '-2': 'Cashier.InsufficientFunds' });
