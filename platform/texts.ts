import { Play } from '../src/app/models/wager-compile.ts';
import { payoutFactor } from '../src/app/odds/line-style.ts';
import { lineStyleOdds } from './sportsbook/terms.ts';

const fractions: Readonly<Record<string, string>> = {
  '.25': '&frac14;',
  '.5': '&frac12;',
  '.75': '&frac34;',
};

/** Points as the board shows them, in markup: 7.5 is "7&frac12;". */
function pointsText(points: number): string {
  const [, sign = '', whole = '', fraction = ''] = /^(-?)(\d+)(.*)$/.exec(String(points)) ?? [];
  const drawn = fractions[fraction] ?? fraction;
  return sign + (whole === '0' && drawn ? '' : whole) + drawn;
}

function spreadText(points: number): string {
  return points === 0 ? 'PK' : (points > 0 ? '+' : '') + pointsText(points);
}

/** The points of a play as its price shows them: "o45&frac12;", "-3", or nothing. */
export function playText(play: number, points: number | undefined): string {
  if (points === undefined) return '';
  if (play === Play.Over) return `o${pointsText(points)}`;
  return play === Play.Under ? `u${pointsText(points)}` : spreadText(points);
}

/** American odds as a player of the line style reads them. */
export function oddsText(odds: number, lineStyle = 'E'): string {
  if (lineStyle === 'D') return payoutFactor(odds, lineStyle, lineStyleOdds).toFixed(2);
  if (lineStyle === 'F') return fractionText(odds > 0 ? [odds, 100] : [100, -odds]);
  return (odds > 0 ? '+' : '') + odds;
}

function fractionText([above, below]: readonly [number, number]): string {
  const divisor = commonDivisor(above, below);
  return `${above / divisor}/${below / divisor}`;
}

const commonDivisor = (one: number, other: number): number =>
  other ? commonDivisor(other, one % other) : one;

/** Points and odds of a play as the board shows them. Only a sign needs no gap before it. */
export function priceText(
  play: number,
  { points, odds }: { readonly points?: number; readonly odds: number },
  lineStyle: string | undefined,
): string {
  const [start, end] = [playText(play, points), oddsText(odds, lineStyle)];
  return start + (start && !/^[-+]/.test(end) ? ' ' : '') + end;
}

const two = (value: number): string => String(value).padStart(2, '0');

/** Eight digits: year, month and day. */
export function boardDate(date: Date): string {
  return date.getFullYear() + two(date.getMonth() + 1) + two(date.getDate());
}

export function boardTime(date: Date): string {
  return `${two(date.getHours())}:${two(date.getMinutes())}:00`;
}

export function dayText(date: Date): string {
  return `${date.getMonth() + 1}/${date.getDate()}/${date.getFullYear()}`;
}

/** A 12-hour time with its seconds. */
export function timeText(date: Date): string {
  const hour = date.getHours() % 12 || 12;
  const half = date.getHours() < 12 ? 'AM' : 'PM';
  return `${hour}:${two(date.getMinutes())}:${two(date.getSeconds())} ${half}`;
}

export const momentText = (date: Date): string => `${dayText(date)} ${timeText(date)}`;
