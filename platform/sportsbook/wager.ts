import type { CompiledObject } from '../../src/app/models/wager-compile.ts';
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
  /** Of a teaser: the points that the player bought for all of its lines. */
  readonly teaserPoints?: string | number;
  /** Of an e-sports bet: what it is on. */
  readonly odd?: number;
  /** Absent while it is open. */
  readonly graded?: Settlement & { readonly at: Date };
}

export type ResultText = 'WIN' | 'LOSE' | 'PUSH';

/** How a wager ended. */
export interface Settlement {
  readonly result: ResultText;
  /** Of each line; an open spot has none. */
  readonly lines: readonly (ResultText | '')[];
  /** What it won, or below 0 lost. A lost free play costs nothing. */
  readonly amount: number;
  /** Its match was never played to the end. */
  readonly isCancelled?: boolean;
}

/** What the client sends back unread beside the wager that it shows. */
export interface ServerWager extends CompiledObject {
  /** The wager, booked before, whose open spots this one fills. */
  readonly FilledWager?: number;
}
