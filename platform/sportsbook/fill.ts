import { BsWagerTypeEnum as Type } from '../../src/app/models/wager-type.ts';
import type { CompileWagerDto } from '../../src/app/models/wager-compile.ts';
import type { FillOpenBetsDTO } from '../../src/app/models/wager.ts';
import { openSpot } from '../../src/app/odds/parlay-formulas.ts';
import { momentText } from '../texts.ts';
import { findSpot } from './board.ts';
import {
  accepted,
  type Desk,
  isContradictory,
  isTeasable,
  refused,
  wager as compiledWager,
} from './compile.ts';
import { isFillable } from './ledger.ts';
import { lineOf, pickOf, type ServerLine } from './server-line.ts';
import { teasers } from './terms.ts';
import type { ServerWager } from './wager.ts';

/** The player's wagers that still have open spots. */
export function fillableWagers({ account }: Desk): FillOpenBetsDTO {
  return {
    Wagers: account.wagers.filter(isFillable).map((wager) => ({
      IdWager: wager.id,
      WagerType: wager.type,
      IdwagerType: wager.idTeaser ?? 0,
      HeaderDesc: wager.title,
      PlacedDate: momentText(wager.placed),
      RiskAmount: wager.risk,
      WinAmount: wager.win,
      Details: wager.lines.map(({ IdSport, DescriptionEng }) => ({
        IdSport,
        DetailDesc: DescriptionEng,
      })),
    })),
  };
}

/** Puts the picks into the open spots of a booked wager, whose id stands in the place of the type. */
export function compileFill(desk: Desk, { WagerType: id, Details }: CompileWagerDto): ServerWager {
  const wager = desk.account.wagers.find((candidate) => candidate.id === id);
  if (!wager || !isFillable(wager)) return refused('NOWAGER', 'This wager has no open spot.');
  const kind = teasers.find(({ IdWagerType }) => IdWagerType === wager.idTeaser);
  if (wager.type === Type.Teaser && !kind) return refused('PROFILE', 'Unknown IdProfile.');

  const spots = Details.flatMap((pick) => findSpot(desk, pick) ?? []);
  const known = wager.lines.filter(({ IdSport }) => IdSport !== openSpot);
  const open = wager.lines.filter(({ IdSport }) => IdSport === openSpot);
  if (spots.length !== Details.length || spots.length > open.length) {
    return refused('SPOTS', `This wager has ${open.length} open spot(s).`);
  }
  if (kind && !spots.every((spot) => isTeasable(kind, spot))) {
    return refused('PROFILE', 'A line that you picked is not in the teaser of this IdProfile.');
  }
  const taken = known.flatMap((line) => findSpot(desk, pickOf(line)) ?? []);
  if (!kind && isContradictory([...spots, ...taken])) {
    return refused('COMBINATION', 'Invalid Combination: two sides of one game.');
  }
  // The new lines come first, then the old ones from the last to the first.
  const lines: ServerLine[] = [
    ...spots.map((spot) => lineOf(spot, kind)),
    ...[...known].reverse(),
    ...open.slice(spots.length),
  ];
  const [Odds = 0, BuyHalf, BuyOne] = kind?.odds ?? [];
  return {
    ...accepted(desk, [
      {
        ...compiledWager(wager.type, lines, wager.title),
        ...(kind && {
          IDWT: kind.IdWagerType,
          TeaserOdds: { Odds, BuyHalf, BuyOne },
          TeaserPointPurchased: wager.teaserPoints ?? '0',
        }),
        Amount: wager.risk,
        RiskWin: 2,
      },
    ]),
    UserFreePlayAvailable: wager.isFreePlay,
    FilledWager: wager.id,
  };
}
