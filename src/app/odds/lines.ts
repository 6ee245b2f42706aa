import { type CompiledLineDetails, type LineCompile, Play } from '../models/wager-compile.ts';

const moneyLines: readonly unknown[] = [Play.VisitorMoneyLine, Play.HomeMoneyLine, Play.Draw];

/** Whether a pick is on who wins, without points. */
export function isMoneyLine(pick: { readonly Play?: number }): boolean {
  return moneyLines.includes(pick.Play);
}

/**
 * The American odds of a compiled line, with the points that the player bought. The formulas of parlays
 * take theirs from another field: see `parlayPrice`.
 */
export function lineOdds(line: Pick<CompiledLineDetails, 'NewLineOdds' | 'OriginalOdds'>): number {
  return line.NewLineOdds || line.OriginalOdds;
}

/** Whether a soccer pick has quarter points, which half win or half lose. No round robin takes one. */
export function hasAsianHandicap(
  picks: readonly Pick<LineCompile, 'IdSport' | 'Play' | 'Points'>[],
): boolean {
  return picks.some(
    (pick) =>
      pick.IdSport === 'SOC' &&
      !isMoneyLine(pick) &&
      [0.25, 0.75].includes(Math.abs(Number(pick.Points) % 1)),
  );
}
