import {
  type CompiledDetails,
  type CompiledLineDetails,
  type CompiledObject,
  type LineCompile,
  OptionType,
  RiskWin,
} from '../../../models/wager-compile';
import { pickKey } from '../pick';
import { sinceShown, textOf } from './line-changes';
import { firstOf, withLines, withPitcher } from './line-choices';

/** A straight, with the pick that it was compiled from. */
export interface Straight {
  readonly pick: LineCompile;
  readonly wager: CompiledDetails;
}

/** A straight as it is sent, with its amount. Free play is always bet by its risk. */
export function withAmount(wager: CompiledDetails, isFreePlay: boolean): CompiledDetails {
  const { UsrRisk, UsrWin, IsRisk } = wager;
  return IsRisk || isFreePlay
    ? { ...wager, Amount: UsrRisk, RiskWin: RiskWin.Risk }
    : { ...wager, Amount: UsrWin, RiskWin: RiskWin.Win };
}

/** The straight on the pitchers that the player wants for all. Other lines say what they bought. */
export function withOptions(wager: CompiledDetails, pitcher: number): CompiledDetails {
  return withLines(wager, (line) => withPitcher(withOptionType(line), pitcher));
}

/** The straights that moved since they were sent, each with its pick as the server has it now. */
export function movedSince(
  sent: readonly Straight[],
  moved: readonly CompiledDetails[],
  picks: readonly LineCompile[] = [],
): Straight[] {
  const left = [...sent];
  return moved.flatMap((now) => {
    const [line] = now.CompiledLineDetailsList;
    const found = left.find(({ wager: { CompiledLineDetailsList: lines } }) => {
      const [before] = lines;
      return (
        before?.IdGame === line?.IdGame && before?.Description === line?.PreviousLineDescription
      );
    });
    if (!found) return [];
    left.splice(left.indexOf(found), 1);
    const key = pickKey(found.pick);
    const pick = picks.find((candidate) => pickKey(candidate) === key) ?? found.pick;
    return { pick, wager: sinceShown(found.wager, now) };
  });
}

/** The straights on screen as a new compile has them, in its order, without those that it lacks. */
export function compiledAnew(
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

/** Its win is too small for a risk, or its price isn't known. */
export const isUnpriced = ({ UsrRisk, UsrWin }: CompiledDetails): boolean => !UsrRisk && !!UsrWin;

export function isSameBet(one: CompiledDetails, other: CompiledDetails | undefined): boolean {
  const [line] = one.CompiledLineDetailsList;
  const [otherLine] = other?.CompiledLineDetailsList ?? [];
  return line?.IdGame === otherLine?.IdGame && line?.Play === otherLine?.Play;
}

/** What a refusal among several straights is about. */
export function nameOf(result: CompiledObject): string | undefined {
  const [line] = firstOf(result)?.CompiledLineDetailsList ?? [];
  return line && textOf(line);
}

/** Baseball lines keep the option that they came with. */
function withOptionType(line: CompiledLineDetails): CompiledLineDetails {
  if (line.IdSport === 'MLB') return line;
  const OptionParameter = line.WagerOptions?.OptionParameter ?? 0;
  return { ...line, WagerOptions: { OptionType: OptionType.BoughtPoints, OptionParameter } };
}
