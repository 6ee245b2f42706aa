import { codeVerdict } from '../Shared/verdict';

export const verdict = codeVerdict(-6, { [-7]: 'Cashier.Skrill.ErrorMoreTransactions' });
