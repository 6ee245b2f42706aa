/*
 * Renders the e-sports part of the control page as a string of HTML, from the matches and the hub
 * of a world. Matches without an end are sorted under their leagues, and each match shows the odds
 * of its first market only. The buttons carry the name of an action and a small record, and change
 * nothing until the page's script posts them.
 */
import type { Match, Odd } from '../esports/board.ts';
import { leagues } from '../esports/leagues.ts';
import { guestsOnline } from '../hub/hub.ts';
import { oddsText } from '../texts.ts';
import type { World } from '../world.ts';
import { button, escape } from './markup.ts';

export function esportsSection({ matches, hub }: World): string {
  const open = matches.filter(({ end }) => !end);
  // A match holds the id of its league, which is the place in the list plus one: the league at
  // place 0 takes the matches with league 1.
  const lines = leagues.map(({ name }, league) => {
    const rows = open.filter((match) => match.league === league + 1).map(matchRow);
    return `<details><summary>${escape(name)}</summary>${rows.join('')}</details>`;
  });
  const choices = [
    button('Send the lines', 'sendLines', {}),
    button('A new match', 'insertMatch', {}),
    button('Drop the sockets', 'dropSockets', {}),
    button('Fall silent', 'silenceHub', {}),
    button('Forget everybody', 'forgetTokens', {}),
    button('Refuse a start', 'switch', { operation: 'signalr/negotiate', status: 500 }),
    button('Refuse a "Connect"', 'switch', { operation: 'Connect', status: 500 }),
  ];
  return `<p>Connections: ${guestsOnline(hub).length}. What changes here reaches them with the next
    lines. On the main address they come by themselves.</p>
    <div class="choices">${choices.join('')}</div>${lines.join('')}`;
}

function matchRow({ id, title, isOff, markets: [market] }: Match): string {
  const toggle = button(
    isOff ? 'Put back' : 'Take off',
    'toggleMatch',
    { match: id },
    'text-button',
  );
  // A match that is off shows no odds, but keeps its toggle so that it can be put back.
  const odds = isOff ? [] : (market?.odds ?? []).map(oddChoice);
  return `<div class="game-head"><h3>${escape(title)}</h3>${toggle}</div>
    <div class="choices">${odds.join('')}</div>`;
}

function oddChoice({ id: odd, title, value, isOff }: Odd): string {
  const name = escape(title);
  if (isOff) return button(`Put ${name} back`, 'toggleOdd', { odd }, 'text-button');
  const price = button(`<span>${name} ${oddsText(value)}</span>`, 'moveOdd', { odd }, 'price');
  const off = button(`<span title="Take ${name} off">×</span>`, 'toggleOdd', { odd }, 'price off');
  return `<span class="pair">${price}${off}</span>`;
}
