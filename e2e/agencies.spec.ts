import type { Page } from '@playwright/test';
import {
  confirm,
  doubt,
  facts,
  leaveUnanswered,
  openMethod,
  pressTwice,
  submit,
  sure,
  refusal,
} from './pay.ts';
import { expect, logIn, test } from './play.ts';

const details = 'cashier/Player/GetCustomerDetails';
const states = 'cashier/Player/GetStateByCountry';

/** The form is whole when the player's own state is there. */
async function openAgency(page: Page, way: 'Deposits' | 'Withdrawals', name: string) {
  await openMethod(page, way, name);
  await expect(page.getByLabel('State')).toHaveValue('0');
}

async function fill(page: Page, amount: string): Promise<void> {
  await page.getByLabel('First Name').fill('Marcos');
  await page.getByLabel('Last Name').fill('Delgado');
  await page.getByLabel('Amount (USD)').fill(amount);
  await sure(page).check();
}

for (const [name, operation, told] of [
  ['Ria', 'cashier/Player/RiaDeposit', /Agency\s*Correo Central/],
  ['MoneyGram', 'cashier/Player/MoneyGramDeposit', /Receiver State\s*\w+\s*Sender/],
] as const) {
  test(`a deposit by ${name} is asked for once, and says what to pay to whom`, async ({
    page,
    platform,
    expectedErrors,
  }) => {
    expectedErrors.push('CONTENT_LENGTH_MISMATCH');
    await logIn(page);
    await openAgency(page, 'Deposits', name);
    await fill(page, '150');
    await platform.act('switch', { operation, answer: { Status: '802' } });
    await submit(page).click();
    await expect(refusal(page)).toContainText('Allowed monthly amount is $ 999');

    await platform.act('switch', { operation, losesAnswer: true });
    await pressTwice(submit(page));
    await expect(doubt(page)).toContainText('The answer got lost');
    expect(await platform.transactions()).toMatchObject([{ amount: 150, state: 1 }]);
    await submit(page).click();
    await expect(page.getByRole('alert').filter({ hasText: 'Mandatory' })).toHaveCount(7);

    await page.getByLabel('Country').selectOption('Peru');
    await page.getByLabel('State').selectOption('Lima');
    await page.getByLabel('City').fill('Ancón');
    await page.getByLabel('Zip Code').fill('00123');
    await fill(page, '200');
    await pressTwice(submit(page));
    await expect(facts(page)).toContainText(/Pin\/Ref\s*00\d+\s*Amount\s*200.00 USD/);
    await expect(facts(page)).toContainText(/Total Deposit\s*206.00 USD\s*Receiver\s*\w+/);
    await expect(facts(page)).toContainText(told);
    await expect(page.locator('ion-router-outlet').last()).not.toContainText('Cashier.');
    expect((await platform.received(operation)).at(-1)?.body).toEqual({
      Ctacte: 'mdelgado81',
      FirstName: 'Marcos',
      LastName: 'Delgado',
      Country: { Country: 'Peru', idISOCountry: 'PE' },
      State: { State: 'Lima', idISOState: 'LIM' },
      City: 'Ancón',
      ZipCode: '00123',
      Amount: '200',
      IdSite: 101,
    });
    expect(await platform.transactions()).toHaveLength(2);
  });
}

test('whoever leaves before the answer comes is told what to pay with', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await openAgency(page, 'Deposits', 'MoneyGram');
  await fill(page, '150');
  const operation = 'cashier/Player/MoneyGramDeposit';
  await platform.act('switch', { operation, delay: 60_000 });
  const isOut = page.waitForRequest(`**/${operation}`);
  await submit(page).click();
  await isOut;
  await leaveUnanswered(page, platform);
  await expect(page.getByRole('alertdialog')).toContainText(
    /Pin\/Ref: 00\d+\s*Total Deposit: 155.50 USD\s*Receiver: \w+/,
  );
});

for (const [name, operation, place] of [
  ['Ria', 'cashier/Player/RequestPayoutRia', { City: 'Wolverton', ZipCode: '80203' }],
  ['MoneyGram', 'cashier/Player/RequestPayoutMoneyGram', { City: 'Wolverton' }],
] as const) {
  test(`a payout by ${name} leaves once, with its code`, async ({ page, platform }) => {
    await logIn(page);
    await openAgency(page, 'Withdrawals', name);
    await fill(page, '1900');
    await submit(page).click();
    await expect(refusal(page)).toContainText('Insufficient funds');
    await page.getByLabel('Amount (USD)').fill('49.99');
    await submit(page).click();
    await expect(page.getByText('Min payout is 50 USD')).toBeVisible();
    await page.getByLabel('Amount (USD)').fill('50');
    await pressTwice(submit(page));
    await expect(facts(page)).toContainText(/Requested\s*Total Payout\s*50.00 USD/);
    await confirm(page, platform);
    const sent = (await platform.received(operation)).map(({ body }) => body);
    expect(sent).toHaveLength(2);
    expect(sent.at(-1)).toEqual({
      Ctacte: 'mdelgado81',
      FirstName: 'Marcos',
      LastName: 'Delgado',
      Country: { Country: 'United States', idISOCountry: 'US' },
      State: { State: 'Colorado', idISOState: 'CO' },
      ...place,
      Amount: '50',
      IdSite: 101,
    });
    expect(await platform.transactions()).toMatchObject([{ amount: 50, state: 1 }]);
  });
}

test('a player without a country has their town filled in', async ({ page }) => {
  await logIn(page, 'tpark', 'pickem');
  await openMethod(page, 'Deposits', 'Ria');
  await expect(page.getByLabel('City')).toHaveValue('Wolverton');
  await expect(page.getByLabel('Country')).toHaveValue('');
  await page.getByLabel('Country').selectOption('Costa Rica');
  await expect(page.getByLabel('State').getByRole('option')).toHaveCount(5);
  await expect(page.getByLabel('State')).toHaveValue('');
});

test('where the player lives is filled in late, and leaves alone what they have typed', async ({
  page,
  platform,
}) => {
  await platform.act('switch', { operation: details, delay: 60_000 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'MoneyGram');
  const [country, state] = [page.getByLabel('Country'), page.getByLabel('State')];
  await page.getByLabel('City').fill('Denver');
  await platform.act('release');
  await expect(page.getByLabel('Zip Code')).toHaveValue('80203');
  await expect(page.getByLabel('City')).toHaveValue('Denver');
  await expect(country.getByRole('option', { selected: true })).toHaveText('United States');
  await expect(state.getByRole('option', { selected: true })).toHaveText('Colorado');

  await platform.act('switch', { operation: states, delay: 60_000 });
  await country.selectOption('Mexico');
  await country.selectOption('Chile');
  await expect(state.getByRole('option')).toHaveText(['Select State', 'Santiago', 'Valparaíso']);
  await platform.act('release');
  await page.waitForTimeout(500);
  await expect(state.getByRole('option')).toHaveText(['Select State', 'Santiago', 'Valparaíso']);
});
