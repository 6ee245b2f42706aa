import { AmountPipe } from '../../../Pipes/amount.pipe';
import type { ShieldResultModel } from '../../Models/agencies';
import type { Fact } from '../Shared/details-panel';
import type { Agency } from './agencies';

/*
 * What the sender of a deposit has to know at the agency.
 */

export const sumsOf = ({ Amount, Fee, Total }: ShieldResultModel) => [
  { label: 'Cashier.Ria.Amount', amount: Amount },
  { label: 'Cashier.Ria.Fee', amount: Fee },
  { label: 'Cashier.Ria.TotalDep', amount: Total },
];

const receiverOf = (result: ShieldResultModel, { namesBranch }: Agency): readonly Fact[] => [
  { label: 'Cashier.Ria.Receives', value: result.Receives },
  { label: 'Cashier.Ria.CountryReceiver', value: result.CountryReceiver?.Country },
  { label: 'Cashier.Ria.StateReceiver', value: result.StateReceiver?.State },
  { label: 'Cashier.Ria.Agency', value: namesBranch ? result.Agency : undefined },
];

/** Nobody can pay without these. */
export const neededOf = (result: ShieldResultModel, agency: Agency): readonly Fact[] => [
  { label: 'Cashier.Ria.Pin-1', value: result.Document },
  { label: 'Cashier.Ria.TotalDep', value: `${new AmountPipe().transform(result.Total)} USD` },
  ...receiverOf(result, agency),
];

export const factsOf = (result: ShieldResultModel, agency: Agency): readonly Fact[] => [
  ...receiverOf(result, agency),
  { label: 'Cashier.Ria.ASender', value: result.Sender },
  { label: 'Cashier.Ria.FName', value: result.FirstName },
  { label: 'Cashier.Ria.LName', value: result.LastName },
  { label: 'Cashier.Ria.Country', value: result.Country?.Country },
  { label: 'Cashier.Ria.State', value: result.State?.State },
  { label: 'Cashier.Ria.City', value: result.City },
];
