import { refused, unknown, type Verdict } from '../Shared/verdict';
import { depositVerdict, payoutVerdict } from './agencies';

const generic = refused('Cashier.ErrorGeneric');

it.each<[status: string | undefined, deposit: Verdict, payout: Verdict]>([
  ['1', 'accepted', 'accepted'],
  ['ErrorL2', refused('Cashier.ErrorLimits.ErrorL2'), refused('Cashier.ErrorLimits.ErrorL2')],
  ['802', refused('Cashier.Ria.Error802'), generic],
  ['111', refused('Cashier.Ria.Error111'), generic],
  ['-2', generic, refused('Cashier.InsufficientFunds')],
  ['toString', generic, generic],
  ['', unknown(), unknown()],
  [undefined, unknown(), unknown()],
])('reads "%s" as the answer of an agency', (Status, deposit, payout) => {
  expect([depositVerdict({ Status }), payoutVerdict({ Status })]).toEqual([deposit, payout]);
});
