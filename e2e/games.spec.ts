import { devices, type Page } from '@playwright/test';
import { expect, logIn, test } from './play.ts';

const virtualSports = '/backend/virtual-sports';
const lotto = '/backend/bslip/mirelo-lotto';

async function open(page: Page, path: string): Promise<void> {
  await logIn(page);
  await expect(page).toHaveURL(/backend/);
  await page.goto(path);
}

const tile = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const heart = (page: Page, name: string) => tile(page, `Favorites, ${name}`);
/** The page in the frame of the game. */
const game = (page: Page) => page.frameLocator('dialog iframe');
const close = (page: Page) => tile(page, 'Close').click();

test('opens a game over everything else, and always has a way out', async ({ page, platform }) => {
  await open(page, virtualSports);
  await platform.act('switch', { operation: 'Player/InitProduct', delay: 400 });
  await tile(page, 'Sunday Derby').dblclick();
  const window = page.getByRole('dialog', { name: 'Sunday Derby' });
  await expect(window.getByText('Loading...')).toBeVisible();
  await expect(game(page).getByRole('heading')).toHaveText('sunday derby');
  const corner = await page.evaluate(() =>
    [...document.elementsFromPoint(innerWidth / 2, innerHeight - 10)].map((one) => one.localName),
  );
  expect(corner[0]).toBe('iframe');
  const hasScreen = () => page.evaluate(() => !!document.fullscreenElement);
  expect(await hasScreen()).toBe(true);
  expect(await platform.received('Player/InitProduct')).toHaveLength(1);

  await close(page);
  await expect(window).toBeHidden();
  await expect.poll(hasScreen).toBe(false);
  await tile(page, 'Harbor Hounds').click();
  await expect(game(page).getByRole('heading')).toHaveText('harbor hounds');
});

test('takes two quick taps for one, where a game and its way out lie in the same place', async ({
  page,
}) => {
  await page.setViewportSize({ width: 412, height: 300 });
  await open(page, virtualSports);
  await tile(page, 'Velodrome Sprint').evaluate((element) => element.scrollIntoView());
  await page.mouse.dblclick(390, 30);
  await expect(game(page).getByRole('heading')).toHaveText('velodrome sprint');
  await page.mouse.dblclick(390, 30);
  await page.waitForTimeout(500);
  await expect(page.locator('dialog[open]')).toHaveCount(0);
});

test('opens the next game, whatever became of the one before', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('InitProduct');
  await platform.act('theme', { theme: 'theme6' });
  await logIn(page);
  await tile(page, 'Favorites').click();
  const operation = 'Player/InitProduct';
  const alert = page.getByRole('alertdialog');
  for (const fault of [{ status: 500 }, { losesAnswer: true }, { answer: { ErrorCode: -1 } }]) {
    await platform.act('switch', { operation, ...fault });
    await tile(page, 'Harbor Lights').click();
    await expect(alert).toContainText('This game is not available.');
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(alert).toBeHidden();
  }

  await platform.act('switch', { operation, delay: 700 });
  await tile(page, 'Harbor Lights').click();
  await close(page);
  await platform.act('switch', { operation, delay: 700 });
  await tile(page, 'Desert Comet').click();
  await page.keyboard.press('Escape');
  await expect(page.locator('dialog[open]')).toHaveCount(0);
  await tile(page, 'Paper Dragon').click();
  const heading = game(page).getByRole('heading');
  await expect(heading).toHaveText('paper dragon');
  await page.waitForTimeout(800);
  await expect(heading).toHaveText('paper dragon');
  await close(page);

  // Left while it loads: it opens neither here nor on the next visit.
  await platform.act('switch', { operation, delay: 700 });
  await tile(page, 'Harbor Lights').click();
  await page.goBack();
  await expect(page).toHaveURL(/bsleagues/);
  await tile(page, 'Favorites').click();
  await page.waitForTimeout(800);
  await expect(page.locator('dialog[open]')).toHaveCount(0);
  await tile(page, 'Desert Comet').click();
  await expect(heading).toHaveText('desert comet');
});

test('shows the home selection or the favourites, whichever was asked for last', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('GetAllGamesCategory');
  const operation = 'Player/GetAllGamesCategory';
  await platform.act('theme', { theme: 'theme6' });
  await logIn(page);
  await expect(page).toHaveURL(/backend/);
  await platform.act('switch', { operation, status: 500 });
  await page.goto(lotto);
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(heart(page, 'Nine Lanterns')).toHaveAttribute('aria-pressed', 'true');
  await expect(heart(page, 'Winter Fox')).toHaveAttribute('aria-pressed', 'false');

  // A heart counts at once, and its game stays where it is until the list is shown anew.
  await heart(page, 'Winter Fox').dblclick();
  await expect(heart(page, 'Winter Fox')).toHaveAttribute('aria-pressed', 'true');
  await page.getByRole('button', { name: 'Favorites', exact: true }).click();
  await expect(tile(page, 'Harbor Lights')).toBeVisible();
  await expect(tile(page, 'Red Kite')).toBeHidden();
  await heart(page, 'Winter Fox').click();
  await expect(heart(page, 'Winter Fox')).toHaveAttribute('aria-pressed', 'false');

  await platform.act('switch', { operation, delay: 700 });
  await page.getByRole('button', { name: 'Back to main' }).click();
  await page.getByRole('button', { name: 'Favorites', exact: true }).click();
  await expect(tile(page, 'Harbor Lights')).toBeVisible();
  await page.waitForTimeout(900);
  await expect(tile(page, 'Harbor Lights')).toBeVisible();
  await expect(tile(page, 'Winter Fox')).toBeHidden();

  await platform.act('switch', { operation, answer: [] });
  await page.reload();
  await expect(page.getByText('NO FAVORITES!')).toBeVisible();
});

test('makes one launch of one tap, whichever pages were open before', async ({
  page,
  platform,
}) => {
  await platform.act('theme', { theme: 'theme6' });
  await logIn(page);
  await expect(page).toHaveURL(/backend/);
  // No entry of the menu leads there.
  await page.evaluate((path) => {
    history.pushState(null, '', path);
    dispatchEvent(new PopStateEvent('popstate'));
  }, virtualSports);
  const launches = async () => {
    const operations = ['Player/InitProduct', 'Guest/ValidateUrl'];
    const calls = await Promise.all(operations.map((name) => platform.received(name)));
    return calls.map(({ length }) => length);
  };
  const play = async (name: string) => {
    await tile(page, name).click();
    await expect(game(page).getByRole('heading')).toHaveText(name.toLowerCase());
    await close(page);
    await expect(page.locator('dialog[open]')).toHaveCount(0);
  };
  await play('Sunday Derby');
  expect(await launches()).toEqual([1, 0]);
  await tile(page, 'Favorites').click();
  await tile(page, 'Back to main').click();
  await play('Winter Fox');
  expect(await launches()).toEqual([2, 0]);
  await tile(page, 'More Games').click();
  await play('Night Orchard');
  expect(await launches()).toEqual([2, 1]);
  await tile(page, 'Table Games').click();
  await play('Stone Garden');
  expect(await launches()).toEqual([3, 2]);
  await page.goBack();
  await play('Harbor Lights');
  expect(await launches()).toEqual([4, 2]);
});

test.describe('on an iPhone', () => {
  test.use({ userAgent: devices['iPhone 15'].userAgent });

  test('opens the version that was made for it', async ({ page, platform }) => {
    await open(page, virtualSports);
    await tile(page, 'Velodrome Sprint').click();
    await expect(game(page).getByRole('heading')).toHaveText('velodrome sprint');
    const [launch] = await platform.received('Player/InitProduct');
    expect(launch?.body).toMatchObject({ SiteId: '101', DeviceId: 2, ChildGame: { DeviceId: 2 } });
  });
});

test('asks a visitor to log in', async ({ page }) => {
  await page.goto('/virtual-sports');
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(page).toHaveURL(/home$/);
});
