import type { Type } from '@angular/core';
import type { AccessPaymentMethods } from '../../Models/payment-methods';
import { checkAccess } from '../../Services/access';

/** A way to pay, as a menu offers it. */
export interface Method {
  readonly id: number;
  /** The key of its name. */
  readonly label: string;
  /** The access code that grants it. Without one any component does. */
  readonly code?: string;
  /** The method whose logo it has, if not its own. */
  readonly logo?: number;
  /** The menu's step that shows its page: a number of its own in its menu. 0 shows the methods. */
  readonly step: number;
  /** Without one the player is sent to customer service. */
  readonly page?: () => Promise<Type<unknown>>;
  /** The id of its place on the page. */
  readonly place?: string;
}

/** What an address of the cashier shows in place of the menus. */
export interface AddressedPage extends Required<Pick<Method, 'id' | 'label' | 'page'>> {
  /** The methods that it leads back to. */
  readonly home: 'GoDepositHome' | 'GoPayoutHome';
}

/** The methods that the player may use, in the server's order. */
export function grantedMethods(
  menu: readonly AccessPaymentMethods[],
  methods: readonly Method[],
): readonly Method[] {
  return menu.flatMap(
    ({ IdPaymentMethod }) =>
      methods.find(
        ({ id, code }) => id === IdPaymentMethod && checkAccess(menu, IdPaymentMethod, code),
      ) ?? [],
  );
}
