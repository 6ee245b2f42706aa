import type { Type } from '@angular/core';
import type { AccessPaymentMethods } from '../../Models/payment-methods';

/** A way to pay, as a menu offers it. */
export interface Method {
  readonly id: number;
  /** The key of its name. */
  readonly label: string;
  /** The access code that grants it. */
  readonly code: string;
  /** The menu's step that shows its page. */
  readonly step: number;
  /** Without one the player is sent to customer service. */
  readonly page?: () => Promise<Type<unknown>>;
  /** The id of its place on the page. */
  readonly place?: string;
}

/** The methods that the player may use, in the server's order. */
export function grantedMethods(
  menu: readonly AccessPaymentMethods[],
  methods: readonly Method[],
): readonly Method[] {
  return menu.flatMap(
    ({ IdPaymentMethod }) =>
      methods.find((method) => method.id === IdPaymentMethod && checkAccess(menu, method)) ?? [],
  );
}

/** Whether any entry of the method holds its code. */
function checkAccess(menu: readonly AccessPaymentMethods[], { id, code }: Method): boolean {
  return menu
    .filter(({ IdPaymentMethod }) => IdPaymentMethod === id)
    .flatMap(({ components }) => components ?? [])
    .some((component) => plain(component?.routerLink) === plain(code));
}

const plain = (code: string | undefined): string => (code ?? '').trim().toUpperCase();
