import type { TeaserProfileInfoDto } from '../../../models/teaser';
import { type LineCompile, Play } from '../../../models/wager-compile';
import { teaserShift } from '../../../odds/teaser';
import type { Offer } from '../pick';

const letters: Readonly<Record<number, string>> = { [Play.Over]: 'o', [Play.Under]: 'u' };

/** The pick with its points moved by the teaser that it will fill. */
export function teaserPick({ pick, line }: Offer, teaser: TeaserProfileInfoDto): LineCompile {
  const isTotal = !!pick.IsTotal;
  if (!line || !(isTotal || pick.IsSpread)) return pick;
  const shift = teaserShift(teaser, pick.IdSport, isTotal) ?? 0;
  const points = Number(pick.Points) + shift;
  const sign = letters[pick.Play] ?? (points > 0 ? '+' : '');
  // Behind a gap stand the odds as the player reads them.
  const [odds] = / \S+$/.exec(pick.Selection ?? '') ?? [pick.Odds];
  const text = `${sign}${String(points).replace('.5', '&frac12;')}${odds}`;
  return { ...pick, Points: points, LinePoints: points, Selection: text, LineValue: text };
}
