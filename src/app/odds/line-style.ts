import type { CLineStyleOdds } from '../models/parlay.ts';

/** The book's own prices in every line style. A table that didn't load counts as an empty one. */
export type OddsTable = readonly CLineStyleOdds[] | null | undefined;

/** What `tablePrice` answers when the table holds no price. */
export const noTablePrice = 999999;

const columns = new Map<string | undefined, keyof CLineStyleOdds>([
  ['B', 'Decimal_3'],
  ['D', 'Decimal_2'],
  ['H', 'HongKong'],
  ['I', 'Indo'],
  ['M', 'Malay'],
]);

/** American odds as a player of that line style reads them; 0 where the style has no prices. */
export function priceInStyle(american: number, lineStyle: string | undefined): number {
  switch (lineStyle) {
    case 'B':
      return cutTo(3, americanFactor(american));
    case 'D':
      return cutTo(2, americanFactor(american));
    case 'E':
    case 'F':
      return american;
    case 'H':
      return american > 0 ? cutTo(2, american / 100) : roundTo(2, 100 / -american);
    case 'I':
      return cutTo(2, american / 100);
    case 'M':
      return roundTo(2, 100 / -american);
    case undefined:
    default:
      return 0;
  }
}

export function tablePrice(
  american: number,
  lineStyle: string | undefined,
  table: OddsTable,
): number {
  const column = columns.get(lineStyle);
  return (column && rowOf(american, table)?.[column]) ?? noTablePrice;
}

/**
 * What a stake of 1 pays back, stake included. Players of a decimal style are paid the price that
 * they read, not the exact American one.
 */
export function payoutFactor(
  american: number,
  lineStyle: string | undefined,
  table: OddsTable,
): number {
  const listed = tablePrice(american, lineStyle, table);
  const price = listed === noTablePrice ? priceInStyle(american, lineStyle) : listed;
  switch (lineStyle) {
    case 'B':
    case 'D':
      return price;
    case 'E':
      return americanFactor(american);
    case 'F': {
      const row = rowOf(american, table);
      return row ? row.FractionalValue + 1 : americanFactor(american);
    }
    case 'H':
      return price + 1;
    case 'I':
      return price > 0 ? price + 1 : cutTo(2, 1 / Math.abs(price) + 1);
    case 'M':
      return cutTo(2, price > 0 ? price + 1 : 1 / Math.abs(price) + 1);
    case undefined:
    default:
      return 0;
  }
}

/** The exact payout factor of American odds; infinite for odds of 0, which nobody can bet on. */
export function americanFactor(american: number): number {
  return american > 0 ? american / 100 + 1 : 100 / Math.abs(american) + 1;
}

/** False for what missing odds and unknown line styles come to: no amount may be quoted on it. */
export function canPay(factor: number): boolean {
  return factor > 1 && Number.isFinite(factor);
}

/** Prices keep the binary noise of the product: +130 reads 2.29, as the book has it. */
export function cutTo(places: number, value: number): number {
  const scale = 10 ** places;
  return Math.trunc(value * scale) / scale;
}

export function roundTo(places: number, value: number): number {
  return Number(value.toFixed(places));
}

/** Cuts to the places of a pattern such as "{0:0.000}"; 2 for a pattern without a point. */
export function cutByPattern(value: number, pattern: string): number {
  const decimals = pattern.replace('{0:', '').replace('}', '').split('.')[1];
  return cutTo(decimals?.replace(/[^0]/g, '').length ?? 2, value);
}

/** The last row of the odds holds. */
function rowOf(american: number, table: OddsTable): CLineStyleOdds | undefined {
  return table?.filter(({ AmericanOdds }) => AmericanOdds === american).at(-1);
}
