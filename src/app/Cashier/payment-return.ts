import type { Router } from '@angular/router';
import type { PaymentDetailsDto } from './Models/transactions';

const mark = 'leftBy';
/** This run of the client, which ends with its page. */
const thisRun = Math.random();

/** What an outside payment page has handed over in the client's address, if it leads from one. */
export function paymentIn(router: Router): PaymentDetailsDto | undefined {
  return paymentReturn(router.parseUrl(router.url).queryParamMap.get('payment'));
}

/** Notes where the window stood when a payment page took it along, and which run of the client that was. */
export function noteLeaving(): void {
  history.replaceState({ ...(history.state as object | null), [mark]: thisRun }, '');
}

/** Whether the player has turned back there, to a new run: the old one still shows the way to pay. True once. */
export function hasTurnedBack(): boolean {
  const { [mark]: run, ...state } = (history.state ?? {}) as Readonly<Record<string, unknown>>;
  if (run) history.replaceState(state, '');
  return !!run && run !== thisRun;
}

/** Base64 of seven fields between colons. Undefined for anything else. */
export function paymentReturn(payment: string | null): PaymentDetailsDto | undefined {
  const [id, status, amount, CurrencyCode = '', Customer = '', method, site] = fieldsOf(payment);
  if (site === undefined) return undefined;
  const figures = [id, status, amount, method, site].map(Number);
  const [IdTransaction = 0, IdTransactionStatus = 0, Amount = 0, IdPaymentMethod = 0, IdSite = 0] =
    figures;
  if (!figures.every(Number.isFinite)) return undefined;
  return {
    IdTransaction,
    IdTransactionStatus,
    Amount,
    CurrencyCode,
    Customer,
    IdPaymentMethod,
    IdSite,
  };
}

function fieldsOf(payment: string | null): string[] {
  try {
    // The router reads the plus signs of an address as blanks.
    return atob((payment ?? '').replaceAll(' ', '+')).split(':');
  } catch {
    return [];
  }
}
