import { HttpErrorResponse } from '@angular/common/http';
import { isLoginRefused } from './api';
import { PressEnded } from './press';

/**
 * What became of money whose request failed. "unknown" is no refusal: it may have moved, and only the
 * answer was lost. "ended" was never sent, or is nobody's business any more.
 */
export type PaymentFailure = 'ended' | 'shut out' | 'refused' | 'unknown';

export function paymentFailure(failure: unknown): PaymentFailure {
  if (failure instanceof PressEnded) return 'ended';
  if (isLoginRefused(failure)) return 'shut out';
  const status = failure instanceof HttpErrorResponse ? failure.status : 0;
  return status >= 400 && status < 500 ? 'refused' : 'unknown';
}
