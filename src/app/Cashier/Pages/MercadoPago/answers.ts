import type { MercadoPagoResultDto } from '../../Models/mercado-pago';
import { statusVerdict, type Verdict } from '../Shared/verdict';

const other = 'Cashier.MercadoPago.GenericError-1';

export const invoiceVerdict = statusVerdict({}, other);

export const payoutVerdict = statusVerdict(
  { '-2': 'Cashier.NotFounds', '-3': 'Cashier.ErrorPendingTransfer' },
  other,
);

const chargeVerdict = statusVerdict(
  {
    '-4': 'Cashier.MercadoPago.ErrorBadCC',
    '-7': 'Cashier.MercadoPago.ErrorCVV',
    '-9': 'Cashier.MercadoPago.Error',
    '-10': 'Cashier.MercadoPago.ErrorCardDisabled',
    '-12': 'Cashier.MercadoPago.ErrorDuplicatePayment',
    '-14': 'Cashier.MercadoPago.ErrorInsufficienAmount',
    '-16': 'Cashier.MercadoPago.ErrorExceededMaxAttempts',
  },
  other,
);

/** The provider took the payment, and still looks at it. */
export const isInReview = ({ Status }: MercadoPagoResultDto): boolean => Status === '2';

export const cardVerdict = (answer: MercadoPagoResultDto): Verdict =>
  isInReview(answer) ? 'accepted' : chargeVerdict(answer);
