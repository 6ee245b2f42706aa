import { EnumPaymentMethodTolo } from '../../Models/ids';
import { statusVerdict } from '../Shared/verdict';

/** What differs between the agencies through which money is sent. */
export const agencies = {
  Ria: {
    id: EnumPaymentMethodTolo.Ria,
    texts: 'Ria',
    deposit: 'RiaDeposit',
    payout: 'RequestPayoutRia',
    /** Whether a payout needs the zip code of whoever is paid. */
    paysToZipCode: true,
    /** Whether a deposit is for one branch of the agency. */
    namesBranch: true,
  },
  MoneyGram: {
    id: EnumPaymentMethodTolo.MoneyGram,
    texts: 'MoneyGram',
    deposit: 'MoneyGramDeposit',
    payout: 'RequestPayoutMoneyGram',
    paysToZipCode: false,
    namesBranch: false,
  },
} as const;
export type Agency = (typeof agencies)[keyof typeof agencies];

export const depositVerdict = statusVerdict({
  802: 'Cashier.Ria.Error802',
  111: 'Cashier.Ria.Error111',
});
export const payoutVerdict = statusVerdict({ '-2': 'Cashier.InsufficientFunds' });
