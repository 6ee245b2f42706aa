import type { MercadoPagoResultDto } from '../../Models/mercado-pago';
import { textOf } from '../../Services/cashier-texts';
import { overLimit, refused, unknown, type Verdict } from '../Shared/verdict';

/** The keys of why a payment was refused, by the status that says so. */
type Refusals = Readonly<Record<string, string>>;

const reading =
  (refusals: Refusals, accepted: readonly string[] = ['1']) =>
  ({ Status }: MercadoPagoResultDto): Verdict => {
    // Some servers write their numbers as numbers. One of those may mean anything.
    if (typeof Status !== 'string' || !Status) return unknown();
    if (accepted.includes(Status)) return 'accepted';
    if (Status.includes('ErrorL')) return overLimit(Status);
    return refused(textOf(refusals, Status) || 'Cashier.MercadoPago.GenericError-1');
  };

export const invoiceVerdict = reading({});

export const payoutVerdict = reading({
  '-2': 'Cashier.NotFounds',
  '-3': 'Cashier.ErrorPendingTransfer',
});

/** The provider took the payment, and still looks at it. */
export const inReview = '2';

export const cardVerdict = reading(
  {
    '-4': 'Cashier.MercadoPago.ErrorBadCC',
    '-7': 'Cashier.MercadoPago.ErrorCVV',
    '-9': 'Cashier.MercadoPago.Error',
    '-10': 'Cashier.MercadoPago.ErrorCardDisabled',
    '-12': 'Cashier.MercadoPago.ErrorDuplicatePayment',
    '-14': 'Cashier.MercadoPago.ErrorInsufficienAmount',
    '-16': 'Cashier.MercadoPago.ErrorExceededMaxAttempts',
  },
  ['1', inReview],
);
