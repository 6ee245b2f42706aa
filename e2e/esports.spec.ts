import type { Page } from '@playwright/test';
import { expect, logIn, test } from './play.ts';

const lobby = '/backend/esports';

async function openLobby(page: Page, name?: string, password?: string): Promise<void> {
  await logIn(page, name, password);
  await expect(page).toHaveURL(/backend/);
  await page.goto(lobby);
}

const lines = (page: Page) => page.locator('app-e-sports-lines');
const matchOf = (page: Page, title: string) =>
  lines(page).locator('app-match-row', {
    has: page.getByRole('button', { name: `markets, ${title}` }),
  });
const price = (page: Page, name: string) => lines(page).getByRole('button', { name }).first();

test('shows everything to a guest but bets, and ends with the page', async ({ page, platform }) => {
  await page.goto(lobby);
  const views = page.getByRole('navigation', { name: 'eSports' }).getByRole('button');
  await expect(views).toHaveText(['Games', 'Outrights', 'Results']);
  await price(page, 'Glass Harbor, Match Winner +110').click();
  const slip = page.getByRole('button', { name: 'BET SLIP 1' });
  await slip.click();
  await expect(page.getByRole('complementary', { name: 'Bet Slip' })).toContainText('Glass Harbor');
  await page.getByRole('button', { name: 'Close' }).last().click();
  await expect(slip).toBeFocused();

  await page.getByRole('button', { name: 'Watch Paper Tigers vs Cold Open' }).click();
  await expect(page.locator('iframe')).toHaveAttribute('src', /match=\d+&parent=.+localhost$/);
  expect(await platform.guests()).toBe(1);
  await page.getByRole('button', { name: 'Home' }).click();
  await expect(page).not.toHaveURL(/esports/);
  await expect(page.locator('iframe')).toHaveCount(0);
  await expect.poll(() => platform.guests()).toBe(0);
});

test('tells a player without the product, and asks the hub nothing', async ({ page, platform }) => {
  await openLobby(page, 'tpark', 'pickem');
  await expect(page.getByText('Sorry. You do not have access to this product.')).toBeVisible();
  await expect(page.getByRole('button', { name: 'BET SLIP' })).toHaveCount(0);
  expect(await platform.guests()).toBe(0);
});

test('leads to a bet in three taps, and to what became of it', async ({ page, platform }) => {
  await openLobby(page);
  await price(page, 'Glass Harbor, Match Winner +110').click();
  await page.getByRole('button', { name: 'BET SLIP' }).click();
  await page.getByLabel('Risk').fill('20');
  await page.getByRole('button', { name: 'Place bet' }).click();
  const slip = page.getByRole('complementary', { name: 'Bet Slip' });
  await slip.getByRole('button', { name: 'Pending Bets' }).click();
  const row = page.getByRole('row', { name: 'Glass Harbor +110' }).filter({ hasText: '22.00' });
  await expect(row).toContainText('20.00');

  await platform.act('grade', { result: 'lost' });
  await page.getByRole('button', { name: 'Graded Bets' }).click();
  await expect(row).toContainText('Lose');
  await page.getByLabel('Week').selectOption('7 Weeks Ago');
  await expect(page.getByText('There are no movements to show.')).toBeVisible();
});

test('shows a bet without details beside the others', async ({ page, platform }) => {
  await openLobby(page);
  const bet = { TicketNumber: 1, Risk: 20, Win: 22 };
  const answer = [
    { ...bet, Details: [{ Detail: 'Glass Harbor' }] },
    { ...bet, Details: null },
    bet,
  ];
  for (const [view, operation] of [
    ['Pending Bets', 'Player/GetOpenBets'],
    ['Graded Bets', 'Player/GetGradedBets'],
  ] as const) {
    await platform.act('switch', { operation, answer });
    await page.getByRole('button', { name: view }).click();
    await expect(page.locator('.what')).toHaveText(['Glass Harbor', 'Error', 'Error']);
  }
});

test('keeps what the player has chosen while the lines change', async ({ page, platform }) => {
  await openLobby(page);
  const league = page.getByRole('button', { name: 'Deadline', exact: true });
  await league.click();
  await page.getByRole('button', { name: 'Winter Open, Group Stage' }).first().click();
  const tournament = page.locator('app-tournament-lines', { hasText: 'Winter Open, Group Stage' });
  const match = tournament.locator('app-match-row', { hasText: 'Quiet Storm' });
  await match.getByRole('button', { name: 'markets' }).click();
  const picked = match.getByRole('button', { name: 'Quiet Storm, Match Winner' });
  await picked.click();
  await expect(picked).toHaveAttribute('aria-pressed', 'true');

  const send = () => platform.act('sendLines');
  await platform.act('insertMatch');
  await platform.act('moveOdd', { odd: 310201, value: -125 });
  await send();
  await expect(picked).toHaveAccessibleName('Quiet Storm, Match Winner -125, moved down');
  await expect(picked).toHaveAttribute('aria-pressed', 'true');
  await expect(match.getByText('Total Maps')).toBeVisible();

  await page.getByRole('button', { name: 'BET SLIP 1' }).click();
  const slip = page.getByRole('complementary', { name: 'Bet Slip' });
  await expect(slip).toContainText(/The line has changed\.\s*-110 => -125/);
  await platform.act('toggleMatch', { match: 3102 });
  await send();
  await expect(slip).toContainText('The line is no longer available.');
  await platform.act('toggleMatch', { match: 3102 });
  await send();
  await expect(slip).not.toContainText('The line');
  await slip.getByRole('button', { name: 'Close' }).click();
  await expect(match.getByText('Total Maps')).toBeVisible();

  await league.click();
  const choice = page.getByRole('group', { name: 'Deadline' });
  await expect(choice.getByRole('button', { pressed: true })).toHaveCount(1);
  await choice.getByRole('button', { pressed: true }).click();
  await expect(tournament).toHaveCount(0);
});

test.describe('comes back by itself, with one connection', () => {
  for (const [what, fault] of [
    ['after a dropped socket', 'dropSockets'],
    ['from a hub that fell silent', 'silenceHub'],
    ['to a hub that has forgotten it', 'forgetTokens'],
  ] as const) {
    test(what, async ({ page, platform, expectedErrors }) => {
      expectedErrors.push('WebSocket connection');
      await openLobby(page);
      const old = price(page, 'Glass Harbor, Match Winner +110');
      await old.click();
      await platform.act(fault);
      await expect(old).toBeHidden();
      await expect(page.getByText('Loading...')).toBeVisible();
      await platform.act('moveOdd', { odd: 110102, value: 135 });
      const moved = price(page, 'Glass Harbor, Match Winner +135');
      await expect(moved).toHaveAttribute('aria-pressed', 'true', { timeout: 30_000 });
      await expect.poll(() => platform.guests()).toBe(1);
      await platform.act('moveOdd', { odd: 110102, value: 140 });
      await platform.act('sendLines');
      await expect(price(page, 'Glass Harbor, Match Winner +140')).toBeVisible();
    });
  }
});

test('says that the lines did not come, and tries again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('negotiate');
  await platform.act('switch', { operation: 'signalr/negotiate', status: 500 });
  await platform.act('switch', { operation: 'Connect', status: 401 });
  await openLobby(page);
  await expect(page.getByText('The lines could not be loaded.')).toBeVisible();
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(price(page, 'Glass Harbor, Match Winner')).toBeVisible();
  expect(await platform.guests()).toBe(1);
});

test('leads whom the hub knows no more to the login', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('401');
  await openLobby(page);
  await expect(price(page, 'Glass Harbor, Match Winner')).toBeVisible();
  await platform.act('password', { name: 'mdelgado81', password: 'new' });
  await platform.act('dropSockets');
  await page.locator('.lobby-word').getByRole('button', { name: 'Login' }).click();
  await expect(page).toHaveURL(/home$/);
});

test('has the results of three days, and asks again for what was refused', async ({
  page,
  platform,
}) => {
  await openLobby(page);
  await platform.act('switch', { operation: 'GetUpdateAllLinesResult', status: 500 });
  await page.getByRole('button', { name: 'Results' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  const days = page.getByRole('navigation', { name: 'Results' }).getByRole('button');
  await expect(days).toHaveCount(3);
  await expect(days.last()).toHaveAttribute('aria-pressed', 'true');
  const labels = (title: string) => matchOf(page, title).locator('.result');
  await expect(labels('Salt and Iron vs Nine Lives')).toHaveText(['Cancel', 'Cancel']);
  await expect(labels('Cold Open vs Quiet Storm')).toHaveText(['Pending', 'Pending']);
  await days.nth(1).click();
  await expect(lines(page).getByRole('heading').first()).toHaveText(/^RESULTS OUTRIGHTS - \d/);
  await expect(labels('Low Orbit vs Cold Open')).toHaveText(['', '']);
});

test('finds matches by name, and shows one side against the other', async ({ page }) => {
  await openLobby(page);
  await page.getByLabel('1x2').check();
  const soccer = matchOf(page, 'Low Orbit vs Nine Lives');
  await expect(soccer.locator('.price')).toHaveCount(2);
  await page.getByLabel('Search').fill('nine l');
  await expect(matchOf(page, 'Quiet Storm vs Salt and Iron')).toHaveCount(0);
  await expect(soccer).toBeVisible();
  await page.getByLabel('Search').fill('nobody');
  await expect(page.getByText('There are no matches here.')).toBeVisible();
  await page.getByLabel('Search').fill('');
  await page.getByLabel('1x2').uncheck();
  await expect(soccer.locator('.price')).toHaveCount(3);
});
