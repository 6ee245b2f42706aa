/*
 * Holds the fixed terms of the house as constants, worked out once when the module loads. Short
 * tables of odds are spread into the fuller records that the client's models expect, so a price is
 * changed in its table and the limits, teasers and titles follow. Position carries meaning in
 * these tables: the index of a row gives the number of teams.
 */
import { americanFactor } from '../../src/app/odds/line-style.ts';
import type {
  CBookPreferences,
  CLineStyleOdds,
  CParlayLimitData,
  CProfile,
} from '../../src/app/models/parlay.ts';
import type { TeaserProfileInfoDto } from '../../src/app/models/teaser.ts';
import { BsWagerTypeEnum as Type, type WagerTypeModel } from '../../src/app/models/wager-type.ts';

/** On which terms this house takes wagers, from everybody the same. */
export const profile: CProfile = {
  IdProfile: 5,
  cFreeplay: { FPMaxTeams: 3 },
  PLMaxGames: 8,
  PLMaxPayout: 100_000,
  PLOddsDefault: -110,
  PLLowerUseDefault: true,
  PLTrueOddsOption: true,
  PLParlayFormula: 0,
  lstBasic: ['NFL', 'CFB', 'NBA', 'CBB'].map((IdSport) => ({ IdSport, IsBasicSport: true })),
};

export const freePlayTerms = { oddsLimit: 400, maxPayout: 500 };

export const preferences: CBookPreferences = {
  RealRound: false,
  RoundType: false,
  UseTrueOdds: false,
};

export const amountPerUnit = 1;

/** What a parlay pays to 1, from two teams on. */
const parlayOdds = [2.6, 6, 12, 24, 45, 80, 150];

/**
 * The first entry is for two teams and the seventh for eight, which is also PLMaxGames, so the
 * table and that limit have to change together.
 */
export const parlayLimits: readonly CParlayLimitData[] = parlayOdds.map((Odds, index) => {
  const teams = index + 2;
  const limit = { NumTeams: teams, MaxTotalLines: teams, MaxOpenSpots: 2, Odds };
  return { ...limit, MaxPayout: 0, ExtraJuice: 0 };
});

/** Every price that the board uses, in each line style. */
export const lineStyleOdds: readonly CLineStyleOdds[] = Array.from(
  { length: 1 + 2 * 180 },
  (_, index) => (index - 180) * 5,
)
  .filter((odds) => Math.abs(odds) >= 100)
  .map((AmericanOdds) => {
    // The factor includes the stake and the profit does not. At +150 they are 2.5 and 1.5, and
    // Malay, which turns negative above even money, is -1 / 1.5 = -0.67. The steps run from -900
    // to 900 by 5, so odds outside them have no entry.
    const factor = americanFactor(AmericanOdds);
    const profit = factor - 1;
    const round = (value: number, places: number): number => Number(value.toFixed(places));
    return {
      AmericanOdds,
      Decimal_3: round(factor, 3),
      Decimal_2: round(factor, 2),
      HongKong: round(profit, 2),
      Indo: round(AmericanOdds / 100, 2),
      Malay: round(profit <= 1 ? profit : -1 / profit, 2),
      FractionalValue: profit,
    };
  });

export interface Teaser extends TeaserProfileInfoDto {
  readonly TeaserSize: number;
  readonly title: string;
  /** By the points bought: none, a half, one. */
  readonly odds: readonly [number, number, number];
}

/**
 * One row for each size from two teams to five, its columns in the order of the points bought.
 */
const teaserOdds: readonly (readonly [number, number, number])[] = [
  [-110, -120, -130],
  [160, 150, 140],
  [260, 240, 220],
  [400, 370, 340],
];

/** Six points in football and four in basketball, or seven and five at a lower price. */
export const teasers: readonly Teaser[] = [0, 1].flatMap((extra) =>
  teaserOdds.map((odds, index) => {
    const [football, basketball] = [6 + extra, 4 + extra];
    // Lowers 160 to 130 and -110 to -130. The smallest plus price in the table, 140, becomes 110
    // and so stays clear of the gap between -100 and +100.
    const cheaper = (price: number): number => (price > 0 ? price - 30 : price - 20);
    // The ids run from 201 to 204 for the first set of points and from 301 to 304 for the second.
    return {
      IdWagerType: 201 + extra * 100 + index,
      TeaserSize: index + 2,
      MaxOpenSpots: index ? 1 : 2,
      NFLSide: football,
      NFLTotal: football,
      CFBSide: football,
      CFBTotal: football,
      NBASide: basketball,
      NBATotal: basketball,
      CBBSide: basketball,
      CBBTotal: basketball,
      title: `${football} POINTS, ${index + 2} TEAMS`,
      odds: extra ? [cheaper(odds[0]), cheaper(odds[1]), cheaper(odds[2])] : odds,
    };
  }),
);

/**
 * The second text becomes the end of a translation key, so its spelling and spaces count: 'Round
 * Robin' gives 'Generics.Round Robin'.
 */
const offered: readonly (readonly [number, string])[] = [
  [Type.Straight, 'Straight'],
  [Type.Parlay, 'Parlay'],
  [Type.Teaser, 'Teaser'],
  [Type.IfWinOnly, 'IfWinOnly'],
  [Type.IfWinOrTie, 'IfWinOrTie'],
  [Type.RoundRobin, 'Round Robin'],
  [Type.WinReverse, 'WinReverse'],
  [Type.ActionReverse, 'ActionReverse'],
];

export const wagerTypes: readonly WagerTypeModel[] = offered.map(([WagerTypeId, name]) => ({
  WagerTypeId,
  Available: true,
  translate: `Generics.${name}`,
}));
