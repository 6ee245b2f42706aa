import type {
  CompiledObject,
  ListCompiledObjectList,
  SetOfListCompilesResult,
} from '../models/wager-compile';

/**
 * What became of a wager that was sent to be booked. "unknown" is no refusal: the server may have
 * booked it and only its answer was lost, so it must not be sent again by itself.
 */
export type WagerOutcome = 'accepted' | 'changed' | 'refused' | 'unknown';

type Answer<R> = R | null | undefined;

export function wagerOutcome(
  answer: Answer<Pick<CompiledObject, 'ErrorMsgKey' | 'ErrorMsg' | 'LineChanged'>>,
): WagerOutcome {
  if (answer?.LineChanged) return 'changed';
  if (answer?.ErrorMsgKey === '') return 'accepted';
  return answer?.ErrorMsgKey || answer?.ErrorMsg ? 'refused' : 'unknown';
}

/** Of the straights of a slip. The server leaves the message of a list that went through out. */
export function listOutcome(answer: Answer<SetOfListCompilesResult>): WagerOutcome {
  if (!answer || !Object.keys(answer).length) return 'unknown';
  const { ErrorMsg, ErrorMsgKey, CompileResultLineChanged: kept } = answer;
  if (ErrorMsg || ErrorMsgKey) return 'refused';
  if (!kept) return 'accepted';
  return kept.ErrorMsgKey === 'GAMELINECHANGE' ? 'changed' : 'refused';
}

/** Of a list that was compiled anew. In one that went through each wager has its own outcome. */
export function postedListOutcome(answer: Answer<ListCompiledObjectList>): WagerOutcome {
  if (typeof answer?.ErrorMsg !== 'string') return 'unknown';
  return answer.ErrorMsg ? 'refused' : 'accepted';
}
