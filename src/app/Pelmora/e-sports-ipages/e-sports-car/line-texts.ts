import type { RequestESportsBetDto as Line } from '../../../models/esports';

const changes: Readonly<Record<number, string>> = {
  1: 'esports.changeLine001',
  2: 'esports.changeLine002',
};

/** The key of what happened to the line since it was picked. */
export const changeOf = ({ ChangedLine }: Line): string | undefined =>
  changes[ChangedLine?.TypeChange ?? 0];

/** What keeps the line's amounts from being bet, as a key. One that has gone needs none. */
export function problemOf({ ChangedLine, Risk, Win }: Line): string | undefined {
  if (ChangedLine?.TypeChange === 2) return undefined;
  if (!Risk || Win === undefined) return 'esports.validation001';
  return Number.isInteger(Risk) && Number.isInteger(Win) ? undefined : 'esports.validation002';
}

export const priceText = (odds: number | undefined): string =>
  odds === undefined ? '' : `${odds > 0 ? '+' : ''}${odds}`;
