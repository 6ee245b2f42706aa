import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type {
  CompiledDetails,
  CompiledObject,
  CompileWagerDto,
  LineCompile,
  ListCompiledObjectList,
  RRCombinations,
} from '../../src/app/models/wager-compile.ts';
import { combinationsOf } from '../../src/app/odds/combinations.ts';
import { hasAsianHandicap, isMoneyLine } from '../../src/app/odds/lines.ts';
import { teaserShift } from '../../src/app/odds/teaser.ts';
import type { Account } from '../accounts.ts';
import { type Board, findSpot, type Spot } from './board.ts';
import { lineOf, openLine, type ServerLine } from './server-line.ts';
import { profile, type Teaser, teasers } from './terms.ts';
import type { ServerWager } from './wager.ts';

/** Who asks, and for what there is to bet on. */
export interface Desk {
  readonly board: Board;
  readonly account: Account;
}

/** A refusal that the player reads. */
export function refused(ErrorMsgKey: string, ErrorMsg: string): CompiledObject {
  return { ErrorMsgKey, ErrorMsg, LineChanged: false };
}

const notFound = refused('LINE', 'A line that you picked is not on the board.');

/** Everything that the picks can be wagered as: the straights first, then each other wager. */
export function compileList(desk: Desk, { Details }: CompileWagerDto): ListCompiledObjectList {
  const spots = spotsOf(desk, Details);
  if (!spots?.length) return { Details: [], ErrorMsgKey: 'NOLINES', ErrorMsg: 'No lines.' };
  const straights = spots.map((spot) => wager(Type.Straight, [lineOf(spot)]));
  const others = [
    ...parlay(Details, spots),
    ...teasers
      .filter(({ TeaserSize }) => TeaserSize === spots.length)
      .flatMap((kind) => teaser(kind, spots, 0) ?? []),
    ...roundRobin(Type.CompactRoundRobin, Details, spots),
  ];
  return {
    Details: [straights, ...others.map((other) => [other])].map((list) => accepted(desk, list)),
    ErrorMsgKey: '',
    ErrorMsg: '',
  };
}

/** The picks as one wager of a type. */
export function compileOne(desk: Desk, request: CompileWagerDto): ServerWager {
  const { Details: picks, WagerType, OpenSpots } = request;
  const spots = spotsOf(desk, picks);
  if (!spots) return notFound;
  const spotsLeft = Array.from({ length: Number(OpenSpots) || 0 }, () => openLine);
  const lines = spots.map((spot) => lineOf(spot));
  switch (WagerType) {
    case Type.Parlay: {
      const teams = lines.length + spotsLeft.length;
      if (teams < 2 || teams > profile.PLMaxGames)
        return invalid(`A parlay has 2 to ${profile.PLMaxGames} teams.`);
      if (isContradictory(spots)) return invalid('two sides of one game.');
      return accepted(desk, [wager(Type.Parlay, [...lines, ...spotsLeft])]);
    }
    case Type.Teaser: {
      const kind = teasers.find(({ IdWagerType }) => IdWagerType === Number(request.IdWagerType));
      const compiled = kind && teaser(kind, spots, spotsLeft.length);
      return compiled ? accepted(desk, [compiled]) : invalid('not every line can be teased.');
    }
    case Type.IfWinOnly:
    case Type.IfWinOrTie:
      if (lines.length < 2) return invalid('an if-bet has 2 lines or more.');
      return accepted(
        desk,
        lines.map((line) => wager(WagerType, [line])),
      );
    case Type.WinReverse:
    case Type.ActionReverse:
      if (lines.length < 2 || lines.length > 4) return invalid('a reverse has 2 to 4 lines.');
      return accepted(desk, [wager(WagerType, lines)]);
    case Type.RoundRobin: {
      const [compiled] = roundRobin(Type.RoundRobin, picks, spots);
      if (!compiled) return invalid('a round robin has 3 to 8 lines, none with quarter points.');
      return { ...accepted(desk, [compiled]), RoundRobinCombinations: sizes(lines.length) };
    }
    default:
      return accepted(
        desk,
        lines.map((line) => wager(Type.Straight, [line])),
      );
  }
}

export function accepted({ account }: Desk, list: readonly CompiledDetails[]): CompiledObject {
  return {
    CompiledDetailsList: list,
    ErrorMsg: '',
    ErrorMsgKey: '',
    LineChanged: false,
    IdProfile: profile.IdProfile,
    FreePlayAvailable: account.freePlay,
    UserFreePlayAvailable: false,
  };
}

export function wager(
  WagerType: number,
  lines: readonly ServerLine[],
  title = titles[WagerType] ?? '',
): CompiledDetails {
  return {
    CompiledLineDetailsList: lines,
    WagerType,
    WagerDescription: title,
    WagerDescriptionEng: title,
    Risk: 0,
    Win: 0,
    TicketNumber: '',
    TeaserCanBuyOne: 0,
    RiskWin: 2,
  };
}

const titles: Readonly<Record<number, string>> = {
  [Type.Straight]: 'STRAIGHT BET',
  [Type.Parlay]: 'PARLAY',
  [Type.IfWinOnly]: 'IF WIN ONLY',
  [Type.IfWinOrTie]: 'IF WIN OR TIE',
  [Type.WinReverse]: 'WIN REVERSE',
  [Type.ActionReverse]: 'ACTION REVERSE',
  [Type.RoundRobin]: 'ROUND ROBIN',
  [Type.CompactRoundRobin]: 'COMPACT ROUND ROBIN',
};

function spotsOf(desk: Desk, picks: readonly LineCompile[]): Spot[] | undefined {
  const spots = picks.flatMap((pick) => findSpot(desk, pick) ?? []);
  return spots.length === picks.length ? spots : undefined;
}

const invalid = (reason: string): CompiledObject =>
  refused('COMBINATION', `Invalid Combination: ${reason}`);

function parlay(picks: readonly LineCompile[], spots: readonly Spot[]): CompiledDetails[] {
  const isOffered =
    picks.length > 1 && picks.length <= profile.PLMaxGames && !isContradictory(spots);
  return isOffered
    ? [
        wager(
          Type.Parlay,
          spots.map((spot) => lineOf(spot)),
        ),
      ]
    : [];
}

/** Undefined where a line has no points that a teaser could move. */
export function teaser(
  kind: Teaser,
  spots: readonly Spot[],
  openSpots: number,
): CompiledDetails | undefined {
  const isWhole = kind.TeaserSize === spots.length + openSpots;
  if (!isWhole || !spots.every((spot) => isTeasable(kind, spot))) return undefined;
  const lines = spots.map((spot) => lineOf(spot, kind));
  const [Odds, BuyHalf, BuyOne] = kind.odds;
  return {
    ...wager(
      Type.Teaser,
      [...lines, ...Array.from({ length: openSpots }, () => openLine)],
      `TEASER ${kind.title}`,
    ),
    IDWT: kind.IdWagerType,
    TeaserCanBuyOne: 1,
    TeaserOdds: { Odds, BuyHalf, BuyOne },
    TeaserPointPurchased: '0',
  };
}

export function isTeasable(kind: Teaser, { league, play }: Spot): boolean {
  return !isMoneyLine({ Play: play }) && teaserShift(kind, league.sport, false) !== undefined;
}

function roundRobin(
  type: number,
  picks: readonly LineCompile[],
  spots: readonly Spot[],
): CompiledDetails[] {
  const isOffered =
    picks.length > 2 && picks.length <= 8 && !hasAsianHandicap(picks) && !isContradictory(spots);
  return isOffered
    ? [
        wager(
          type,
          spots.map((spot) => lineOf(spot)),
        ),
      ]
    : [];
}

function sizes(lines: number): RRCombinations[] {
  return Array.from({ length: lines - 1 }, (_, index) => index + 2).map((Value) => {
    const bets = combinationsOf(
      Array.from({ length: lines }, (_, index) => index),
      Value,
    ).length;
    return { Value, CombiDescription: `By ${Value}'s (${bets} ${bets === 1 ? 'bet' : 'bets'})` };
  });
}

/** Two lines of a game that can't both win, or where one nearly decides the other. */
export function isContradictory(spots: readonly Spot[]): boolean {
  const markets = spots.map(({ game, row, play }) => {
    const isTotal = play === 2 || play === 3;
    return [game.id, row.derivative?.type, isTotal].join();
  });
  return new Set(markets).size < markets.length;
}
