import type { RequestESportsBetDto as Line } from '../../../models/esports';
import type { PlayerTransferDto } from '../../../models/player';
import { americanWin } from '../../../odds/straight';
import { cents, cutToWhole, nearestWhole } from '../../../odds/whole-amounts';

/** What the player has left of it, and where it may be used. */
export type FreePlay = Pick<
  PlayerTransferDto,
  'FreePlay' | 'FreePlayOddsLimit' | 'FreePlayMaxPayout'
>;

/** The amount that the other one follows. */
export type Leading = 'Risk' | 'Win';

/** What the lines leave of the free play. */
export function freePlayLeft({ FreePlay = 0 }: FreePlay, lines: readonly Line[]): number {
  const held = lines.reduce((sum, line) => sum + (line.AcceptedFreePlayAmount ?? 0), 0);
  return Math.max(0, cents(FreePlay - held));
}

/** Only whole amounts are bet: less than 1 is none. */
export const hasFreePlay = (left: number): boolean => cutToWhole(left) > 0;

export const mayUseFreePlay = ({ Odd }: Line, { FreePlayOddsLimit }: FreePlay): boolean =>
  Math.abs(Odd.Value) <= (FreePlayOddsLimit ?? 0);

/** Works on the lines in their order, each with the free play that no other one holds. */
export function inTurn(
  lines: readonly Line[],
  terms: FreePlay,
  work: (line: Line, freePlay: FreePlay) => Line,
): readonly Line[] {
  const worked = [...lines];
  lines.forEach((line, place) => {
    const others = worked.filter((_, other) => other !== place);
    const FreePlay = freePlayLeft(terms, others);
    worked[place] = work(line, { ...terms, FreePlay });
  });
  return worked;
}

/** The line with the amount that follows from the leading one, both whole. */
export function calculated(line: Line, leading: Leading, freePlay: FreePlay): Line {
  const free = { ...line, AcceptedFreePlayAmount: 0 };
  const { Risk = 0, Win = 0, Odd } = line;
  if (leading === 'Risk') {
    if (Risk <= 0) return { ...free, Risk: undefined };
    return withFreePlay({ ...free, Win: winOf(Odd.Value, Risk) }, freePlay);
  }
  // A stake that rounds to nothing is none.
  const stake = Win > 0 ? winOf(-Odd.Value, Win) : 0;
  if (!stake) return { ...free, Risk: undefined };
  return withFreePlay({ ...free, Risk: stake }, freePlay);
}

/**
 * The line after its price or the free play changed without a hand of the player. What was to be staked
 * from free play never becomes the player's own money by itself.
 */
export function recalculated(line: Line, leading: Leading, freePlay: FreePlay): Line {
  const next = calculated(line, leading, freePlay);
  const hasLost = line.UseFreePlay && !next.UseFreePlay;
  return hasLost ? { ...next, Risk: undefined, Win: undefined } : next;
}

/** The amount is the stake on an underdog, and the win on a favourite. */
export function withAmount(line: Line, amount: number, freePlay: FreePlay): Line {
  if (line.Odd.Value > 0) return calculated({ ...line, Risk: amount }, 'Risk', freePlay);
  if (line.Odd.Value < 0) return calculated({ ...line, Win: amount }, 'Win', freePlay);
  return line;
}

function withFreePlay(line: Line, freePlay: FreePlay): Line {
  if (!line.UseFreePlay) return line;
  const offer = cutToWhole(freePlay.FreePlay ?? 0);
  if (offer <= 0 || !mayUseFreePlay(line, freePlay)) return { ...line, UseFreePlay: false };
  const Risk = Math.min(line.Risk ?? 0, offer);
  const most = cutToWhole(freePlay.FreePlayMaxPayout ?? Infinity);
  const Win = Math.min(winOf(line.Odd.Value, Risk), most);
  return { ...line, Risk, Win, AcceptedFreePlayAmount: Risk };
}

const winOf = (odds: number, risk: number): number => nearestWhole(americanWin(odds, risk));
