import type { Page } from '@playwright/test';
import {
  available,
  confirm,
  facts,
  home,
  openMethod,
  pressTwice,
  submit,
  sure,
  refusal,
} from './pay.ts';
import { expect, gulls, logIn, pickLines, test } from './play.ts';

const cardPayment = 'cashier/Player/MercadoPagoCreditCardTransaction';
const invoice = 'cashier/Player/MercadoPagoCreateInvoce';
const payout = 'cashier/Player/MercadoPagoRequestPayout';
const methods = 'cashier/Player/GetAvailablePaymentMethodMercadoPago';
const tokens = 'cashier/Provider/CreateToken';

const next = (page: Page) => page.getByRole('button', { name: 'Continue' });
const type = (page: Page) => page.getByLabel('Transaction Type');

async function openCard(page: Page): Promise<void> {
  await type(page).selectOption('Credit/Debit Card');
  await next(page).click();
  await expect(page.getByLabel('Document type')).toHaveValue('DNI');
}

async function fillCard(page: Page, number = '4000 1200 3400 1017'): Promise<void> {
  await page.getByLabel('Card holder name').fill('Marcos Delgado');
  await page.getByLabel('Email').fill('marcos@bets.example');
  await page.getByLabel('Document number').fill('30111222');
  await page.getByLabel('Amount (ARS)').fill('90000');
  await page.getByLabel('Credit card number').fill(number);
  await page.getByLabel('MM').fill('13');
  await page.getByLabel('YY').fill('2049');
  await page.getByLabel('CVV').fill('017');
  await sure(page).check();
}

test('a card pays by one token, and stays between the player and the provider', async ({
  page,
  platform,
}) => {
  const sent: string[] = [];
  page.on('request', (request) => {
    if (!request.url().endsWith(tokens)) sent.push(`${request.url()} ${request.postData()}`);
  });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Mercado Pago');
  await openCard(page);
  await fillCard(page, '4000 1200');
  await expect(page.getByLabel('MM')).toHaveValue('12');
  await expect(page.getByLabel('YY')).toHaveValue('49');
  await submit(page).click();
  await expect(refusal(page)).toContainText('Error in the process. Invalid Card Number');
  await expect(page.getByLabel('Credit card number')).toHaveValue('40001200');

  // The token comes when the player has gone back to the methods.
  await platform.act('switch', { operation: tokens, delay: 1000 });
  await fillCard(page);
  await submit(page).click();
  await home(page).click();
  await expect.poll(async () => (await platform.received(tokens)).length).toBe(2);

  await page.getByRole('button', { name: 'Mercado Pago' }).click();
  await openCard(page);
  await fillCard(page);
  await page.evaluate(`{
    const { createToken: ask } = Mercadopago;
    const twice = (tell) => (...answer) => [tell(...answer), tell(...answer)];
    Mercadopago.createToken = (form, tell) => ask(form, twice(tell));
  }`);
  await pressTwice(submit(page));
  await expect(page.getByText('Successfully completed transaction')).toBeVisible();
  await expect(facts(page)).toContainText('90,000.00 ARS');
  await expect(available(page)).toContainText('1,330.50');
  const payments = await platform.received(cardPayment);
  expect(payments).toMatchObject([
    { body: { Amount: '90000', CardPaymentMethod: 'visa', CardholderName: 'Marcos Delgado' } },
  ]);
  expect(await platform.received(tokens)).toHaveLength(3);

  const kept = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }]),
  );
  const notes = JSON.stringify(await platform.received());
  const traces = [kept, notes, await page.content(), ...sent].join('\n');
  expect(traces).toContain('"CardNumber":"4000********1017"');
  expect(traces).not.toMatch(/4000120034001017|30111222|"(017|49)"/);

  await page.getByRole('button', { name: 'New Deposit' }).click();
  await expect(page.getByLabel('Document type')).toHaveValue('DNI');
  await fillCard(page, '4000 1200 3400 0002');
  await page.getByLabel('CVV').fill('002');
  await submit(page).click();
  await expect(page.getByText('under review by Mercado Pago')).toBeVisible();
  expect(await platform.transactions()).toMatchObject([{ state: 2 }, { state: 1 }]);
});

test('a bet that leaves while the card is looked at goes first, and the player reads it', async ({
  page,
  platform,
}) => {
  await page.setViewportSize({ width: 1280, height: 900 });
  await logIn(page);
  const slip = await pickLines(page, gulls);
  await expect(page.locator('ion-modal')).toBeFocused();
  await slip.getByLabel('Risk, Harbor City Gulls').fill('110');
  await openMethod(page, 'Deposits', 'Mercado Pago');
  await openCard(page);
  await fillCard(page);
  await platform.act('switch', { operation: tokens, delay: 60_000 });
  await platform.act('switch', { operation: 'Wager/ConfirmAndPostListProcess', delay: 60_000 });
  await submit(page).click();
  await slip.getByRole('button', { name: 'Place bet' }).click();
  await platform.act('release', { operation: tokens });
  const word = page.getByRole('alertdialog').filter({ hasText: 'Nothing was sent' });
  await expect(word).toContainText('90,000.00 ARS');
  expect(await platform.received(cardPayment)).toEqual([]);
  await platform.act('release');
  await word.getByRole('button', { name: 'OK' }).click();
  await expect(slip.locator('.ticket-number')).toBeVisible();
  await submit(page).click();
  await expect(page.getByText('Successfully completed transaction')).toBeVisible();
});

test('a deposit in cash names the method that the player saw, also when the list was late', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(methods);
  await platform.act('switch', { operation: methods, status: 500 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Mercado Pago');
  const method = page.getByLabel('Payment Method');
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  await type(page).selectOption('Ticket');
  await page.getByRole('button', { name: 'Try again' }).click();
  await method.selectOption('Cobro al Paso');
  await type(page).selectOption('Bank Transfer');
  await next(page).click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  await method.selectOption({ index: 2 });
  await next(page).click();

  await page.getByLabel('Email').fill('marcos@bets.example');
  await page.getByLabel('Amount (ARS)').fill('19999.99');
  await submit(page).click();
  await expect(page.getByText('Min deposit is 20,000 ARS')).toBeVisible();
  await page.locator('form').getByRole('button', { name: 'Back' }).click();
  await expect(type(page)).toBeFocused();
  await expect(method.getByRole('option', { selected: true })).toHaveText('Banco del Puerto Norte');
  await next(page).click();
  await page.getByLabel('Email').fill('marcos@bets.example');
  await page.getByLabel('Amount (ARS)').fill('20000');
  await pressTwice(submit(page));
  const link = page.getByRole('link', { name: 'view payment information' });
  const [provider] = await Promise.all([page.waitForEvent('popup'), link.click()]);
  await expect(provider.getByText('20000.00 ARS')).toBeVisible();
  expect(await platform.received(invoice)).toMatchObject([
    { body: { Amount: '20000', CardPaymentMethod: 'banco_puerto_2', IdSite: 101 } },
  ]);
});

test('a payout goes to the named account, once it is confirmed', async ({ page, platform }) => {
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'Mercado Pago');
  await page.getByLabel('Mercado Pago Account').fill('marcos@bets.example');
  await page.getByLabel('Amount (ARS)').fill('120000');
  await sure(page).check();
  await pressTwice(submit(page));
  await expect(facts(page)).toContainText(/Requested\s*Total Payout\s*120,000.00 ARS/);
  await confirm(page, platform);
  await page.getByRole('button', { name: 'New Request' }).click();
  await page.getByLabel('Mercado Pago Account').fill('marcos@bets.example');
  await page.getByLabel('Amount (ARS)').fill('120000');
  await sure(page).check();
  await submit(page).click();
  await expect(refusal(page)).toContainText('you still have transactions of this payment method');
  expect(await platform.received(payout)).toMatchObject([
    { body: { Email: 'marcos@bets.example', Amount: '120000', IdSite: 101 } },
    { status: 200 },
  ]);
  expect(await platform.transactions()).toHaveLength(1);
});
