/*
 * Covers the cashier around the payment methods: opening a session, loading the list of methods,
 * returning from a payment, and leaving. Opening takes two questions in turn, first for the
 * session and then for the methods, and the tests spoil either one to see what the player reads. A
 * method button that shows up proves that both have succeeded, which is why many tests wait for it
 * before they go on.
 */
import type { Page } from '@playwright/test';
import { expect, goBackByPhone, logIn, test } from './play.ts';

const opens = 'cashier/Player/GetSessionToken';
const lists = 'cashier/Permissions/GetComponentsByPlayer';
const cashier = (page: Page) => page.locator('app-backend-cashier');
/** One that has no page. */
const method = (page: Page) => page.locator('#cashier_step2_bankTransfers');

/** By the bottom bar, as a player does it. */
async function openCashier(page: Page): Promise<void> {
  await logIn(page);
  await page.getByRole('button', { name: 'Cashier' }).click();
}

test('opens a session of its own, whatever the location service does', async ({
  page,
  platform,
}) => {
  // Logs in without openCashier, so that the location service can be slowed between the login and
  // the cashier.
  await logIn(page);
  // The client has looked for the player itself: the next question is the cashier's.
  await expect.poll(() => platform.received('ipinfo/json')).toHaveLength(1);
  // Far longer than the test waits, so the methods can only appear if the cashier goes on without
  // a location. CustomerInfo is then sent empty.
  await platform.act('switch', { operation: 'ipinfo/json', delay: 60_000 });
  await page.getByRole('button', { name: 'Cashier' }).click();
  await expect(method(page)).toBeVisible();
  const [session, ...others] = await platform.received(opens);
  expect(session?.body).toMatchObject({ IdSite: '101', CustomerInfo: {}, Player: 'mdelgado81' });
  // The password typed at login must not travel in plain text with the request for a session.
  expect(JSON.stringify(session)).not.toContain('halfpoint');
  // A single session has to serve the whole visit.
  expect(others).toEqual([]);

  const link = page.getByRole('link', { name: 'Reports' });
  const [site] = await Promise.all([page.waitForEvent('popup'), link.click()]);
  await expect(site.getByText('mdelgado81 is logged in.')).toBeVisible();
});

test('tells what failed, and offers another try', async ({ page, platform, expectedErrors }) => {
  expectedErrors.push('/cashier/');
  // The answer has a token, but its Status is false, and the status decides: this is a failed
  // login.
  await platform.act('switch', { operation: opens, answer: { Status: false, Token: 'T' } });
  await openCashier(page);
  await expect(page.getByRole('alert')).toContainText('error occurred when you logged in');
  // Set before the retry, so the session succeeds this time and the list of methods is what fails.
  await platform.act('switch', { operation: lists, status: 500 });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByRole('alert')).toHaveText('This could not be loaded.');
  // An empty list is a valid answer and gets a text of its own, different from that of a failure.
  await platform.act('switch', { operation: lists, answer: [] });
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByRole('alert')).toHaveText(/do not have active payment methods/);
});

test('what failed without a connection comes back with it', async ({
  page,
  context,
  expectedErrors,
}) => {
  expectedErrors.push('ERR_INTERNET_DISCONNECTED');
  await openCashier(page);
  await expect(method(page)).toBeVisible();
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Ria' }).click();
  await expect(page.getByRole('alert')).toHaveText('This could not be loaded.');
  await context.setOffline(false);
  // Nobody presses Try Again: the return of the connection alone must load the method.
  await expect(page.getByLabel('First Name')).toBeVisible();

  await page.locator('app-plain-page').getByRole('button', { name: 'Back' }).first().click();
  // The second round loses the connection before the cashier opens, so the session fails and not
  // just one method.
  await context.setOffline(true);
  await page.getByRole('button', { name: 'Cashier' }).click();
  await expect(page.getByRole('alert')).toContainText('error occurred when you logged in');
  await context.setOffline(false);
  await expect(method(page)).toBeVisible();
  // The balance has to recover too, not only the list of methods.
  await expect(page.locator('.balances')).toContainText('1,240.50 USD');
});

test('a method whose file has left the server comes with a newly loaded client', async ({
  page,
  expectedErrors,
}) => {
  expectedErrors.push('404');
  await openCashier(page);
  await expect(method(page)).toBeVisible();
  // Turned off by the first navigation, so scripts are missing until the client is loaded anew. A
  // retry without a reload would keep getting 404.
  let isOutdated = true;
  page.on('request', (request) => {
    if (request.isNavigationRequest()) isOutdated = false;
  });
  await page.route('**/*.js', (route) =>
    isOutdated ? route.fulfill({ status: 404 }) : route.continue(),
  );
  // The cashier itself was loaded before the route was set, so only the method's own script is
  // missed.
  await page.getByRole('button', { name: 'Ria' }).click();
  await page.getByRole('button', { name: 'Try again' }).click();
  // The reload leads back to the cashier and not to the method, which is then opened again.
  await expect(method(page)).toBeVisible();
  await page.getByRole('button', { name: 'Ria' }).click();
  await expect(page.getByLabel('First Name')).toBeVisible();
});

test('a payment that comes back is told once, also without any method', async ({
  page,
  platform,
}) => {
  await openCashier(page);
  await expect(method(page)).toBeVisible();
  // The number is the status inside the payment; the last column is the word the cashier shows for
  // it.
  for (const [status, message, state] of [
    [2, 'Transaction completed successfully', 'Approved'],
    [3, 'The transaction has been rejected', 'Rejected'],
    [1, 'A problem occurred with the transaction', 'Pending'],
  ] as const) {
    // The fields are joined by colons and encoded. btoa takes only characters up to code 255,
    // which the accented letters of the name are. The amount 1250.5 must be read back as 1,250.50.
    const payment = btoa(`5120964:${status}:1250.5:USD:Núñez:10:101`);
    await platform.act('switch', { operation: lists, answer: [] });
    await page.goto(`/backend/cashier?payment=${payment}`);
    await expect(page.getByText(message)).toBeVisible();
    await expect(cashier(page)).toContainText(/5120964\s*Amount\s*1,250.50 USD\s*Status/);
    await expect(cashier(page)).toContainText(state);
    // The payment is gone from the address, so a reload does not tell it again.
    await expect(page).toHaveURL(/cashier$/);
  }
  await page.getByRole('button', { name: 'Open Bets' }).click();
  await page.locator('app-open-bets').getByRole('button', { name: 'Back' }).click();
  // Back from another page the methods are shown, and not the payment already told.
  await expect(method(page)).toBeVisible();
});

test('leaving takes away what was open, and the next player gets a session of theirs', async ({
  page,
  platform,
}) => {
  await openCashier(page);
  // Having no page, this method opens a hint in place, which hides the choice of Withdrawals.
  await method(page).click();
  const hint = page.getByText('Please contact customer service');
  await expect(hint).toBeVisible();
  await expect(page.getByRole('button', { name: 'Withdrawals' })).toBeHidden();
  await page.getByRole('button', { name: 'Open Bets' }).click();
  await expect(hint).toHaveCount(0);
  await page.locator('app-open-bets').getByRole('button', { name: 'Back' }).click();
  await expect(page.getByRole('button', { name: 'Withdrawals' })).toBeVisible();

  // Opened once more, so that the first player leaves with a hint still open and the next one must
  // not see it.
  await method(page).click();
  await page.goto('/backend/plogout');
  await logIn(page, 'lsolano', 'mediopunto');
  await page.getByRole('button', { name: 'Cajero' }).click();
  await expect(cashier(page)).toContainText('60,292.50');
  await expect(page.getByRole('button', { name: 'Retiros' })).toBeVisible();
  // Looks at the latest session only, since the first player's are in the same list.
  const players = (await platform.received(opens)).map(({ body }) => body);
  expect(players.at(-1)).toMatchObject({ Player: 'lsolano' });
});

test('the back key of a phone leads from a method and from the report to the methods', async ({
  page,
}) => {
  await openCashier(page);
  // One step back must end at the methods from either page, and not leave the cashier.
  for (const name of ['Ria', 'Transactions Report']) {
    await page.getByRole('button', { name }).click();
    await expect(method(page)).toBeHidden();
    await goBackByPhone(page);
    await expect(method(page)).toBeVisible();
  }
});
