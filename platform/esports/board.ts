/*
 * Deals the matches of a world from the fixtures, outrights and played matches of the leagues. One
 * random source goes through all the dealing, so another order of these steps can give other
 * winners. Ids nest: a match's id begins with its tournament's, a market's with its match's, an
 * odd's with its market's. Prices, absences and ends change later in place, on these same objects.
 */
import type { Random } from '../random.ts';
import { type End, type Fixture, leagues, outrights, played, teamPictures } from './leagues.ts';
import { furtherMarkets, principalMarkets, score } from './markets.ts';

export interface Odd {
  readonly id: number;
  /** "1" is the home team, "2" the visitor. */
  readonly name: string;
  readonly title: string;
  /**
   * American odds: -135 risks 135 to win 100, and 150 wins 150 on 100.
   */
  value: number;
  /** Since the last lines were sent. */
  hasMoved?: boolean;
  isOff?: boolean;
}

export interface Market {
  readonly id: number;
  readonly name: string;
  readonly odds: readonly Odd[];
  /** The place of the odd that will win; -1: the stakes go back. */
  readonly winner: number;
}

export interface Match {
  readonly id: number;
  readonly league: number;
  readonly tournament: number;
  readonly title: string;
  /** Pictures of the two teams. */
  readonly teams: readonly [string?, string?];
  readonly isLive: boolean;
  readonly isOutright: boolean;
  readonly starts: Date;
  readonly ends?: Date;
  /** The first one is the main one. */
  readonly markets: readonly Market[];
  isOff?: boolean;
  end?: End;
  /** When it ended, where that isn't the day on which it was to be played. */
  decided?: Date;
}

export interface Spot {
  readonly match: Match;
  readonly market: Market;
  readonly odd: Odd;
}

const minute = 60_000;
/** The numbers of played matches within their tournament. */
export const playedFrom = 51;

export const leagueId = (league: number): number => league + 1;
/**
 * The league's id and one digit: the second tournament of the third league is 32. That leaves room
 * for nine tournaments in a league.
 */
export const tournamentId = (league: number, tournament: number): number =>
  leagueId(league) * 10 + tournament + 1;

/** Every match, played ones included, in the order in which the lines show them. */
export function dealMatches(now: Date, random: Random): Match[] {
  const places = leagues.flatMap(({ tournaments }, league) =>
    tournaments.flatMap(({ fixtures, isLive }, tournament) =>
      fixtures.map((fixture, index) => ({ league, tournament, fixture, index, isLive })),
    ),
  );
  // Rounds up to a half hour: at 10:07 the coming matches count from 10:30.
  const halfHour = Math.ceil(+now / (30 * minute)) * 30 * minute;
  // Only the first fixture of a live tournament is live. Live matches go first, then the first
  // fixtures of the other tournaments, then the second ones; the starts follow that order 15
  // minutes apart, with the live ones counted too.
  const coming = places
    .map((place) => ({ ...place, isLive: !!place.isLive && place.index === 0 }))
    .sort((one, other) => Number(other.isLive) - Number(one.isLive) || one.index - other.index)
    .map((place, order) => {
      const starts = place.isLive ? +now - 25 * minute : halfHour + order * 15 * minute;
      return dealMatch({ ...place, number: place.index + 1, starts: new Date(starts) }, random);
    });
  return [...coming, ...dealOutrights(now, random), ...dealPlayed(now, random)];
}

interface Place {
  readonly league: number;
  readonly tournament: number;
  /** Within its tournament. */
  readonly number: number;
  readonly fixture: Fixture;
  readonly starts: Date;
  readonly isLive?: boolean;
}

export function dealMatch(place: Place, random: Random): Match {
  const { league, tournament, number, fixture, starts, isLive = false } = place;
  const [home, away, ...odds] = fixture;
  const id = tournamentId(league, tournament) * 100 + number;
  const game = leagues[league]?.game ?? 'maps';
  // One score decides the winner in all markets of the match, so they fit together.
  const result = score(game, odds, random);
  const kinds = [principalMarkets[game], ...furtherMarkets[game]];
  // Match 1 of tournament 11 is 1101, its first market 11010, and the odds of that 110101 and
  // 110102. With more than nine odds, a market would run into the numbers of the next.
  return {
    id,
    league: leagueId(league),
    tournament: tournamentId(league, tournament),
    title: `${home} vs ${away}`,
    teams: [teamPictures[home], teamPictures[away]],
    isLive,
    isOutright: false,
    starts,
    markets: kinds.map(({ name, odds: choices, winner }, index) => ({
      id: id * 10 + index,
      name,
      odds: choices([home, away], odds).map((odd, place) => ({
        id: (id * 10 + index) * 10 + place + 1,
        ...odd,
      })),
      winner: winner(result),
    })),
  };
}

function dealOutrights(now: Date, random: Random): Match[] {
  return outrights.map(({ league, title, odds, daysAgo }, index) => {
    const id = leagueId(league) * 1000 + 901 + index;
    const teams = Object.entries(odds);
    // Days from today to the end: -3 for one that ended 3 days ago, 12 for the first in the list
    // if it is still open. The start lies 11 days before.
    const lasts = daysAgo ? -daysAgo : 12 + index;
    return {
      id,
      league: leagueId(league),
      tournament: tournamentId(league, 0),
      title,
      teams: [],
      isLive: false,
      isOutright: true,
      starts: dayFrom(now, lasts - 11, 18),
      ends: dayFrom(now, lasts, 21),
      markets: [
        {
          id: id * 10,
          name: 'Winner',
          odds: teams.map(([team, value], place) => ({
            id: id * 100 + place + 1,
            name: '',
            title: team,
            value,
          })),
          winner: random.whole(0, teams.length - 1),
        },
      ],
      ...(daysAgo && { end: 'played' }),
    };
  });
}

function dealPlayed(now: Date, random: Random): Match[] {
  return played.flatMap((matches, day) =>
    matches.map(({ end, ...place }, index) => {
      // The last list is yesterday's: with four lists, the first lies four days back.
      const starts = dayFrom(now, day - played.length, 16 + 2 * index);
      // Ten numbers for each day: the third match of the second day is 51 + 10 + 2 = 63. Coming
      // matches count from 1, and stay apart as long as a tournament has at most 50.
      const number = playedFrom + day * 10 + index;
      return { ...dealMatch({ ...place, tournament: 0, number, starts }, random), end };
    }),
  );
}

const dayFrom = (date: Date, days: number, hour = 0): Date =>
  new Date(date.getFullYear(), date.getMonth(), date.getDate() + days, hour);
