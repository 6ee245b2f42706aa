/*
 * Checks the three packers by undoing the base64 and comparing the text field by field. The plain
 * fields of a request are checked too, since the typed values may travel in `ControlData` alone.
 */
import { packCard, packSecurityCode, packWalletCard } from './control-data';

const packing = { multiplier: 37, offset: 58, filler: 'none' };
const opened = ({ ControlData }: { ControlData: string }) => atob(ControlData);

describe('Card data', () => {
  // The code goes through multiplier and offset: 213 * 37 - 58 = 7823. It is read as a number, so
  // leading zeros go ('0070' counts as 70 and gives 2532), and a small code may end below zero: 1
  // * 37 - 58 = -21.
  it.each([
    ['213', '5100120034002148:7823:04:2030'],
    ['0070', '5100120034002148:2532:04:2030'],
    ['001', '5100120034002148:-21:04:2030'],
  ])('of one payment travel packed alone, with the code %s', (CVV, text) => {
    const card = { CardNumber: '5100120034002148', ExpiredMonth: '04', ExpiredYear: '2030' };
    const { ControlData, ...plain } = packCard({ ...card, CVV }, packing);
    expect(plain).toEqual({ CardNumber: 'none', CVV: 0, ExpiredMonth: 0, ExpiredYear: 0 });
    expect(atob(ControlData)).toBe(text);
  });

  it.each([
    [
      { CreditCardNumber: '4000120034001017', Exp_Month: '09', Exp_Year: '28' },
      '978:4000120034001017:275:TOLO',
    ],
    [{ Exp_Month: '01', Exp_Year: '30' }, '1052::-21:TOLO'],
    [{}, ':::TOLO'],
  ])('of the wallet travel packed alone: %o', (card, text) => {
    const { ControlData, ...plain } = packWalletCard(card, packing);
    expect(plain).toEqual({ CreditCardNumber: 'none', Exp_Month: '0', Exp_Year: '0' });
    expect(atob(ControlData)).toBe(text);
  });

  it('hides the code of a stored card behind a new number each time', () => {
    // Two draws for each request, first the one up to 10, then the one up to 999. The last pair
    // gives 1 + floor(3.5) = 4 and 1 + floor(499.5) = 500, so the code '017' becomes 17 * 500 - 58
    // = 8442.
    const draws = [0, 0, 0.999, 0.999, 0.35, 0.5];
    vi.spyOn(Math, 'random').mockImplementation(() => draws.shift() ?? NaN);
    const form = { Cvv: '017', Amount: '150.5', Ip: '10.0.0.10' };
    const requests = [1, 2, 3].map(() => packSecurityCode(form, packing));
    vi.restoreAllMocks();
    expect(requests.map(({ Cvv }) => Cvv)).toEqual([1, 999, 500]);
    expect(requests.map(opened)).toEqual([
      '1.1.1.-41:150.5:10.0.0.10:TOLO',
      '10.10.999.16925:150.5:10.0.0.10:TOLO',
      '4.4.500.8442:150.5:10.0.0.10:TOLO',
    ]);
  });
});
