import { expect, type Locator, type Page } from '@playwright/test';
import type { Platform } from './play.ts';

/** What a player does at every method of the cashier. */

/** What the player may spend. */
export const available = (page: Page): Locator => page.locator('.balances dd').first();
/** The way back to the methods. */
export const home = (page: Page): Locator => page.locator('.method-head button');
export const sure = (page: Page): Locator => page.getByLabel("I'm sure");
export const submit = (page: Page): Locator => page.getByRole('button', { name: 'Submit' });
export const facts = (page: Page): Locator => page.locator('.facts');
/** What is said while nobody knows what became of a payment. */
export const doubt = (page: Page): Locator => page.locator('app-payment-doubt');

/** Why the last one was refused. */
export const refusal = (page: Page): Locator => page.locator('app-refusal-text');

export async function openMethod(page: Page, way: 'Deposits' | 'Withdrawals', name: string) {
  await page.getByRole('button', { name: 'Cashier' }).click();
  await page.getByRole('button', { name: way }).click();
  // Both ways have methods of the same name.
  await expect(page.getByRole('button', { name: way, pressed: true })).toBeVisible();
  // Bank transfers stand there twice.
  await page.getByRole('button', { name, exact: true }).first().click();
}

/** The platform answers what is out once its page has gone. */
export async function leaveUnanswered(page: Page, platform: Platform): Promise<void> {
  await page.goBack();
  await expect(page.locator('app-backend-cashier')).toHaveCount(0);
  await platform.act('release');
}

export async function pressTwice(button: Locator): Promise<void> {
  await button.evaluate((element: HTMLElement) => [element.click(), element.click()]);
}

/** With the code that was sent last. */
export async function confirm(page: Page, platform: Platform): Promise<void> {
  const mail = (await platform.mails()).at(-1);
  await page.getByLabel('Enter Confirmation Code').fill(/\d+/.exec(mail?.text ?? '')?.[0] ?? '');
  await page.getByRole('button', { name: 'Confirmation Code' }).click();
  await expect(page.getByText('Code Confirmed Successfully')).toBeVisible();
}

/** What the provider adds to the newest transaction of the report. */
export async function openDetails(page: Page): Promise<Locator> {
  await page.getByRole('button', { name: /Report/ }).click();
  const newest = page.getByRole('listitem').first();
  await newest.getByRole('button', { name: 'Transaction Details' }).click();
  return page.locator('app-details-panel');
}
