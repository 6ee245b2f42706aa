/*
 * Checks the whole win quoted for a parlay, the choice between limit odds, true odds and the two
 * formulas, and the cases without a quote. A case states only what differs from a shared profile
 * and limit row, and `parlayOf` fills in the rest. The payout test follows the order that callers
 * need: ask `teamsToLookUp` first, then hand `parlayWin` the second row if one is wanted.
 */
import type { CBookPreferences, CParlayLimitData, CProfile } from '../models/parlay.ts';
import { type CompiledLineDetails, Play } from '../models/wager-compile.ts';
import { type Parlay, parlayFactor, parlayWin, teamsToLookUp } from './parlay.ts';

/**
 * Pays 2.6 to 1, so a risk of 100 wins 260. A `MaxPayout` of 0 sets no cap.
 */
const limit: CParlayLimitData = {
  NumTeams: 2,
  MaxTotalLines: 10,
  MaxOpenSpots: 5,
  Odds: 2.6,
  MaxPayout: 0,
  ExtraJuice: 0,
};
/**
 * Formula 0 is true odds, and soccer is the listed sport that isn't basic.
 */
const profile: CProfile = {
  IdProfile: 1,
  PLMaxGames: 10,
  PLMaxPayout: 0,
  PLOddsDefault: -110,
  PLParlayFormula: 0,
  lstBasic: [
    { IdSport: 'NFL', IsBasicSport: true },
    { IdSport: 'NBA', IsBasicSport: true },
    { IdSport: 'SOC', IsBasicSport: false },
  ],
};

/**
 * With `NewLineOdds` at 0 the price falls back to `Odds`; a case that passes its own value there
 * simulates bought points.
 */
const line = (Odds: number, IdSport = 'NFL', more?: Partial<CompiledLineDetails>) => ({
  IdSport,
  Odds,
  OriginalOdds: Odds,
  Play: Play.Over,
  NewLineOdds: 0,
  ...more,
});

interface Case {
  lines: CompiledLineDetails[];
  profile?: Partial<CProfile>;
  limit?: Partial<CParlayLimitData>;
  preferences?: CBookPreferences;
  /**
   * Spread last, so it can replace any field of the parlay, such as the risk or the line style.
   */
  terms?: Partial<Parlay>;
}

/**
 * Style E is the default because any other style goes straight to true odds, before sports and
 * formulas are looked at.
 */
const parlayOf = (given: Case): Parlay => ({
  lines: given.lines,
  risk: 100,
  lineStyle: 'E',
  table: undefined,
  profile: { ...profile, ...given.profile },
  limit: { ...limit, ...given.limit },
  preferences: given.preferences ?? {},
  amountPerUnit: 1,
  ...given.terms,
});

const basic = line(-110);
const soccer = line(-110, 'SOC');
const open = line(-110, 'OPENPLAY');
/**
 * The +150 rules out limit odds, which leaves the choice to the formula, while the two -110 lines
 * are enough to be paid together.
 */
const three = [basic, basic, line(150)];
const moneyLine = line(150, 'NBA', { Play: Play.VisitorMoneyLine });
const mild = { PLParlayFormula: 1 };
const total = { PLParlayFormula: 2 };

// Worked for `three`: formula 1 pays 100 * 2.5 * 3.6 - 100 = 800. Formula 2 with odds of 6 would
// come to 811 but is held to that 800; with 5.5 each default line pays 6.5 ** (1 / 3), about
// 1.866, the +150 loses about 0.043 too, and the win is 755.
it.each<[string, number, Case]>([
  ['limit odds', 260, { lines: [basic, basic] }],
  ['limit odds with an open spot', 260, { lines: [basic, open] }],
  [
    'limit odds with a money line',
    260,
    { lines: [basic, line(-110, 'NFL', { Play: 4 })], profile: { PLTrueOddsOption: true } },
  ],
  [
    'limit odds for a little better price',
    260,
    { lines: [line(-105), basic], profile: { PLLowerUseDefault: true } },
  ],
  ['true odds for a better price', 272, { lines: [line(-105), basic] }],
  [
    'true odds for bought points',
    250,
    { lines: [line(-110, 'NFL', { NewLineOdds: -120 }), basic] },
  ],
  ['true odds with another sport', 264, { lines: [basic, soccer] }],
  [
    'true odds of other sports, whatever the formula',
    264,
    { lines: [soccer, soccer], profile: mild },
  ],
  ['true odds', 811, { lines: three }],
  ['formula 1', 800, { lines: three, profile: mild }],
  ['formula 2, table odds', 800, { lines: three, profile: total, limit: { Odds: 6 } }],
  ['formula 2, reduced prices', 755, { lines: three, profile: total, limit: { Odds: 5.5 } }],
  [
    'formula 1 without two default prices',
    775,
    { lines: [basic, line(-120), line(150)], profile: mild, limit: { Odds: 6 } },
  ],
  [
    'formula 2 without two default prices',
    775,
    { lines: [basic, line(-120), line(150)], profile: total, limit: { Odds: 6 } },
  ],
  [
    'true odds for a money line',
    811,
    { lines: [basic, basic, moneyLine], profile: { ...mild, PLTrueOddsOption: 1 } },
  ],
  [
    'true odds by the book',
    811,
    { lines: [basic, soccer, line(150)], profile: mild, preferences: { UseTrueOdds: true } },
  ],
  ['an unknown formula', 0, { lines: three, profile: { PLParlayFormula: 3 } }],
  ['decimal prices', 261, { lines: [basic, basic], terms: { lineStyle: 'D' } }],
  [
    'the cap of the profile',
    200,
    { lines: [basic, basic], profile: { PLMaxPayout: 5 }, terms: { amountPerUnit: 40 } },
  ],
  ['the cap of the limits', 250, { lines: [basic, basic], limit: { MaxPayout: 2.5 } }],
  [
    'a cap above the win',
    260,
    { lines: [basic, basic], limit: { MaxPayout: 2.5 }, terms: { amountPerUnit: 2 } },
  ],
  ['a whole win without binary noise', 200, { lines: [line(-300), line(125)] }],
  [
    'rounding',
    265,
    { lines: [basic, soccer], preferences: { RealRound: true }, terms: { risk: 100.1 } },
  ],
  [
    'a half to the even neighbour below',
    262,
    { lines: [basic, basic], limit: { Odds: 2.625 }, preferences: { RealRound: true } },
  ],
  [
    'a half to the even neighbour above',
    264,
    { lines: [basic, basic], limit: { Odds: 2.635 }, preferences: { RealRound: true } },
  ],
])('pays %s: %i', (_, win, given) => {
  const parlay = parlayOf(given);
  // This row keeps odds of 2.6 even where the case changes the parlay's own limit row, so the two
  // can't be confused.
  const row = teamsToLookUp(parlay) ? { ...limit, NumTeams: 2 } : undefined;
  expect(parlayWin(parlay, row)).toBe(win);
});

// An open spot counts as a team, a single default price doesn't, and neither true odds nor limit
// odds need a second row.
it('asks for a second limit row only where a formula needs it', () => {
  const teams = (given: Case): number => teamsToLookUp(parlayOf(given));
  expect(teams({ lines: three, profile: mild })).toBe(2);
  expect(teams({ lines: [...three, open], profile: total })).toBe(3);
  expect(teams({ lines: [basic, line(150)], profile: total })).toBe(0);
  expect(teams({ lines: three })).toBe(0);
  expect(teams({ lines: [basic, basic], profile: mild })).toBe(0);
});

// Odds of 0 give an infinite factor. The last case has a cap of 900, which would pass for a real
// win if the cap came before the check for a finite number.
it.each<[string, Case]>([
  ['without the limit row of the formula', { lines: three, profile: mild }],
  ['without a line style', { lines: three, terms: { lineStyle: undefined } }],
  ['with a line without odds', { lines: [basic, line(0)] }],
  [
    'with a line without odds, by formula',
    { lines: [basic, line(0)], profile: total, limit: { MaxPayout: 9 } },
  ],
])('quotes no win %s', (_, given) => {
  expect(parlayWin(parlayOf(given))).toBeUndefined();
});

// Two lines at -110 multiply to about 3.645, which rounds to 3.6. Bought points at +100 replace
// the -110 and give 2 * 1.909, so 3.8.
it('multiplies prices to a factor of one place', () => {
  const compiled = (...lines: CompiledLineDetails[]) => ({
    CompiledDetailsList: [{ WagerType: 1, CompiledLineDetailsList: lines }],
  });
  expect(parlayFactor(compiled(basic, basic))).toBe(3.6);
  expect(parlayFactor(compiled(line(-110, 'NFL', { NewLineOdds: 100 }), basic))).toBe(3.8);
  expect(parlayFactor(undefined)).toBe(0);
  expect(parlayFactor({})).toBe(0);
});
