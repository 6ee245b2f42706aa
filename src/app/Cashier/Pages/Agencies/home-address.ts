import { effect, type Signal } from '@angular/core';
import type { CountryDto, CustomerModel, StateDto } from '../../Models/customer';
import type { Form } from '../Shared/form';

interface Address {
  readonly Country: CountryDto | undefined;
  readonly State: StateDto | undefined;
  readonly City: string;
  /** Null where nobody asks for it. */
  readonly ZipCode: string | null;
}

interface Known {
  readonly customer: Signal<CustomerModel | undefined>;
  readonly countries: Signal<readonly CountryDto[] | undefined>;
  /** Of the country in the form. */
  readonly states: Signal<readonly StateDto[] | undefined>;
}

/**
 * Fills in where the player lives, once that is known: only what they have left empty by then, and nothing
 * where they have chosen another country. Made where a page injects.
 */
export function fillInHome<F extends Address>(form: Form<F>, known: Known): void {
  let [isPlaced, isDone] = [false, false];
  effect(() => {
    const [customer, countries, states] = [known.customer(), known.countries(), known.states()];
    const { Country } = form.values();
    if (isDone || !customer || !countries) return;
    const home = countries.find(({ idISOCountry }) => idISOCountry === customer.Country);
    const isElsewhere = !!Country && Country !== home;
    if (!isPlaced) {
      isPlaced = true;
      isDone = isElsewhere;
      if (!isElsewhere) form.values.update((typed) => withHome(typed, customer, home));
      return;
    }
    // The states come after their country.
    const State = states?.find(({ idISOState }) => idISOState === customer.State);
    isDone = Country !== home || !!State;
    if (Country === home && State) {
      form.values.update((typed) => ({ ...typed, State: typed.State ?? State }));
    }
  });
}

function withHome<F extends Address>(
  typed: F,
  { City, ZipCode }: CustomerModel,
  Country?: CountryDto,
): F {
  return {
    ...typed,
    Country,
    City: typed.City || (City ?? ''),
    ZipCode: typed.ZipCode === '' ? (ZipCode ?? '') : typed.ZipCode,
  };
}
