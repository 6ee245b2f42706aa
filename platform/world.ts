import type { PlayerAppPushNotifications } from '../src/app/models/app-message.ts';
import { type Account, openAccounts } from './accounts.ts';
import type { Applicant } from './applicant.ts';
import { openBankAccounts } from './cashier/saved-accounts.ts';
import { firstSights } from './cashier/sights.ts';
import { openJustPayAccounts } from './cashier/just-pay-accounts.ts';
import { payBefore } from './cashier/past.ts';
import type { Cashier } from './cashier/transaction.ts';
import { openWallets } from './cashier/wallet.ts';
import { dealMatches, type Match } from './esports/board.ts';
import { playedBefore } from './esports/grade.ts';
import { type Hub, openHub } from './hub/guests.ts';
import type { Mail } from './mail.ts';
import { Random } from './random.ts';
import type { Board } from './sportsbook/board.ts';
import { dealBoard } from './sportsbook/deal.ts';
import { livePast } from './sportsbook/past.ts';
import type { Switch, Waiting } from './switches.ts';

/** A request that an operation received. It never holds what authorised it. */
export interface Received {
  readonly at: string;
  readonly operation: string;
  readonly sign: string;
  readonly query: Readonly<Record<string, string>>;
  readonly body?: unknown;
  readonly status: number;
}

/** Everything that the platform knows. Each world starts the same. */
export interface World {
  readonly began: Date;
  /** The theme of every site; empty: the server has none to tell. */
  theme: string;
  /** The language that every site speaks to its visitors. */
  language: 'en' | 'es';
  /** The layout of every casino lobby. */
  lobby: number;
  readonly messages: PlayerAppPushNotifications[];
  readonly mails: Mail[];
  readonly received: Received[];
  readonly switches: Switch[];
  readonly waiting: Set<Waiting>;

  /** Whoever signs up must answer a captcha. */
  hasCaptcha: boolean;
  readonly applicants: Applicant[];

  readonly board: Board;
  /** Of the e-sports lobby, and the hub that tells of them. */
  readonly matches: Match[];
  readonly hub: Hub;
  readonly accounts: Account[];
  readonly cashier: Cashier;
  readonly nextTicket: () => number;
  /** When the prices moved last; undefined while they only move on request. */
  stirred?: number;
}

const hour = 3_600_000;

export function createWorld(movesByItself = false): World {
  const now = new Date();
  // Tonight's games are still to come: late in the day the board is tomorrow's.
  const board = dealBoard(new Date(+now + 6 * hour));
  const accounts = openAccounts();
  let ticket = 48_210_000;
  const nextTicket = (): number => ++ticket;
  const matches = dealMatches(now, new Random(32));
  const players = accounts.slice(0, 2);
  for (const account of players) {
    livePast(account, board, now, nextTicket);
    playedBefore(matches, { board, account }, nextTicket);
  }
  const world: World = {
    began: now,
    theme: 'theme3',
    language: 'en',
    lobby: 1,
    messages: [],
    mails: [],
    received: [],
    switches: [],
    waiting: new Set(),
    hasCaptcha: false,
    applicants: [],
    board,
    matches,
    hub: openHub(),
    accounts,
    cashier: {
      sessions: new Map(),
      transactions: [],
      cards: openWallets(),
      bankAccounts: openBankAccounts(),
      justPayAccounts: openJustPayAccounts(),
      cardProcessor: 27,
      sights: new Map(firstSights),
      guests: new Map(),
      tokens: new Map(),
    },
    nextTicket,
    ...(movesByItself && { stirred: +now }),
  };
  for (const account of players) payBefore(world, account, now);
  return world;
}

const mostWorlds = 50;
const mainWorld = 'localhost';
const worlds = new Map<string, World>();

/**
 * The world behind a host name. Each name below localhost, such as "a.localhost", is a world of its own,
 * so that tests don't disturb one another; every other name shares one.
 */
export function worldOf(host: string): World {
  const name = host.replace(/:\d+$/, '');
  const key = name.endsWith('.localhost') ? name : mainWorld;
  const world = worlds.get(key) ?? createWorld(key === mainWorld);
  // The one asked for last goes to the end: the first is the one unused longest.
  worlds.delete(key);
  worlds.set(key, world);
  const [oldest] = worlds.keys();
  if (worlds.size > mostWorlds && oldest) worlds.delete(oldest);
  return world;
}

/** Its body is a card, and nothing else. */
const unnoted = 'cashier/Provider/CreateToken';

export function note({ received }: World, { body, ...call }: Omit<Received, 'at'>): void {
  const told = call.operation === unnoted ? undefined : withoutSecrets(body);
  received.push({ at: new Date().toISOString(), ...call, body: told });
  if (received.length > 500) received.shift();
}

/** Passwords, and whatever tells of a card, wherever they stand in a record. */
const secrets = new Set([
  'Password',
  'ControlData',
  ...['CardNumber', 'CVV', 'ExpiredMonth', 'ExpiredYear'],
  ...['CreditCardNumber', 'Cvv', 'Exp_Month', 'Exp_Year'],
]);

function withoutSecrets(body: unknown): unknown {
  if (typeof body !== 'object' || !body) return body;
  const keep = (name: string, value: unknown): unknown => (secrets.has(name) ? undefined : value);
  return JSON.parse(JSON.stringify(body, keep));
}

export function nextMessage({ messages }: World): number {
  return 1 + Math.max(0, ...messages.map(({ id }) => id ?? 0));
}

export function resetWorld(world: World): void {
  // Whoever speaks with the hub stays there.
  const { hub } = world;
  Object.assign(world, createWorld(world.stirred !== undefined), { hub });
}
