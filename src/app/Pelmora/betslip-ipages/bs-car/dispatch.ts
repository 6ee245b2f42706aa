import { BsWagerTypeEnum as Type } from '../../../models/wager-type';

/** The first step towards a form. */
export type Beginning = 'straights' | 'wager' | 'teaser' | 'teaser with an open spot' | 'fill';

interface Picks {
  readonly count: number;
  readonly type: number;
  /** They go into the open spots of a booked wager. */
  readonly areFilling: boolean;
  readonly haveAsianHandicap: boolean;
}

/**
 * What the slip does with the picks: nothing without any, and where they can't be that kind of wager it
 * says why, by the key of a text.
 */
export function actionFor({
  count,
  type,
  areFilling,
  haveAsianHandicap,
}: Picks): { readonly begin: Beginning } | { readonly problem: string } | undefined {
  if (!count) return undefined;
  if (areFilling) return { begin: 'fill' };
  if (type === Type.Straight) return { begin: 'straights' };
  if (type === Type.Parlay) return { begin: 'wager' };
  if (type === Type.Teaser) return { begin: count > 1 ? 'teaser' : 'teaser with an open spot' };
  if (count === 1) return { problem: 'ErrorMessages.error_Msg_PleaseSelectAtLeastOneLine' };
  if (type === Type.RoundRobin) {
    if (haveAsianHandicap) return { problem: 'ErrorMessages.error_Msg_AsianHandiCapInParlay' };
    if (count < 3) return { problem: 'ErrorMessages.error_Msg_RRminSelections' };
  }
  if ((type === Type.WinReverse || type === Type.ActionReverse) && count > 4) {
    return { problem: 'ErrorMessages.error_Msg_ReverseBetMaxSelections' };
  }
  return { begin: 'wager' };
}
