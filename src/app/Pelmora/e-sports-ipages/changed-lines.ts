import type {
  LeagueDto,
  MarketDto,
  MatchDto,
  OddDto,
  RequestESportsBetDto,
} from '../../models/esports';

const outright = 3;

/** What the hub offers now. */
export interface Offer {
  readonly leagues: readonly LeagueDto[];
  readonly outrights: readonly MatchDto[];
}

/**
 * The slip's lines at the prices of today, with a mark where a price moved or the line has gone. A line
 * that nothing happened to stays the same record.
 */
export function markChanges(
  lines: readonly RequestESportsBetDto[],
  offer: Offer,
): readonly RequestESportsBetDto[] {
  return lines.map((line) => markChange(line, offeredOdd(line, offer)?.Value));
}

function markChange(line: RequestESportsBetDto, value: number | undefined): RequestESportsBetDto {
  const { ChangedLine, Odd } = line;
  if (value === undefined) {
    return ChangedLine?.TypeChange === 2 ? line : { ...line, ChangedLine: { TypeChange: 2 } };
  }
  if (value === Odd.Value) return ChangedLine ? { ...line, ChangedLine: undefined } : line;
  return {
    ...line,
    Odd: { ...Odd, Value: value },
    ChangedLine: { TypeChange: 1, OldValue: Odd.Value, NewValue: value },
  };
}

/** A match that moved to another tournament is another line. */
function offeredOdd(line: RequestESportsBetDto, offer: Offer): OddDto | undefined {
  const { Match, Market, Odd } = line;
  const isOutright = Match.Type === outright;
  const matches = isOutright
    ? offer.outrights
    : byId(byId(offer.leagues, Match.LeagueId)?.Tournaments, Match.TournamentId)?.Matches;
  const match = byId(matches, Match.Id);
  return byId(marketOf(match, Market.Id, isOutright)?.Odds, Odd.Id);
}

/** An outright has all its markets in the list. A match without the list isn't open for bets. */
function marketOf(
  match: MatchDto | undefined,
  id: number,
  isOutright: boolean,
): MarketDto | undefined {
  if (!match?.Markets) return undefined;
  const { PrincipalMarket, Markets } = match;
  return !isOutright && PrincipalMarket?.Id === id ? PrincipalMarket : byId(Markets, id);
}

export function byId<T extends { readonly Id: number }>(
  list: readonly T[] | undefined,
  id: number | undefined,
): T | undefined {
  return list?.find(({ Id }) => Id === id);
}
