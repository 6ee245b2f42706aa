/*
 * Loads the start page and compares its title, logo and computed background colour with what the
 * Saturday brand should show.
 */
import { expect, test } from './play.ts';

test('is another brand by configuration, texts and style alone', async ({ page }) => {
  await page.goto('/');
  await expect(page).toHaveTitle('Saturday');
  await expect(page.getByRole('img', { name: 'Saturday' })).toBeVisible();
  const ground = await page
    .locator('body')
    .evaluate((body) => getComputedStyle(body).backgroundColor);
  expect(ground).toBe('rgb(26, 19, 16)');
});
