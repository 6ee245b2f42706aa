/** Two teams, and American odds in the order home, draw where there is one, away. */
export type Fixture = readonly [home: string, away: string, ...odds: number[]];

/**
 * A league has no id of its own and is known by its place in the leagues array. linesOf hands that
 * zero-based place to leagueId, and the entries of played and outrights name it in their league
 * field, so moving a league turns them towards another one.
 */
export interface League {
  readonly name: string;
  /**
   * Goes to the client unchanged, as ImageUrl of the league and as LeagueImageUrl of its matches.
   */
  readonly picture: string;
  /** A series of maps, or a match of goals. */
  readonly game: 'maps' | 'goals';
  /**
   * The place in this list goes into tournamentId together with the place of the league. A new
   * tournament belongs at the end if the others are to keep their ids.
   */
  readonly tournaments: readonly {
    readonly name: string;
    /** The first one is being played. */
    readonly isLive?: boolean;
    /**
     * May be empty, as for the Rookie Cup: linesOf walks through this table and not through the
     * matches, so such a tournament is still listed.
     */
    readonly fixtures: readonly Fixture[];
  }[];
}

/** Some teams have no picture of their own. */
export const teamPictures: Readonly<Record<string, string>> = {
  'Cold Open': 'ESports/cold-open.svg',
  'Glass Harbor': 'ESports/glass-harbor.svg',
  'Low Orbit': 'ESports/low-orbit.svg',
  'Nine Lives': 'ESports/nine-lives.svg',
  'Paper Tigers': 'ESports/paper-tigers.svg',
  'Quiet Storm': 'ESports/quiet-storm.svg',
  'Rook Theory': 'ESports/rook-theory.svg',
  'Salt and Iron': 'ESports/salt-and-iron.svg',
};

/**
 * The number of odds has to fit the game: two for maps, three for goals. The principal market of
 * goals reads them as home, draw, away and puts 100 where one is absent, so a goals fixture with
 * 120 and 185 alone would offer 185 for the draw and 100 for the away team. The first tournament
 * of the first league is also where insertMatch puts its match.
 */
export const leagues: readonly League[] = [
  {
    name: 'Vanguard',
    picture: 'ESports/vanguard.svg',
    game: 'maps',
    tournaments: [
      {
        name: 'Premier Circuit, Playoffs',
        isLive: true,
        fixtures: [
          ['Rook Theory', 'Glass Harbor', -135, 110],
          ['Nine Lives', 'Low Orbit', 145, -180],
          ['Quiet Storm', 'Paper Tigers', -115, -115],
          ['Salt and Iron', 'Cold Open', 210, -270],
        ],
      },
      {
        name: 'Challenger Series',
        fixtures: [
          ['Second Breakfast', 'Toll Booth', -160, 130],
          ['Late Checkout', 'Spare Keys', -105, -125],
          ['Toll Booth', 'Late Checkout', 115, -145],
        ],
      },
      { name: 'Rookie Cup', fixtures: [] },
    ],
  },
  {
    name: 'Hexline',
    picture: 'ESports/hexline.svg',
    game: 'maps',
    tournaments: [
      {
        name: 'Masters, Upper Bracket',
        fixtures: [
          ['Quiet Storm', 'Salt and Iron', -110, -120],
          ['Glass Harbor', 'Cold Open', 120, -150],
          ['Low Orbit', 'Rook Theory', 170, -215],
        ],
      },
      {
        name: 'Masters, Lower Bracket',
        fixtures: [
          ['Paper Tigers', 'Nine Lives', -140, 115],
          ['Spare Keys', 'Second Breakfast', 135, -165],
        ],
      },
    ],
  },
  {
    name: 'Deadline',
    picture: 'ESports/deadline.svg',
    game: 'maps',
    tournaments: [
      {
        name: 'Winter Open, Group Stage',
        isLive: true,
        fixtures: [
          ['Paper Tigers', 'Cold Open', 165, -205],
          ['Quiet Storm', 'Glass Harbor', -110, -120],
          ['Nine Lives', 'Rook Theory', 255, -335],
          ['Low Orbit', 'Salt and Iron', -150, 120],
        ],
      },
      {
        name: 'Winter Open, Qualifiers',
        fixtures: [
          ['Late Checkout', 'Toll Booth', -120, -110],
          ['Second Breakfast', 'Spare Keys', -190, 155],
          ['Spare Keys', 'Late Checkout', 450, -650],
        ],
      },
      {
        name: "Women's Masters",
        fixtures: [
          ['Glass Harbor', 'Nine Lives', -125, -105],
          ['Cold Open', 'Quiet Storm', 105, -135],
        ],
      },
    ],
  },
  {
    name: 'Emberfall',
    picture: 'ESports/emberfall.svg',
    game: 'maps',
    tournaments: [
      {
        name: 'Ashes League, Week 9',
        fixtures: [
          ['Cold Open', 'Rook Theory', -105, -125],
          ['Salt and Iron', 'Paper Tigers', 125, -155],
          ['Glass Harbor', 'Low Orbit', -175, 140],
        ],
      },
      {
        name: 'Ashes League, Second Division',
        fixtures: [
          ['Toll Booth', 'Second Breakfast', 150, -185],
          ['Spare Keys', 'Toll Booth', -130, 105],
        ],
      },
    ],
  },
  {
    name: 'Pitch 27',
    picture: 'ESports/pitch-27.svg',
    game: 'goals',
    tournaments: [
      {
        name: 'Electric Cup, Quarter-finals',
        isLive: true,
        fixtures: [
          ['Low Orbit', 'Nine Lives', 120, 260, 185],
          ['Cold Open', 'Salt and Iron', -115, 280, 290],
          ['Rook Theory', 'Quiet Storm', 165, 245, 145],
        ],
      },
      {
        name: 'Sunday League',
        fixtures: [
          ['Spare Keys', 'Toll Booth', 210, 250, 110],
          ['Late Checkout', 'Second Breakfast', 135, 255, 170],
        ],
      },
    ],
  },
];

/** Two teams that meet when somebody wants another match. */
export const unexpected: Fixture = ['Late Checkout', 'Rook Theory', 320, -420];

/** How a match ended, as far as the house knows. */
export type End = 'played' | 'cancelled' | 'void' | 'undecided' | 'unknown';

/**
 * Names its league itself, because the lists below are grouped by day and not by league.
 */
interface Played {
  /**
   * Zero-based place in leagues: 4 is Pitch 27, the only one with goals, which is why the fixtures
   * of league 4 carry three odds below and the others two.
   */
  readonly league: number;
  /**
   * Holds no score: the row says who met and at which odds, and end says whether a winner counts
   * at all.
   */
  readonly fixture: Fixture;
  /**
   * Decides how resultOfMarket marks the odds: only 'played' can give a winner, 'undecided' leaves
   * them all at 0, and the other three mark every odd as given back.
   */
  readonly end: End;
}

/** The matches of the last three days. */
export const played: readonly (readonly Played[])[] = [
  [
    { league: 0, fixture: ['Cold Open', 'Glass Harbor', 140, -170], end: 'played' },
    { league: 4, fixture: ['Quiet Storm', 'Low Orbit', 150, 250, 160], end: 'played' },
    { league: 3, fixture: ['Rook Theory', 'Paper Tigers', -240, 190], end: 'void' },
  ],
  [
    { league: 2, fixture: ['Salt and Iron', 'Nine Lives', -125, -105], end: 'played' },
    { league: 1, fixture: ['Glass Harbor', 'Quiet Storm', 115, -145], end: 'played' },
    { league: 2, fixture: ['Toll Booth', 'Spare Keys', -110, -120], end: 'cancelled' },
    { league: 3, fixture: ['Low Orbit', 'Cold Open', 130, -160], end: 'unknown' },
  ],
  [
    { league: 0, fixture: ['Rook Theory', 'Low Orbit', -120, -110], end: 'played' },
    { league: 1, fixture: ['Salt and Iron', 'Nine Lives', 105, -135], end: 'cancelled' },
    { league: 4, fixture: ['Glass Harbor', 'Paper Tigers', 125, 255, 180], end: 'played' },
    { league: 2, fixture: ['Cold Open', 'Quiet Storm', -145, 120], end: 'undecided' },
  ],
];

interface Outright {
  /**
   * Zero-based place in leagues, as in Played: 2 is Deadline, whose Winter Open the title names.
   */
  readonly league: number;
  readonly title: string;
  /**
   * From team to American odds. A team can stand here only once, and names like these keep the
   * order in which they are written, so each list below runs from the favourite to the outsider. A
   * name that is a whole number, such as '7', would jump to the front.
   */
  readonly odds: Readonly<Record<string, number>>;
  /** How many days ago it was decided. */
  readonly daysAgo?: number;
}

/** Who wins it all. */
export const outrights: readonly Outright[] = [
  {
    league: 0,
    title: 'Premier Circuit, Champion',
    odds: {
      'Rook Theory': 180,
      'Low Orbit': 260,
      'Glass Harbor': 450,
      'Cold Open': 600,
      'Paper Tigers': 900,
      'Quiet Storm': 900,
      'Nine Lives': 1400,
      'Salt and Iron': 2200,
    },
  },
  {
    league: 2,
    title: 'Winter Open, Champion',
    odds: {
      'Rook Theory': 150,
      'Cold Open': 210,
      'Low Orbit': 500,
      'Glass Harbor': 750,
      'Quiet Storm': 800,
      'Paper Tigers': 1600,
    },
  },
  {
    league: 3,
    title: 'Ashes League, Autumn Champion',
    odds: { 'Cold Open': 175, 'Paper Tigers': 220, 'Salt and Iron': 350, 'Low Orbit': 400 },
    daysAgo: 2,
  },
];
