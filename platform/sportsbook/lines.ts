import type { Games, LeagueSelected, Line } from '../../src/app/models/lines.ts';
import { Play } from '../../src/app/models/wager-compile.ts';
import { boardDate, boardTime, oddsText, playText } from '../texts.ts';
import type { Board, Game, League, Row, Side } from './board.ts';

/** The lines of the chosen leagues, or of every game of the first day. */
export function linesOf(
  board: Board,
  chosen: readonly (number | string)[] | '-1',
  origin: string,
): LeagueSelected[] {
  if (chosen !== '-1') {
    const ids = new Set(chosen.map(Number));
    return board.filter(({ id }) => ids.has(id)).map((league) => leagueAnswer(league, origin));
  }
  const first = Math.min(...board.flatMap(({ games }) => games.map(({ starts }) => +starts)));
  const today = boardDate(new Date(first));
  return board
    .map((league) => ({
      ...league,
      games: league.games.filter(({ starts }) => boardDate(starts) === today),
    }))
    .filter(({ games }) => games.length)
    .map((league) => leagueAnswer(league, origin));
}

function leagueAnswer({ id, name, sport, games }: League, origin: string): LeagueSelected {
  return {
    IdLeague: id,
    Description: name,
    IdSport: sport,
    Games: games.filter(({ isOffBoard }) => !isOffBoard).map((game) => gameAnswer(game, origin)),
  };
}

function gameAnswer(game: Game, origin: string): Games {
  const { visitor, home, starts, notes = [], family = [] } = game;
  return {
    IdGame: game.id,
    ...(game.kind && { Idspt: game.kind }),
    Gdesc: game.description ?? '',
    Gmdt: boardDate(starts),
    Gmtm: boardTime(starts),
    Vnum: visitor.rotation,
    Hnum: home.rotation,
    Vtm: visitor.name,
    Htm: home.name,
    Vpt: visitor.pitcher ?? '',
    Hpt: home.pitcher ?? '',
    VImagesUrl: picture(visitor, origin),
    HImagesUrl: picture(home, origin),
    Banner: [...notes],
    Banners: (game.matchNotes ?? []).map((Description) => ({ Description })),
    Banner2: notes.length ? 'Overtime excluded' : '',
    Banner3: '',
    Lines: game.rows.map(rowAnswer),
    Childs: family
      .filter(({ isOffBoard }) => !isOffBoard)
      .map((child) => gameAnswer(child, origin)),
  };
}

function picture({ badge }: Side, origin: string): string {
  return badge ? `${origin}/pictures/badges/${badge}.svg` : '404';
}

function rowAnswer({ prices, derivative, contestant }: Row): Line {
  if (contestant) {
    const odds = prices[Play.Tnt]?.odds ?? 0;
    return {
      IsTnt: true,
      Tmnum: contestant.number,
      Tmname: contestant.name,
      Odds: String(odds),
      Oddsh: oddsText(odds),
    };
  }
  const visitor = parts(prices, Play.VisitorSpread);
  const home = parts(prices, Play.HomeSpread);
  const over = parts(prices, Play.Over);
  const under = parts(prices, Play.Under);
  const money = (play: Play) => {
    const odds = prices[play]?.odds;
    return odds === undefined ? ['', ''] : [String(odds), oddsText(odds)];
  };
  const [visitorOdds, visitorShown] = money(Play.VisitorMoneyLine);
  const [homeOdds, homeShown] = money(Play.HomeMoneyLine);
  const [drawOdds, drawShown] = money(Play.Draw);
  return {
    Vsprdt: visitor.points,
    Vsprdoddst: visitor.odds,
    Vsprdh: visitor.shown,
    Hsprdt: home.points,
    Hsprdoddst: home.odds,
    Hsprdh: home.shown,
    Ovt: over.points,
    Ovoddst: over.odds,
    Ovh: over.shown,
    Unt: under.points,
    Unoddst: under.odds,
    Unh: under.shown,
    Voddst: visitorOdds,
    Voddsh: visitorShown,
    Hoddst: homeOdds,
    Hoddsh: homeShown,
    Vspoddst: drawOdds,
    Vsph: drawShown,
    IsTnt: false,
    IsDerivative: !!derivative,
    IsMainLine: !derivative,
    ...(derivative && { DerivativeType: derivative.type, DerivativeLvl: derivative.level }),
  };
}

/** A play that isn't offered is empty texts. */
function parts(prices: Row['prices'], play: Play): Record<'points' | 'odds' | 'shown', string> {
  const price = prices[play];
  if (!price) return { points: '', odds: '', shown: '' };
  const { points = 0, odds } = price;
  const shown = playText(play, points) + oddsText(odds);
  return { points: String(points), odds: String(odds), shown };
}
