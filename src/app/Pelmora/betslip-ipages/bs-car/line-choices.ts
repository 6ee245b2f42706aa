import {
  type BuyPointItem,
  type CompiledDetails,
  type CompiledLineDetails,
  type CompiledObject,
  type LineCompile,
  OptionType,
} from '../../../models/wager-compile';
import { openSpot } from '../../../odds/parlay-formulas';

export const isOpenSpot = ({ IdSport }: CompiledLineDetails): boolean => IdSport === openSpot;

/** The wager with each of its lines changed. */
export function withLines(
  wager: CompiledDetails,
  change: (line: CompiledLineDetails, place: number) => CompiledLineDetails,
): CompiledDetails {
  return { ...wager, CompiledLineDetailsList: wager.CompiledLineDetailsList.map(change) };
}

export const firstOf = (compiled: CompiledObject): CompiledDetails | undefined =>
  compiled.CompiledDetailsList?.[0];

/** The compiled answer with its first wager changed: most have only that one. */
export function withFirst(
  compiled: CompiledObject,
  change: (wager: CompiledDetails) => CompiledDetails,
): CompiledObject {
  const [first, ...others] = compiled.CompiledDetailsList ?? [];
  return { ...compiled, CompiledDetailsList: first ? [change(first), ...others] : [] };
}

/** The points that can be bought on a line. Where a pitcher can be chosen, the server reads that. */
export function pointsOf(line: CompiledLineDetails): readonly BuyPointItem[] {
  return line.CanChoosePitcher ? [] : (line.BuyPointsList ?? []);
}

/** The line with points bought, or without any for 0. */
export function withPoints(line: CompiledLineDetails, points: number): CompiledLineDetails {
  const bought = pointsOf(line).find(({ BuyPoints }) => Number(BuyPoints) === points);
  return {
    ...line,
    NewLineOdds: bought?.Odds ?? 0,
    NewLineDescription: bought ? `${line.TeamDescription} ${bought.LineDesc}` : '',
    WagerOptions: {
      OptionType: OptionType.BoughtPoints,
      OptionParameter: bought ? points : 0,
    },
  };
}

export function withPitcher(line: CompiledLineDetails, pitcher: number): CompiledLineDetails {
  if (!line.CanChoosePitcher) return line;
  return {
    ...line,
    WagerOptions: { OptionType: OptionType.Pitcher, OptionParameter: pitcher },
  };
}

/** A line in two parts, which the slip sets apart: what it is about, and points and odds as bought. */
export function lineParts(
  line: CompiledLineDetails,
  pick?: LineCompile,
): { readonly name: string; readonly price: string } {
  const { TeamDescription: name, LineDescription, WagerOptions } = line;
  const points = Number(WagerOptions?.OptionParameter);
  const bought = pointsOf(line).find(({ BuyPoints }) => Number(BuyPoints) === points);
  const price = bought?.LineDesc ?? LineDescription;
  if (!name || !price) return { name: '', price: line.Description ?? '' };
  const contestant = pick?.IsTnt ? pick.Team : contestantOf(line);
  return { name, price: contestant ? `${contestant} ${price}` : price };
}

/** Only the English text of a choice names it. */
function contestantOf({ IdSport, DescriptionEng }: CompiledLineDetails): string | undefined {
  return IdSport === 'TNT' ? /\[(.+)\]/.exec(DescriptionEng ?? '')?.[1] : undefined;
}

/** The chosen sizes of a round robin as the server takes them: "2,3". */
export function combinationText(compiled: CompiledObject | undefined): string {
  const chosen = compiled?.RoundRobinCombinations?.filter(({ selected }) => selected);
  return chosen?.map(({ Value }) => Value).join(',') ?? '';
}

/** Chooses a size of a round robin, or leaves it out again. */
export function withSize(compiled: CompiledObject, place: number): CompiledObject {
  const sizes = compiled.RoundRobinCombinations?.map((size, index) =>
    index === place ? { ...size, selected: !size.selected } : size,
  );
  return { ...compiled, RoundRobinCombinations: sizes };
}
