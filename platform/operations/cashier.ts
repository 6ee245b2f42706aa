import type { BonusPromotionDto, BonusRequestDto } from '../../src/app/Cashier/Models/bonus.ts';
import {
  EnumPaymentMethodTolo,
  EnumTransactionType,
  TlIdCurrencyEnum,
} from '../../src/app/Cashier/Models/ids.ts';
import type { AccessPaymentMethods } from '../../src/app/Cashier/Models/payment-methods.ts';
import type { RequestSkrillDto, SkrillResultDto } from '../../src/app/Cashier/Models/skrill.ts';
import {
  TransactionStatus,
  type TransactionRequest,
} from '../../src/app/Cashier/Models/transactions.ts';
import type {
  AccessFullCashierDto,
  RequestTokenDto,
  ReturnTokenDto,
} from '../../src/app/models/cashier-session.ts';
import { type Account, findAccount } from '../accounts.ts';
import { request, sendCode, settle } from '../cashier/desk.ts';
import { limitRows } from '../cashier/limits.ts';
import { currencyOf, methods, nameOf, offers } from '../cashier/methods.ts';
import type { CashierSession, Transaction } from '../cashier/transaction.ts';
import { type Call, get, type Operation, post, Refusal } from '../operation.ts';

/** The cashier's session that signs the request. */
function sessionOf({ world, credentials = '' }: Call<unknown>): CashierSession {
  const [name, token = ''] = credentials.split(':');
  const session = world.cashier.sessions.get(token);
  if (!session || session.account.name !== name) throw new Refusal(401);
  return session;
}

const playerOf = (call: Call<unknown>): Account => sessionOf(call).account;

function openSession({ world, body }: Call<RequestTokenDto>): ReturnTokenDto {
  const account = findAccount(world.accounts, `${body.Player}:${body.Password}`);
  if (!account) return { Status: false };
  const [Token, IdSite] = [crypto.randomUUID(), Number(body.IdSite)];
  world.cashier.sessions.set(Token, { account, site: IdSite });
  const IdCurrency = TlIdCurrencyEnum.Usd;
  return { Status: true, Player: account.name, Token, IdCurrency, IdSite };
}

function grantedMethods({ origin }: Call): AccessPaymentMethods[] {
  return methods.map(({ id, picture, codes }) => ({
    IdPaymentMethod: id,
    ImgPaymentMethod: `${origin}/pictures/methods/${picture}.svg`,
    components: codes.map((routerLink) => ({ routerLink })),
  }));
}

/** A payout of the player, by its number. */
function payoutOf(call: Call<unknown>, id: number): Transaction {
  const { name } = playerOf(call);
  const found = call.world.cashier.transactions.find((one) => one.id === id && one.code);
  if (found?.player !== name) throw new Refusal(404);
  return found;
}

function confirmPayout(call: Call<TransactionRequest>): string {
  const transaction = payoutOf(call, Number(call.body.Id));
  if (call.body.ConfirmCode !== transaction.code) return '-2';
  transaction.code = undefined;
  transaction.state = TransactionStatus.Pending;
  return '1';
}

/** What every provider does with a wish to pay, before it says so in its own words. */
function book(
  call: Call<{ readonly Amount: string | number; readonly BonusSelected?: BonusPromotionDto }>,
  type: EnumTransactionType,
  method: number,
  currency: number = TlIdCurrencyEnum.Usd,
) {
  const { Amount, BonusSelected: offer } = call.body;
  const { account, site } = sessionOf(call);
  return request(call.world, account, {
    site,
    type,
    method,
    currency,
    amount: Number(Amount),
    ...(offer?.UsePromotion && { offer: offer.Name }),
  });
}

/** Where the player pays a deposit. */
function paymentPage({ origin }: Call<unknown>, transaction: Transaction): string {
  const { reference, amount, currency, method } = transaction;
  const query = new URLSearchParams({
    reference,
    amount: amount.toFixed(2),
    currency: currencyOf(currency)?.Code ?? '',
    method: nameOf(method),
  });
  return `${origin}/outside/payment.html?${query}`;
}

/** Where the payment page leads back to. Its base64 stands in the address as it is. */
function returnAddress({ origin, world }: Call<unknown>, transaction: Transaction): string {
  const { id, state, amount, currency, player, method, site } = transaction;
  const account = world.accounts.find(({ name }) => name === player);
  const { Name, LastName } = account?.details ?? {};
  const Code = currencyOf(currency)?.Code;
  const fields = [id, state, amount, Code, `${Name} ${LastName}`, method, site];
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
  'Permissions/GetComponentsByPlayer': get((call) => playerOf(call) && grantedMethods(call)),
  'Player/SetAccessFullCashier': post<AccessFullCashierDto>((call) => {
    const { id } = playerOf(call);
    const { IdSite, Ip } = call.body;
    const access = { Id: 40_000 + id, IdCustomer: id, IsAgent: false };
    return { IsSuccess: true, ...access, IdSite, Token: crypto.randomUUID(), Ip };
  }),

  'Player/GetLimitsOfCustomerByPaymentMethod': get((call) => {
    playerOf(call);
    const currency = currencyOf(Number(call.query['IdCurrency']));
    return currency ? limitRows(currency) : [];
  }),
  'Player/GetPlayerBonus': post<BonusRequestDto>((call) => {
    playerOf(call);
    const isSpanish = call.body.LanguageCode === 'es';
    return offers.map(({ Id, en, es }) => ({
      Id,
      Name: isSpanish ? es : en,
      UsePromotion: false,
    }));
  }),

  'Player/ConfirmPayoutTransaction': post(confirmPayout),
  'Player/ResendConfirmationCode': post((call) => {
    const transaction = payoutOf(call, Number(call.query['IdTransaction']));
    sendCode(call.world, playerOf(call), transaction);
    return { StatusCode: 1 };
  }),

  'Player/SkrillDeposit': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Deposit, EnumPaymentMethodTolo.Skrill);
    if (typeof found === 'string') return { Status: '-2' };
    if ('limit' in found) return { Status: found.limit };
    return { Status: '1', IdTransaction: found.id, Url: paymentPage(call, found) };
  }),
  'Player/SkrillPayoutRequest': post<RequestSkrillDto>((call): SkrillResultDto => {
    const found = book(call, EnumTransactionType.Payout, EnumPaymentMethodTolo.Skrill);
    if (found === 'busy') return { StatusCode: -9 };
    if (found === 'no funds') return { StatusCode: -11 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    const { id, state, amount } = found;
    return { StatusCode: 1, IdTransaction: id, IdTransStatus: state, Amount: amount };
  }),

  // A provider tells what became of a payment on its page, and learns where the player goes next.
  'Provider/Settle': post<Settlement>((call) => {
    const { reference, state } = call.body;
    const found = call.world.cashier.transactions.find((one) => one.reference === reference);
    if (!found) throw new Refusal(404);
    const isOpen = found.state === TransactionStatus.Pending;
    if (state && isOpen) settle(call.world, found, state);
    return returnAddress(call, found);
  }),
};
