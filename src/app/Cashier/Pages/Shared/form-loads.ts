import { inject } from '@angular/core';
import { map, of } from 'rxjs';
import { PlayerLoad } from '../../../ui/player-load';
import type { CountryDto, CustomerModel, StateDto } from '../../Models/customer';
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

/** Of the chosen country. There are none before one is chosen, and some countries have none at all. */
export function statesOf(chosen: () => CountryDto | undefined): PlayerLoad<readonly StateDto[]> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  const country = () => chosen()?.idISOCountry;
  const question = () => {
    const code = country();
    if (!code) return of([]);
    return requests
      .ask((base, session) => cashier.GetStateByCountry(base, code, session))
      .pipe(map((states) => states ?? []));
  };
  return new PlayerLoad<readonly StateDto[]>(question, { lasts: true, follows: country });
}
