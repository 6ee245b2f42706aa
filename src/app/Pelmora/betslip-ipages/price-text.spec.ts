import type { LineCompile } from '../../models/wager-compile';
import { movement, priceText } from './price-text';

describe('the text of a price', () => {
  it.each([
    ['+7&frac12;-110', '-110', { points: '+7½', odds: '-110' }],
    ['o45&frac12; -110', '-110', { points: 'o45½', odds: '-110' }],
    ['PK-105', '-105', { points: 'PK', odds: '-105' }],
    ['+7&frac12;+105', '105', { points: '+7½', odds: '+105' }],
    ['+270', '270', { odds: '+270' }],
    ['1.91', '-110', { odds: '1.91' }],
    ['-7&frac12; 10/11', '-110', { points: '-7½', odds: '10/11' }],
    ['-7 100/100', '100', { points: '-7', odds: '100/100' }],
    ['-7 <b>-110</b>', '-110', { markup: '-7 <b>-110</b>' }],
    ['', '', { odds: '-' }],
  ])('"%s" keeps points and odds apart', (shown, odds, parts) => {
    expect(priceText(shown, odds)).toEqual({ ...parts, isOffered: !!shown });
  });

  const pick = (Points: string | number, Odds: string): LineCompile => ({
    IdGame: 5,
    Play: 0,
    Points,
    Odds,
  });
  it.each([
    [pick('7.5', '-110'), pick('8', '-115'), 'up'],
    [pick('7.5', '-110'), pick('7.5', '-115'), 'down'],
    [pick(0, '-105'), pick(0, '105'), 'up'],
    [pick(0, '105'), pick(0, '105'), ''],
    [{ ...pick(0, '105'), IdGame: 6 }, pick(0, '120'), ''],
    [undefined, pick(0, '120'), ''],
  ] as const)('tells where it went', (before, now, way) => {
    expect(movement(before, now)).toBe(way);
  });
});
