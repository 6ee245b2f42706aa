import { defaultIfEmpty, defer, takeUntil, timer } from 'rxjs';
import type { Reply } from './api';

/** Ends with the work, or without its result when that takes longer than the milliseconds given. */
export function inTime<T>(work: Promise<T>, patience: number): Promise<T | undefined> {
  const end = new Promise<undefined>((resolve) => setTimeout(resolve, patience));
  return Promise.race([work, end]);
}

/** Undefined where no answer comes within the milliseconds given. */
export function replyInTime<T>(answer: Reply<T>, patience: number): Reply<T> {
  return defer(() => answer).pipe(takeUntil(timer(patience)), defaultIfEmpty(undefined));
}
