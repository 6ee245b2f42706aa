import {
  type CompiledDetails,
  type CompiledLineDetails,
  type CompiledObject,
  type LineCompile,
  OptionType,
  RiskWin,
} from '../../../models/wager-compile';
import { pickKey } from '../pick';
import { type Answer, placesOf } from './answers';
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

/** The straights whose lines moved on the way, each with its pick as the server has it now. */
export function movedOf(
  sent: readonly Straight[],
  fates: readonly Answer[],
  picks: readonly LineCompile[] = [],
): Straight[] {
  return sent.flatMap(({ pick, wager }, place) => {
    const { outcome, wager: now } = fates[place] ?? {};
    if (outcome !== 'changed' || !now) return [];
    const key = pickKey(pick);
    const moved = picks.find((candidate) => pickKey(candidate) === key) ?? pick;
    return { pick: moved, wager: sinceShown(wager, now) };
  });
}

/** The straights on screen as a new compile has them, without those that it lacks. */
export function compiledAnew(
  shown: readonly Straight[],
  compiled: readonly CompiledDetails[],
): Straight[] {
  const places = placesOf(wagersOf(shown), compiled);
  return shown.flatMap(({ pick, wager }, place) => {
    const now = compiled[places.indexOf(place)];
    return now ? { pick, wager: sinceShown(wager, now) } : [];
  });
}

export const wagersOf = (straights: readonly Straight[]): CompiledDetails[] =>
  straights.map(({ wager }) => wager);

/** Its win is too small for a risk, or its price isn't known. */
export const isUnpriced = ({ UsrRisk, UsrWin }: CompiledDetails): boolean => !UsrRisk && !!UsrWin;

/** What a refusal among several straights is about, unless that is more than one of them. */
export function nameOf(result: CompiledObject): string | undefined {
  if ((result.CompiledDetailsList?.length ?? 0) > 1) return undefined;
  const [line] = firstOf(result)?.CompiledLineDetailsList ?? [];
  return line && textOf(line);
}

/** Baseball lines keep the option that they came with. */
function withOptionType(line: CompiledLineDetails): CompiledLineDetails {
  if (line.IdSport === 'MLB') return line;
  const OptionParameter = line.WagerOptions?.OptionParameter ?? 0;
  return { ...line, WagerOptions: { OptionType: OptionType.BoughtPoints, OptionParameter } };
}
