/*
 * Pins which part of a value is left after the marker of another text.
 */
import { SubstringPipe } from './substring.pipe';

describe('SubstringPipe', () => {
  // In the last row "]" is at 1 of a text of length 4, so the value is cut from 2 to 4: "cd".
  it.each([
    ['[1H] Lakers -3', '[1H] Lakers -3', ']', ' Lakers -3'],
    ['[1H] [Alt] Lakers', '[1H] [Alt] Lakers', ']', ' [Alt] Lakers'],
    ['Lakers -3', 'Lakers -3', ']', 'Lakers -3'],
    ['another value', 'Lakers -3', ']', 'Lakers -3'],
    ['abcdefghij', 'x]yz', ']', 'cd'],
  ])('cuts %j by %j at %j', (value, text, marker, expected) => {
    expect(new SubstringPipe().transform(value, text, marker)).toBe(expected);
  });
});
