/*
 * Turns the matches of the board into what the client reads: the offer, the live streams and the
 * results of the last days. A match without an end can be offered and one with an end belongs to
 * the results, so no match is in both. Either way lineOf builds the frame, and for a result
 * resultOf lays statuses and fresh markets over it. The matches themselves are only read here; the
 * marks of moved prices stay until settle clears them.
 */
import type {
  ESportsDto,
  ESportsResultsDto,
  MarketDto,
  MatchDto,
  OddDto,
} from '../../src/app/models/esports.ts';
import { dayText } from '../texts.ts';
import { leagueId, type Market, type Match, type Odd, tournamentId } from './board.ts';
import { type End, leagues } from './leagues.ts';

/**
 * Limits only the flat list of matches, in the order of the board. The tournaments under Leagues
 * carry all of theirs.
 */
const mostUpcoming = 30;
/**
 * Counts days on which something ended, not days of the calendar: a day without results takes no
 * place.
 */
const resultDays = 3;

/**
 * Every end closes a match, 'unknown' too, since any of these texts is truthy. Bets, streams and
 * moving prices all ask here.
 */
export const isOffered = ({ isOff, end }: Match): boolean => !isOff && !end;

/** Everything that can be bet on. */
export function linesOf(matches: readonly Match[], origin: string): ESportsDto {
  const offered = matches.filter(isOffered);
  const lines = offered.filter(({ isOutright }) => !isOutright).map((one) => lineOf(one, origin));
  return {
    Leagues: leagues.map(({ name: Name, picture: ImageUrl, tournaments }, league) => ({
      Id: leagueId(league),
      Name,
      ImageUrl,
      Tournaments: tournaments.map((tournament, index) => {
        const Id = tournamentId(league, index);
        // Outrights are already out of lines, so they never show up among the matches of a
        // tournament.
        const Matches = lines.filter(({ TournamentId }) => TournamentId === Id);
        return { Id, Name: tournament.name, LeagueId: leagueId(league), Matches };
      }),
    })),
    Matches: lines.slice(0, mostUpcoming),
    Outrights: offered.filter(({ isOutright }) => isOutright).map((one) => lineOf(one, origin)),
  };
}

/** The matches that can be watched now. */
export function streamsOf(matches: readonly Match[], origin: string): MatchDto[] {
  return matches
    .filter((match) => match.isLive && isOffered(match))
    .map((match) => lineOf(match, origin));
}

function lineOf(match: Match, origin: string): MatchDto {
  const { id, isLive, isOutright, starts, ends, teams } = match;
  const markets = match.markets.map(marketOf);
  // The first market is the principal one, so the order of match.markets matters. Without markets
  // PrincipalMarket is undefined.
  const [PrincipalMarket, ...further] = markets;
  const [home, away] = teams;
  return {
    Id: id,
    Type: isOutright ? 3 : isLive ? 2 : 1,
    LeagueId: match.league,
    TournamentId: match.tournament,
    Description: match.title,
    StartTime: starts.toISOString(),
    ...(ends && { EndTime: ends.toISOString() }),
    IsLive: isLive,
    StreamUrl: isLive ? `${origin}/outside/match.html?match=${id}` : '',
    LeagueImageUrl: leagues[match.league - 1]?.picture,
    // All the odds of an outright stand below it.
    ...(isOutright
      ? { Markets: markets }
      : {
          HomeTeam: { ImageUrl: home },
          AwayTeam: { ImageUrl: away },
          PrincipalMarket,
          Markets: further,
        }),
  };
}

function marketOf({ id, name, odds }: Market): MarketDto {
  // Closed odds leave the list and the later ones move up, so a place in it says nothing about the
  // place in the market; the id does.
  const offered = odds.filter(({ isOff }) => !isOff);
  return {
    Id: id,
    Name: name,
    Odds: offered.map((odd) => ({ ...oddOf(odd), OddChange: !!odd.hasMoved })),
  };
}

const oddOf = ({ id, name, title, value }: Odd): OddDto => ({
  Id: id,
  Name: name,
  Title: title,
  Value: value,
});

/** The last days on which matches ended. */
export function resultsOf(matches: readonly Match[]): ESportsResultsDto[] {
  const days = new Map<number, Match[]>();
  for (const match of matches.filter(({ end }) => end)) {
    // Local midnight is the key, so matches decided at 14:00 and at 21:30 of one day come
    // together. The new Date is a copy: setHours changes the date it is called on, which would
    // otherwise be the one of the match.
    const day = new Date(match.decided ?? match.ends ?? match.starts).setHours(0, 0, 0, 0);
    days.set(day, [...(days.get(day) ?? []), match]);
  }
  // Sorted from old to new first, so that slice from the end keeps the latest days, with the
  // oldest of them in front.
  return [...days]
    .sort(([one], [other]) => one - other)
    .slice(-resultDays)
    .map(([day, ended]) => {
      const results = (areOutrights: boolean): MatchDto[] =>
        ended.filter(({ isOutright }) => isOutright === areOutrights).map(resultOf);
      return {
        Date: dayText(new Date(day)),
        StartDate: new Date(day).toISOString(),
        Matches: results(false),
        Outrights: results(true),
      };
    });
}

/**
 * Three ends share a number here; the Status of the markets tells them apart.
 */
const matchStatus: Readonly<Record<End, number>> = {
  played: 2,
  void: 2,
  undecided: 2,
  cancelled: 3,
  unknown: 1,
};

function resultOf(match: Match): MatchDto {
  // Its markets lack the closed odds and have no status, so the spread below has to come first and
  // be overwritten by the markets made here.
  const line = lineOf(match, '');
  const { end = 'unknown' } = match;
  const markets = match.markets.map((market, index) => resultOfMarket(market, end, index));
  const [PrincipalMarket, ...further] = markets;
  return {
    ...line,
    IsLive: false,
    StreamUrl: '',
    Status: matchStatus[end],
    ...(match.isOutright ? { Markets: markets } : { PrincipalMarket, Markets: further }),
  };
}

/** The house has more than one number for the same end. */
function resultOfMarket({ id, name, odds, winner }: Market, end: End, index: number): MarketDto {
  // Markets take turns with the numbers. Index 0 has 2 for lost and 6 for given back, index 1 has
  // 3 and 5, index 2 has 4 and 6.
  const isLater = index % 2;
  const lost = [2, 3, 4][index % 3];
  const back = isLater ? 5 : 6;
  // The place is compared with winner, which counts all odds of the market, so closed ones must
  // not be filtered out before. A negative winner gives every stake back even though the match was
  // played.
  const status = (place: number): number | undefined => {
    if (end === 'undecided') return 0;
    if (end !== 'played' || winner < 0) return back;
    return place === winner ? 1 : lost;
  };
  return {
    Id: id,
    Name: name,
    Status: end === 'undecided' ? 0 : end === 'played' ? (isLater ? 3 : 1) : 2,
    Odds: odds.map((odd, place) => ({ ...oddOf(odd), Status: status(place) })),
  };
}
