import type { Locator, Page } from '@playwright/test';
import { available, pressTwice, refusal } from './pay.ts';
import { expect, goBackByPhone, logIn, test } from './play.ts';

const reports = 'cashier/Player/GetTransactionReport';
const cancels = 'cashier/Player/CancelTransaction';
const rows = (page: Page) => page.getByRole('listitem');
const row = (page: Page, text: string | RegExp): Locator => rows(page).filter({ hasText: text });
const back = (page: Page) =>
  page.locator('app-transaction-report').getByRole('button', { name: 'Back' });

async function openReport(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Cashier' }).click();
  await page.getByRole('button', { name: 'Transactions Report' }).click();
  await expect(row(page, 'MercadoPago')).toBeVisible();
}

async function sendPayout(page: Page): Promise<void> {
  await page.getByRole('button', { name: 'Cashier' }).click();
  await page.getByRole('button', { name: 'Withdrawals' }).click();
  await page.getByRole('button', { name: 'Skrill' }).click();
  await page.getByLabel('Skrill Account').fill('marcos.delgado@bets.example');
  await page.getByLabel('Amount (USD)').fill('200');
  await page.getByLabel('Description').fill('Winnings');
  await page.getByLabel("I'm sure").check();
  await page.getByRole('button', { name: 'Send', exact: true }).click();
}

/** A payout whose page is left before its code was typed. */
async function requestPayout(page: Page): Promise<void> {
  await sendPayout(page);
  await expect(page.getByLabel('Enter Confirmation Code')).toBeVisible();
  // Whoever leaves before they can have read it is told once more.
  await expect(page.locator('app-backend-cashier')).not.toHaveClass(/settling/);
  await page.getByRole('button', { name: 'Open Bets' }).click();
  await page.locator('app-open-bets').getByRole('button', { name: 'Back' }).click();
}

test('a payout is taken back once, and the player learns what became of a lost answer', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('CONTENT_LENGTH_MISMATCH', 'GetTransactionReport');
  await logIn(page);
  await requestPayout(page);
  await openReport(page);
  await expect(available(page)).toContainText('1,040.50');
  const payout = row(page, '-200.00 USD');
  const yes = page.getByRole('button', { name: 'Yes' });

  await payout.getByRole('button', { name: 'Cancel' }).click();
  await platform.act('switch', { operation: cancels, answer: '0' });
  await yes.click();
  await expect(refusal(page)).toContainText('Error in process');
  await page.getByRole('button', { name: 'No', exact: true }).click();
  await expect(payout).toContainText('Requested');

  await payout.getByRole('button', { name: 'Cancel' }).click();
  await pressTwice(yes);
  await expect(page.getByText('Request canceled correctly')).toBeVisible();
  await expect(payout).toContainText('Cancelled');
  await expect(payout.getByRole('button')).toHaveCount(1);
  await expect(available(page)).toContainText('1,240.50');
  expect(await platform.received(cancels)).toHaveLength(2);
  expect(await platform.transactions()).toMatchObject([{ worth: 200, state: 4 }]);

  const cash = row(page, '-150.00 USD');
  await cash.getByRole('button', { name: 'Cancel' }).click();
  await platform.act('switch', { operation: cancels, losesAnswer: true });
  await platform.act('switch', { operation: reports, status: 500 });
  await yes.click();
  const message = page.getByRole('alertdialog');
  await expect(message).toContainText('The answer got lost');
  await goBackByPhone(page);
  await expect(message).toBeHidden();
  await expect(cash).toBeVisible();
  await expect(cash).not.toContainText('Requested');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(cash).toContainText('Cancelled');
  await expect(available(page)).toContainText('1,390.50');
});

test('a payment that is accepted late leaves alone what the player writes', async ({ page }) => {
  await page.clock.install();
  await logIn(page);
  let goOn = (): Promise<void> => Promise.resolve();
  await page.route('**/SkrillPayoutRequest', (route) => {
    goOn = () => route.continue();
  });
  const request = page.waitForRequest('**/SkrillPayoutRequest');
  await sendPayout(page);
  await request;
  await page.clock.fastForward(30_000);
  await page.getByRole('button', { name: 'Go To Report' }).click();
  await row(page, 'MercadoPago').getByRole('button', { name: 'Transaction Details' }).click();
  const note = page.getByLabel('Write a note here');
  await note.fill('Where is');
  await goOn();
  const message = page.getByRole('alertdialog');
  await expect(message).toContainText('Your request was accepted');
  await message.getByRole('button').click();
  await expect(note).toBeFocused();
  await expect(note).toHaveValue('Where is');
  await back(page).click();
  await expect(row(page, '-200.00 USD')).toBeVisible();
});

test('a payout whose page was left is confirmed here', async ({ page, platform }) => {
  await logIn(page);
  await requestPayout(page);
  await openReport(page);
  const payout = row(page, '-200.00 USD');
  const confirm = page.getByRole('button', { name: 'Confirm your payout' });
  await payout.locator(confirm).click();
  const [, code = ''] = /^(\d+)/.exec((await platform.mails()).at(-1)?.text ?? '') ?? [];
  await page.getByLabel('Enter Confirmation Code').fill(code);
  await page.getByRole('button', { name: 'Confirmation Code' }).click();
  await expect(page.getByText('Code Confirmed Successfully')).toBeVisible();
  await back(page).click();
  await expect(payout).toContainText('Pending');
  await expect(payout.getByRole('button')).toHaveCount(1);
});

test('the filters narrow what the days have, and a cancelled deposit drops out of the pending ones', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('GetTransactionReport');
  await logIn(page);
  await openReport(page);
  await page.getByLabel('Type').selectOption('Deposit');
  await page.getByLabel('Status').selectOption('Pending');
  await page.getByLabel('Transaction', { exact: true }).fill('39');
  await expect(rows(page)).toHaveText(/MercadoPago\s*\+90,000.00 ARS\s*# \d*39\d*\s*Pending/);
  await rows(page).getByRole('button', { name: 'Cancel' }).click();
  await page.getByRole('button', { name: 'Yes' }).click();
  await expect(page.getByText('There is nothing between these days')).toBeVisible();
  await page.getByLabel('Status').selectOption('All');
  await expect(rows(page)).toContainText('Cancelled');
  await page.getByLabel('Transaction', { exact: true }).fill('');

  // The rows of other days go at once, and the days chosen last win.
  const asked = (await platform.received(reports)).length;
  const [start, end] = [page.getByLabel('Start Date'), page.getByLabel('End Date')];
  const daysAgo = (days: number) =>
    new Date(Date.now() - days * 86_400_000).toISOString().slice(0, 10);
  await platform.act('switch', { operation: reports, delay: 1000 });
  await start.fill(daysAgo(50));
  await expect(rows(page)).toHaveCount(0);
  await end.fill(daysAgo(20));
  await expect(row(page, 'Credit Card').first()).toBeVisible();
  await expect.poll(() => platform.received(reports)).toHaveLength(asked + 2);
  await page.waitForTimeout(300);
  await expect(row(page, 'MercadoPago')).toHaveCount(0);

  // On a keyboard a date is none before its last part is whole.
  await start.pressSequentially('05072025');
  await expect(start).toHaveValue('2025-05-07');
  const days = (await platform.received(reports)).map(({ body }) => body);
  expect(days).not.toContainEqual(expect.objectContaining({ DateStart: null }));

  await platform.act('switch', { operation: reports, status: 500 });
  await end.fill(daysAgo(0));
  await expect(page.getByRole('alert')).toHaveText('This could not be loaded.');
  await expect(rows(page)).toHaveCount(0);
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(row(page, 'MercadoPago')).toBeVisible();
});

test('the details have a panel of the provider, and a talk with customer service', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('SkrillGetDetails', 'TransactionNote');
  await logIn(page);
  await openReport(page);
  await platform.act('switch', { operation: 'cashier/Player/SkrillGetDetails', status: 500 });
  await platform.act('switch', { operation: 'cashier/Player/GetTransactionNotes', status: 500 });
  const details = row(page, 'Skrill').getByRole('button', { name: 'Transaction Details' });
  await details.click();
  const retry = page.getByRole('button', { name: 'Try Again' });
  await expect(retry).toHaveCount(2);
  await retry.first().click();
  await expect(page.getByText('mdelgado81@example.com')).toBeVisible();
  await retry.click();

  const note = page.getByLabel('Write a note here');
  const send = page.getByRole('button', { name: 'Send' });
  await send.click();
  await expect(page.getByText('Please write your note first')).toBeVisible();
  await platform.act('switch', { operation: 'cashier/Player/CreateTransactionNote', status: 500 });
  await note.fill('Is it there?');
  await note.press('Enter');
  await expect(page.getByText('Your note could not be added')).toBeVisible();
  await expect(note).toHaveValue('Is it there?');
  await send.click();
  await expect(page.locator('.said.own')).toContainText(/mdelgado81\s*Is it there\?/);
  await expect(note).toHaveValue('');

  const id = Number(await page.locator('.facts dd').first().textContent());
  await platform.act('note', { id, text: 'It is.' });
  await goBackByPhone(page);
  await expect(details).toBeFocused();
  await details.click();
  await expect(page.locator('.said').last()).toContainText(/Customer Service\s*It is\./);
});
