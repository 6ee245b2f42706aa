import { Play } from '../src/app/models/wager-compile.ts';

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

export function oddsText(odds: number): string {
  return (odds > 0 ? '+' : '') + odds;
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
