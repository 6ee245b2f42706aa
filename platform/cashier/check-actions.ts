/*
 * Tells the client what to show for a payment method: a form, a contact message or nothing
 * special. The choice is read from the cashier's sights, kept by method and transaction type.
 */
import {
  CheckAction,
  type RequestMessagePayment,
  type ResultMessagePayment,
} from '../../src/app/Cashier/Models/check-action.ts';
import type { Call } from '../operation.ts';
import { playerOf } from './counter.ts';
import { pageOf } from './sights.ts';

export function checkAction(call: Call<RequestMessagePayment>): ResultMessagePayment {
  playerOf(call);
  const { IdPaymentMethod, IdTransactionType } = call.body;
  const sight = call.world.cashier.sights.get(pageOf(IdPaymentMethod, IdTransactionType));
  const outside = `${call.origin}/outside/contact.html`;
  const contact = {
    StatusCode: CheckAction.Message,
    Email: 'payments@harbor.example',
    Phone: '+1 555 010 0142',
    PhoneWO: `${outside}?who=Payments&chat=15550100142`,
    OtherInfo: 'Every day from 9 AM to 9 PM. Please name your player number.',
  };
  if (sight === 'message') return contact;
  // Same contact details as for a message, plus an address to go to.
  if (sight === 'provider') return { ...contact, UrlRedirect: `${outside}?who=Dolar%20Dolar` };
  // A page without an entry counts as None.
  return { StatusCode: sight === 'form' ? CheckAction.Form : CheckAction.None };
}
