/*
 * Books PayPal deposits and payouts through one operation and shows their details afterwards.
 * `transfer` adapts the form for `book`, keeps the form under the booked transaction and mails a
 * deposit's payment page to the address entered. The details operation reads the form back and
 * fills gaps in a deposit from the player's profile.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  PayPalDetailsDto,
  PayPalResultDto,
  PaypalTransferModel,
} from '../../src/app/Cashier/Models/paypal.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { book, paymentPage, playerOf, transactionOf } from './counter.ts';
import { isPayout, type Transaction } from './transaction.ts';

/** What the player wrote into the form. */
const forms = new WeakMap<Transaction, PaypalTransferModel>();

function transfer(call: Call<PaypalTransferModel>): PayPalResultDto {
  const { IdTransactionType, Amount, BonusSelected } = call.body;
  const { Deposit, Payout } = EnumTransactionType;
  // The form nests its amount one level deeper than `book` is given it. A missing amount becomes
  // an empty string.
  const wish = { ...call, body: { Amount: Amount?.Amount ?? '', BonusSelected } };
  // Anything other than Payout is booked as a deposit, a missing type included.
  const type = IdTransactionType === Payout ? Payout : Deposit;
  const found = book(wish, type, EnumPaymentMethodTolo.PayPal);
  if (found === 'busy') return { StatusCode: -7 };
  if (found === 'no funds') return { StatusCode: -9 };
  if ('limit' in found) return { StatusCode: -6, Message: found.limit };
  // Has to follow the refusals: a WeakMap takes only objects as keys here, and would throw on
  // 'busy'.
  forms.set(found, call.body);
  if (!isPayout(found)) sendInstructions(call, found);
  const { id, state, amount } = found;
  return { StatusCode: 1, IdTransaction: id, IdTransStatus: state, Amount: amount };
}

/** Where to pay is told by e-mail alone. */
function sendInstructions(call: Call<PaypalTransferModel>, transaction: Transaction): void {
  call.world.mails.push({
    at: new Date().toISOString(),
    to: call.body.Email ?? '',
    subject: 'Pay your deposit',
    text: `Pay deposit ${transaction.id} here: ${paymentPage(call, transaction)}`,
  });
}

export const paypal: Readonly<Record<string, Operation>> = {
  'Player/RequestPayPalTransaction': post(transfer),
  'Player/PayPalGetDetails': get((call): PayPalDetailsDto => {
    const transaction = transactionOf(call);
    const own = playerOf(call).details;
    const [owner, address] = [`${own.Name} ${own.LastName}`, own.Email];
    // Payments entered as past history never went through `transfer` and have no form, so all four
    // may be undefined. A deposit then shows the player's own name and address.
    const { Name, Email, DestinationName, DestinationEmail } = forms.get(transaction) ?? {};
    return isPayout(transaction)
      ? { DestinationName, DestinationEmail, Note: 'Payout to PayPal' }
      : { Name: Name ?? owner, Email: Email ?? address, Note: 'Deposit from PayPal' };
  }),
};
