/*
 * Answers one call with a fixed list of two outside shops, each with a picture, descriptions in
 * HTML and the accounts to pay to. Nothing is booked or stored here. Only the links to the
 * pictures and to the help page vary, since they start with the origin of the call.
 */
import type { FastChargeInformationDto } from '../../src/app/Cashier/Models/fast-charges.ts';
import { get, type Operation } from '../operation.ts';
import { playerOf } from './counter.ts';

/** Shops outside the cashier that take deposits for it. */
export const fastCharges: Readonly<Record<string, Operation>> = {
  'Player/FastChargesGetProvidersInformation': get((call): FastChargeInformationDto[] => {
    playerOf(call);
    const picture = (name: string) => `${call.origin}/pictures/methods/${name}.svg`;
    // Fields without content are sent as empty texts rather than left out, as with the QR
    // information of the phone account.
    return [
      {
        DisplayName: 'Corner Kiosk',
        ImageUrl: picture('kiosk'),
        Description: '<p>Name your <b>player number</b> and pay in cash.</p>',
        Description2: '<ul><li>Open every day, 7 to 23</li><li>From 10 to 500 USD</li></ul>',
        Account: [
          { Account: 'KIOSK-4471-0082', QrInformation: 'kiosk:4471-0082?to=cashier' },
          { Account: 'By phone: 555 0167', QrInformation: '' },
        ],
      },
      {
        DisplayName: 'Puerto Norte Pay',
        ImageUrl: picture('norte'),
        Description:
          `<p>Send it from the bank's app. <a href="${call.origin}/outside/coin.html">` +
          'How that works</a></p>',
        Description2: '',
        Account: [{ Account: 'PNP 0093 5521 7740', QrInformation: 'pnp:009355217740' }],
      },
    ];
  }),
};
