import type { Play } from '../../src/app/models/wager-compile.ts';
import type { Account } from '../accounts.ts';
import { brands } from '../brands.ts';
import type { Sight } from '../cashier/sights.ts';
import { settle } from '../cashier/desk.ts';
import { noteOf } from '../cashier/report.ts';
import type { Transaction } from '../cashier/transaction.ts';
import { settleByResults } from '../esports/grade.ts';
import { Refusal } from '../refusal.ts';
import { findGame } from '../sportsbook/board.ts';
import { grade, openWagers } from '../sportsbook/ledger.ts';
import { movePrice, shiftPrice } from '../sportsbook/market.ts';
import { outcomes, type Result, settlement } from '../sportsbook/results.ts';
import { release, type Switch } from '../switches.ts';
import { nextMessage, resetWorld, type World } from '../world.ts';
import { esportsActions } from './esports.ts';

interface Move {
  readonly game: number;
  readonly play: Play;
  /** The row of the game; the main one is 0. */
  readonly row?: number;
  /** Without odds the price moves a step against the player. */
  readonly odds?: number;
  readonly points?: number;
}

interface Message {
  readonly title: string;
  readonly body: string;
}

interface Letter {
  readonly id: number;
  readonly text: string;
}

function transactionOf({ cashier }: World, id: number): Transaction {
  const found = cashier.transactions.find((one) => one.id === Number(id));
  if (!found) throw new Refusal(404, 'no such transaction');
  return found;
}

function gameOf(world: World, id: number) {
  const found = findGame(world.board, Number(id));
  if (!found) throw new Refusal(404, 'no such game');
  return found.game;
}

/** What a person or a test can do to a world, each with the record that it takes. */
const actions = {
  reset: (world: World): void => resetWorld(world),

  /** Something goes wrong with the next call. */
  switch: (world: World, entry: Switch): void => void world.switches.push(entry),
  release,

  /** As if a player had changed it elsewhere: whoever is logged in by the old one is shut out. */
  password: (world: World, { name, password }: Pick<Account, 'name' | 'password'>): void => {
    const account = world.accounts.find((candidate) => candidate.name === name);
    if (!account) throw new Refusal(404, 'no such account');
    account.password = password;
  },

  theme: (world: World, { theme }: { readonly theme: string }): void => {
    world.theme = theme;
  },

  move: (world: World, { game, play, row = 0, odds, points }: Move): void => {
    const target = gameOf(world, game).rows[Number(row)];
    const price = target?.prices[play];
    if (!price) throw new Refusal(404, 'no such price');
    if (odds === undefined) shiftPrice(target, Number(play) as Play);
    else movePrice(target, play, { ...price, odds, ...(points !== undefined && { points }) });
  },

  /** Takes a game off the board, or puts it back. */
  off: (world: World, { game }: { readonly game: number }): void => {
    const found = gameOf(world, game);
    found.isOffBoard = !found.isOffBoard;
  },

  /** Ends every open wager: by its games, or as it is told. */
  grade: (world: World, { result }: { readonly result?: Result }): void => {
    if (result && !Object.hasOwn(outcomes, result)) throw new Refusal(400, 'no such result');
    const now = new Date();
    for (const account of world.accounts) {
      for (const wager of openWagers(account)) {
        const desk = { board: world.board, account };
        const settled =
          wager.odd && !result
            ? settleByResults(world.matches, desk, wager, now)
            : settlement(desk, wager, result || undefined);
        grade(account, wager, settled, now);
      }
    }
  },

  /** Approves, rejects or expires what was paid in or asked for. */
  settle: (world: World, { id, state }: Pick<Transaction, 'id' | 'state'>): void =>
    settle(world, transactionOf(world, id), state),

  /** Customer service writes to the player of a transaction. */
  note: (world: World, { id, text }: Letter): void => {
    const by = { Author: 'desk', ByCustomerService: true, IdUser: 12 };
    transactionOf(world, id).notes.push(noteOf(text, by));
  },

  /** Who takes the players' cards: 28 by a page of its own, 29 Billpocket; others by the card wallet. */
  processor: (world: World, { id }: { readonly id: number }): void => {
    world.cashier.cardProcessor = id;
  },

  /** What players find when they open a method that asks first. */
  sight: (world: World, { page, sight }: { readonly page: string; readonly sight: Sight }): void =>
    void world.cashier.sights.set(page, sight),

  language: (world: World, { language }: Pick<World, 'language'>): void => {
    world.language = language;
  },

  /** The layout of the casino lobby, from the next start of the client on. */
  lobby: (world: World, { layout }: { readonly layout: number }): void => {
    world.lobby = layout;
  },

  /** Whether whoever signs up must answer a captcha. */
  captcha: (world: World, { isOn }: { readonly isOn: boolean }): void => {
    world.hasCaptcha = isOn;
  },

  /** Makes every code that was sent too old. */
  expire: (world: World): void => {
    for (const applicant of world.applicants) applicant.expires = 0;
  },

  /** Sends an app message to the players of every brand. */
  message: (world: World, { title, body }: Message): void => {
    for (const { idSite } of brands) {
      const texts = { title, subtitle: '', body };
      const state = { isReaded: false, isSended: false };
      world.messages.push({ id: nextMessage(world), idSite, ...texts, ...state });
    }
  },

  ...esportsActions,
} satisfies Record<string, (world: World, record: never) => void>;

export function act(world: World, name: string, record: unknown): void {
  if (!Object.hasOwn(actions, name)) throw new Refusal(404);
  const action = actions[name as keyof typeof actions] as (world: World, record: unknown) => void;
  action(world, record);
}
