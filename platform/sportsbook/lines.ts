/*
 * Turns leagues of the board into the answers that the client's models describe. linesOf picks the
 * leagues, by id or by the first day with games, and hands them to leagueAnswer, which drops the
 * games that are off the board. gameAnswer then calls rowAnswer for the rows of a game and itself
 * for the games of its family. The reader goes along the whole way, since picture needs its origin
 * and the texts of prices need its line style. Nothing here changes the board.
 */
import type { Games, LeagueSelected, Line } from '../../src/app/models/lines.ts';
import { Play } from '../../src/app/models/wager-compile.ts';
import { boardDate, boardTime, oddsText, priceText } from '../texts.ts';
import type { Board, Game, League, Row, Side } from './board.ts';

interface Reader {
  /** Where the client found the platform. */
  readonly origin: string;
  /** How a player reads prices; visitors have American ones. */
  readonly lineStyle?: string;
}

/** The lines of the chosen leagues, or of every game of the first day. */
export function linesOf(
  board: Board,
  chosen: readonly (number | string)[] | '-1',
  reader: Reader,
): LeagueSelected[] {
  // Number makes the id '11' match the league 11. The answer follows the order of the board, not
  // of the choice, and an id that the board doesn't have is left out without an error.
  if (chosen !== '-1') {
    const ids = new Set(chosen.map(Number));
    return board.filter(({ id }) => ids.has(id)).map((league) => leagueAnswer(league, reader));
  }
  // The day is set by the earliest start on the whole board, so a league that first plays tomorrow
  // drops out below, while a league chosen by id stays even without games.
  const first = Math.min(...board.flatMap(({ games }) => games.map(({ starts }) => +starts)));
  const today = boardDate(new Date(first));
  return board
    .map((league) => ({
      ...league,
      games: league.games.filter(({ starts }) => boardDate(starts) === today),
    }))
    .filter(({ games }) => games.length)
    .map((league) => leagueAnswer(league, reader));
}

function leagueAnswer({ id, name, sport, games }: League, reader: Reader): LeagueSelected {
  return {
    IdLeague: id,
    Description: name,
    IdSport: sport,
    Games: games.filter(({ isOffBoard }) => !isOffBoard).map((game) => gameAnswer(game, reader)),
  };
}

function gameAnswer(game: Game, reader: Reader): Games {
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
    VImagesUrl: picture(visitor, reader),
    HImagesUrl: picture(home, reader),
    Banner: [...notes],
    Banners: (game.matchNotes ?? []).map((Description) => ({ Description })),
    Banner2: notes.length ? 'Overtime excluded' : '',
    Banner3: '',
    Lines: game.rows.map((row) => rowAnswer(row, reader)),
    Childs: family
      .filter(({ isOffBoard }) => !isOffBoard)
      .map((child) => gameAnswer(child, reader)),
  };
}

/**
 * Without a badge the answer is the text '404' instead of an address.
 */
function picture({ badge }: Side, { origin }: Reader): string {
  return badge ? `${origin}/pictures/badges/${badge}.svg` : '404';
}

function rowAnswer({ prices, derivative, contestant }: Row, { lineStyle }: Reader): Line {
  // A contestant's row has a single price, under Play.Tnt, and leaves here; its missing price
  // reads as 0.
  if (contestant) {
    const odds = prices[Play.Tnt]?.odds ?? 0;
    return {
      IsTnt: true,
      Tmnum: contestant.number,
      Tmname: contestant.name,
      Odds: String(odds),
      Oddsh: oddsText(odds, lineStyle),
    };
  }
  /** A play that isn't offered is empty texts. */
  const parts = (play: Play): Record<'points' | 'odds' | 'shown', string> => {
    const price = prices[play];
    if (!price) return { points: '', odds: '', shown: '' };
    // A money line without points gets '0' here, but the answer below takes just its odds and
    // shown text.
    const { points = 0, odds } = price;
    const shown = priceText(play, price, lineStyle);
    return { points: String(points), odds: String(odds), shown };
  };
  const visitor = parts(Play.VisitorSpread);
  const home = parts(Play.HomeSpread);
  const over = parts(Play.Over);
  const under = parts(Play.Under);
  const visitorMoney = parts(Play.VisitorMoneyLine);
  const homeMoney = parts(Play.HomeMoneyLine);
  const draw = parts(Play.Draw);
  // The type and level are added for a derivative alone; other rows don't have these keys at all.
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
    Voddst: visitorMoney.odds,
    Voddsh: visitorMoney.shown,
    Hoddst: homeMoney.odds,
    Hoddsh: homeMoney.shown,
    Vspoddst: draw.odds,
    Vsph: draw.shown,
    IsTnt: false,
    IsDerivative: !!derivative,
    IsMainLine: !derivative,
    ...(derivative && { DerivativeType: derivative.type, DerivativeLvl: derivative.level }),
  };
}
