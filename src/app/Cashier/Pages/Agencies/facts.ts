import { AmountPipe } from '../../../Pipes/amount.pipe';
import type { ShieldResultModel } from '../../Models/agencies';
import type { Agency } from './agencies';

/*
 * What the sender of a deposit has to know at the agency: names of its texts, and values.
 */

export const sumsOf = ({ Amount, Fee, Total }: ShieldResultModel) =>
  [
    ['Amount', Amount],
    ['Fee', Fee],
    ['TotalDep', Total],
  ] as const;

const receiverOf = (result: ShieldResultModel, { namesBranch }: Agency) =>
  [
    ['Receives', result.Receives],
    ['CountryReceiver', result.CountryReceiver?.Country],
    ['StateReceiver', result.StateReceiver?.State],
    ['Agency', namesBranch ? result.Agency : undefined],
  ] as const;

/** Nobody can pay without these. */
export const neededOf = (result: ShieldResultModel, agency: Agency) =>
  [
    ['Pin-1', result.Document],
    ['TotalDep', `${new AmountPipe().transform(result.Total)} USD`],
    ...receiverOf(result, agency),
  ] as const;

export const factsOf = (result: ShieldResultModel, agency: Agency) =>
  [
    ...receiverOf(result, agency),
    ['ASender', result.Sender],
    ['FName', result.FirstName],
    ['LName', result.LastName],
    ['Country', result.Country?.Country],
    ['State', result.State?.State],
    ['City', result.City],
  ] as const;
