/*
 * Takes deposits and payouts through a method where the country decides which banks can be chosen.
 * The tests change country or bank halfway, delay or break the bank lists, and then check that the
 * request names what the screen shows last. `fill` and `payer` serve the deposits, while the
 * payout test fills its own form. Answers are prepared with `platform.act` before the step that
 * asks for them, and requests are counted to prove that refused input or a double press sent
 * nothing extra.
 */
import type { Page } from '@playwright/test';
import {
  confirm,
  doubt,
  facts,
  home,
  openDetails,
  openMethod,
  pressTwice,
  refusal,
  submit,
  sure,
} from './pay.ts';
import { expect, logIn, test } from './play.ts';

const deposits = 'cashier/Player/Directa24RequestDeposit';
const payouts = 'cashier/Player/Directa24RequestPayout';
const takers = 'cashier/Player/Directa24GetBanksByCountry';
const payers = 'cashier/Player/Directa24GetBanksPayout';

const country = (page: Page) => page.getByLabel('Country');
const bank = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const banks = (page: Page) => page.locator('.banks button');

/**
 * The keys are the labels on the screen, letter for letter, because `fill` looks the fields up by
 * them.
 */
const payer = {
  Name: 'Marcos Delgado',
  Email: 'marcos@bets.example',
  CURP: 'DEVM810507HSRLLR09',
  City: 'Cusco',
  Address: 'Calle Loreto 14',
  'Zip Code': '08002',
  Description: 'For the weekend',
  'Amount (USD)': '150',
};

/**
 * Expects the form to be open, with country and bank already chosen. Month and year are fixed to
 * April 1981, a month of 30 days, so the caller decides by the day whether the date exists: '30'
 * does, '31' does not.
 */
async function fill(page: Page, state: string, day: string): Promise<void> {
  for (const [name, text] of Object.entries(payer)) {
    await page.getByLabel(name, { exact: true }).fill(text);
  }
  await page.getByLabel('State').selectOption(state);
  await page.getByLabel('Day').selectOption(day);
  await page.getByLabel('Month').selectOption('April');
  await page.getByLabel('Year').selectOption('1981');
}

test('a deposit names the country, the bank and the offer that the screen shows', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('CONTENT_LENGTH_MISMATCH');
  await logIn(page);
  await openMethod(page, 'Deposits', 'AstroPay');
  await expect(country(page).locator(':checked')).toHaveText('Mexico');
  await expect(bank(page, 'Agave Banca')).toBeVisible();

  // The banks of a country that the player has left come late, and a quick tap comes early.
  await platform.act('switch', { operation: takers, delay: 60_000 });
  // Runs as one step inside the page, so no answer can come between the change of country and the
  // tap. The button is picked up first, while the Mexican banks are still drawn.
  await country(page).evaluate((list: HTMLSelectElement) => {
    const [first] = document.querySelectorAll<HTMLElement>('.banks button');
    list.value = [...list.options].find(({ text }) => text === 'Argentina')?.value ?? '';
    // Setting `value` by script fires no event, so the change has to be announced by hand.
    list.dispatchEvent(new Event('change', { bubbles: true }));
    first?.click();
  });
  // The tap on the old bank must not lead on to a form, and the old list must be gone although the
  // new one has not come.
  await expect(banks(page)).toHaveCount(0);
  await country(page).selectOption('Peru');
  // Argentina's list is still held back here, while Peru's arrives without the delay.
  await expect(banks(page)).toHaveText(['Banco del Puerto Norte', /Faro/]);
  await platform.act('release');
  // The late list needs time to arrive and do its harm; without the pause the next line would pass
  // before anything could change.
  await page.waitForTimeout(500);
  await expect(banks(page)).toHaveText(['Banco del Puerto Norte', /Faro/]);

  await bank(page, 'Banco del Puerto Norte').click();
  // 31 April does not exist, though each of the three lists offers its part of it.
  await fill(page, 'Cusco', '31');
  await page.getByRole('button', { name: 'Pick your Bonus' }).click();
  await page.getByLabel('Free Play 25 USD').check();
  await sure(page).check();
  await submit(page).click();
  await expect(page.getByRole('alert')).toHaveText('Invalid Day');
  await page.getByLabel('Day').selectOption('30');
  await platform.act('switch', { operation: deposits, answer: { StatusCode: -9 } });
  await submit(page).click();
  await expect(refusal(page)).toBeVisible();

  // Another bank is another deposit: what was typed stays, and is confirmed anew.
  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await bank(page, 'Faro Ahorro y Crédito Popular').click();
  await expect(page.getByLabel('City')).toHaveValue('Cusco');
  await expect(refusal(page)).toHaveCount(0);
  await submit(page).click();
  await expect(page.getByText('Please confirm deposit checkbox')).toBeVisible();
  // Only the refused deposit has reached the platform: neither the invalid day nor the missing
  // confirmation sent anything.
  expect(await platform.received(deposits)).toHaveLength(1);
  await page.getByLabel('transaction in Faro Ahorro').check();
  await pressTwice(submit(page));

  await expect(facts(page)).toContainText(/Payment Method\s*Faro Ahorro/);
  // Skips the refused request and takes the second one. `others` has to be empty, which shows that
  // the double press sent a single deposit.
  const [, { body } = {}, ...others] = await platform.received(deposits);
  expect(others).toEqual([]);
  expect(body).toMatchObject({
    CountryCode: 'PE',
    StateCode: 'CUS',
    BankDetails: { name: 'Faro Ahorro y Crédito Popular', code: 'PE-FAR' },
    BirthDate: '1981-04-30T00:00:00.000Z',
    Amount: '150',
    IdCurrency: 1,
    IdSite: 101,
  });
  // The bonus was picked while the other bank was chosen, and it does not move along to this one.
  expect(body).not.toHaveProperty('BonusSelected');
  const link = page.getByRole('link', { name: 'Click here to complete the payment' });
  await expect(link).toHaveAttribute('href', /payment\.html/);

  await page.getByRole('button', { name: 'New Request' }).click();
  // A new request starts from the beginning, with the first country and empty fields, unlike the
  // change of bank above, which kept what was typed.
  await expect(country(page).locator(':checked')).toHaveText('Mexico');
  await bank(page, 'Agave Banca').click();
  await expect(page.getByLabel('City')).toHaveValue('');
  await fill(page, 'Sinaloa', '30');
  await sure(page).check();
  await platform.act('switch', { operation: deposits, losesAnswer: true });
  await submit(page).click();
  await expect(doubt(page)).toContainText('The answer got lost');
  // The deposits in Peru and Mexico. The refused one was never stored, and the one with the lost
  // answer was.
  expect(await platform.transactions()).toHaveLength(2);

  // The button in the warning leads to the transactions, where the player can see that the deposit
  // exists; the newest stands first.
  await doubt(page).getByRole('button').click();
  const newest = page.getByRole('listitem').first();
  await newest.getByRole('button', { name: 'Transaction Details' }).click();
  const details = page.locator('app-details-panel');
  await expect(details).toContainText(/Bank\s*Agave Banca.*Birth Date\s*30 April 1981/s);
  await expect(details.getByRole('link')).toHaveText([/Document/, /view payment information/]);
});

test('a payout goes to a bank of the chosen country, though another has its number', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(payers);
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'AstroPay');
  const [banksOf, code] = [page.getByLabel('Bank', { exact: true }), page.getByLabel('Code')];
  const account = page.getByLabel('Bank Account');
  await submit(page).click();
  // Seven alerts exactly, one for each field that is mandatory.
  await expect(page.getByRole('alert')).toHaveText(Array(7).fill("It's Mandatory"));

  await country(page).selectOption('Mexico');
  await banksOf.selectOption('Banco del Valle 127');
  await expect(code).toHaveValue('127');
  // Set before the country changes, because that change asks for the new banks. Until they are
  // there, no code of the Mexican bank may remain.
  await platform.act('switch', { operation: payers, status: 500 });
  await country(page).selectOption('Peru');
  await expect(code).toHaveValue('---');
  await page.getByRole('button', { name: 'Try again' }).click();
  await banksOf.selectOption('Faro Ahorro y Crédito Popular');
  await expect(code).toHaveValue('009');

  await page.getByLabel('Name', { exact: true }).fill('Ana');
  await page.getByLabel('Last Name').fill('Delgado');
  await page.getByLabel('CURP').fill('DEVA810507MSRLLR09');
  // One below the minimum of 50 USD, which is reported only once the fields themselves are in
  // order.
  await page.getByLabel('Amount (USD)').fill('49');
  // Without its letters it would be somebody else's.
  await account.fill('ES91 2100 0418');
  await submit(page).click();
  await expect(page.getByRole('alert')).toHaveText('Digits only, without letters or signs');
  await account.clear();
  // Typed key by key, as a player would, so that the field can drop the spaces as they come:
  // 012345678 remains.
  await account.pressSequentially('012 345 678');
  await submit(page).click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  // Whoever types on does so behind the figures that are there.
  await expect(account).toBeFocused();
  // The nine digits that are there and these thirteen would make 22. The field keeps the first 18,
  // so it ends at 012345678901234567.
  await account.pressSequentially('9012345678901');
  await expect(account).toHaveValue('012345678901234567');
  await submit(page).click();
  await expect(page.getByText(/Min Payout\s*50 USD/)).toBeVisible();
  await page.getByLabel('Amount (USD)').fill('150');
  await sure(page).check();
  await pressTwice(submit(page));

  await expect(facts(page)).toContainText(/150.00 USD.*Faro.* 009.*012345678901234567/s);
  // The bank's code on the screen is 009, but the request names the bank by its id, '2'. The
  // account stays a text and so keeps its leading zero.
  expect(await platform.received(payouts)).toMatchObject([
    { body: { CountryCode: 'PE', IdBank: '2', BankAccount: '012345678901234567', Amount: '150' } },
  ]);
  await confirm(page, platform);
  await page.getByRole('button', { name: 'New Request' }).click();
  // The banks of the last country are gone; a single option is left until a country is chosen.
  await expect(banksOf.locator('option')).toHaveCount(1);
  await home(page).click();
  const details = await openDetails(page);
  // Nothing but white space may stand between 'Address' and 'Description': this form asked for no
  // address, so the row stays empty.
  await expect(details).toContainText(
    /Ana\s*Last Name\s*Delgado.*Address\s*Description\s*Bank\s*Faro.*Country\s*PE/s,
  );
  await expect(details).not.toContainText('Birth Date');
  await expect(details.getByRole('link')).toHaveCount(0);
});
