import type { Games, Line } from '../../models/lines';
import { choiceOffer, pickKey, plays, teamOffer } from './pick';

const line: Line = {
  Vsprdt: '7.5',
  Vsprdoddst: '-110',
  Vsprdh: '+7&frac12;-110',
  Ovt: '45.5',
  Ovoddst: '-105',
  Ovh: 'o45&frac12;-105',
  Vspoddst: '230',
  Vsph: '+230',
  IsDerivative: false,
};
const game: Games = {
  IdGame: 5,
  Vnum: 101,
  Hnum: 102,
  Vtm: 'Boise',
  Htm: 'Denver',
  Gdesc: 'Neutral site',
  Lines: [line],
};
const choice: Line = { IsTnt: true, Tmnum: 7001, Tmname: 'Yes', Odds: '-130', Oddsh: '-130' };

describe('a pick', () => {
  it('of a team carries what the server reads', () => {
    expect(teamOffer(plays.visitorSpread, game, line, 'NFL', false).pick).toEqual({
      IdGame: 5,
      Play: 0,
      Points: '7.5',
      Odds: '-110',
      Pitcher: 0,
      IsOnOpenBets: false,
      PointsPurchased: 0,
      Rotation: 101,
      Selection: '+7&frac12;-110',
      Team: 'Boise',
      IsTnt: false,
      LineValue: '+7&frac12;-110',
      LineOdds: '-110',
      LinePoints: '7.5',
      IdSport: 'NFL',
      LineName: 'Neutral site',
      Amount: 0,
      WinAmount: 0,
      Tnum: undefined,
      Ovt: '45.5',
      IsDerivate: false,
      DerivateType: undefined,
      Derivatelvl: undefined,
      IsSpread: true,
    });
  });

  it('of an over is booked on the visitor, and of a draw on the number after the home team', () => {
    const over = teamOffer(plays.over, game, line, 'SOC', true);
    expect(over.pick).toMatchObject({ Play: 2, Rotation: 101, Team: 'Boise', IsTotal: true });
    expect(over.pick).not.toHaveProperty('Ovt');
    const draw = teamOffer(plays.draw, game, line, 'SOC', false).pick;
    expect(draw).toMatchObject({
      Play: 6,
      Rotation: 103,
      Team: 'Draw',
      Points: 0,
      Selection: '230',
    });
  });

  it.each([
    ['game', 7001, 7001, undefined],
    ['family', 7001, 10, 'Neutral site'],
    ['familyOf1X2', 7001, 7001, 'Neutral site'],
    ['proposition', 102, 101, undefined],
    ['propositionOf1X2', 102, 101, 'Neutral site'],
  ] as const)('of a contestant in a %s has its numbers', (place, Rotation, Play, LineName) => {
    const { pick } = choiceOffer(place, game, choice, 'TNT');
    expect(pick).toMatchObject({ Rotation, Play, LineName, IsTnt: true, Team: 'Yes', Points: 0 });
  });

  it('is the same at another price, and another one on another line', () => {
    const main = teamOffer(plays.visitorSpread, game, line, 'NFL', false).pick;
    const half = { ...line, DerivativeType: '1st Half', DerivativeLvl: 1 };
    const further = teamOffer(plays.visitorSpread, game, half, 'NFL', false).pick;
    const no = choiceOffer('proposition', game, { ...choice, Tmname: 'No' }, 'PROP').pick;
    const yes = choiceOffer('proposition', game, choice, 'PROP').pick;
    const moved = { ...main, Odds: '-120', Selection: '+7-120' };
    expect(pickKey(moved)).toBe(pickKey(main));
    const others = [main, further, yes, no, { ...main, Play: 2 }];
    expect(new Set(others.map(pickKey)).size).toBe(others.length);
    const places = ['family', 'familyOf1X2', 'propositionOf1X2'] as const;
    const keys = places.map((place) => pickKey(choiceOffer(place, game, choice, 'SOC').pick));
    expect(new Set(keys).size).toBe(1);
  });
});
