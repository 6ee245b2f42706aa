/*
 * Renders the cashier's part of the control page from the state of the world: a table of
 * transactions, a form for notes, the choices for methods that ask first, and the payout
 * addresses. Nothing is changed here; the buttons and the form only name an action, such as
 * settle, note or sight, and carry the record that the action of that name takes.
 */
import { EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus } from '../../src/app/Cashier/Models/transactions.ts';
import { type Sight, sights } from '../cashier/sights.ts';
import { wallets } from '../cashier/coins.ts';
import { currencyOf, nameOf } from '../cashier/methods.ts';
import { titleOf } from '../cashier/desk.ts';
import { isOpen, type Transaction } from '../cashier/transaction.ts';
import type { World } from '../world.ts';
import { button, escape, money } from './markup.ts';

/** What has ended is told by the players' reports. */
export function cashierSection({ began, cashier }: World): string {
  // An open transaction is listed whatever its age, an ended one only if its time is not before
  // the start of this world.
  const rows = cashier.transactions.filter((one) => isOpen(one) || one.at >= began).map(row);
  // Reversing in place is harmless to the world, as filter and map have already made a new array.
  return `<table>${rows.reverse().join('')}</table>
    <form data-action="note">
      <label class="field"><input name="id" inputmode="numeric" placeholder=" " required />
        <span># of transaction</span></label>
      <label class="field"><input name="text" placeholder=" " required /><span>Note</span></label>
      <button class="button">Write as customer service</button>
    </form>
    ${[...cashier.sights].map(choice).join('')}
    <details><summary>Addresses for payouts in coins</summary>${addresses.join('')}</details>`;
}

/**
 * Put together once at loading, since the wallets do not depend on the world.
 */
const addresses = wallets.map(
  ({ coin, address }) => `<p>${nameOf(coin)}: <code>${address}</code></p>`,
);
const names = Object.entries(TransactionStatus);

/** What players find at a method that asks first. */
function choice([page, chosen]: readonly [string, Sight]): string {
  // The key holds the method and the type with a space between: "12 1" gives method 12 and type 1.
  // The whole key goes back with the button, so the action sets the same entry.
  const [method = 0, type] = page.split(' ').map(Number);
  // Whatever is not a deposit is called a payout.
  const way = type === EnumTransactionType.Deposit ? 'deposit' : 'payout';
  const buttons = sights.map((sight) =>
    button(sight + (sight === chosen ? ' ✓' : ''), 'sight', { page, sight }),
  );
  return `<h3>${nameOf(method)} ${way} opens with</h3><div class="choices">${buttons.join('')}</div>`;
}

function row(one: Transaction): string {
  const settle = (label: string, state: number): string =>
    button(label, 'settle', { id: one.id, state }, 'text-button');
  const ends = [
    settle('Approve', TransactionStatus.Approved),
    settle('Reject', TransactionStatus.Rejected),
    settle('Expire', TransactionStatus.Expired),
  ];
  // The player's name and the offer are escaped because they are put into markup as text. An ended
  // transaction keeps its last cell, but empty, so it can't be settled again from here.
  return `<tr>
    <td>${one.id}</td>
    <td>${escape(one.player)}, ${titleOf(one).toLowerCase()}
      ${one.offer ? `<br>${escape(one.offer)}` : ''}</td>
    <td>${money(one.amount)} ${currencyOf(one.currency)?.Code}</td>
    <td>${names.find(([, state]) => state === one.state)?.[0]}</td>
    <td>${isOpen(one) ? ends.join(' · ') : ''}</td>
  </tr>`;
}
