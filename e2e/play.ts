import { expect, type Locator, type Page, test as base } from '@playwright/test';
import type { Transaction } from '../platform/cashier/transaction.ts';
import type { Wager } from '../platform/sportsbook/wager.ts';
import type { Mail } from '../platform/mail.ts';
import type { Received } from '../platform/world.ts';

export { expect };

/** The platform's control page, for the world of the test. */
export interface Platform {
  act(action: string, record?: object): Promise<void>;
  /** The calls of an operation so far, or all that are noted. */
  received(operation?: string): Promise<Received[]>;
  /** What was sent to people. */
  mails(): Promise<Mail[]>;
  /** The open wagers in the books of all players. */
  wagers(): Promise<Wager[]>;
  /** What players paid in, or want to be paid. */
  transactions(): Promise<Transaction[]>;
  /** How many connections the e-sports hub has. */
  guests(): Promise<number>;
}

interface State {
  readonly received: Received[];
  readonly mails: Mail[];
  readonly wagers: Wager[];
  readonly transactions: Transaction[];
  readonly guests: number;
}

interface Play {
  readonly platform: Platform;
  /** Parts of console errors that the test provokes. Any other one fails it. */
  readonly expectedErrors: string[];
}

/** Every test plays in a world of its own, which the host name chooses. */
export const test = base.extend<Play>({
  baseURL: async ({ baseURL }, use, { testId }) => {
    await use(baseURL?.replace('localhost', `${testId}.localhost`));
  },

  platform: async ({ baseURL }, use) => {
    const { port, hostname } = new URL(baseURL ?? '');
    const address = (path: string) => `http://127.0.0.1:${port}/control/${path}?world=${hostname}`;
    const state = async () => (await (await fetch(address('state'))).json()) as State;
    await use({
      mails: async () => (await state()).mails,
      wagers: async () => (await state()).wagers,
      transactions: async () => (await state()).transactions,
      guests: async () => (await state()).guests,
      act: async (action, record = {}) => {
        const headers = { 'Content-Type': 'application/json' };
        const body = JSON.stringify(record);
        const { status } = await fetch(address(action), { method: 'POST', headers, body });
        expect(status).toBe(204);
      },
      received: async (operation) =>
        (await state()).received.filter((call) => !operation || call.operation === operation),
    });
  },

  expectedErrors: async ({}, use) => use([]),

  page: async ({ page, expectedErrors }, use) => {
    const errors: string[] = [];
    page.on('pageerror', ({ message }) => errors.push(message));
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(`${message.text()} ${message.location().url}`);
    });
    await use(page);
    const unexpected = errors.filter(
      (error) => !expectedErrors.some((expected) => error.includes(expected)),
    );
    expect(unexpected, 'errors in the console').toEqual([]);
  },
});

export async function logIn(page: Page, name = 'mdelgado81', password = 'halfpoint') {
  await page.goto('/');
  await page.getByLabel('Username').fill(name);
  await page.getByLabel('Password').fill(password);
  await page.getByRole('button', { name: 'Login' }).click();
}

export const gulls = /^Harbor City Gulls, SPREAD -7½/;

/** Picks lines of the first league, and opens the slip on them. */
export async function pickLines(page: Page, ...picks: RegExp[]): Promise<Locator> {
  const sports = page.getByRole('navigation', { name: 'Sports' });
  await sports.getByRole('button', { name: 'Football' }).click();
  await page.getByRole('button', { name: 'Pro Football - Week 16', exact: true }).click();
  for (const name of picks) await page.getByRole('button', { name }).click();
  await page.getByRole('button', { name: 'My Ticket' }).click();
  return page.locator('app-bs-car');
}

/** Taps a button as a hurried finger does, by the page's own time: a busy machine doesn't slow it down. */
export async function pressOften(button: Locator): Promise<void> {
  await button.evaluate(async (element) => {
    const { left, top } = element.getBoundingClientRect();
    const tap = () => (document.elementFromPoint(left + 30, top + 30) as HTMLElement).click();
    for (const delay of [0, 20, 320]) setTimeout(tap, delay);
    await new Promise((end) => setTimeout(end, 320));
  });
}

/**
 * Lets the page's clock run on, once a test has installed it, and leaves the browser a moment for what that
 * brings.
 */
export async function pass(page: Page, milliseconds: number): Promise<void> {
  await page.clock.runFor(milliseconds);
  await page.waitForTimeout(500);
}

/** As the key of a phone does it: whoever offers most has it. */
export async function goBackByPhone(page: Page): Promise<void> {
  await page.evaluate(() => {
    type Work = (tellNext: () => void) => void;
    const offers = new Map<number, Work>();
    const register = (priority: number, work: Work) => offers.set(priority, work);
    document.dispatchEvent(new CustomEvent('ionBackButton', { detail: { register } }));
    offers.get(Math.max(...offers.keys()))?.(() => undefined);
  });
}
