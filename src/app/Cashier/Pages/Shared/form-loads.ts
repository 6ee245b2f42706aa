import { inject } from '@angular/core';
import { map } from 'rxjs';
import { PlayerLoad } from '../../../ui/player-load';
import type { CountryDto, CustomerModel } from '../../Models/customer';
import { CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/*
 * What several forms ask for when they open, and keep while the player fills them in. Each is made where a
 * component injects.
 */

/** Whom the cashier knows the player as. Without a record there is nothing to show a form for. */
export function customerDetails(): PlayerLoad<CustomerModel> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  const question = () =>
    requests.ask(cashier.GetCustomerDetails).pipe(map((customer) => customer ?? undefined));
  return new PlayerLoad(question, { lasts: true });
}

export function countries(): PlayerLoad<readonly CountryDto[]> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  return new PlayerLoad(() => requests.ask(cashier.GetCountries), { lasts: true });
}
