import { EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus } from '../../src/app/Cashier/Models/transactions.ts';
import { currencyOf, nameOf } from '../cashier/methods.ts';
import { isOpen, type Transaction } from '../cashier/transaction.ts';
import type { World } from '../world.ts';
import { button, escape, money } from './markup.ts';

export function cashierSection({ cashier }: World): string {
  const names = Object.entries(TransactionStatus);
  const row = (one: Transaction): string => {
    const isDeposit = one.type === EnumTransactionType.Deposit;
    const settle = (label: string, state: number): string =>
      button(label, 'settle', { id: one.id, state }, 'text-button');
    const ends = [
      settle('Approve', TransactionStatus.Approved),
      settle('Reject', TransactionStatus.Rejected),
      settle('Expire', TransactionStatus.Expired),
    ];
    return `<tr>
      <td>${one.id}</td>
      <td>${escape(one.player)}, ${nameOf(one.method)} ${isDeposit ? 'deposit' : 'payout'}
        ${one.offer ? `<br>${escape(one.offer)}` : ''}</td>
      <td>${money(one.amount)} ${currencyOf(one.currency)?.Code}</td>
      <td>${names.find(([, state]) => state === one.state)?.[0]}</td>
      <td>${isOpen(one) ? ends.join(' · ') : ''}</td>
    </tr>`;
  };
  const rows = [...cashier.transactions].reverse().map(row);
  return rows.length ? `<table>${rows.join('')}</table>` : '<p>Nobody has paid yet.</p>';
}
