import { effect, type Signal, untracked } from '@angular/core';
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
  let home: CountryDto | undefined;
  let next: 'country' | 'state' | undefined = 'country';
  effect(() => {
    const [customer, countries, states] = [known.customer(), known.countries(), known.states()];
    const { Country } = form.values();
    if (!next || !customer || !countries) return;
    if (next === 'country') {
      home = countries.find(({ idISOCountry }) => idISOCountry === customer.Country);
      next = home && 'state';
      if (Country && Country !== home) return;
      const { City = '', ZipCode = '' } = customer;
      untracked(() =>
        form.values.update((typed) => ({
          ...typed,
          Country: home,
          City: typed.City || City,
          ZipCode: typed.ZipCode === null ? null : typed.ZipCode || ZipCode,
        })),
      );
      return;
    }
    const State = states?.find(({ idISOState }) => idISOState === customer.State);
    if (Country === home && !State) return;
    next = undefined;
    if (Country === home) {
      untracked(() => form.values.update((typed) => ({ ...typed, State: typed.State ?? State })));
    }
  });
}
