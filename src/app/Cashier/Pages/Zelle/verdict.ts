import { codeVerdict } from '../Shared/verdict';

const busy = { [-7]: 'Cashier.Zelle.ErrorMoreTransactions' };
export const verdict = codeVerdict(-6, busy);
/** Only who is paid out can lack funds. */
export const payoutVerdict = codeVerdict(-6, { ...busy, [-9]: 'Cashier.Zelle.NotFounds' });
