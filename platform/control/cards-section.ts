/*
 * Renders the part of the control page about cards: buttons that choose who takes them, and a
 * legend of the card endings that fail.
 */
import { CardProcessor } from '../../src/app/Cashier/Models/credit-card.ts';
import { badCards } from '../cashier/bank.ts';
import type { World } from '../world.ts';
import { button } from './markup.ts';

/** Any other number means the card wallet. */
const processors = [
  ['The card wallet', 27],
  ['A page of its own', CardProcessor.OwnPage],
  ['Billpocket', CardProcessor.Billpocket],
] as const;

export function cardsSection({ cashier }: World): string {
  // The tick needs an exact match, so a processor number outside this list ticks no button, though
  // the card wallet is then in use.
  const choices = processors.map(([name, id]) =>
    button(name + (id === cashier.cardProcessor ? ' ✓' : ''), 'processor', { id }),
  );
  const bad = Object.entries(badCards).map(([end, problem]) => `${end}: ${problem}`);
  return `<h3>Who takes the players' cards</h3><div class="choices">${choices.join('')}</div>
    <h3>New cards</h3>
    <p>Sixteen figures: 4… is a Visa, 5… a MasterCard. The last three are the security code.
    The last four decide what becomes of it. ${bad.join(', ')}; all others are good.</p>`;
}
