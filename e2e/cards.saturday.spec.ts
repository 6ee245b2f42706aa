/*
 * Follows one card payment from the cashier to the processor's page in a second window, then
 * checks the transaction the platform has booked.
 */
import { expect, logIn, test } from './play.ts';

test('a player pays on the page of the card processor', async ({ page, platform }) => {
  await platform.act('processor', { id: 28 });
  await logIn(page);
  await page.getByRole('button', { name: 'Cashier' }).click();
  await page.getByRole('button', { name: 'Credit Card' }).click();
  await expect(page.getByRole('link', { name: 'help@cards.example' })).toBeVisible();
  const link = page.getByRole('link', { name: 'Click Here' });
  // The wait for the popup starts together with the click, because a window that opened before
  // anyone listened would be missed.
  const [processor] = await Promise.all([page.waitForEvent('popup'), link.click()]);
  await processor.getByLabel('Amount in USD').fill('75');
  await processor.getByRole('button', { name: 'Continue' }).click();
  await processor.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(processor.getByText('Transaction completed successfully')).toBeVisible();
  expect(await platform.transactions()).toMatchObject([{ amount: 75, state: 2, site: 102 }]);
});
