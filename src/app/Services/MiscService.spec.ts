/*
 * Tests two parts of MiscService that do more than pass on a function: the win of a parlay, with
 * the limit row that it fetches, and the details for the fraud checks. The parlay tests go through
 * quote(), which fills in complete arguments and lets a test take some of them away. The fraud
 * tests put their input where the service looks for it, in localStorage and in the page.
 */
import { EMPTY, of } from 'rxjs';
import { environment } from '../../environments/environment';
import { TlFraudPreventionsActionsEnum } from '../models/fraud-prevention';
import type { CParlayLimitData } from '../models/parlay';
import type { ConfigSite } from '../models/site-config';
import type { Reply } from './api';
import { MiscService } from './MiscService';

/**
 * The service injects nothing, so it can be made without TestBed and shared by the tests.
 */
const misc = new MiscService();

describe('the win of a parlay', () => {
  const user = {
    Player: 'ann',
    Password: 'secret',
    Token: 'outside',
    IdProfile: 7,
    LineStyle: 'E',
  };
  const config: ConfigSite = { DefaultHostName: '', WebConfig: [], WebApiUrl: '/api/' };
  const profile = {
    IdProfile: 7,
    PLMaxGames: 10,
    PLMaxPayout: 0,
    PLOddsDefault: -110,
    PLParlayFormula: 1,
    lstBasic: [{ IdSport: 'NFL', IsBasicSport: true }],
  };
  const lines = [-110, -110, 150].map((Odds) => ({ IdSport: 'NFL', Odds, OriginalOdds: Odds }));
  const wager = { WagerType: 1, CompiledLineDetailsList: lines };
  const limits = { MaxTotalLines: 10, MaxOpenSpots: 5, MaxPayout: 0, ExtraJuice: 0 };
  const forTwo = { ...limits, NumTeams: 2, Odds: 2.6 };
  // The row that the caller already holds for three teams; forTwo is the one that the lookup
  // delivers.
  const forThree = { ...limits, NumTeams: 3, Odds: 6 };
  const loaded = { user, profile, unit: 1, limit: forThree, preferences: {} };

  // Spreads the nulls of "missing" over the complete arguments, and returns the mock too, so that
  // a test can check what was asked.
  function quote(
    missing: Partial<Record<keyof typeof loaded, null>>,
    row: Reply<CParlayLimitData>,
  ) {
    const { user, profile, unit, limit, preferences } = { ...loaded, ...missing };
    const GetParlayLimitData = vi.fn(() => row);
    const win = misc.NewCalcWinParlay(
      user,
      config,
      profile,
      wager,
      100,
      unit,
      limit,
      preferences,
      null,
      { GetParlayLimitData },
    );
    return { win, GetParlayLimitData };
  }

  // Two of the three lines are at the default price of -110, so the row for two teams is asked
  // for. Its 2.6 and the line at +150 give 100 × 3.6 × 2.5 − 100 = 800; the 6 of the three-team
  // row would have given 600.
  it('follows the limits of the lines at the default price', async () => {
    const { win, GetParlayLimitData } = quote({}, of(forTwo));
    expect(await win).toBe(800);
    expect(GetParlayLimitData.mock.calls).toEqual([
      [
        '/api/',
        { Player: 'ann', IdProfile: 7, TotalTeams: 2 },
        { AccountName: 'ann', Password: 'secret' },
      ],
    ]);
  });

  // EMPTY completes without a value and of(null) delivers one that is no row; both have to end as
  // undefined instead of a rejection.
  it('is unknown when those limits do not come', async () => {
    expect(await quote({}, EMPTY).win).toBeUndefined();
    expect(await quote({}, of(null)).win).toBeUndefined();
  });

  // The lookup would still deliver its row here, so the unknown win comes from the missing
  // argument alone.
  it.each(['user', 'profile', 'unit', 'limit', 'preferences'])(
    'is unknown without the %s',
    async (name) => {
      expect(await quote({ [name]: null }, of(forTwo)).win).toBeUndefined();
    },
  );
});

describe('the fraud-prevention details', () => {
  const details = () => misc.GetFraundPreventionDetails(TlFraudPreventionsActionsEnum.Signup, 3);

  afterEach(() => {
    localStorage.clear();
    document.body.replaceChildren();
  });

  // toEqual ignores keys that are undefined, so the BlackBox of a page without the field doesn't
  // count as a difference.
  it('name a placeholder address while the brand has left none', () => {
    const plain = { Rule: 'signup', IdSite: 3, Ip: environment.FraudPlaceholderIp };
    expect(details()).toEqual(plain);
    localStorage.setItem('ClientIp', '');
    expect(details()).toEqual(plain);
  });

  it('carry the address and the fingerprint that the page holds', () => {
    localStorage.setItem('ClientIp', '203.0.113.9');
    document.body.append(Object.assign(document.createElement('input'), { id: 'ioBlackBox' }));
    expect(details()).toMatchObject({ Ip: '203.0.113.9', BlackBox: '' });
  });
});
