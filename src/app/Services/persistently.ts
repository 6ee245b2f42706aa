import { catchError, EMPTY, retry, tap } from 'rxjs';
import type { Reply } from './api';

/** Asks again for a while where a request failed: much of a visit rests on some answers. */
export function persistently<T>(answer: Reply<T>): Reply<T> {
  return answer.pipe(
    tap((found) => {
      if (found === undefined) throw new Error('no answer');
    }),
    retry({ count: 5, delay: 3000 }),
    catchError(() => EMPTY),
  );
}
