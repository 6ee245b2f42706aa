/*
 * Gathers the cashier's operations into one record: sessions, granted methods, access, limits and
 * bonuses are answered here, and the rest is spread in from the modules of the single payment
 * methods. A session begins with a name and password and is stored in the world under a random
 * token, together with its account, site and currency. A payment that is still pending is closed
 * through Provider/Settle, which finds it by its reference and answers with the address that leads
 * the player back to the cashier.
 */
import type { BonusRequestDto } from '../../src/app/Cashier/Models/bonus.ts';
import { TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import type { AccessPaymentMethods } from '../../src/app/Cashier/Models/payment-methods.ts';
import { TransactionStatus } from '../../src/app/Cashier/Models/transactions.ts';
import type {
  AccessFullCashierDto,
  RequestTokenDto,
  ReturnTokenDto,
} from '../../src/app/models/cashier-session.ts';
import { findAccount } from '../accounts.ts';
import { agencies } from '../cashier/agencies.ts';
import { bankAccounts } from '../cashier/bank-accounts.ts';
import { astroPayCard } from '../cashier/astropay-card.ts';
import { banners } from '../cashier/banners.ts';
import { billpocket } from '../cashier/billpocket.ts';
import { coinOperations } from '../cashier/coins.ts';
import { playerOf } from '../cashier/counter.ts';
import { creditCard } from '../cashier/credit-card.ts';
import { settle } from '../cashier/desk.ts';
import { directa24 } from '../cashier/directa24.ts';
import { fastCharges } from '../cashier/fast-charges.ts';
import { justPay } from '../cashier/just-pay.ts';
import { limitRows } from '../cashier/limits.ts';
import { lists } from '../cashier/lists.ts';
import { mercadoPago } from '../cashier/mercado-pago.ts';
import { currencyOf, methods, offers } from '../cashier/methods.ts';
import { mobilePayments } from '../cashier/mobile-payments.ts';
import { pagoEfectivo } from '../cashier/pago-efectivo.ts';
import { payCips } from '../cashier/paycips.ts';
import { paypal } from '../cashier/paypal.ts';
import { reports } from '../cashier/report.ts';
import { skrill } from '../cashier/skrill.ts';
import type { Transaction } from '../cashier/transaction.ts';
import { transfers } from '../cashier/transfers.ts';
import { voucher } from '../cashier/voucher.ts';
import { zelle } from '../cashier/zelle.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';

/** Who pays in another currency than the one that their account is kept in. */
const ownCurrencies: Readonly<Record<string, number>> = {
  lsolano: TlIdCurrencyEnum.Mxn,
  cquispe: TlIdCurrencyEnum.Pen,
};

/**
 * Name and password are joined by a colon because findAccount takes credentials in that form. A
 * failed login is an ordinary answer with Status false, not a refusal, so the caller has to look
 * at Status before it uses the token.
 */
function openSession({ world, body }: Call<RequestTokenDto>): ReturnTokenDto {
  const account = findAccount(world.accounts, `${body.Player}:${body.Password}`);
  if (!account) return { Status: false };
  const [Token, IdSite] = [crypto.randomUUID(), Number(body.IdSite)];
  // The currency is fixed when the session opens. Accounts without an entry in ownCurrencies get
  // US dollars.
  const IdCurrency = ownCurrencies[account.name] ?? TlIdCurrencyEnum.Usd;
  // The site is stored as a number, whatever type the request gave it, and the same values go back
  // in the answer.
  world.cashier.sessions.set(Token, { account, site: IdSite, currency: IdCurrency });
  return { Status: true, Player: account.name, Token, IdCurrency, IdSite };
}

/** What a player may not use. */
const refusedCodes: Readonly<Record<string, readonly string[]>> = { tpark: ['transWithdrawal'] };

/**
 * Works in two steps. Methods that have no codes at all are dropped first; then the codes refused
 * to this player are taken out of the remaining ones. A method whose codes are all refused
 * therefore still appears, with an empty components list.
 */
function grantedMethods(call: Call): AccessPaymentMethods[] {
  const { origin } = call;
  const refused = refusedCodes[playerOf(call).name] ?? [];
  const granted = methods.filter(({ codes }) => codes.length);
  return granted.map(({ id, picture, codes }) => ({
    IdPaymentMethod: id,
    ImgPaymentMethod: `${origin}/pictures/methods/${picture}.svg`,
    components: codes
      .filter((code) => !refused.includes(code))
      .map((routerLink) => ({ routerLink })),
  }));
}

/** Where the payment page leads back to. Its base64 stands in the address as it is. */
function returnAddress({ origin, world }: Call<unknown>, transaction: Transaction): string {
  // Seven values are joined by colons in a fixed order: id, state, amount, currency code, full
  // name, method and site. Whoever reads the address splits them by position, so a new value may
  // only be added with the reader in mind.
  const { id, state, amount, currency, player, method, site } = transaction;
  const account = world.accounts.find(({ name }) => name === player);
  const { Name, LastName } = account?.details ?? {};
  const Code = currencyOf(currency)?.Code;
  const fields = [id, state, amount, Code, `${Name} ${LastName}`, method, site];
  // Latin1 turns an accented letter such as ó into a single byte, which is the form that a
  // browser's atob gives back as one character.
  const payment = Buffer.from(fields.join(':'), 'latin1').toString('base64');
  return `${origin}/backend/cashier?payment=${payment}`;
}

interface Settlement {
  readonly reference: string;
  /** Without one the payment is left open. */
  readonly state?: number;
}

export const cashierOperations: Readonly<Record<string, Operation>> = {
  'Player/GetSessionToken': post(openSession),
  'Permissions/GetComponentsByPlayer': get(grantedMethods),
  'Player/SetAccessFullCashier': post<AccessFullCashierDto>((call) => {
    const { id } = playerOf(call);
    const { IdSite, Ip } = call.body;
    // The access id is derived from the player's: player 12 gets 40012. It stays the same from
    // call to call, while the token is new each time.
    const access = { Id: 40_000 + id, IdCustomer: id, IsAgent: false };
    return { IsSuccess: true, ...access, IdSite, Token: crypto.randomUUID(), Ip };
  }),

  'Player/GetLimitsOfCustomerByPaymentMethod': get((call) => {
    playerOf(call);
    const currency = currencyOf(Number(call.query['IdCurrency']));
    // An unknown currency gives an empty list. So does a missing one, which Number turns into NaN.
    return currency ? limitRows(currency) : [];
  }),
  ...lists,
  ...banners,
  'Player/GetPlayerBonus': post<BonusRequestDto>((call) => {
    playerOf(call);
    const isSpanish = call.body.LanguageCode === 'es';
    // Any language code other than "es" gets the English names.
    return offers.map(({ Id, en, es }) => ({
      Id,
      Name: isSpanish ? es : en,
      UsePromotion: false,
    }));
  }),

  ...reports,
  ...creditCard,
  ...billpocket,
  ...coinOperations,
  ...fastCharges,
  ...skrill,
  ...voucher,
  ...paypal,
  ...astroPayCard,
  ...mercadoPago,
  ...directa24,
  ...agencies,
  ...mobilePayments,
  ...pagoEfectivo,
  ...payCips,
  ...bankAccounts,
  ...zelle,
  ...transfers,
  ...justPay,

  // A provider tells what became of a payment on its page, and learns where the player goes next.
  'Provider/Settle': post<Settlement>((call) => {
    const { reference, state } = call.body;
    const found = call.world.cashier.transactions.find((one) => one.reference === reference);
    if (!found) throw new Refusal(404);
    const isOpen = found.state === TransactionStatus.Pending;
    // Only a pending payment is settled, so a provider that reports twice gets the address again
    // without a second settlement. A state of 0 counts as none and leaves the payment open.
    if (state && isOpen) settle(call.world, found, state);
    // Built after settle, from the same transaction record, and returned whether or not anything
    // was settled by this call.
    return returnAddress(call, found);
  }),
};
