import type { CardPacking } from '../../src/app/Cashier/control-data.ts';
import type { CreditCardInfoDto } from '../../src/app/Cashier/Models/credit-card.ts';
import { brands, buildSettings } from '../brands.ts';
import { Refusal } from '../refusal.ts';

/** What the site's clients were told to pack card data with. */
function packingOf(site: number): CardPacking {
  const brand = brands.find(({ idSite }) => idSite === site);
  if (!brand) throw new Refusal(404, 'no such site');
  return buildSettings(brand).CardPacking;
}

interface TypedCard {
  readonly number: string;
  /** What its security code should be is known to its bank. */
  readonly code: number;
  readonly month: number;
  readonly year: number;
}

interface CardRequest {
  readonly CardNumber?: string;
  readonly CVV?: number;
  readonly ExpiredMonth?: number;
  readonly ExpiredYear?: number;
  readonly ControlData?: string;
}

/** A card that pays once. Undefined where the data don't fit, or stand in the request in the clear. */
export function openCard(request: CardRequest, site: number): TypedCard | undefined {
  const { multiplier, offset, filler } = packingOf(site);
  const [number = '', masked, month, year, ...more] = fieldsOf(request.ControlData);
  const code = unmasked(masked, multiplier, offset);
  const { CardNumber, CVV, ExpiredMonth, ExpiredYear } = request;
  const isPlain = CardNumber !== filler || CVV || ExpiredMonth || ExpiredYear;
  if (isPlain || more.length || code === undefined || !isCardNumber(number)) return undefined;
  return { number, code, month: Number(month), year: Number(year) };
}

/** A card for the wallet. One that is stored already comes without its number. */
export function openWalletCard(
  { CreditCardNumber, Exp_Month, Exp_Year, ControlData }: CreditCardInfoDto,
  site: number,
): Omit<TypedCard, 'code'> | undefined {
  const { multiplier, offset, filler } = packingOf(site);
  const [maskedYear, number = '', maskedMonth, marker, ...more] = fieldsOf(ControlData);
  const year = unmasked(maskedYear, multiplier, offset);
  const month = unmasked(maskedMonth, multiplier, offset);
  const isPlain = CreditCardNumber !== filler || Exp_Month !== '0' || Exp_Year !== '0';
  if (isPlain || more.length || marker !== 'TOLO') return undefined;
  if (month === undefined || year === undefined) return undefined;
  return { number, month, year: 2000 + year };
}

interface SecurityCode {
  readonly code: number;
  readonly amount: string;
  readonly ip: string;
}

/** The code of a stored card, masked by the number that travels beside it. */
export function openSecurityCode(
  { Cvv, ControlData }: { readonly Cvv: number; readonly ControlData: string },
  site: number,
): SecurityCode | undefined {
  const [group = '', amount = '', ...rest] = fieldsOf(ControlData);
  const [noise, sameNoise, decoy, masked, ...more] = group.split('.');
  const code = unmasked(masked, Cvv, packingOf(site).offset);
  const isFramed = rest.pop() === 'TOLO' && noise === sameNoise && /^([1-9]|10)$/.test(noise ?? '');
  if (!isFramed || more.length || decoy !== String(Cvv) || code === undefined) return undefined;
  // An address may have colons itself.
  return { code, amount, ip: rest.join(':') };
}

export const isCardNumber = (text: string): boolean => /^\d{15,16}$/.test(text);

const fieldsOf = (data = ''): string[] => Buffer.from(data, 'base64').toString('latin1').split(':');

/** Undefined for what can't have been made from a whole number. */
function unmasked(text = '', multiplier: number, offset: number): number | undefined {
  const value = (Number(text) + offset) / multiplier;
  return /^-?\d+$/.test(text) && Number.isInteger(value) && value >= 0 ? value : undefined;
}
