import type { ShieldResultModel } from '../../Models/agencies';
import { EnumPaymentMethodTolo } from '../../Models/ids';
import { textOf } from '../../Services/cashier-texts';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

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

type Refusals = Readonly<Record<string, string>>;

const depositRefusals: Refusals = { 802: 'Cashier.Ria.Error802', 111: 'Cashier.Ria.Error111' };
const payoutRefusals: Refusals = { '-2': 'Cashier.InsufficientFunds' };

export const depositVerdict = verdictBy(depositRefusals);
export const payoutVerdict = verdictBy(payoutRefusals);

function verdictBy(refusals: Refusals) {
  return ({ Status }: ShieldResultModel): Verdict => {
    if (!Status) return unknown();
    if (Status.includes('ErrorL')) return overLimit(Status);
    return Status === '1'
      ? 'accepted'
      : refused(textOf(refusals, Status) || 'Cashier.ErrorGeneric');
  };
}
