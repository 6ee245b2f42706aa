import { BsWagerTypeEnum as Type } from '../../../models/wager-type';
import { actionFor } from './dispatch';

const oneLine = { problem: 'ErrorMessages.error_Msg_PleaseSelectAtLeastOneLine' };
const tooMany = { problem: 'ErrorMessages.error_Msg_ReverseBetMaxSelections' };

it.each([
  [0, Type.Parlay, undefined],
  [1, Type.Straight, { begin: 'straights' }],
  [5, Type.Straight, { begin: 'straights' }],
  [1, Type.Parlay, { begin: 'wager' }],
  [2, Type.Parlay, { begin: 'wager' }],
  [1, Type.Teaser, { begin: 'teaser with an open spot' }],
  [2, Type.Teaser, { begin: 'teaser' }],
  [1, Type.IfWinOnly, oneLine],
  [2, Type.IfWinOrTie, { begin: 'wager' }],
  [1, Type.RoundRobin, oneLine],
  [2, Type.RoundRobin, { problem: 'ErrorMessages.error_Msg_RRminSelections' }],
  [3, Type.RoundRobin, { begin: 'wager' }],
  [4, Type.WinReverse, { begin: 'wager' }],
  [5, Type.WinReverse, tooMany],
  [5, Type.ActionReverse, tooMany],
  [5, Type.IfWinOnly, { begin: 'wager' }],
])('%i picks as a wager of type %i', (count, type, action) => {
  const picks = { count, type, areFilling: false, haveAsianHandicap: false };
  expect(actionFor(picks)).toEqual(action);
});

it('fills an open wager whatever type is chosen', () => {
  const picks = { count: 1, type: Type.IfWinOnly, areFilling: true, haveAsianHandicap: false };
  expect(actionFor(picks)).toEqual({ begin: 'fill' });
});

it('takes no quarter points into a round robin', () => {
  const picks = { count: 3, areFilling: false, haveAsianHandicap: true };
  expect(actionFor({ ...picks, type: Type.RoundRobin })).toEqual({
    problem: 'ErrorMessages.error_Msg_AsianHandiCapInParlay',
  });
  expect(actionFor({ ...picks, type: Type.Parlay })).toEqual({ begin: 'wager' });
});
