import { inject } from '@angular/core';
import { map, of } from 'rxjs';
import { PlayerLoad } from '../../../ui/player-load';
import type { PresetAmountDepositModel } from '../../Models/currencies';
import type { CountryDto, CustomerModel, StateDto } from '../../Models/customer';
import { type CashierOperation, CashierRequests } from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/*
 * What several forms ask for when they open, and keep while the player fills them in. Each is made where a
 * component injects.
 */

type Chosen = () => CountryDto | undefined;

/** Whom the cashier knows the player as. Without a record there is nothing to show a form for. */
export function customerDetails(): PlayerLoad<CustomerModel> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  const question = () =>
    requests.ask(cashier.GetCustomerDetails).pipe(map((customer) => customer ?? undefined));
  return new PlayerLoad(question, { lasts: true });
}

/** The only amounts that a method takes. */
export function presetAmounts(
  method: number,
  currency: number,
): PlayerLoad<readonly PresetAmountDepositModel[]> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  const question = () =>
    requests.ask((base, session) => cashier.GetPresetAmount(base, currency, method, session));
  return new PlayerLoad(question, { lasts: true });
}

/** All, or those that a provider works in, by their codes. */
export function countries(codes?: readonly string[]): PlayerLoad<readonly CountryDto[]> {
  const [cashier, requests] = [inject(CashierService), inject(CashierRequests)];
  const isOffered = ({ idISOCountry = '' }: CountryDto) => !codes || codes.includes(idISOCountry);
  const question = () =>
    requests.ask(cashier.GetCountries).pipe(map((all) => all?.filter(isOffered)));
  return new PlayerLoad(question, { lasts: true });
}

export function statesOf(chosen: Chosen): PlayerLoad<readonly StateDto[]> {
  return ofCountry(chosen, inject(CashierService).GetStateByCountry);
}

/** What the chosen country has. That is nothing before one is chosen, and some have nothing at all. */
export function ofCountry<T>(
  chosen: Chosen,
  operation: CashierOperation<string, readonly T[]>,
): PlayerLoad<readonly T[]> {
  const requests = inject(CashierRequests);
  const country = () => chosen()?.idISOCountry;
  const question = () => {
    const code = country();
    return code ? requests.send(operation, code).pipe(map((list) => list ?? [])) : of([]);
  };
  return new PlayerLoad<readonly T[]>(question, { lasts: true, follows: country });
}
