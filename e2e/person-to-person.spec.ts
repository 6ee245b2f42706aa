import type { Page } from '@playwright/test';
import {
  confirm,
  doubt,
  facts,
  home,
  openDetails,
  openMethod,
  pressTwice,
  sure,
  refusal,
} from './pay.ts';
import { expect, logIn, test } from './play.ts';

const check = 'cashier/Player/GetCheckActionZelle';
const deposit = 'cashier/Player/RequestZelleTransaction';
const payout = 'cashier/Player/RequestZellePayoutTransaction';
const details = 'cashier/Player/ZelleGetDetails';
const sent = 'cashier/Player/ProccessDepositZelleTransaction';
const exchange = 'cashier/Player/GetCheckActionDolarDolar';

const send = (page: Page) => page.getByRole('button', { name: 'Send', exact: true });
const contact = (page: Page) => page.locator('app-contact-message');

test('a Zelle deposit is requested once, and declared sent in the report', async ({
  page,
  context,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(check, details, 'CONTENT_LENGTH_MISMATCH');
  await context.grantPermissions(['clipboard-read']);
  await platform.act('switch', { operation: check, status: 500 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Zelle');
  await page.getByRole('button', { name: 'Try again' }).click();
  await send(page).click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");

  const fill = async (): Promise<void> => {
    await page.getByLabel('Amount', { exact: true }).selectOption('100.00');
    await sure(page).check();
  };
  await fill();
  await platform.act('switch', { operation: deposit, losesAnswer: true });
  await pressTwice(send(page));
  await expect(doubt(page)).toContainText('The answer got lost');
  await expect(sure(page)).not.toBeChecked();
  expect(await platform.transactions()).toMatchObject([{ amount: 100, state: 6 }]);

  await fill();
  await send(page).click();
  const memo = page.getByRole('button', { name: 'Copy HP-' });
  await memo.click();
  await expect(page.getByRole('button', { name: 'Copied HP-' })).toBeVisible();
  const [, second] = await platform.transactions();
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(`HP-${second?.id}`);

  await platform.act('switch', { operation: details, answer: null });
  const panel = await openDetails(page);
  const process = panel.getByRole('button', { name: 'Process the deposit' });
  await panel.getByRole('button', { name: 'Try again' }).click();
  await expect(panel).toContainText(/Description\s*HP-\d+\s*Send to\s*receiving@/);
  await platform.act('switch', { operation: sent, answer: { StatusCode: 0 } });
  await process.click();
  await expect(refusal(page)).toContainText('cod # 0');
  await pressTwice(process);
  await expect(page.getByText('pending approval')).toBeVisible();
  await expect(process).toBeHidden();
  await expect(page.locator('app-transaction-details')).toContainText(/Status\s*Pending/);
  expect(await platform.received(sent)).toMatchObject([
    {},
    { body: { IdTransaction: second?.id, IdTransStatus: 6, PaymentMethodName: 'Zelle' } },
  ]);

  // The first one was requested too. Its declaration gets lost: the rows tell what became of it.
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  const row = page.getByRole('listitem').nth(1);
  await expect(row).toContainText('Requested');
  await row.getByRole('button', { name: 'Transaction Details' }).click();
  await platform.act('switch', { operation: sent, losesAnswer: true });
  await process.click();
  await expect(page.getByRole('alertdialog')).toContainText('The answer got lost');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(row).toContainText('Pending');
  expect(await platform.transactions()).toMatchObject([{ state: 1 }, { state: 1 }]);
});

test('a Zelle payout is requested once, and confirmed by its code', async ({ page, platform }) => {
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'Zelle');
  const [account, amount] = [page.getByLabel('Email'), page.getByLabel('Amount (USD)')];
  await account.fill('marcos@bets');
  await amount.fill('49.99');
  await page.getByLabel('Description').fill('Winnings');
  await send(page).click();
  await expect(page.getByRole('alert')).toHaveText('Not a valid email');
  await account.fill('marcos@bets.agency');
  await send(page).click();
  await expect(page.getByText('Min Payout 50 USD')).toBeVisible();
  await amount.fill('50');
  await sure(page).check();
  await platform.act('switch', { operation: payout, answer: { StatusCode: -9 } });
  await send(page).click();
  await expect(refusal(page)).toContainText('Insufficient funds');
  await expect(account).toHaveValue('marcos@bets.agency');

  await pressTwice(send(page));
  await expect(facts(page)).toContainText(/Requested\s*Total Payout\s*50.00/);
  await confirm(page, platform);
  expect(await platform.transactions()).toMatchObject([{ amount: 50, state: 1 }]);
  expect(await platform.received(payout)).toHaveLength(2);
  expect(await platform.received(check)).toHaveLength(1);
  await expect(await openDetails(page)).toContainText(/Winnings\s*Send to\s*marcos@bets.agency/);
});

test('where a method has no form, the player reads whom to write to', async ({
  page,
  platform,
}) => {
  await platform.act('sight', { page: '13 1', sight: 'message' });
  await platform.act('sight', { page: '13 2', sight: 'notice' });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Zelle');
  await expect(contact(page)).toContainText(/deposit receipt.*payments@harbor.example/s);
  const chat = page.waitForEvent('popup');
  await page.getByRole('link', { name: '+1 555 010 0142' }).click();
  await expect((await chat).locator('p')).toHaveText('A chat with +15550100142.');
  await home(page).click();
  await openMethod(page, 'Withdrawals', 'Zelle');
  await expect(page.getByText('Cod #: -1')).toBeVisible();
  await platform.act('sight', { page: '13 2', sight: 'form' });
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(send(page)).toBeVisible();
});

test('Dolar Dolar sends a player who pays in to its own page, beside the cashier', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await openMethod(page, 'Deposits', 'Dolar Dolar');
  await expect(contact(page)).toContainText(/To Deposit.*payments@harbor.example/s);
  await expect(page.getByRole('timer')).toContainText('Seconds');
  const provider = page.waitForEvent('popup');
  const link = page.getByRole('link', { name: 'Open in a new tab' });
  await expect(link).toHaveAttribute('rel', 'noopener');
  await expect((await provider).getByRole('heading')).toHaveText('Dolar Dolar');
  // A browser is slow with a page that lies under another one.
  await page.bringToFront();
  await home(page).click();

  const answer = { StatusCode: 1, UrlRedirect: 'javascript:alert(1)' };
  await platform.act('switch', { operation: exchange, answer });
  await openMethod(page, 'Deposits', 'Dolar Dolar');
  await expect(page.getByText('Please contact customer service')).toBeVisible();
  await expect(page.getByRole('timer')).toBeHidden();
  await home(page).click();
  await openMethod(page, 'Withdrawals', 'Dolar Dolar');
  await expect(contact(page)).toContainText('To Withdraw');
  await expect(page.getByRole('timer')).toBeHidden();
});
