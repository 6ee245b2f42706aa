import { HttpErrorResponse } from '@angular/common/http';
import type {
  CompiledObject,
  ListCompiledObjectList,
  SetOfListCompilesResult,
} from '../models/wager-compile';
import { isLoginRefused } from './api';

/**
 * What became of a wager that was sent to be booked. "unknown" is no refusal: the server may have
 * booked it and only its answer was lost, so it must not be sent again by itself.
 */
export type WagerOutcome = 'accepted' | 'changed' | 'refused' | 'unknown';

type Answer<R> = R | null | undefined;

export function wagerOutcome(answer: Answer<CompiledObject>): WagerOutcome {
  if (answer?.LineChanged) return 'changed';
  if (answer?.ErrorMsgKey || answer?.ErrorMsg) return 'refused';
  const wagers = answer?.CompiledDetailsList ?? [];
  const isBooked = wagers.some((wager) => wager?.TicketNumber);
  // Nothing at all under a good sign leaves open what happened.
  return isBooked || (answer?.ErrorMsgKey === '' && wagers.length) ? 'accepted' : 'unknown';
}

/** Of the straights of a slip. The server leaves the message of a list that went through out. */
export function listOutcome(answer: Answer<SetOfListCompilesResult>): WagerOutcome {
  if (!answer) return 'unknown';
  const { ErrorMsg, ErrorMsgKey, CompileResultLineChanged: kept } = answer;
  if (ErrorMsg || ErrorMsgKey) return 'refused';
  if (kept) return kept.ErrorMsgKey === 'GAMELINECHANGE' ? 'changed' : 'refused';
  const isTold =
    answer.CompileResultModel?.Details?.length || answer.OffBoardCompiledDetailsList?.length;
  return isTold ? 'accepted' : 'unknown';
}

/** Of a list that was compiled anew. In one that went through each wager has its own outcome. */
export function postedListOutcome(answer: Answer<ListCompiledObjectList>): WagerOutcome {
  if (answer?.ErrorMsg) return 'refused';
  return answer?.ErrorMsg === '' && answer.Details?.length ? 'accepted' : 'unknown';
}

/** Of a request that moves money and came back as a failure. */
export function failedOutcome(failure: unknown): 'shut out' | 'refused' | 'unknown' {
  if (isLoginRefused(failure)) return 'shut out';
  const status = failure instanceof HttpErrorResponse ? failure.status : 0;
  return status >= 400 && status < 500 ? 'refused' : 'unknown';
}
