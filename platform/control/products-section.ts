/*
 * Renders links to pages that no menu or page leads to, to the demos, and to poker as an outside
 * site opens it. For the last, the number of the site, the player's name and a token go into the
 * query, and the links vary these to show different outcomes. The casino section of the control
 * page builds its links with outsideLink too.
 */
import { type Account, outsideToken } from '../accounts.ts';
import { outsideSite } from '../brands.ts';
import type { World } from '../world.ts';
import { escape } from './markup.ts';

/** The pages that no menu leads to. */
const pages = ['betGamesTV', 'venHorses', 'venAmericanas', 'DigitalSport', 'trelliq'];
/** Of the builds for this platform alone. */
const demos = [
  'vig',
  'evolution-gaming',
  'bet-soft',
  'nucleus',
  'concept',
  'endorphina',
  'xpress-gaming',
  'games-and-frame',
  'other-window',
  'in-place',
  'bonuses',
  'brand-list',
];

const link = (path: string, label: string): string =>
  `<a class="button" href="${escape(`/backend/${path}`)}">${escape(label)}</a>`;

/** A link as another site writes it for its player. */
export function outsideLink(
  page: string,
  { name }: Account,
  label: string,
  { token, site = outsideSite }: { readonly token: string; readonly site?: number },
): string {
  const query = new URLSearchParams({ SId: String(site), Player: name, Token: token });
  return link(`${page}?${query}`, label);
}

export function productsSection({ accounts }: World): string {
  const player = accounts.find(({ name }) => name === 'lsolano');
  const token = player ? outsideToken(player) : '';
  // Each link after the first changes one thing: the second the token, the third the number of the
  // site. Without the account there are no links.
  const poker = player
    ? outsideLink('poker', player, 'Poker, good token', { token }) +
      outsideLink('poker', player, 'Poker, wrong token', { token: 'old' }) +
      outsideLink('poker', player, 'Poker, no access', { token, site: outsideSite + 1 })
    : '';
  return `<p>lsolano has every product.</p>
    <h3>Pages without a way in the menu</h3>
    <div class="choices">${pages.map((path) => link(path, path)).join('')}</div>
    <h3>What no page shows</h3>
    <div class="choices">${demos.map((path) => link(`demo/${path}`, path)).join('')}</div>
    <h3>Poker as an outside site opens it</h3><div class="choices">${poker}</div>`;
}
