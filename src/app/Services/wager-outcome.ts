import type { CompiledObject, SetOfListCompilesResult } from '../models/wager-compile';

/**
 * What became of a wager that was sent to be booked. "unknown" is no refusal: the server may have
 * booked it and only its answer was lost, so it must not be sent again by itself.
 */
export type WagerOutcome = 'accepted' | 'changed' | 'refused' | 'unknown';

type Answer = Pick<CompiledObject, 'ErrorMsgKey' | 'LineChanged'>;

export function wagerOutcome(answer: Answer | null | undefined): WagerOutcome {
  if (typeof answer?.ErrorMsgKey !== 'string') return 'unknown';
  if (answer.LineChanged) return 'changed';
  return answer.ErrorMsgKey === '' ? 'accepted' : 'refused';
}

/** Of the list of straights. The server leaves the message of a list that went through out. */
export function listOutcome(answer: SetOfListCompilesResult | null | undefined): WagerOutcome {
  if (!answer) return 'unknown';
  if (answer.ErrorMsg) return 'refused';
  return answer.CompileResultLineChanged ? 'changed' : 'accepted';
}
