/*
 * Defines the markets of both games: how their odds follow from those of the principal market, and
 * which odd wins at a given score. The prices and the random score both rest on homeChance, so a
 * favourite by the odds also wins more often. Each winner is a place in the list that odds
 * returns, so the two functions of a market have to change together.
 */
import type { Random } from '../random.ts';
import type { Odd } from './board.ts';

/** Maps or goals of the two teams, and the team that was ahead first. */
interface Score {
  readonly home: number;
  readonly away: number;
  readonly first: 0 | 1;
}

type Choice = Pick<Odd, 'name' | 'title' | 'value'>;

interface MarketKind {
  readonly name: string;
  /** At the odds of the principal market, which come with the two teams. */
  readonly odds: (teams: readonly [string, string], principal: readonly number[]) => Choice[];
  /** The place of the odd that wins; -1: the stakes go back. */
  readonly winner: (score: Score) => number;
}

type Game = 'maps' | 'goals';

/**
 * The chance at which a bet breaks even: -150 gives 150 / 250 = 0.6, and +150 gives 100 / 250 =
 * 0.4.
 */
const chanceAt = (odds: number): number => (odds < 0 ? odds / (odds - 100) : 100 / (100 + odds));

/** What the house asks for a chance: in steps of 5, with its own part in it. */
function priceOf(chance: number): number {
  // A chance of 0.6 is asked as 0.63, which is -170.3 and rounds to -170; its counterpart 0.4
  // becomes 0.42 and +140. The cap keeps 1 - asked above zero and the lowest price at -1900.
  const asked = Math.min(0.95, chance * 1.05);
  const exact = asked > 0.5 ? (-100 * asked) / (1 - asked) : (100 * (1 - asked)) / asked;
  const rounded = Math.round(exact / 5) * 5;
  return rounded === -100 ? 100 : rounded;
}

/** The home team's part of the chances of both. */
function homeChance(odds: readonly number[]): number {
  // The away price is the last one with or without a draw between. Dividing by the sum takes out
  // the house's part: -135 and +110 are 0.574 and 0.476, which makes 0.547 for the home team.
  const [home, away] = [chanceAt(odds[0] ?? 100), chanceAt(odds.at(-1) ?? 100)];
  return home / (home + away);
}

export function score(game: Game, odds: readonly number[], random: Random): Score {
  const chance = homeChance(odds);
  const next = (): 0 | 1 => (random.next() < chance ? 0 : 1);
  const points: [number, number] = [0, 0];
  // The team ahead first gets its point before the rest is drawn, so a match of goals never ends
  // 0-0. Maps go on until one team has two, which leaves 2-0 and 2-1.
  const first = next();
  points[first]++;
  if (game === 'maps') while (Math.max(...points) < 2) points[next()]++;
  else for (let goals = random.whole(0, 4); goals > 0; goals--) points[next()]++;
  return { home: points[0], away: points[1], first };
}

/** Two choices: the first at the chance given. */
const either = (one: string, other: string, chance: number): Choice[] => [
  { name: '', title: one, value: priceOf(chance) },
  { name: '', title: other, value: priceOf(1 - chance) },
];

const sides = ([home, away]: readonly [string, string], chance: number): Choice[] => [
  { name: '1', title: home, value: priceOf(chance) },
  { name: '2', title: away, value: priceOf(1 - chance) },
];

export const principalMarkets: Readonly<Record<Game, MarketKind>> = {
  maps: {
    name: 'Match Winner',
    odds: ([home, away], [one = 100, two = 100]) => [
      { name: '1', title: home, value: one },
      { name: '2', title: away, value: two },
    ],
    winner: ({ home, away }) => (home > away ? 0 : 1),
  },
  goals: {
    name: 'Full Time Result',
    odds: ([home, away], [one = 100, draw = 100, two = 100]) => [
      { name: '1', title: home, value: one },
      { name: 'X', title: 'Draw', value: draw },
      { name: '2', title: away, value: two },
    ],
    winner: ({ home, away }) => (home > away ? 0 : home === away ? 1 : 2),
  },
};

export const furtherMarkets: Readonly<Record<Game, readonly MarketKind[]>> = {
  maps: [
    {
      name: 'Map 1 Winner',
      // Draws the chance towards even, since one map is less certain than the match: 0.7 becomes
      // 0.66.
      odds: (teams, odds) => sides(teams, 0.1 + 0.8 * homeChance(odds)),
      winner: ({ first }) => first,
    },
    {
      name: 'Map 2 Winner',
      odds: (teams, odds) => sides(teams, 0.1 + 0.8 * homeChance(odds)),
      // If both teams have a map it went to a third, so the second was won by the team that lost
      // the first. Otherwise one team won both.
      winner: ({ home, away, first }) => (home && away ? 1 - first : first),
    },
    {
      name: 'Total Maps',
      odds: (_teams, odds) =>
        either('Over 2.5', 'Under 2.5', 0.5 - Math.abs(homeChance(odds) - 0.5) / 2),
      // Both teams have a map only after three were played, which is over 2.5.
      winner: ({ home, away }) => (home && away ? 0 : 1),
    },
    {
      name: 'Correct Score',
      odds: ([home, away], odds) => {
        const chance = homeChance(odds);
        const scores: readonly (readonly [string, number])[] = [
          [`${home} 2-0`, chance * 0.55],
          [`${home} 2-1`, chance * 0.45],
          [`${away} 2-1`, (1 - chance) * 0.45],
          [`${away} 2-0`, (1 - chance) * 0.55],
        ];
        return scores.map(([title, part]) => ({ name: '', title, value: priceOf(part) }));
      },
      // Gives the place in the list above: 2-0 is 0, 2-1 is 1, 1-2 is 3 - 1 = 2, and 0-2 is 3.
      winner: ({ home, away }) => (home > away ? away : 3 - home),
    },
  ],
  goals: [
    {
      name: 'Draw No Bet',
      odds: (teams, odds) => sides(teams, homeChance(odds)),
      // A draw is no choice here, so -1 gives the stakes back.
      winner: ({ home, away }) => (home === away ? -1 : home > away ? 0 : 1),
    },
    {
      name: 'Total Goals',
      odds: () => either('Over 2.5', 'Under 2.5', 0.54),
      winner: ({ home, away }) => (home + away > 2 ? 0 : 1),
    },
    {
      name: 'Both Teams to Score',
      odds: () => either('Yes', 'No', 0.51),
      winner: ({ home, away }) => (home && away ? 0 : 1),
    },
  ],
};
