import { inject } from '@angular/core';
import { map } from 'rxjs';
import { PlayerLoad } from '../../../ui/player-load';
import type { RequestMessagePayment, ResultMessagePayment } from '../../Models/check-action';
import { CashierMiscService } from '../../Services/cashier-misc.service';
import { type CashierOperation, CashierRequests } from '../../Services/cashier-requests';

/**
 * What the server wants the player to see before anything else. Asked once: a later answer would take away
 * a payout that waits for its code. A code that the page doesn't know is told, and counts as a failure.
 */
export function checkAction(
  operation: CashierOperation<RequestMessagePayment, ResultMessagePayment>,
  page: () => Omit<RequestMessagePayment, 'IdSite'>,
  known: readonly number[],
): PlayerLoad<ResultMessagePayment> {
  const [misc, requests] = [inject(CashierMiscService), inject(CashierRequests)];
  const read = (answer?: ResultMessagePayment | null): ResultMessagePayment | undefined => {
    const code = answer?.StatusCode;
    if (answer && code !== undefined && known.includes(code)) return answer;
    if (code !== undefined) void misc.SetMsjError('Cashier.ErrorGeneric', ` Cod #: ${code}`);
    return undefined;
  };
  return new PlayerLoad(
    () => {
      const { IdSite = 0 } = requests.session;
      return requests.send(operation, { IdSite, ...page() }).pipe(map((answer) => read(answer)));
    },
    { lasts: true },
  );
}
