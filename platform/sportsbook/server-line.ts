import { createHash, timingSafeEqual } from 'node:crypto';
import {
  type BuyPointItem,
  type CompiledLineDetails,
  type LineCompile,
  Play,
} from '../../src/app/models/wager-compile.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import { teaserShift } from '../../src/app/odds/teaser.ts';
import { momentText, oddsText, playText } from '../texts.ts';
import type { Spot } from './board.ts';
import { profile, type Teaser } from './terms.ts';

/** A compiled line with what only the server reads of it when it comes back. */
export interface ServerLine extends CompiledLineDetails {
  /** As on the board, not as a teaser moves them. */
  readonly Points?: number;
  /** What the player needs: with the points that a teaser moves, and once booked those bought. */
  readonly BetPoints?: number;
  readonly Rotation?: number;
  readonly Team?: string;
  readonly IsTnt?: boolean;
  readonly DerivateType?: string;
  readonly Derivatelvl?: number;
  /** Proves that nothing which the server wrote was altered. */
  readonly Seal?: string;
}

const pointPlays: readonly number[] = [Play.VisitorSpread, Play.HomeSpread, Play.Over, Play.Under];
const boughtPoints = [0.5, 1];

export const openLine: ServerLine = sealed({
  IdSport: openSpot,
  Description: 'OPEN PLAY',
  DescriptionEng: 'OPEN PLAY',
  TeamDescription: 'OPEN PLAY',
  LineDescription: '',
  // At odds of 0 a parlay would pay nothing.
  Odds: profile.PLOddsDefault,
  OriginalOdds: profile.PLOddsDefault,
});

/** The line of a pick at the price that the board has now. */
export function lineOf(spot: Spot, teaser?: Teaser): ServerLine {
  const { league, game, row, play, price, lineStyle } = spot;
  const team = row.contestant?.name ?? teamOf(spot);
  const shift = teaser && teaserShift(teaser, league.sport, isTotal(play));
  const title = row.contestant
    ? game.home.name
    : [team, row.derivative?.type].filter(Boolean).join(' ');
  const BetPoints = movedPoints(play, price.points, shift);
  const text = lineText(play, BetPoints, teaser ? '' : oddsText(price.odds, lineStyle));
  const choosesPitcher = !!game.visitor.pitcher && !row.contestant && !teaser;
  const described = row.contestant ? `${title} [] ${text}` : `${title} ${text}`;
  return sealed({
    IdGame: game.id,
    Play: play,
    IdSport: row.contestant ? 'TNT' : league.sport,
    TeamDescription: title,
    LineDescription: text,
    Description: described,
    DescriptionEng: described.replace('[]', `[${team}]`),
    PreviousLineDescription: '',
    LineChangesMsg: '',
    GameDateTime: momentText(game.starts),
    Odds: price.odds,
    OriginalOdds: price.odds,
    NewLineOdds: 0,
    CanChoosePitcher: choosesPitcher,
    PitcherList: choosesPitcher ? pitcherChoices(spot) : [],
    BuyPointsList: teaser ? [] : purchases(spot),
    WagerOptions: { OptionType: 0, OptionParameter: 0 },
    MarkForDeletion: false,
    Team: team,
    Rotation: rotationOf(spot),
    IsTnt: !!row.contestant,
    ...(price.points !== undefined && { Points: price.points }),
    ...(BetPoints !== undefined && { BetPoints }),
    ...(row.derivative && {
      DerivateType: row.derivative.type,
      Derivatelvl: row.derivative.level,
    }),
  });
}

/** Where on the board a compiled line stands: the part of a pick that finds it. */
export function pickOf(line: ServerLine): LineCompile {
  const { IdGame = 0, Play: play = Play.Tnt, IsTnt, Team, DerivateType, Derivatelvl } = line;
  const place = { IdGame, Play: play, IsTnt, Team, DerivateType, Derivatelvl };
  return { ...place, Points: line.Points ?? 0, Odds: String(line.Odds) };
}

/** Whether the line is as the server wrote it, but for what the player may choose. */
export function isGenuine(line: ServerLine): boolean {
  const expected = Buffer.from(seal(line));
  const found = Buffer.from(line.Seal ?? '');
  const texts = [
    '',
    ...(line.BuyPointsList ?? []).map(({ LineDesc }) => `${line.TeamDescription} ${LineDesc}`),
  ];
  return (
    found.length === expected.length &&
    timingSafeEqual(found, expected) &&
    [describe(line), ...texts].includes(line.Description ?? '')
  );
}

/** The odds with the points that the player bought; undefined for points that aren't for sale. */
export function chosenOdds(line: ServerLine): number | undefined {
  const { OptionType, OptionParameter } = line.WagerOptions ?? {};
  if (OptionType !== 0 || !Number(OptionParameter)) return line.Odds;
  return purchaseOf(line)?.Odds;
}

/** The line at the price of now, with the points that the player bought for it before. */
export function withPurchase(line: ServerLine, options: ServerLine['WagerOptions']): ServerLine {
  const chosen = { ...line, ...(options && { WagerOptions: options }) };
  const bought = purchaseOf(chosen);
  if (!bought) return chosen;
  const Description = `${line.TeamDescription} ${bought.LineDesc}`;
  return { ...chosen, Description, NewLineOdds: bought.Odds };
}

/**
 * The line as it goes into the books: what the player bought, for it alone or with the teaser, is part
 * of it now, and nothing more can be bought.
 */
export function bookedLine(line: ServerLine, teased: number): ServerLine {
  const bought = purchaseOf(line);
  const by = Number(bought?.BuyPoints ?? 0) + teased;
  const { Play: play, BetPoints: before } = line;
  if (!by || play === undefined || before === undefined) {
    return sealed({ ...line, BuyPointsList: [] });
  }
  const BetPoints = movedPoints(play, before, by) ?? before;
  const LineDescription = bought?.LineDesc ?? playText(play, BetPoints);
  const Description = `${line.TeamDescription} ${LineDescription}`;
  const Odds = bought?.Odds ?? line.Odds;
  return sealed({
    ...line,
    ...{ BetPoints, LineDescription, Description, DescriptionEng: Description },
    ...{ Odds, OriginalOdds: Odds, NewLineOdds: 0, BuyPointsList: [] },
    WagerOptions: { OptionType: 0, OptionParameter: 0 },
  });
}

function purchaseOf({ WagerOptions, BuyPointsList }: ServerLine): BuyPointItem | undefined {
  const { OptionType, OptionParameter } = WagerOptions ?? {};
  const points = OptionType === 0 ? Number(OptionParameter) : 0;
  return BuyPointsList?.find(({ BuyPoints }) => points && Number(BuyPoints) === points);
}

function describe({ TeamDescription, LineDescription, IsTnt }: ServerLine): string {
  if (TeamDescription === 'OPEN PLAY') return TeamDescription;
  return `${TeamDescription}${IsTnt ? ' []' : ''} ${LineDescription}`;
}

function sealed(line: ServerLine): ServerLine {
  return { ...line, Seal: seal(line) };
}

function seal(line: ServerLine): string {
  const kept = [
    line.IdGame,
    line.Play,
    line.IdSport,
    line.Team,
    line.DerivateType,
    line.Derivatelvl,
    line.Points,
    line.BetPoints,
    line.Odds,
    line.OriginalOdds,
    line.TeamDescription,
    line.LineDescription,
    line.DescriptionEng,
    line.BuyPointsList,
  ];
  return createHash('sha256')
    .update(`${JSON.stringify(kept)} of the demo house`)
    .digest('hex');
}

const isTotal = (play: Play): boolean => play === Play.Over || play === Play.Under;

const visitorPlays: readonly number[] = [Play.VisitorSpread, Play.Over, Play.VisitorMoneyLine];

function teamOf({ game: { visitor, home }, play }: Spot): string {
  if (play === Play.Draw) return `Draw, ${visitor.name} - ${home.name}`;
  return visitorPlays.includes(play) ? visitor.name : home.name;
}

function rotationOf({ game: { visitor, home }, row, play }: Spot): number {
  if (row.contestant) return row.contestant.number;
  if (play === Play.Draw) return home.rotation + 1;
  return visitorPlays.includes(play) ? visitor.rotation : home.rotation;
}

/** In the player's favour: an over needs fewer points, an under may have more. */
function movedPoints(play: Play, points: number | undefined, by = 0): number | undefined {
  return points === undefined ? undefined : points + (play === Play.Over ? -by : by);
}

const lineText = (play: Play, points: number | undefined, odds: string): string =>
  [playText(play, points), odds].filter(Boolean).join(' ');

function purchases({ league, play, price, lineStyle }: Spot): BuyPointItem[] {
  if (!['NFL', 'CFB', 'NBA', 'CBB'].includes(league.sport) || !pointPlays.includes(play)) return [];
  return boughtPoints.map((BuyPoints) => {
    const dearer = price.odds - BuyPoints * 20;
    // Between -100 and +100 there are no prices.
    const odds = price.odds > 0 && dearer < 100 ? dearer - 200 : dearer;
    const points = movedPoints(play, price.points, BuyPoints);
    const text = lineText(play, points, oddsText(odds, lineStyle));
    return { BuyPoints, LineDesc: text, Odds: odds, BetSlipDesc: text };
  });
}

function pitcherChoices({ game: { visitor, home } }: Spot) {
  return ['Action', visitor.pitcher, home.pitcher, 'Listed pitchers'].map((StrOption, Value) => ({
    Value,
    StrOption,
  }));
}
