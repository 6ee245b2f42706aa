import { EnumPaymentMethodTolo as Id, TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';

/** A way to pay. A code is granted as soon as the client has its page. */
interface Method {
  readonly id: number;
  readonly name: string;
  readonly picture: string;
  readonly codes: readonly string[];
}

export const methods: readonly Method[] = [
  method(Id.Skrill, 'Skrill', 'skrill', 'depSkrill', 'payoutSkrill'),
  method(Id.BankTransfers, 'Bank transfers', 'banks', 'bank-transfers-deposit'),
];

function method(id: number, name: string, picture: string, ...codes: string[]): Method {
  return { id, name, picture, codes };
}

export const nameOf = (id: number): string => methods.find((one) => one.id === id)?.name ?? '';

export interface Currency {
  readonly id: number;
  readonly Code: string;
  readonly Description: string;
  /** How many of it make a US dollar, which the accounts are kept in. */
  readonly rate: number;
}

const currencies: readonly Currency[] = [
  { id: TlIdCurrencyEnum.Usd, Code: 'USD', Description: 'US dollar', rate: 1 },
  { id: TlIdCurrencyEnum.Mxn, Code: 'MXN', Description: 'Mexican peso', rate: 20 },
  { id: TlIdCurrencyEnum.Pen, Code: 'PEN', Description: 'Peruvian sol', rate: 4 },
  { id: TlIdCurrencyEnum.Ars, Code: 'ARS', Description: 'Argentine peso', rate: 1000 },
];

export const currencyOf = (id: number): Currency | undefined =>
  currencies.find((one) => one.id === id);

/** The offers that a deposit may name; customer service redeems them. */
export const offers = [
  { Id: 1, en: '50% Reload up to 200 USD', es: '50% de recarga hasta 200 USD' },
  { Id: 2, en: 'Free Play 25 USD', es: 'Juego gratis de 25 USD' },
];
