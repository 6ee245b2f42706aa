import type { Page } from '@playwright/test';
import {
  available,
  doubt,
  facts,
  home,
  openMethod,
  pressTwice,
  submit,
  sure,
  refusal,
} from './pay.ts';
import { expect, gulls, logIn, pass, pickLines, type Platform, test } from './play.ts';

const processor = 'cashier/Player/DepositCreditCardBillpocket';
const voucher = 'cashier/PassPay/CreateVoucher';
const accounts = 'cashier/PassPay/GetAccountVoucher';
const saves = 'cashier/Player/AddUpdateCreditCard';
const posts = 'Wager/ConfirmAndPostListProcess';
const states = 'cashier/Player/GetStateByCountry';

const countdown = (page: Page) => page.getByRole('timer');
const paymentPage = /\/outside\/payment\.html/;

async function fill(page: Page): Promise<void> {
  await page.getByLabel(/Amount/).fill('150');
  await sure(page).check();
}

/** A player whose cards a processor takes on its own page. */
async function openProcessor(page: Page, platform: Platform): Promise<void> {
  await platform.act('processor', { id: 29 });
  await page.clock.install();
  await logIn(page);
  await openMethod(page, 'Deposits', 'Credit Card');
}

test('the window goes to the card processor, and comes back with what became of the payment', async ({
  page,
  platform,
}) => {
  await openProcessor(page, platform);
  for (const [press, message, balance] of [
    ['Pay later', 'A problem occurred with the transaction', '1,240.50'],
    ['Refuse the payment', 'The transaction has been rejected', '1,240.50'],
    ['Pay', 'Transaction completed successfully', '1,390.50'],
  ] as const) {
    await fill(page);
    await submit(page).click();
    await expect(countdown(page)).toContainText(/Automatic redirection in\s*[1-4]\s*Seconds/);
    await page.clock.runFor(4000);
    await expect(page).toHaveURL(paymentPage);
    await page.getByRole('button', { name: press, exact: true }).click();
    await expect(page.getByText(message)).toBeVisible();
    await expect(available(page)).toContainText(balance);
    await page.locator('.next').getByRole('button', { name: 'Home' }).click();
    await page.getByRole('button', { name: 'Credit Card' }).click();
  }
});

test('whoever turns back at the card processor is not sent there again', async ({
  page,
  platform,
}) => {
  await openProcessor(page, platform);
  await fill(page);
  await submit(page).click();
  await expect(countdown(page)).toBeVisible();
  await page.clock.runFor(4000);
  await expect(page).toHaveURL(paymentPage);
  await page.goBack();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('If you didn’t pay there, nothing is paid');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(available(page)).toContainText('1,240.50');
  await pass(page, 5000);
  await expect(page).toHaveURL(/\/backend\/cashier$/);
  const [{ body } = { body: undefined }] = await platform.received(processor);
  expect(body).toEqual({ Id: 0, IdCurrency: 1, IdSite: 101, Amount: '150' });
});

test('an app stays at the result while its player pays in the phone’s browser', async ({
  page,
  platform,
  browser,
  baseURL,
}) => {
  // As on a phone: the address is handed over, and the page stays.
  await page.route(paymentPage, (route) => route.fulfill({ status: 204 }));
  await openProcessor(page, platform);
  await fill(page);
  await submit(page).click();
  await expect(countdown(page)).toBeVisible();
  await page.clock.runFor(4000);
  // The overlay hides it from screen readers.
  const link = page.getByRole('link', { name: 'Click Here', includeHidden: true });
  await expect(link).toBeVisible();
  // A bet that is placed while the other page comes would be cut off.
  await expect(page.locator('ion-loading')).toBeVisible();

  const phone = await browser.newPage({ baseURL });
  await phone.goto((await link.getAttribute('href')) ?? '');
  await phone.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(phone.getByText('Transaction completed successfully')).toBeVisible();
  await phone.locator('.next').getByRole('button', { name: 'Home' }).click();
  await expect(phone.getByRole('alert')).toContainText('You are not logged in');
  await expect(phone.getByRole('button', { name: 'Login' })).toBeVisible();
  await phone.close();

  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(available(page)).toContainText('1,390.50');
  await expect(page.locator('ion-loading')).toHaveCount(0);
  await expect(link).toBeVisible();

  // They have paid, and come back from a page of the client alone.
  await page.getByRole('button', { name: 'Open Bets' }).click();
  await expect(page.locator('app-open-bets')).toBeVisible();
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Credit Card' })).toBeVisible();
  await page.waitForTimeout(500);
  await expect(page.getByRole('alertdialog')).toHaveCount(0);
});

test('nobody is carried off who has left the cashier, or whose bet is out', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 1280, height: 800 });
  await platform.act('processor', { id: 29 });
  await page.clock.install();
  await logIn(page);
  const slip = await pickLines(page, gulls);
  await slip.getByLabel('Risk, Harbor City Gulls').fill('110');
  await openMethod(page, 'Deposits', 'Credit Card');
  await fill(page);
  await submit(page).click();
  await expect(countdown(page)).toBeVisible();
  // Whoever leaves before they can have read it is told once more.
  await expect(page.locator('app-backend-cashier')).not.toHaveClass(/settling/);
  await page.getByRole('button', { name: 'Open Bets' }).click();
  await pass(page, 5000);
  await expect(page).toHaveURL(/openbets$/i);

  await openMethod(page, 'Deposits', 'Credit Card');
  await fill(page);
  await submit(page).click();
  await expect(countdown(page)).toBeVisible();
  await platform.act('switch', { operation: posts, delay: 60_000 });
  await slip.getByRole('button', { name: 'Place bet' }).click();
  await pass(page, 5000);
  // The overlay hides it from screen readers.
  await expect(page.getByRole('timer', { includeHidden: true })).toBeVisible();
  await platform.act('release');
  await expect(slip.locator('.ticket-number')).toBeVisible();
  await page.clock.runFor(4000);
  await expect(page).toHaveURL(paymentPage);
});

test('a payment page without a web address is not opened', async ({ page, platform }) => {
  await openProcessor(page, platform);
  await fill(page);
  const answer = { StatusCode: 1, IdTransaction: 7, Amount: 150, Link: 'javascript:alert(1)' };
  await platform.act('switch', { operation: processor, answer });
  await submit(page).click();
  await expect(page.getByText('The payment page can’t be opened')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Click Here' })).toHaveCount(0);
  await page.getByRole('button', { name: 'Go To Report' }).click();
  await expect(page.getByRole('heading', { name: 'Transactions Report' })).toBeVisible();
});

for (const [method, operation, refusals] of [
  [
    'Credit Card',
    processor,
    [
      [
        { StatusCode: -7, ErrorCode: 'ErrorL2' },
        /customer service\s+Details:\s+Exceeded the daily/,
      ],
      [{ StatusCode: -15 }, /unable to process this card.* Code: -15/],
    ],
  ],
  [
    'Bank Deposit',
    voucher,
    [
      [{ Success: false, Status: 'ErrorL3' }, 'Exceeds the weekly limit'],
      [{ Success: false, Status: '' }, 'Error in process, Try Again'],
    ],
  ],
] as const) {
  test(`a deposit by ${method} is told as what became of it`, async ({
    page,
    platform,
    expectedErrors,
  }) => {
    expectedErrors.push(operation, 'CONTENT_LENGTH_MISMATCH');
    await openProcessor(page, platform);
    if (method === 'Bank Deposit') {
      await home(page).click();
      await page.getByRole('button', { name: method }).click();
    }
    await fill(page);
    for (const [answer, text] of refusals) {
      await platform.act('switch', { operation, answer });
      await submit(page).click();
      await expect(refusal(page)).toContainText(text);
    }
    for (const trouble of [{ status: 500 }, { answer: null }, { answer: {} }]) {
      await fill(page);
      await platform.act('switch', { operation, ...trouble });
      await submit(page).click();
      await expect(doubt(page)).toContainText('The answer got lost');
      await expect(page.getByLabel(/Amount/)).toHaveValue('');
    }
    expect(await platform.transactions()).toEqual([]);
    await fill(page);
    await platform.act('switch', { operation, losesAnswer: true });
    await pressTwice(submit(page));
    await expect(doubt(page)).toContainText('The answer got lost');
    expect(await platform.transactions()).toMatchObject([{ amount: 150, state: 1 }]);
  });
}

test('a voucher is made out to the player’s account, and without one where there is none', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(accounts);
  await platform.act('switch', { operation: accounts, status: 500 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Bank Deposit');
  await expect(page.getByText('Error in process, Try Again')).toBeVisible();
  const link = page.getByRole('link', { name: 'Click here to complete the payment' });
  for (const press of ['New Request', 'Home']) {
    await fill(page);
    await submit(page).click();
    await expect(link).toHaveAttribute('target', '_blank');
    await expect(facts(page)).toContainText(/Reservation Number\s*[\dA-F]{8}/);
    await page.getByRole('button', { name: press, exact: true }).first().click();
  }
  await page.getByRole('button', { name: 'Bank Deposit' }).click();
  await fill(page);
  const answer = { Success: true, IdTransaction: 7, TransactionNum: 'A7', Url: '' };
  await platform.act('switch', { operation: voucher, answer });
  await submit(page).click();
  await expect(doubt(page)).toContainText('The payment page can’t be opened');

  const sent = (await platform.received(voucher)).slice(0, 2).map(({ body }) => body);
  expect(sent).toEqual([
    { Amount: '150' },
    { Amount: '150', Account: expect.objectContaining({ Holder: 'Marcos Delgado' }) as object },
  ]);
});

test('a stored card keeps its country and state until the player changes them', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(states);
  await logIn(page);
  await platform.act('switch', { operation: states, status: 500 });
  await openMethod(page, 'Deposits', 'Credit Card');
  await page.getByRole('button', { name: 'Edit card 1017' }).click();
  await expect(page.getByLabel('Country').locator(':checked')).toHaveText('United States');
  const save = page.getByRole('button', { name: 'Save' });
  await page.getByLabel('City').fill('Aurora');
  await save.click();
  await expect(page.getByText('Updated Successfully')).toBeVisible();
  const sent = async () => (await platform.received(saves)).at(-1)?.body;
  const [Country, State] = [{ idISOCountry: 'US' }, { idISOState: 'CO' }];
  expect(await sent()).toMatchObject({ Id: 301, Address: { City: 'Aurora', Country, State } });

  // The latest country's states count, however late those of the one before it come.
  await page.getByRole('button', { name: 'Edit card 1017' }).click();
  await platform.act('switch', { operation: states, delay: 60_000 });
  await page.getByLabel('Country').selectOption('Mexico');
  await page.getByLabel('Country').selectOption('Argentina');
  await save.click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  await platform.act('release');
  await page.waitForTimeout(500);
  await page.getByLabel('State').selectOption('Mendoza');
  await save.click();
  await expect.poll(sent).toMatchObject({ Address: { State: { State: 'Mendoza' } } });
});

test('a player’s first card opens by itself, and the last one that goes leaves its form', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await openMethod(page, 'Deposits', 'Credit Card');
  for (const end of ['1017', '2148']) {
    await page.getByRole('button', { name: `Delete card ${end}` }).click();
    await expect(page.getByText(`**** **** **** ${end}?`)).toBeVisible();
    if (end === '1017') {
      await platform.act('switch', {
        operation: 'cashier/Player/DeleteCreditCard',
        answer: { StatusCode: -2 },
      });
      await page.getByRole('button', { name: 'Yes' }).click();
      await expect(refusal(page)).toHaveText('Error in process, Try Again Code: E-2');
      await expect(page.getByRole('button', { name: 'Yes' })).toBeFocused();
    }
    await page.getByRole('button', { name: 'Yes' }).click();
    await expect(page.getByRole('button', { name: `Delete card ${end}` })).toHaveCount(0);
  }
  const number = page.getByLabel('Card Number');
  await expect(number).toBeVisible();
  await expect(page.locator('form').getByRole('button')).toHaveText(['Save']);

  await page.getByLabel('(MM)').fill('13');
  await expect(page.getByLabel('(MM)')).toHaveValue('12');
  await page.getByLabel('(YY)').fill('12');
  await expect(page.getByLabel('(YY)')).toHaveValue(String(new Date().getFullYear()).slice(-2));
  await page.getByLabel('Address').fill('14 Foundry Street');
  await page.getByLabel('Country').selectOption('United States');
  await page.getByLabel('State').selectOption('Colorado');
  await page.getByLabel('City').fill('Wolverton');
  await page.getByLabel('Postal Code').fill('80203');
  const save = async (typed: string): Promise<void> => {
    await number.fill(typed);
    await page.getByRole('button', { name: 'Save' }).click();
  };
  await save('4000 1200 3400 0002');
  await expect(refusal(page)).toContainText('Problems detected on the card');
  await save('4000 1200 3400 100');
  await expect(page.getByRole('alert')).toHaveText('Invalid Credit Card');
  await expect(refusal(page)).toHaveCount(0);
  await save('4000 1200 3400 1017');
  await expect(page.getByRole('button', { name: '1017 Use Card' })).toBeVisible();
});
