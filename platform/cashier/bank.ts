/** What becomes of a card, by the end of its number. All others are good. */
export const badCards = {
  '0002': 'fraud',
  '0003': 'invalid',
  '0004': 'refused',
  '0005': 'no funds',
} as const;

export type CardProblem = (typeof badCards)[keyof typeof badCards] | 'expired' | 'wrong code';

export interface Card {
  readonly number: string;
  readonly month: number;
  readonly year: number;
  /** Nobody types it to store a card. */
  readonly code?: number;
}

/** What the bank that issued a card says to it. The last three figures are its security code. */
export function problemOf({ number, month, year, code }: Card): CardProblem | undefined {
  const end = number.slice(-4);
  if (Object.hasOwn(badCards, end)) return badCards[end as keyof typeof badCards];
  // It is good to the end of its month.
  if (+new Date(year, month) <= Date.now()) return 'expired';
  return code === undefined || code === Number(number.slice(-3)) ? undefined : 'wrong code';
}
