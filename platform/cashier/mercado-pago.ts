/*
 * Answers the calls for MercadoPago: the ways to pay, deposits by card or invoice, payouts, and
 * the card tokens that the provider's script asks for. createToken checks the card fields and puts
 * the card into the cashier's shared tokens; payByCard takes it out again, tests the card, books
 * the deposit and settles it as approved. Invoices and payouts are booked here but not settled.
 * Statuses are texts, and a broken limit puts its own code in that same field.
 */
import {
  EnumPaymentMethodTolo,
  EnumTransactionType,
  TlIdCurrencyEnum,
} from '../../src/app/Cashier/Models/ids.ts';
import type {
  MercadoPagoPaymentMethodDto,
  MercadoPagoRequestDto,
  MercadoPagoResultDto,
} from '../../src/app/Cashier/Models/mercado-pago.ts';
import { TransactionStatus } from '../../src/app/Cashier/Models/transactions.ts';
import { cardFormKey } from '../brands.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { type CardProblem, problemOf } from './bank.ts';
import { book, paymentPage, playerOf } from './counter.ts';
import { settle } from './desk.ts';

const ways = [
  { id: 'visa', name: 'Visa', kind: 'credit_card', picture: 'cards' },
  { id: 'kiosco_sur', name: 'Kiosco Sur', kind: 'ticket', picture: 'kiosk' },
  { id: 'cobro_al_paso', name: 'Cobro al Paso', kind: 'ticket', picture: 'voucher' },
  { id: 'red_norte', name: 'Red Norte', kind: 'atm', picture: 'norte' },
  // Two accounts of one bank, which read alike.
  { id: 'banco_puerto_1', name: 'Banco del Puerto Norte', kind: 'bank_transfer', picture: 'banks' },
  { id: 'banco_puerto_2', name: 'Banco del Puerto Norte', kind: 'bank_transfer', picture: 'banks' },
];

/**
 * The currency is fixed for deposits and payouts alike, whatever the form says.
 */
const pay = (call: Call<MercadoPagoRequestDto>, type: EnumTransactionType) =>
  book(call, type, EnumPaymentMethodTolo.MercadoPago, TlIdCurrencyEnum.Ars);

/** What the provider's script reads from the form, by the marks of its fields. */
interface MarkedFields {
  readonly key?: string;
  readonly cardholderName?: string;
  readonly docNumber?: string;
  readonly cardNumber?: string;
  readonly cardExpirationMonth?: string;
  readonly cardExpirationYear?: string;
  readonly securityCode?: string;
}

/**
 * Either an id or the causes, never both.
 */
interface CardToken {
  readonly id?: string;
  readonly cause?: readonly { readonly code: string }[];
}

/** A card becomes a token, if it could be one at all. */
function createToken({ body, world }: Call<MarkedFields>): CardToken {
  if (body.key !== cardFormKey) throw new Refusal(401);
  const [number = '', year = ''] = [body.cardNumber, body.cardExpirationYear];
  const month = Number(body.cardExpirationMonth);
  // The comparisons are negated on purpose: a month that is no number gives NaN, for which each
  // comparison is false, so the negation marks it as wrong. The year has two digits, so '30' means
  // 2030, and a missing one counts as 2000 and fails. Only the year is compared here, not the
  // month.
  const problems: readonly (readonly [code: string, isWrong: boolean])[] = [
    ['221', !body.cardholderName],
    ['214', !body.docNumber],
    ['E301', !/^\d{15,16}$/.test(number)],
    ['325', !(month >= 1 && month <= 12)],
    ['326', !(2000 + Number(year) >= new Date().getFullYear())],
    ['E302', !/^\d{3,4}$/.test(body.securityCode ?? '')],
  ];
  // Every problem is reported at once, in the order of the table, and no token is stored if there
  // is one.
  const cause = problems.filter(([, isWrong]) => isWrong).map(([code]) => ({ code }));
  if (cause.length) return { cause };
  const id = crypto.randomUUID();
  const code = Number(body.securityCode);
  world.cashier.tokens.set(id, { number, month, year: 2000 + Number(year), code });
  return { id };
}

/**
 * Fraud has no code here because such a payment is booked and left waiting instead of refused. The
 * type demands a code for each other problem.
 */
const refusedPayments: Readonly<Record<Exclude<CardProblem, 'fraud'>, string>> = {
  invalid: '-4',
  'wrong code': '-7',
  expired: '-9',
  refused: '-10',
  'no funds': '-14',
};

/** The card is charged at once, unless the provider wants to look at the payment. */
function payByCard(call: Call<MercadoPagoRequestDto>): MercadoPagoResultDto {
  playerOf(call);
  const { tokens } = call.world.cashier;
  const { Token = '', CardNumber = '' } = call.body;
  const card = tokens.get(Token);
  // A token works once. It is gone before any check, so even a refused payment needs a new one,
  // and a second try with the old one gives '-12'.
  tokens.delete(Token);
  if (!card) return { Status: '-12' };
  const { number } = card;
  // Four digits stay at each end: 16 digits get 8 stars, 15 get 7. Since createToken lets in no
  // other lengths, the count of stars cannot turn negative.
  const masked = `${number.slice(0, 4)}${'*'.repeat(number.length - 8)}${number.slice(-4)}`;
  if (CardNumber !== masked) return { Status: '-4' };
  const problem = problemOf(card);
  // This comes before the booking, so a refused card leaves no transaction behind.
  if (problem && problem !== 'fraud') return { Status: refusedPayments[problem] };
  const found = pay(call, EnumTransactionType.Deposit);
  if (typeof found === 'string') return { Status: '-9' };
  if ('limit' in found) return { Status: found.limit };
  // The deposit is booked but not settled, so the balance has not risen yet.
  if (problem) return { Status: '2', Id: found.id };
  // This raises the balance and stamps the time of approval; booking a deposit alone moves no
  // money.
  settle(call.world, found, TransactionStatus.Approved);
  return { Status: '1', Id: found.id };
}

export const mercadoPago: Readonly<Record<string, Operation>> = {
  'Player/GetAvailablePaymentMethodMercadoPago': get((call): MercadoPagoPaymentMethodDto[] => {
    playerOf(call);
    return ways.map(({ id, name, kind, picture }) => ({
      id,
      name,
      payment_type_id: kind,
      secure_thumbnail: `${call.origin}/pictures/methods/${picture}.svg`,
    }));
  }),
  'Player/MercadoPagoCreditCardTransaction': post(payByCard),
  'Player/MercadoPagoCreateInvoce': post<MercadoPagoRequestDto>((call): MercadoPagoResultDto => {
    const found = pay(call, EnumTransactionType.Deposit);
    if (typeof found === 'string') return { Status: '-9' };
    if ('limit' in found) return { Status: found.limit };
    return { Status: '1', Id: found.id, ExternalResourceUrl: paymentPage(call, found) };
  }),
  'Player/MercadoPagoRequestPayout': post<MercadoPagoRequestDto>((call): MercadoPagoResultDto => {
    const found = pay(call, EnumTransactionType.Payout);
    if (found === 'busy') return { Status: '-3' };
    if (found === 'no funds') return { Status: '-2' };
    if ('limit' in found) return { Status: found.limit };
    // The total is the amount in the currency asked for, not its worth in dollars.
    const { id, state, amount } = found;
    return { Status: '1', Id: id, IdTransStatus: state, TotalPayment: amount };
  }),
  'Provider/CreateToken': post(createToken),
};
