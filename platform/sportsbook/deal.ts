import { Play } from '../../src/app/models/wager-compile.ts';
import { Random } from '../random.ts';
import type { Board, Game, League, Price, Row, Side } from './board.ts';
import { badges, type LeagueSeed, leagueSeeds, pitchers } from './teams.ts';

/** Deals out the board for a day: the same games and prices whatever day it is. */
export function dealBoard(today: Date): Board {
  const dealer = new Dealer(today);
  return [
    ...leagueSeeds.map((seed) => dealer.league(seed)),
    dealer.futures(),
    dealer.propositions(),
  ];
}

/** What the prices of a game follow from. */
interface Strength {
  /** The home team's spread: below 0 for a favourite. */
  readonly spread: number;
  readonly total: number;
}

interface KnownGame extends Strength {
  /** Visitor and home spread, over and under, visitor and home money line. */
  readonly odds: readonly [number, number, number, number, number, number];
  readonly note?: string;
}

/** The first games of a league: the ones that everybody gets to see. */
const knownGames: Readonly<Record<number, readonly KnownGame[]>> = {
  11: [
    { spread: -7.5, total: 45.5, odds: [-110, -110, -110, -110, 270, -340] },
    { spread: -3, total: 51, odds: [-105, -115, -110, -110, 145, -165] },
    { spread: -10.5, total: 38.5, odds: [-110, -110, -115, -105, 425, -600] },
    {
      spread: -1.5,
      total: 43.5,
      odds: [-110, -110, -105, -115, 105, -125],
      note: 'Played at Lakeside Dome',
    },
  ],
};

class Dealer {
  private readonly today: Date;
  private readonly random = new Random(16);
  private nextGame = 50001;

  constructor(today: Date) {
    this.today = today;
  }

  league(seed: LeagueSeed): League {
    const pairs = Array.from({ length: Math.floor(seed.teams.length / 2) }, (_, index) => index);
    return {
      id: seed.id,
      name: seed.name,
      sport: seed.sport,
      menu: seed.menu,
      games: pairs.map((pair) => this.game(seed, pair)),
    };
  }

  futures(): League {
    const teams = leagueSeeds[0]?.teams ?? [];
    return {
      id: 61,
      name: 'Pro Football Futures',
      sport: 'TNT',
      menu: { sport: 'Football', region: 'USA' },
      games: ['To win the Championship', 'To win the East'].map((title, index) =>
        this.choices(title, 7001 + index * 100, teams.slice(0, index ? 8 : 16)),
      ),
    };
  }

  propositions(): League {
    const titles = ['Gulls score first', 'A safety is scored', 'The game goes to overtime'];
    return {
      id: 62,
      name: 'Sunday Night Propositions',
      sport: 'PROP',
      menu: { sport: 'Football', region: 'USA' },
      games: titles.map((title, index) => this.choices(title, 8001 + index * 10, ['Yes', 'No'])),
    };
  }

  private game(seed: LeagueSeed, pair: number): Game {
    const known = knownGames[seed.id]?.[pair];
    const strength = known ?? this.strength(seed);
    const rotation = seed.rotation + 2 * pair;
    const side = (index: number): Side => {
      const name = seed.teams[2 * pair + index] ?? '';
      const badge = badges[name];
      const pitcher = seed.sport === 'MLB' ? this.random.pick(pitchers) : undefined;
      return {
        name,
        rotation: rotation + index,
        ...(pitcher && { pitcher }),
        ...(badge && { badge }),
      };
    };
    const [visitor, home] = [side(0), side(1)];
    const starts = this.time(Math.floor(pair / 4), pair % 4 < 2 ? 19.1 : 22.33);
    const main = known ? knownRow(known) : this.row(seed, strength);
    // Now and then the house has no opinion on the total yet.
    if (pair === 5) for (const play of [Play.Over, Play.Under]) delete main.prices[play];
    const notes = known?.note ?? (isNeutral(seed, pair) ? 'Neutral site' : undefined);
    return {
      id: this.nextGame++,
      starts,
      visitor,
      home,
      rows: [main, ...this.derivatives(seed, strength)],
      ...(notes && { notes: [notes] }),
      ...(seed.sport === 'MLB' && pair === 0 && { description: 'Doubleheader, game 1' }),
      ...(seed.sport === 'SOC' && pair === 1 && { matchNotes: ['Live on the site'] }),
      family: this.family(seed, strength, starts, visitor, home),
    };
  }

  private strength({ sport, total }: LeagueSeed): Strength {
    const half = (value: number): number => Math.round(value * 2) / 2;
    if (sport === 'SOC') {
      const quarter = (value: number): number => Math.round(value * 4) / 4;
      return {
        spread: quarter(this.random.next() * 2.5 - 1.5),
        total: total + this.random.pick([-0.25, 0, 0.25, 0.5]),
      };
    }
    if (sport === 'MLB' || sport === 'NHL') {
      return {
        spread: this.random.pick([-1.5, 1.5]),
        total: total + this.random.pick([-0.5, 0, 0.5]),
      };
    }
    return {
      spread: half(this.random.next() * 18 - 11) || -1,
      total: half(total * (0.92 + this.random.next() * 0.16)),
    };
  }

  private row({ sport }: LeagueSeed, { spread, total }: Strength): Row {
    const juice = this.random.pick([-110, -110, -105, -115]);
    const other = -220 - juice;
    const [visitorLine, homeLine, draw] = moneyLines(sport, spread);
    return {
      prices: {
        [Play.VisitorSpread]: { points: -spread, odds: juice },
        [Play.HomeSpread]: { points: spread, odds: other },
        [Play.Over]: { points: total, odds: -110 },
        [Play.Under]: { points: total, odds: -110 },
        [Play.VisitorMoneyLine]: { odds: visitorLine },
        [Play.HomeMoneyLine]: { odds: homeLine },
        ...(draw && { [Play.Draw]: { odds: draw } }),
      },
    };
  }

  /** Periods as further rows of the game itself. */
  private derivatives(seed: LeagueSeed, { spread, total }: Strength): Row[] {
    if (seed.sport === 'MLB' || seed.sport === 'NHL') return [];
    const share = { spread: halve(spread, seed), total: halve(total, seed) };
    return [{ ...this.row(seed, share), derivative: { type: '1st Half', level: 1 } }];
  }

  /** Games of their own that belong to the game: a period, and named choices. */
  private family(
    seed: LeagueSeed,
    { spread, total }: Strength,
    starts: Date,
    visitor: Side,
    home: Side,
  ): Game[] {
    const period = (side: Side): Side => ({
      name: `1H ${side.name}`,
      rotation: side.rotation + 10_000,
    });
    const half = { spread: halve(spread, seed), total: halve(total, seed) };
    const first = this.choices('First to score', visitor.rotation * 10 + 20_000, [
      visitor.name,
      home.name,
      'No score',
    ]);
    return [
      {
        id: this.nextGame++,
        starts,
        visitor: period(visitor),
        home: period(home),
        notes: ['First half'],
        rows: [this.row(seed, half)],
      },
      { ...first, starts },
      ...(seed.sport === 'SOC' ? [this.penalty(visitor, starts)] : []),
    ];
  }

  private penalty({ rotation }: Side, starts: Date): Game {
    const choices = this.choices('A penalty is awarded', rotation * 10 + 25_000, ['Yes', 'No']);
    return { ...choices, starts, kind: 'PROP' };
  }

  /** A list of named choices, one of which wins. */
  private choices(title: string, rotation: number, names: readonly string[]): Game {
    const odds = (place: number): Price => ({
      odds: names.length === 2 ? (place ? 110 : -130) : 150 + place * place * 25,
    });
    return {
      id: this.nextGame++,
      starts: this.time(12, 13),
      visitor: { name: '', rotation },
      home: { name: title, rotation: rotation + 1 },
      rows: names.map((name, index) => ({
        contestant: { number: rotation + index, name },
        prices: { [Play.Tnt]: odds(index) },
      })),
    };
  }

  private time(days: number, hour: number): Date {
    const minutes = Math.round((hour % 1) * 60);
    const { today } = this;
    return new Date(
      today.getFullYear(),
      today.getMonth(),
      today.getDate() + days,
      Math.floor(hour),
      minutes - (minutes % 5),
    );
  }
}

/** Two games in a row, as of a tournament. */
const isNeutral = ({ sport }: LeagueSeed, pair: number): boolean =>
  sport === 'CFB' && (pair === 1 || pair === 2);

function knownRow({ spread, total, odds }: KnownGame): Row {
  const [visitorSpread, homeSpread, over, under, visitor, home] = odds;
  return {
    prices: {
      [Play.VisitorSpread]: { points: -spread, odds: visitorSpread },
      [Play.HomeSpread]: { points: spread, odds: homeSpread },
      [Play.Over]: { points: total, odds: over },
      [Play.Under]: { points: total, odds: under },
      [Play.VisitorMoneyLine]: { odds: visitor },
      [Play.HomeMoneyLine]: { odds: home },
    },
  };
}

function halve(points: number, { sport }: LeagueSeed): number {
  const steps = sport === 'SOC' ? 4 : 2;
  return Math.round((points / 2) * steps) / steps;
}

/** Visitor, home and, in soccer, draw, with the house's share in each. */
function moneyLines(sport: string, spread: number): [number, number, number?] {
  const perPoint = { SOC: 0.22, MLB: 0.07, NHL: 0.07, NBA: 0.035, CBB: 0.035 }[sport] ?? 0.03;
  const home = Math.min(0.93, Math.max(0.07, 0.5 - spread * perPoint));
  if (sport !== 'SOC') return [american(1 - home), american(home)];
  const draw = 0.27;
  return [american((1 - home) * (1 - draw)), american(home * (1 - draw)), american(draw)];
}

/** The price of a chance, less the house's share, in steps of five. */
function american(chance: number): number {
  const priced = Math.min(0.96, chance * 1.045);
  const odds = priced > 0.5 ? (-100 * priced) / (1 - priced) : (100 * (1 - priced)) / priced;
  const step = Math.round(odds / 5) * 5;
  return Math.abs(step) <= 100 ? -105 : step;
}
