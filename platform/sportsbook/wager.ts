import type { RiskAndWin } from '../../src/app/odds/reverse.ts';
import type { ServerLine } from './server-line.ts';

/** A wager that was booked. */
export interface Wager {
  readonly id: number;
  readonly ticket: number;
  readonly type: number;
  readonly idTeaser?: number;
  readonly placed: Date;
  readonly title: string;
  readonly lines: readonly ServerLine[];
  readonly risk: number;
  readonly win: number;
  readonly isFreePlay: boolean;
  /** The amount that the player set, which a reverse repeats for each of its bets. */
  readonly amount: number;
  /** Of an if-bet: what each line risks and wins. */
  readonly legs?: readonly RiskAndWin[];
  /** Of a round robin: "2,3". */
  readonly sizes?: string;
  /** Absent while it is open. */
  readonly graded?: { readonly at: Date; readonly amount: number };
}
