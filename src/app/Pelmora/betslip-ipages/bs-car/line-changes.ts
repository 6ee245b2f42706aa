import {
  type CompiledDetails,
  type CompiledLineDetails,
  type LineCompile,
  OptionType,
} from '../../../models/wager-compile';
import { lineOdds } from '../../../odds/lines';
import { pickKey } from '../pick';
import { lineParts, withLines, withPitcher, withPoints } from './line-choices';

export const hasMoved = (line: CompiledLineDetails): boolean => !!line.PreviousLineDescription;

/** A straight, with the pick that it was compiled from. */
export interface Straight {
  readonly pick: LineCompile;
  readonly wager: CompiledDetails;
}

/** The straights that moved, each with its pick: as the server has it now, or as it was sent. */
export function withPicks(
  moved: readonly CompiledDetails[],
  sent: readonly Straight[],
  now: readonly LineCompile[] = [],
): Straight[] {
  const left = [...sent];
  return moved.flatMap((wager) => {
    const [line] = wager.CompiledLineDetailsList;
    const found = left.find(({ wager: { CompiledLineDetailsList: lines } }) => {
      const [before] = lines;
      return (
        before?.IdGame === line?.IdGame && before?.Description === line?.PreviousLineDescription
      );
    });
    if (!found) return [];
    left.splice(left.indexOf(found), 1);
    const key = pickKey(found.pick);
    return { pick: now.find((pick) => pickKey(pick) === key) ?? found.pick, wager };
  });
}

/** The straights on screen as a new compile has them, in its order, without those that it lacks. */
export function sinceShownAll(
  shown: readonly Straight[],
  compiled: readonly CompiledDetails[],
): Straight[] {
  let next = 0;
  return shown.flatMap(({ pick, wager }) => {
    const place = compiled.findIndex((now, index) => index >= next && isSameBet(wager, now));
    const now = compiled[place];
    if (!now) return [];
    next = place + 1;
    return { pick, wager: sinceShown(wager, now) };
  });
}

/**
 * The wager as the server has it now, with the choices and amounts that the player made on the one on
 * screen. A line that isn't the one on screen any more, or lost its choice, says what it was.
 */
export function sinceShown(shown: CompiledDetails, now: CompiledDetails): CompiledDetails {
  const { Amount, RiskWin, RoundRobinCombination, TeaserPointPurchased } = shown;
  const { UsrRisk, UsrWin, IsRisk, IsWin, CalRisk } = shown;
  const chosen = { Amount, RiskWin, RoundRobinCombination, TeaserPointPurchased };
  const kept = { ...now, ...chosen, UsrRisk, UsrWin, IsRisk, IsWin, CalRisk };
  return withLines(kept, (line, place) => {
    const before = shown.CompiledLineDetailsList[place];
    if (!before) return line;
    const present = withChoiceOf(before, line);
    const isSame = isSameLine(before, present, !!shown.TeaserOdds);
    return { ...present, PreviousLineDescription: isSame ? '' : textOf(before) };
  });
}

/** Whether the player would bet something else than what is on screen. */
export function isChanged(shown: CompiledDetails, now: CompiledDetails): boolean {
  const [before, after] = [shown, now].map(({ TeaserOdds }) => JSON.stringify(TeaserOdds));
  return before !== after || now.CompiledLineDetailsList.some(hasMoved);
}

export function isSameBet(one: CompiledDetails, other: CompiledDetails | undefined): boolean {
  const [line] = one.CompiledLineDetailsList;
  const [otherLine] = other?.CompiledLineDetailsList ?? [];
  return line?.IdGame === otherLine?.IdGame && line?.Play === otherLine?.Play;
}

function isSameLine(
  before: CompiledLineDetails,
  now: CompiledLineDetails,
  isTeased: boolean,
): boolean {
  return (
    now.IdGame === before.IdGame &&
    now.Play === before.Play &&
    textOf(now) === textOf(before) &&
    // A teaser has a price of its own.
    (isTeased || lineOdds(now) === lineOdds(before)) &&
    Number(now.WagerOptions?.OptionParameter) === Number(before.WagerOptions?.OptionParameter)
  );
}

function withChoiceOf(
  { WagerOptions }: CompiledLineDetails,
  line: CompiledLineDetails,
): CompiledLineDetails {
  const choice = Number(WagerOptions?.OptionParameter);
  if (!choice) return withPitcher(line, 0);
  if (WagerOptions?.OptionType !== OptionType.Pitcher) return withPoints(line, choice);
  const isOffered = line.PitcherList?.some(({ Value }) => Number(Value) === choice);
  return isOffered ? withPitcher(line, choice) : line;
}

export function textOf(line: CompiledLineDetails): string {
  const { name, price } = lineParts(line);
  return `${name} ${price}`.trim();
}
