import { facts, openMethod, submit, sure } from './pay.ts';
import { expect, logIn, test } from './play.ts';

test('players of the dollar site pay by PagoEfectivo in dollars alone', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await openMethod(page, 'Deposits', 'PagoEfectivo');
  await expect(page.locator('.pictures img')).toHaveCount(11);
  await expect(page.getByLabel('Currency')).toBeHidden();
  await page.getByLabel('Amount (USD)').fill('75');
  await sure(page).check();
  await submit(page).click();
  await expect(facts(page)).toContainText('75.00 USD');
  expect(await platform.received('cashier/Player/PagoEfectivoRequestDeposit')).toMatchObject([
    { body: { amount: '75', IdCurrency: 1, IdPaymentMethod: 30, IdSite: 102, Ip: '10.0.0.6' } },
  ]);
});
