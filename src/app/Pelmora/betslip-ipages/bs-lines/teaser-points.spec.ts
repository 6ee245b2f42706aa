import type { Line } from '../../../models/lines';
import { plays, teamOffer } from '../pick';
import { teaserPick } from './teaser-points';

const line: Line = {
  Vsprdt: '-7',
  Vsprdoddst: '-110',
  Hsprdt: '7',
  Hsprdoddst: '-110',
  Ovt: '44.5',
  Ovoddst: '-110',
  Unt: '44.5',
  Unoddst: '-110',
  Voddsh: '-340',
  Voddst: '-340',
};
const game = { IdGame: 5, Lines: [line] };
const teaser = { IdWagerType: 201, NFLSide: 6, NFLTotal: 6 };

describe('a pick for an open teaser', () => {
  it.each([
    ['visitorSpread', 'NFL', -1, '-1-110'],
    ['homeSpread', 'NFL', 13, '+13-110'],
    ['over', 'NFL', 50.5, 'o50&frac12;-110'],
    ['under', 'NFL', 50.5, 'u50&frac12;-110'],
    ['over', 'MLB', 44.5, 'o44&frac12;-110'],
    ['visitorMoneyLine', 'NFL', 0, '-340'],
  ] as const)('moves the points of %s in %s', (play, sport, Points, Selection) => {
    const pick = teaserPick(teamOffer(plays[play], game, line, sport, false), teaser);
    expect(pick).toMatchObject({ Points, LinePoints: Points, Selection, LineValue: Selection });
  });

  it('stays as it is where the price hands over no line', () => {
    const offer = teamOffer(plays.over, game, line, 'NFL', true);
    expect(teaserPick(offer, teaser)).toBe(offer.pick);
  });
});
