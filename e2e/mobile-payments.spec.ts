import type { Page } from '@playwright/test';
import { doubt, facts, openMethod, pressTwice, refusal, submit, sure } from './pay.ts';
import { expect, logIn, type Platform, test } from './play.ts';

const services = 'cashier/Player/GetThirdPartyProviders';
const deposits = 'cashier/Player/MobilePaymentRequestDeposit';
const payouts = 'cashier/Player/MobilePaymentRequestPayout';
const details = 'cashier/Player/GetMobilePaymentDetails';
const confirmsDeposit = 'cashier/Player/ConfirmDepositMobilePayment';
const confirmsPayout = 'cashier/Player/ConfirmPayoutMobilePayment';

const service = (page: Page) => page.getByLabel('Payment Type');
const amount = (page: Page) => page.getByLabel('Amount (USD)');
const result = (page: Page) => page.locator('app-mobile-payment-result');

/** Opens the page that the last message leads to, and returns the code that stands there. */
async function followMessage(page: Page, platform: Platform): Promise<string> {
  const { text = '' } = (await platform.mails()).at(-1) ?? {};
  await page.goto(/http\S+/.exec(text)?.[0] ?? '');
  return /\d+/.exec(text)?.[0] ?? '';
}

test('a mobile deposit keeps to the limits of its service, and is confirmed by its reference code', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(services, 'CONTENT_LENGTH_MISMATCH');
  await platform.act('switch', { operation: services, status: 500 });
  await page.addInitScript(() => void Reflect.set(window, 'dataLayer', []));
  await logIn(page);
  await openMethod(page, 'Deposits', 'Mobile Payments');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(service(page).getByRole('option')).toHaveCount(4);

  const fill = async (): Promise<void> => {
    await amount(page).fill('300');
    await page.getByLabel('Sender account').fill('0424 555 7788');
    await sure(page).check();
  };
  await service(page).selectOption('Monedero Vecino');
  await expect(facts(page).first()).toHaveText(/^\s*Phone\s*0414 555 0199\s*$/);
  await fill();
  await amount(page).fill('300.01');
  await submit(page).click();
  await expect(page.getByText('Max deposit is 300 USD')).toBeVisible();
  await service(page).selectOption('Giro Libre');
  await expect(page.getByText('Phone', { exact: true })).toBeHidden();
  await expect(page.getByText('Limits')).toBeHidden();
  await service(page).selectOption('Celular al Toque');
  await expect(facts(page).last()).toContainText(/Minimum Deposit\s*25.00 USD/);

  await platform.act('switch', { operation: deposits, losesAnswer: true });
  await pressTwice(submit(page));
  await expect(doubt(page)).toContainText('The answer got lost');
  expect(await platform.transactions()).toMatchObject([{ amount: 300.01, state: 6 }]);
  await expect(amount(page)).toHaveValue('');

  await fill();
  await pressTwice(submit(page));
  await expect(result(page)).toContainText(/Amount\s*300.00 USD\s*Sender account\s*0424 555 7788/);
  await expect(page.getByRole('button', { name: 'Copy 8812 0447' })).toBeVisible();
  expect(await page.evaluate((): unknown => Reflect.get(window, 'dataLayer'))).toEqual([
    { event: 'cashier_step3_mg_success' },
  ]);
  expect((await platform.received(deposits)).at(-1)?.body).toEqual({
    Amount: '300',
    SenderAccount: '0424 555 7788',
    IdCurrency: 1,
    IdSite: 101,
    IdProvider: 3,
    NameProvider: 'Celular al Toque',
  });
  expect(await platform.transactions()).toHaveLength(2);

  await page.getByRole('button', { name: 'New Request' }).click();
  await fill();
  await amount(page).fill('500.01');
  await submit(page).click();
  await expect(page.getByText('Max deposit is 500 USD')).toBeVisible();

  await platform.act('switch', { operation: details, answer: null });
  const code = await followMessage(page, platform);
  await page.getByRole('button', { name: 'Try again' }).click();
  const [reference, confirm] = [
    page.getByLabel('Reference code'),
    page.getByRole('button', { name: 'Confirmation Code' }),
  ];
  await confirm.click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  await reference.fill('000123');
  await confirm.click();
  await expect(refusal(page)).toHaveText('Invalidated Code Code: -2');
  await reference.fill(code);
  await pressTwice(confirm);
  await expect(page.getByText('The payment was confirmed')).toBeVisible();
  const sent = (await platform.received(confirmsDeposit)).map(({ body }) => body);
  expect(sent).toMatchObject([{ CodeReference: '000123' }, { CodeReference: code }]);
  expect(await platform.transactions()).toMatchObject([{ state: 6 }, { state: 1 }]);
  await page.getByRole('button', { name: 'Go To Report' }).click();
  await expect(page.getByRole('listitem').first()).toContainText(/Mobile Payment.*Pending/s);
});

test('a banner that comes late moves nothing that can be pressed', async ({ page, platform }) => {
  await logIn(page);
  await platform.act('switch', { operation: 'cashier/Player/GetPaymentBanners', delay: 60_000 });
  await openMethod(page, 'Deposits', 'Mobile Payments');
  await expect(sure(page)).toBeVisible();
  const place = await sure(page).boundingBox();
  await platform.act('release');
  await page.waitForTimeout(1000);
  expect(await sure(page).boundingBox()).toEqual(place);
});

test('a mobile payout has an address alone, and leads back to the payouts', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('CONTENT_LENGTH_MISMATCH');
  await logIn(page);
  await expect(page.getByRole('button', { name: 'Cashier' })).toBeVisible();
  await page.goto('/backend/cashier/mobilepayment-payout');
  await expect(service(page).getByRole('option')).toHaveCount(3);
  await service(page).selectOption('Monedero Vecino');
  await amount(page).fill('60');
  await page.getByLabel('Your account').fill('0424 555 7788');
  await submit(page).click();
  await expect(page.getByText('Please confirm payout checkbox')).toBeVisible();
  await sure(page).check();
  await pressTwice(submit(page));
  await expect(result(page)).toContainText(/Amount\s*60.00 USD\s*Your account\s*0424 555 7788/);
  await expect(page.getByLabel('Enter Confirmation Code')).toHaveCount(0);
  await expect(page.getByText('You get a message with a reference code')).toBeVisible();
  expect(await platform.received(payouts)).toHaveLength(1);

  const code = await followMessage(page, platform);
  await platform.act('switch', { operation: confirmsPayout, losesAnswer: true });
  await page.getByLabel('Reference code').fill(code);
  await page.getByRole('button', { name: 'Confirmation Code' }).click();
  await expect(doubt(page)).toContainText('The answer got lost');
  expect(await platform.transactions()).toMatchObject([{ amount: 60, state: 1 }]);

  await page.goto('/backend/cashier/mobilepayment-payout');
  await submit(page).locator('+ button').click();
  await expect(page.getByRole('button', { name: 'Withdrawals' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
});
