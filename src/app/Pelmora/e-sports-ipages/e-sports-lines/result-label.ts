import type { Spot } from '../lobby-board';

/** How an odd ended, and the class that it shows in. */
export interface ResultLabel {
  readonly text: string;
  readonly style: 'gain' | 'loss' | 'pending';
}

const win: ResultLabel = { text: 'esports.Win', style: 'gain' };
const lose: ResultLabel = { text: 'esports.Lose', style: 'loss' };
const cancel: ResultLabel = { text: 'esports.Cancel', style: 'loss' };
const pending: ResultLabel = { text: 'esports.Pending', style: 'pending' };

/** By the status of a settled odd, and of its market. */
const ends = [pending, win, lose, lose, lose, cancel, cancel];
const marketEnds = [pending, undefined, cancel];

/** Nothing where the house doesn't say. */
export function resultLabel({ match, market, odd }: Spot): ResultLabel | undefined {
  if (match.Status === 3) return cancel;
  if (match.Status !== 2) return undefined;
  const isSettled = market.Status === 1 || market.Status === 3;
  return isSettled ? ends[odd.Status ?? -1] : marketEnds[market.Status ?? -1];
}
