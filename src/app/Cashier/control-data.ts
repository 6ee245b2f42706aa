/** What a card form and the cashier's server must agree on. It hides nothing: anybody can undo it. */
export interface CardPacking {
  readonly multiplier: number;
  readonly offset: number;
  /** Stands in a request where a card's number would. */
  readonly filler: string;
}

/** A card as a player types it to pay once. */
interface CardDto {
  readonly CardNumber: string;
  readonly CVV: string;
  readonly ExpiredMonth: string;
  readonly ExpiredYear: string;
}

/** A card of the wallet. One that is stored already comes from the server without its number. */
interface WalletCardDto {
  readonly CreditCardNumber?: string;
  readonly Exp_Month?: string;
  readonly Exp_Year?: string;
}

interface SecurityCodeDto {
  readonly Cvv: string;
  readonly Amount: string;
  readonly Ip: string;
}

const marker = 'TOLO';

/*
 * Each function returns what takes the place of the typed values in the request, so that they travel in
 * `ControlData` alone: { ...form, ...packCard(form, packing) }.
 */

export function packCard(
  { CardNumber, CVV, ExpiredMonth, ExpiredYear }: CardDto,
  { multiplier, offset, filler }: CardPacking,
) {
  const code = masked(CVV, multiplier, offset);
  return {
    CardNumber: filler,
    CVV: 0,
    ExpiredMonth: 0,
    ExpiredYear: 0,
    ControlData: packed(CardNumber, code, ExpiredMonth, ExpiredYear),
  };
}

export function packWalletCard(
  { CreditCardNumber = '', Exp_Month, Exp_Year }: WalletCardDto,
  { multiplier, offset, filler }: CardPacking,
) {
  const year = masked(Exp_Year, multiplier, offset);
  const month = masked(Exp_Month, multiplier, offset);
  return {
    CreditCardNumber: filler,
    Exp_Month: '0',
    Exp_Year: '0',
    ControlData: packed(year, CreditCardNumber, month, marker),
  };
}

/** Of a stored card. It is masked by a number that is drawn for each request and travels beside it. */
export function packSecurityCode(
  { Cvv, Amount, Ip }: SecurityCodeDto,
  { offset }: Pick<CardPacking, 'offset'>,
) {
  const [noise, decoy] = [upTo(10), upTo(999)];
  const code = [noise, noise, decoy, masked(Cvv, decoy, offset)].join('.');
  return { Cvv: decoy, ControlData: packed(code, Amount, Ip, marker) };
}

/** What isn't there stays nothing. */
function masked(figures: string | undefined, multiplier: number, offset: number): string {
  return figures ? String(Number(figures) * multiplier - offset) : '';
}

const packed = (...fields: readonly string[]): string => btoa(fields.join(':'));

const upTo = (highest: number): number => 1 + Math.floor(Math.random() * highest);
