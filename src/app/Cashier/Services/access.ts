import type { AccessPaymentMethods } from '../Models/payment-methods';

/** Whether any entry of the method holds the code, or a component at all where there is no code. */
export function checkAccess(
  menu: readonly AccessPaymentMethods[],
  method: number,
  code: string | undefined,
): boolean {
  return menu
    .filter(({ IdPaymentMethod }) => IdPaymentMethod === method)
    .flatMap(({ components }) => components ?? [])
    .some((component) => code === undefined || plain(component?.routerLink) === plain(code));
}

const plain = (code?: string | number): string => `${code ?? ''}`.trim().toUpperCase();
