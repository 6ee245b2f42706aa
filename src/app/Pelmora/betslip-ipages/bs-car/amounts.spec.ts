import type { CompiledDetails } from '../../../models/wager-compile';
import type { WagerTerms } from '../../../odds/wager';
import * as amounts from './amounts';

const terms: WagerTerms = {
  lineStyle: 'E',
  table: [],
  preferences: { RealRound: false, RoundType: false },
  profile: undefined,
  amountPerUnit: 1,
  limits: [],
};

const exact = { ...terms, preferences: { RealRound: false, RoundType: true } };

function straight(OriginalOdds: number, OptionParameter = 0, NewLineOdds = 0): CompiledDetails {
  const line = { IdSport: 'NFL', Odds: OriginalOdds, OriginalOdds, NewLineOdds };
  const WagerOptions = { OptionType: 0, OptionParameter } as const;
  return { WagerType: 0, CompiledLineDetailsList: [{ ...line, WagerOptions }] };
}

const teaser: CompiledDetails = {
  ...straight(-110),
  WagerType: 2,
  TeaserOdds: { Odds: -110, BuyHalf: -130 },
  TeaserPointPurchased: '0.5',
};

type Fields = Pick<CompiledDetails, 'UsrRisk' | 'UsrWin' | 'IsRisk'>;

it.each<[string, Fields, CompiledDetails]>([
  [
    'cuts the win of a straight',
    { UsrRisk: 100, UsrWin: 90, IsRisk: true },
    amounts.Straight_CalculateWin(straight(-110), 100, terms),
  ],
  [
    'rounds its risk up',
    { UsrRisk: 58, UsrWin: 50, IsRisk: false },
    amounts.Straight_CalculateRisk(straight(-115), 50, terms),
  ],
  [
    'prices the points that were bought',
    { UsrRisk: 130, UsrWin: 100, IsRisk: false },
    amounts.Straight_CalculateRisk(straight(-110, 1, -130), 100, terms),
  ],
  [
    'bets the computed risk of an amount for all, also on other terms',
    { UsrRisk: 121, UsrWin: 100, IsRisk: true },
    amounts.onTerms(amounts.SetAmountForAllSelections(straight(-110, 1, -120), 100, terms), {
      ...terms,
      lineStyle: 'D',
    }),
  ],
  [
    'keeps the fraction that a tapped amount brought, at a book that has them',
    { UsrRisk: 16.5, UsrWin: 15, IsRisk: false },
    amounts.onTerms(amounts.StrCalculateDefaultAmount(straight(-110), 15, exact), exact),
  ],
  [
    'shows the win that the computed risk of an amount for all is booked with',
    { UsrRisk: 15, UsrWin: 12, IsRisk: true },
    amounts.SetAmountForAllSelections(straight(-110, 1, -120), 12.5, terms),
  ],
  [
    'keeps an amount for all whose price is not known yet',
    { UsrRisk: undefined, UsrWin: 100, IsRisk: true },
    amounts.SetAmountForAllSelections(straight(-110, 1, -120), 100, {
      ...terms,
      preferences: undefined,
    }),
  ],
  [
    'empties both for an amount of 0',
    { UsrRisk: undefined, UsrWin: undefined, IsRisk: true },
    amounts.Straight_CalculateWin(straight(-110), 0, terms),
  ],
  [
    'empties the other one without a price',
    { UsrRisk: 100, UsrWin: undefined, IsRisk: true },
    amounts.Straight_CalculateWin(straight(0), 100, terms),
  ],
  [
    'takes a usual amount as the risk of an underdog',
    { UsrRisk: 25, UsrWin: 27, IsRisk: true },
    amounts.StrCalculateDefaultAmount(straight(110), 25, terms),
  ],
  [
    'and as the win of a favourite',
    { UsrRisk: 150, UsrWin: 100, IsRisk: false },
    amounts.StrCalculateDefaultAmount(straight(-150), 100, terms),
  ],
  [
    'reads one amount for all straights the same way',
    { UsrRisk: 110, UsrWin: 100, IsRisk: false },
    amounts.SetAmountForAllSelections(straight(-110), 100, terms),
  ],
  [
    'but then bets the computed amount where points were bought',
    { UsrRisk: 14, UsrWin: 12, IsRisk: true },
    amounts.SetAmountForAllSelections(straight(-105, 0.5, -110), 12, terms),
  ],
  [
    'prices a teaser by its points',
    { UsrRisk: 100, UsrWin: 76, IsRisk: true },
    amounts.ListTeaser_CalculateWin(teaser, 100, terms),
  ],
  [
    'keeps the amount that was typed when its points change',
    { UsrRisk: 110, UsrWin: 100, IsRisk: false },
    amounts.TeaserCalculateBuyPoints(
      amounts.ListTeaser_CalculateRisk(teaser, 100, terms),
      '0',
      terms,
    ),
  ],
  [
    'prices a leg to the cent',
    { UsrRisk: 37.95, UsrWin: 33, IsRisk: false },
    amounts.IWO_CalculateRisk(straight(-115), 33),
  ],
  [
    'takes a usual amount as the risk of an underdog’s leg',
    { UsrRisk: 100, UsrWin: 150, IsRisk: true },
    amounts.IWOCalculateDefaultAmount(straight(150), 100),
  ],
])('%s', (_what, fields, wager) => {
  const { UsrRisk, UsrWin, IsRisk } = wager;
  expect({ UsrRisk, UsrWin, IsRisk }).toEqual(fields);
});
