import type { ShieldResultModel } from '../../Models/agencies';

/** What a deposit costs at the agency, and who is to get it from whom: names of texts, and values. */
export const sumsOf = ({ Amount, Fee, Total }: ShieldResultModel) =>
  [
    ['Amount', Amount],
    ['Fee', Fee],
    ['TotalDep', Total],
  ] as const;

export const factsOf = (result: ShieldResultModel) =>
  [
    ['Receives', result.Receives],
    ['CountryReceiver', result.CountryReceiver?.Country],
    ['StateReceiver', result.StateReceiver?.State],
    ['Agency', result.Agency],
    ['ASender', result.Sender],
    ['FName', result.FirstName],
    ['LName', result.LastName],
    ['Country', result.Country?.Country],
    ['State', result.State?.State],
    ['City', result.City],
  ] as const;
