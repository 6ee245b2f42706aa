import type { Games, Line } from '../../models/lines';
import { type LineCompile, Play } from '../../models/wager-compile';

type Side = 'visitor' | 'home' | 'draw';
type Text =
  | `${'V' | 'H'}sprd${'h' | 't' | 'oddst'}`
  | `${'Ov' | 'Un'}${'h' | 't' | 'oddst'}`
  | `${'V' | 'H'}odds${'h' | 't'}`
  | 'Vsph'
  | 'Vspoddst';

/** Where a play stands on a line of the board, and what a pick of it says. */
export interface PlayFields {
  readonly play: Play;
  /** An over is booked on the visitor, an under on the home team. */
  readonly side: Side;
  /** The key of the market's name. */
  readonly market: string;
  readonly shown: Text;
  /** What the pick calls itself, where that isn't the text shown. */
  readonly selection?: Text;
  readonly points?: Text;
  readonly odds: Text;
}

const spread = 'BSLinesSection.Spread';
const total = 'BSLinesSection.Total';
const moneyLine = 'BSLinesSection.MoneyLine';

export const plays = {
  visitorSpread: {
    play: Play.VisitorSpread,
    side: 'visitor',
    market: spread,
    shown: 'Vsprdh',
    points: 'Vsprdt',
    odds: 'Vsprdoddst',
  },
  homeSpread: {
    play: Play.HomeSpread,
    side: 'home',
    market: spread,
    shown: 'Hsprdh',
    points: 'Hsprdt',
    odds: 'Hsprdoddst',
  },
  over: {
    play: Play.Over,
    side: 'visitor',
    market: total,
    shown: 'Ovh',
    points: 'Ovt',
    odds: 'Ovoddst',
  },
  under: {
    play: Play.Under,
    side: 'home',
    market: total,
    shown: 'Unh',
    points: 'Unt',
    odds: 'Unoddst',
  },
  visitorMoneyLine: {
    play: Play.VisitorMoneyLine,
    side: 'visitor',
    market: moneyLine,
    shown: 'Voddsh',
    odds: 'Voddst',
  },
  homeMoneyLine: {
    play: Play.HomeMoneyLine,
    side: 'home',
    market: moneyLine,
    shown: 'Hoddsh',
    odds: 'Hoddst',
  },
  draw: {
    play: Play.Draw,
    side: 'draw',
    market: moneyLine,
    shown: 'Vsph',
    selection: 'Vspoddst',
    odds: 'Vspoddst',
  },
} as const satisfies Record<string, PlayFields>;

/** Where a list of contestants stands: the server expects another number in each place. */
export type ChoicePlace = 'game' | 'family' | 'familyOf1X2' | 'proposition' | 'propositionOf1X2';

/** A price that the player can put into the slip. */
export interface Offer {
  readonly pick: LineCompile;
  /** The row that a teaser's points are read from; only some prices hand it over. */
  readonly line?: Line;
}

/** A price of one of the two teams, or of the draw. */
export function teamOffer(
  { play, side, shown, selection, points, odds }: PlayFields,
  game: Games,
  line: Line,
  IdSport: string | undefined,
  isFamily: boolean,
): Offer {
  const { Hnum = 0, Vnum = 0, Htm = '', Vtm = '' } = game;
  const [Rotation, Team] = {
    visitor: [Vnum, Vtm] as const,
    home: [Hnum, Htm] as const,
    draw: [Hnum + 1, 'Draw'] as const,
  }[side];
  const pick = {
    IdGame: game.IdGame,
    Play: play,
    Points: points ? (line[points] ?? '') : 0,
    Rotation,
    Team,
    IdSport,
    LineName: game.Gdesc,
  };
  return offer(pick, line[selection ?? shown] ?? '', line[odds] ?? '', isFamily ? undefined : line);
}

/** The price of a contestant. */
export function choiceOffer(
  place: ChoicePlace,
  game: Games,
  line: Line,
  IdSport: string | undefined,
): Offer {
  const { Tmnum = 0, Tmname = '' } = line;
  const [Rotation = 0, play = 0] = {
    game: [Tmnum, Tmnum],
    family: [Tmnum, Play.Tnt],
    familyOf1X2: [Tmnum, Tmnum],
    proposition: [game.Hnum, game.Vnum],
    propositionOf1X2: [game.Hnum, game.Vnum],
  }[place];
  const isFamily = place === 'family' || place === 'familyOf1X2';
  const pick = {
    IdGame: game.IdGame,
    Play: play,
    Points: 0,
    Rotation,
    Team: Tmname,
    IsTnt: true,
    IdSport,
    LineName: isFamily || place === 'propositionOf1X2' ? game.Gdesc : undefined,
  };
  return offer(pick, line.Oddsh ?? '', line.Odds ?? '', isFamily ? line : undefined);
}

function offer(
  pick: Omit<LineCompile, 'Odds'>,
  Selection: string,
  Odds: string,
  line: Line | undefined,
): Offer {
  return {
    pick: {
      ...pick,
      Odds,
      Pitcher: 0,
      IsOnOpenBets: false,
      PointsPurchased: 0,
      Selection,
      IsTnt: !!pick.IsTnt,
      LineValue: Selection,
      LineOdds: Odds,
      LinePoints: pick.Points,
      Amount: 0,
      WinAmount: 0,
      ...(line && {
        Tnum: line.Tmnum,
        Ovt: line.Ovt,
        IsDerivate: line.IsDerivative,
        DerivateType: line.DerivativeType,
        Derivatelvl: line.DerivativeLvl,
      }),
      ...marketOf(pick.Play),
    },
    line,
  };
}

function marketOf(play: number): Pick<LineCompile, 'IsSpread' | 'IsTotal'> {
  if (play === Play.VisitorSpread || play === Play.HomeSpread) return { IsSpread: true };
  if (play === Play.Over || play === Play.Under) return { IsTotal: true };
  return { IsSpread: false, IsTotal: false };
}

type Place = Pick<
  LineCompile,
  'IdGame' | 'Play' | 'Rotation' | 'DerivateType' | 'Derivatelvl' | 'IsTnt' | 'Team'
>;

/**
 * What makes two picks the same, whatever the price does meanwhile. The numbers of a contestant depend on
 * the layout, and the choices of one proposition share them: there the name tells.
 */
export function pickKey(pick: Place): string {
  const { IdGame, Play: play, Rotation, DerivateType, Derivatelvl, IsTnt, Team } = pick;
  if (IsTnt) return [IdGame, 'choice', Team || Rotation].join('|');
  return [IdGame, play, Rotation, DerivateType ?? '', Derivatelvl ?? ''].join('|');
}
