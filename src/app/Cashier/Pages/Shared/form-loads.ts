import { inject } from '@angular/core';
import { map, of } from 'rxjs';
import { PlayerLoad } from '../../../ui/player-load';
import type { CurrencyToloDto, PresetAmountDepositModel } from '../../Models/currencies';
import type { CountryDto, CustomerModel, StateDto } from '../../Models/customer';
import {
  type CashierOperation,
  CashierRequests,
  type Question,
} from '../../Services/cashier-requests';
import { CashierService } from '../../Services/cashier.service';

/*
 * What several forms ask for when they open, and keep while the player fills them in. Each is made where a
 * component injects.
 */

type Chosen = () => CountryDto | undefined;

/** `read` takes from the answer what the form needs; undefined is a failure. */
export function askOnce<R>(
  question: Question<R>,
  read: (answer: R | null | undefined) => R | null | undefined = (answer) => answer,
): PlayerLoad<R> {
  const requests = inject(CashierRequests);
  return new PlayerLoad(() => requests.ask(question).pipe(map(read)), { lasts: true });
}

/** Whom the cashier knows the player as. Without a record there is nothing to show a form for. */
export function customerDetails(): PlayerLoad<CustomerModel> {
  return askOnce(inject(CashierService).GetCustomerDetails, (customer) => customer ?? undefined);
}

/** The only amounts that a method takes. */
export function presetAmounts(
  method: number,
  currency: number,
): PlayerLoad<readonly PresetAmountDepositModel[]> {
  const cashier = inject(CashierService);
  return askOnce((base, session) => cashier.GetPresetAmount(base, currency, method, session));
}

/** All, or those that a provider works in, by their codes. */
export function countries(codes?: readonly string[]): PlayerLoad<readonly CountryDto[]> {
  return askOnce(inject(CashierService).GetCountries, (all) =>
    all?.filter(({ idISOCountry = '' }) => !codes || codes.includes(idISOCountry)),
  );
}

/** As `countries`. */
export function currencies(codes?: readonly string[]): PlayerLoad<readonly CurrencyToloDto[]> {
  return askOnce(inject(CashierService).GetToloCurrencies, (all) =>
    all?.filter(({ Code = '' }) => !codes || codes.includes(Code)),
  );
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
