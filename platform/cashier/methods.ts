/*
 * Holds the cashier's fixed tables of payment methods, currencies and offers, with lookups for the
 * first two by id. The tables are built while the module loads, through the small factories
 * declared beside them. Other modules read names for their report rows and mails through `nameOf`,
 * and convert between US dollars and a session's currency with the rate that `currencyOf` finds.
 * An unknown id doesn't throw: it gives an empty name or an undefined currency, and callers choose
 * their own fallback.
 */
import { IdDolarDolar } from '../../src/app/Cashier/Models/check-action.ts';
import { EnumPaymentMethodTolo as Id, TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';

/** A way to pay. A code is granted as soon as the client has its page. */
interface Method {
  readonly id: number;
  readonly name: string;
  /** The file of its logo; empty while nothing is granted. */
  readonly picture: string;
  readonly codes: readonly string[];
}

/**
 * The last five have a name but neither logo nor code. They stay in the table because past
 * payments use them, and `nameOf` must still find a name for those rows.
 */
export const methods: readonly Method[] = [
  method(Id.Skrill, 'Skrill', 'skrill', 'depSkrill', 'payoutSkrill'),
  method(Id.PayPal, 'PayPal', 'paypal', 'depPayPal', 'payoutPayPal'),
  method(
    Id.AstroPayCard,
    'AstroPay Card',
    'astropay-card',
    'astropayCardDeposit',
    'astropayCardPayout',
  ),
  method(Id.CreditCard, 'Credit Card', 'cards', 'CCwallet'),
  method(Id.CryptoAll, 'Crypto', 'bitcoin', 'crypto'),
  method(Id.BitCoins, 'Bitcoin', 'bitcoin', 'depBtc', 'payoutBitCoin'),
  method(Id.Ethereum, 'Ethereum', 'ethereum', 'depEth', 'payoutEthereum'),
  method(Id.BitCoinCash, 'Bitcoin Cash', 'bitcoin-cash', 'depBab', 'payoutBtcCash'),
  method(Id.Dash, 'Dash', 'dash', 'depDash', 'payoutDash'),
  method(Id.LiteCoin, 'Litecoin', 'litecoin', 'depLite', 'payoutLiteCoin'),
  method(Id.BankDepositSafetyPay, 'Bank Deposit', 'voucher', 'cashvoucher'),
  method(Id.MercadoPago, 'MercadoPago', 'mercado-pago', 'MercadoPago', 'mercadoPagoPayout'),
  method(Id.PagoEfectivo, 'PagoEfectivo', 'pago-efectivo', 'pagoEfectivoTransactions'),
  method(Id.PayCips, 'PayCips', 'paycips', 'payCipsDeposit', 'payCipsPayout'),
  method(Id.JustPay, 'JustPay', 'just-pay', 'depJustPay', 'payoutJustPay'),
  method(Id.Directa24, 'AstroPay', 'astropay', 'astroPay', 'astroPayPayout'),
  method(Id.Ria, 'Ria', 'ria', 'depRia', 'payoutRia'),
  method(Id.MoneyGram, 'MoneyGram', 'moneygram', 'depMoneyGram', 'payoutMoneyGram'),
  method(Id.Cash, 'Bank Transfer', 'transfer', 'transDeposit', 'transWithdrawal'),
  method(Id.BankTransfers, 'Bank transfers', 'banks', 'bank-transfers-deposit'),
  method(Id.FastChanges, 'More +', 'kiosk', 'depfastcharge'),
  method(Id.Zelle, 'Zelle', 'zelle', 'depZelle', 'payoutZelle'),
  method(IdDolarDolar, 'Dolar Dolar', 'dolar-dolar', 'dolarDolarDeposit', 'dolarDolarPayout'),
  method(Id.MobilePayment, 'Mobile Payment', 'mobile', 'mobildep'),
  method(Id.MoneyOrder, 'Money Order'),
  method(Id.WesternUnion, 'Western Union'),
  method(Id.Pickup, 'Pickup'),
  method(Id.InHouseTransfer, 'In-House Transfer'),
  method(Id.OtherDeposit, 'FreePlay'),
];

/**
 * Must stay a hoisted function declaration: the table above calls it during loading, where a
 * `const` arrow would not be initialised yet. Everything after the picture is gathered into
 * `codes`, so an entry given just an id and a name ends with an empty picture and an empty array.
 */
function method(id: number, name: string, picture = '', ...codes: string[]): Method {
  return { id, name, picture, codes };
}

/**
 * The first match wins, so an id should stand once in the table.
 */
export const nameOf = (id: number): string => methods.find((one) => one.id === id)?.name ?? '';

export interface Currency {
  readonly id: number;
  readonly Code: string;
  readonly Description: string;
  /** How many of it make a US dollar, which the accounts are kept in. */
  readonly rate: number;
  /** As the words of an amount name it. */
  readonly spoken?: string;
  /** From this amount on a deposit needs a declaration of where the money comes from. */
  readonly declaredFrom?: number;
}

export const currencies: readonly Currency[] = [
  { id: TlIdCurrencyEnum.Usd, Code: 'USD', Description: 'US dollar', rate: 1, spoken: 'DOLAR' },
  {
    id: TlIdCurrencyEnum.Mxn,
    Code: 'MXN',
    Description: 'Mexican peso',
    rate: 20,
    spoken: 'PESO MEXICANO',
    declaredFrom: 20_000,
  },
  { id: TlIdCurrencyEnum.Pen, Code: 'PEN', Description: 'Peruvian sol', rate: 4 },
  { id: 13, Code: 'CLP', Description: 'Chilean peso', rate: 900 },
  { id: TlIdCurrencyEnum.Ars, Code: 'ARS', Description: 'Argentine peso', rate: 1000 },
  coin(TlIdCurrencyEnum.Btc, 'BTC', 'Bitcoin', 64_000),
  coin(TlIdCurrencyEnum.Eth, 'ETH', 'Ethereum', 3200),
  coin(TlIdCurrencyEnum.Bch, 'BCH', 'Bitcoin Cash', 400),
  coin(TlIdCurrencyEnum.Dash, 'DASH', 'Dash', 25),
  coin(TlIdCurrencyEnum.Lite, 'LTC', 'Litecoin', 80),
];

/** Of a worth in US dollars. */
function coin(id: number, Code: string, Description: string, worth: number): Currency {
  // Turns dollars per coin into coins per dollar, the direction that `rate` has for every
  // currency. A worth of 3200 gives 0.0003125, so 0.5 of that coin is 0.5 / 0.0003125 = 1600
  // dollars. The worth must not be zero.
  return { id, Code, Description, rate: 1 / worth };
}

/**
 * Dividing an amount by the found rate gives dollars, multiplying dollars by it gives the
 * currency: 80 soles at rate 4 are 20 dollars.
 */
export const currencyOf = (id: number): Currency | undefined =>
  currencies.find((one) => one.id === id);

/** The offers that a deposit may name; customer service redeems them. */
export const offers = [
  { Id: 1, en: '50% Reload up to 200 USD', es: '50% de recarga hasta 200 USD' },
  { Id: 2, en: 'Free Play 25 USD', es: 'Juego gratis de 25 USD' },
];
