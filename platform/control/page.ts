/*
 * Builds the control page as one string of HTML, section by section, from the state of a world.
 * Buttons and forms carry the name of an action and its record in data attributes;
 * /control/page.js posts them, fetches this page again and puts its main element in place of the
 * old one. So the sections here keep no state of their own: what they show is read from the world
 * at each rendering.
 */
import type { Play } from '../../src/app/models/wager-compile.ts';
import { type Account, outsideToken } from '../accounts.ts';
import type { Game } from '../sportsbook/board.ts';
import { amountAtRisk, available, openWagers } from '../sportsbook/ledger.ts';
import { oddsText, playText } from '../texts.ts';
import type { World } from '../world.ts';
import { cardsSection } from './cards-section.ts';
import { cashierSection } from './cashier-section.ts';
import { esportsSection } from './esports-section.ts';
import { button, escape, money } from './markup.ts';
import { outsideLink, productsSection } from './products-section.ts';

export function controlPage(world: World): string {
  // Whatever an action can change has to stand within main, since the script replaces nothing
  // else. The script itself stands outside, and so runs once, with its listeners on the document.
  return `<!doctype html>
<html lang="en">
  <head>
    <meta charset="utf-8" />
    <meta name="viewport" content="width=device-width, initial-scale=1" />
    <title>The demo platform</title>
    <link rel="icon" href="/assets/icon.png" />
    ${['tokens', 'base', 'frame', 'lines', 'account', 'widths']
      .map((name) => `<link rel="stylesheet" href="/control/styles/${name}.css" />`)
      .join('\n    ')}
    <link rel="stylesheet" href="/control/page.css" />
  </head>
  <body>
    <main>
      <header class="page-title"><h1>The demo platform</h1></header>
      ${section('Accounts', accounts(world))}
      ${section('What goes wrong next', switches(world))}
      ${section('Wagers', grading())}
      ${section('Cashier', cashierSection(world))}
      ${section('Cards', cardsSection(world))}
      ${section('Board', `<p>A tap on a price moves it against the player.</p>${board(world)}`)}
      ${section('E-sports', esportsSection(world))}
      ${section('Casino', casino(world))}
      ${section('Products', productsSection(world))}
      ${section('Site', themes(world) + signUps(world) + messageForm())}
      ${section('Sent mails and codes', mails(world))}
      ${section('Last calls', calls(world))}
      ${button('Start this world anew', 'reset', {})}
    </main>
    <script src="/control/page.js"></script>
  </body>
</html>`;
}

/**
 * Title and content go in as HTML, so a text that needs escaping has to be escaped before it gets
 * here.
 */
const section = (title: string, content: string): string =>
  `<section><h2>${title}</h2>${content}</section>`;

function accounts({ accounts: list }: World): string {
  const row = (account: Account): string => `<tr>
    <td><b>${escape(account.name)}</b></td>
    <td><code>${escape(account.password)}</code></td>
    <td>${money(available(account))}</td>
    <td>${money(amountAtRisk(account))}</td>
    <td>${openWagers(account).length}</td>
    <td>${button('Change the password', 'password', newPassword(account), 'text-button')}</td>
  </tr>`;
  const heads = ['Player', 'Password', 'Available', 'At risk', 'Open', ''];
  return `<table>
    <tr>${heads.map((head) => `<th>${head}</th>`).join('')}</tr>${list.map(row).join('')}
  </table>`;
}

/**
 * The button already holds the next password, the present one with a 2 behind it: abc becomes
 * abc2, and abc22 on the next tap, as the page is rendered anew in between.
 */
const newPassword = ({ name, password }: Account): object => ({ name, password: `${password}2` });

function switches({ switches: list, received }: World): string {
  const names = [...new Set(received.map(({ operation }) => operation))].sort();
  const pending = list.map((entry) => `<li><code>${escape(JSON.stringify(entry))}</code></li>`);
  // The value of each fault is JSON that the script merges into the record. The answer field
  // counts only with the fault that holds an answer; with the others the script drops it.
  return `<form data-action="switch">
    <label class="field"><input name="operation" list="operations" placeholder=" " />
      <span>Operation (any)</span></label>
    <datalist id="operations">
      ${names.map((name) => `<option value="${escape(name)}"></option>`).join('')}
    </datalist>
    <label class="field"><select name="fault">
      <option value='{"losesAnswer":true}'>does its work, but the answer is lost</option>
      <option value='{"status":500}'>is refused with status 500</option>
      <option value='{"status":401}'>is refused with status 401</option>
      <option value='{"answer":null}'>answers this instead of doing its work</option>
      <option value='{"delay":3000}'>answers after 3 seconds</option>
      <option value='{"delay":12000}'>answers after 12 seconds</option>
      <option value='{"delay":40000}'>answers after 40 seconds</option>
    </select><span>The next call</span></label>
    <label class="field"><input name="answer" placeholder=" " />
      <span>Its answer as JSON (empty: nothing)</span></label>
    <button class="button">Set</button>
  </form>
  <ul>${pending.join('')}</ul>`;
}

function grading(): string {
  // An empty record leaves the result to the scores; the others name one result for all.
  const choices = [
    ['Grade by the scores', {}],
    ['All won', { result: 'won' }],
    ['All lost', { result: 'lost' }],
    ['All even', { result: 'push' }],
  ] as const;
  const buttons = choices.map(([label, record]) => button(label, 'grade', record));
  return `<div class="choices">${buttons.join('')}</div>`;
}

function board({ board: leagues }: World): string {
  return leagues
    .map(
      ({ name, games }) => `<details><summary>${escape(name)}</summary>
      ${games.map(gameRow).join('')}</details>`,
    )
    .join('');
}

function gameRow(game: Game): string {
  // Only the first row of a game is shown; a game without rows gets no prices.
  const [row] = game.rows;
  const prices = Object.entries(row?.prices ?? {}).map(([key, { points, odds }]) => {
    // Keys of an object are strings, while the record holds the play as a number.
    const play = Number(key) as Play;
    return button(
      `<span>${playText(play, points)} ${oddsText(odds)}</span>`,
      'move',
      { game: game.id, play },
      'price',
    );
  });
  // An empty name is left out before joining, so no lone "at" remains beside the other one.
  const names = [game.visitor.name, game.home.name].filter(Boolean).map(escape).join(' at ');
  const label = game.isOffBoard ? 'Put back' : 'Take off';
  const off = button(label, 'off', { game: game.id }, 'text-button');
  return `<div class="game-head"><h3>${names}</h3>${off}</div>
    <div class="choices">${game.isOffBoard ? '' : prices.join('')}</div>`;
}

function themes({ theme, language }: World): string {
  const other = language === 'en' ? 'es' : 'en';
  const speak = button(other === 'es' ? 'En español' : 'In English', 'language', {
    language: other,
  });
  // The empty name stands for no answer, and is labelled so; the tick marks the one that the world
  // has now.
  const choices = ['theme3', 'default', 'defaultTheme', 'theme6', ''];
  const buttons = choices.map((name) => {
    const label = (name || 'no answer') + (name === theme ? ' ✓' : '');
    return button(label, 'theme', { theme: name });
  });
  return `<h3>Theme</h3><div class="choices">${buttons.join('')}${speak}</div>`;
}

function casino({ accounts: [player], lobby }: World): string {
  const layouts = ['Bars', 'Boxes', 'Pictures'].map((name, index) => {
    const layout = index + 1;
    return button(name + (layout === lobby ? ' ✓' : ''), 'lobby', { layout });
  });
  // Both links are for the first account, one with its own token and one with another text in its
  // place. A world without accounts shows none.
  const links = player
    ? outsideLink('casinoLobby', player, 'Its player', { token: outsideToken(player) }) +
      outsideLink('casinoLobby', player, 'An old token', { token: 'old' })
    : '';
  return `<h3>Layout of the lobby</h3><div class="choices">${layouts.join('')}</div>
    <h3>Links of an outside site</h3><div class="choices">${links}</div>`;
}

function signUps({ hasCaptcha }: World): string {
  // The record holds the state to come, not the present one, so label and record are both the
  // opposite of hasCaptcha.
  const captcha = button(hasCaptcha ? 'Without a captcha' : 'With a captcha', 'captcha', {
    isOn: !hasCaptcha,
  });
  const expire = button('Expire the codes', 'expire', {});
  return `<h3>Sign-up</h3><div class="choices">${captcha}${expire}</div>`;
}

function messageForm(): string {
  return `<form data-action="message">
    <label class="field"><input name="title" placeholder=" " required /><span>Title</span></label>
    <label class="field"><input name="body" placeholder=" " required /><span>Message</span></label>
    <button class="button">Send to the players</button>
  </form>
  <p>No menu of these sites leads to the messages:
    <a href="/backend/notification-center">/backend/notification-center</a> shows them.</p>`;
}

function mails({ mails: list }: World): string {
  if (!list.length) return '<p>None yet.</p>';
  // Escaping comes before the links: the other way round, their tags would be escaped too and show
  // as text.
  const entry = ({ to, subject, text }: World['mails'][number]): string =>
    `<article><h3>${escape(subject)}</h3><p>${escape(to)}</p><p>${withLinks(escape(text))}</p></article>`;
  // The copy matters, as reverse works in place and would turn the world's own list at each
  // rendering.
  return [...list].reverse().map(entry).join('');
}

/**
 * An address runs to the next white space. Quotes in it are character references by now, so they
 * don't end the href early.
 */
const withLinks = (text: string): string =>
  text.replace(/https?:\S+/g, (address) => `<a href="${address}">${address}</a>`);

function calls({ received }: World): string {
  // The time is cut out of an ISO text: characters 11 to 18, counted from 0, are hours, minutes
  // and seconds.
  const row = ({ at, operation, status }: World['received'][number]): string =>
    `<tr><td>${escape(at.slice(11, 19))}</td><td>${escape(operation)}</td><td>${status}</td></tr>`;
  // Slice takes the last 30 as a copy, so reverse leaves the log itself in its order.
  return `<table>${received.slice(-30).reverse().map(row).join('')}</table>`;
}
