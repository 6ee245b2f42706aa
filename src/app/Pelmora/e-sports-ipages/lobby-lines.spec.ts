/*
 * Exercises LobbyLines against a real ESportsService, with snapshots built from plain records. The
 * match helper makes the offer, snapshot wraps it into leagues, and pick turns one of its odds
 * into a line of the slip. Each test starts from a lobby that has already begun, then sends
 * further snapshots and looks at the menu, the shown lists and the slip.
 */
import type { ESportsDto, MatchDto, RequestESportsBetDto } from '../../models/esports';
import { ESportsService } from '../../Services/eSportsService';
import { LobbyLines } from './lobby-lines';

/**
 * Ids follow from the match: match 5 has market 50 with odd 500 at the given price, and market 51
 * with odd 501 at -110. The place must be given when a match stands outside tournament 11, as
 * snapshot doesn't adapt it.
 */
const match = (Id: number, price: number, place = { LeagueId: 1, TournamentId: 11 }): MatchDto => ({
  Id,
  Type: 1,
  ...place,
  PrincipalMarket: { Id: Id * 10, Odds: [{ Id: Id * 100, Value: price }] },
  Markets: [{ Id: Id * 10 + 1, Odds: [{ Id: Id * 100 + 1, Value: -110 }] }],
});

/** One league for each list of tournaments; a tournament is its matches. */
function snapshot(
  leagues: Record<number, Record<number, MatchDto[]>>,
  outrights: MatchDto[] = [],
): ESportsDto {
  // Object.entries gives whole-number keys in ascending order, so leagues written as 3, 1 arrive
  // as 1, 3. Match 5 is in the general Matches of each snapshot, whatever the leagues hold.
  return {
    Leagues: Object.entries(leagues).map(([league, tournaments]) => ({
      Id: Number(league),
      Tournaments: Object.entries(tournaments).map(([id, Matches]) => ({
        Id: Number(id),
        LeagueId: Number(league),
        Matches,
      })),
    })),
    Matches: [match(5, 150)],
    Outrights: outrights,
  };
}

/**
 * Builds a line for the slip from the first odd of a market, the principal one unless another is
 * given. The lists of markets and odds are emptied, so the line carries its one odd by itself.
 */
function pick(from: MatchDto, { market = from.PrincipalMarket } = {}): RequestESportsBetDto {
  const odd = market?.Odds?.[0];
  if (!market || !odd) throw new Error('no odd');
  return { Match: { ...from, Markets: [] }, Market: { ...market, Odds: [] }, Odd: odd };
}

describe('the lines of the lobby', () => {
  const ids = (list: readonly { Id: number }[]): number[] => list.map(({ Id }) => Id);
  let slip: ESportsService;
  let lines: LobbyLines;

  beforeEach(() => {
    slip = new ESportsService();
    lines = new LobbyLines(slip);
    // The first begin leaves the upcoming list, Id 0, as the sole choice. Later updates need it:
    // with nothing chosen they would return before they check the slip.
    lines.begin(snapshot({ 1: { 11: [match(5, 150)], 12: [match(6, 120)] }, 2: { 21: [] } }));
  });

  // Looks each tournament up in the current menu, as a click would pass it, and toggles it. An Id
  // that isn't in the menu is passed over.
  const choose = (...tournaments: number[]): void => {
    for (const id of tournaments) {
      const all = lines._Leagues().flatMap(({ Tournaments = [] }) => Tournaments);
      const found = all.find(({ Id }) => Id === id);
      if (found) lines.TournamentSelected(found);
    }
  };

  it('keep the choice while tournaments come, go, move and stand empty', () => {
    choose(12, 11, 21);
    // Each choice goes to the front, so 12, 11, 21 end up reversed, before the upcoming list.
    expect(ids(lines._TournamentsSelected())).toEqual([21, 11, 12, 0]);
    // League 2 goes and takes the chosen 21 along. Tournament 11 comes back empty and keeps match
    // 5, while 12 exchanges match 6 for 7.
    lines.update(snapshot({ 3: { 31: [] }, 1: { 10: [], 12: [match(7, 120)], 11: [] } }));
    expect(ids(lines._Leagues())).toEqual([1, 3]);
    const shown = lines._TournamentsSelected();
    expect(shown.map(({ Id, Matches = [] }) => [Id, ...ids(Matches)])).toEqual([
      [11, 5],
      [12, 7],
      [0, 5],
    ]);
    const [menu = []] = lines._Leagues().map(({ Tournaments = [] }) => Tournaments);
    expect(menu.filter((one) => lines.IsSelected(one)).map(({ Id }) => Id)).toEqual([11, 12]);

    // The menu still takes off what it shows as chosen when the connection is a new one.
    lines.begin(snapshot({ 1: { 11: [match(5, 150)], 12: [] } }));
    // Tournament 12 is a new record here, so this takes it off only because choices are compared
    // by Id.
    choose(12);
    expect(ids(lines._TournamentsSelected())).toEqual([11, 0]);
  });

  it('leave what is on screen when a snapshot has none', () => {
    // An empty list of leagues clears the menu but skips the refresh of the chosen lists, so the
    // upcoming one keeps its match.
    lines.update({ Leagues: [] });
    expect(lines._Leagues()).toEqual([]);
    expect(lines._TournamentsSelected()[0]?.Matches).toHaveLength(1);
  });

  it('tell the slip once which of its lines moved, and leave the others alone', () => {
    const moves = match(5, 150);
    // Its bet is on market 51's counterpart, 61, and the match names tournament 12, where the
    // later snapshots put it.
    const stays = match(6, 120, { LeagueId: 1, TournamentId: 12 });
    slip.AddRemoveBet(pick(moves));
    slip.AddRemoveBet(pick(stays, { market: stays.Markets?.[0] }));
    const [, calm] = slip.GetList();
    choose(11, 12);
    const heard: (readonly RequestESportsBetDto[])[] = [];
    // The subscription delivers the current list at once as the first entry, so a single change
    // makes two.
    slip._ListESportBet.subscribe((list) => heard.push(list));

    const moved = snapshot({ 1: { 11: [match(5, -105)], 12: [stays] } });
    lines.update(moved);
    expect(heard).toHaveLength(2);
    const ChangedLine = { TypeChange: 1, OldValue: 150, NewValue: -105 };
    expect(heard[1]?.[0]).toMatchObject({ ChangedLine, Odd: { Value: -105 } });
    // An unchanged line must stay the same object, since checkSlip compares by identity to decide
    // whether to update the slip.
    expect(heard[1]?.[1]).toBe(calm);

    // The same prices again take the mark off, which is the third list heard. Another repeat
    // changes nothing and is not told.
    lines.update(moved);
    expect(slip.GetList()[0]?.ChangedLine).toBeUndefined();
    lines.update(moved);
    expect(heard).toHaveLength(3);

    slip._enabledUpdateOddsCar = false;
    // The price of 130 comes while the slip takes no updates. Setting the flag back doesn't fetch
    // it, as that is left to catchUp or the next snapshot, so -105 stays.
    lines.update(snapshot({ 1: { 11: [match(5, 130)], 12: [stays] } }));
    slip._enabledUpdateOddsCar = true;
    expect(slip.GetList()[0]).toMatchObject({ Odd: { Value: -105 } });
  });

  const there = match(5, 150);
  // Without a principal market its bet falls back on the first of Markets, at -110.
  const winner = { ...match(9, 400), Type: 3, PrincipalMarket: undefined };
  it.each<[string, MatchDto, ESportsDto, boolean]>([
    ['in its tournament', there, snapshot({ 1: { 11: [there] } }), true],
    ['in another tournament', there, snapshot({ 1: { 11: [], 12: [there] } }), false],
    [
      'without its list of markets',
      there,
      snapshot({ 1: { 11: [{ ...there, Markets: undefined }] } }),
      false,
    ],
    ['among the outrights', winner, snapshot({ 1: { 11: [] } }, [winner]), true],
    ['among the matches', winner, snapshot({ 1: { 11: [winner] } }), false],
  ])('offer a line %s, or say that it is gone', (_name, found, offer, isOffered) => {
    // A line that is gone gets TypeChange 2 but keeps its price. Match 5 in the general Matches
    // doesn't count as an offer, or the case of another tournament would fail.
    slip.AddRemoveBet(pick(found, { market: found.PrincipalMarket ?? found.Markets?.[0] }));
    lines.update(offer);
    const { ChangedLine, Odd } = slip.GetList()[0] ?? {};
    expect(ChangedLine).toEqual(isOffered ? undefined : { TypeChange: 2 });
    expect(Odd?.Value).toBe(found.PrincipalMarket ? 150 : -110);
  });
});
