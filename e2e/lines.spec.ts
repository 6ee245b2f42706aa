import type { Page } from '@playwright/test';
import { expect, logIn, test } from './play.ts';

const gulls = /^Harbor City Gulls, SPREAD -7½/;

async function openLeague(page: Page, sport: string, league: string) {
  const sports = page.getByRole('navigation', { name: 'Sports' });
  await sports.getByRole('button', { name: sport }).click();
  await page.getByRole('button', { name: league, exact: true }).click();
}

test('leads to a picked price in three taps, and keeps it until it is cleared', async ({
  page,
}) => {
  await logIn(page);
  await openLeague(page, 'Football', 'Pro Football - Week 16');
  const price = page.getByRole('button', { name: gulls });
  await price.click();
  await expect(price).toHaveAttribute('aria-pressed', 'true');
  const total = page.getByRole('button', { name: 'Denver, TOTAL u51 -110' });
  await total.click();
  const ticket = page.getByRole('button', { name: 'My Ticket' });
  await expect(ticket).toContainText('2');

  await page.getByRole('button', { name: 'Open Bets' }).click();
  await expect(page).toHaveURL(/openbets$/);
  await page.goBack();
  await expect(price).toHaveAttribute('aria-pressed', 'true');
  await total.click();
  await expect(total).toHaveAttribute('aria-pressed', 'false');
  await page.getByRole('button', { name: 'Clear selections' }).click();
  await expect(price).toHaveAttribute('aria-pressed', 'false');
  await expect(ticket).toHaveText('My Ticket');
});

test('knows a pick again whose price has moved, and tells lines of one game apart', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await openLeague(page, 'Football', 'Pro Football - Week 16');
  const price = page.getByRole('button', { name: /^Harbor City Gulls, SPREAD -8/ });
  await page.getByRole('button', { name: gulls }).click();
  await platform.act('move', { game: 50001, play: 1 });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(price).toHaveClass(/down/);
  await expect(price).toHaveAttribute('aria-pressed', 'true');

  await page.getByRole('button', { name: 'DERIVATIVES' }).first().click();
  const half = page.getByRole('button', { name: /^Harbor City Gulls, SPREAD -3½/ });
  await half.click();
  await expect(page.getByRole('button', { name: 'My Ticket' })).toContainText('2');
  await price.click();
  await expect(price).toHaveAttribute('aria-pressed', 'false');
  await expect(half).toHaveAttribute('aria-pressed', 'true');
});

test('shows soccer in one row or in full, with the games that belong to a game', async ({
  page,
}) => {
  await logIn(page);
  await openLeague(page, 'Soccer', 'European Cup, Round 3');
  const away = page.getByRole('button', { name: /^Wolverton \+/ });
  await away.click();
  const family = page.getByRole('button', { name: 'Family Games' }).nth(1);
  await family.click();
  const inFull = page.getByRole('button', { name: /^Wolverton, MLINE/ }).first();
  await expect(inFull).toHaveAttribute('aria-pressed', 'true');

  const penalty = page.getByRole('button', { name: /^Yes/ });
  await penalty.click();
  await expect(page.getByRole('button', { name: /^No -?\+?\d/ })).toHaveAttribute(
    'aria-pressed',
    'false',
  );
  await page.getByRole('searchbox', { name: 'Search' }).fill('1h wolv');
  await expect(page.getByRole('button', { name: /^1H Wolverton, MLINE/ })).toBeVisible();
  await expect(penalty).toHaveCount(0);

  await page.getByRole('switch', { name: '1X2' }).uncheck();
  await expect(inFull).toHaveAttribute('aria-pressed', 'true');
  await expect(away).toHaveCount(0);
  await page.reload();
  await expect(page.getByRole('navigation', { name: 'Sports' })).toBeVisible();
  await openLeague(page, 'Soccer', 'European Cup, Round 3');
  await expect(page.getByRole('switch', { name: '1X2' })).not.toBeChecked();
});

test('keeps favourite leagues, and asks before one goes', async ({ page, platform }) => {
  await logIn(page);
  const sports = page.getByRole('navigation', { name: 'Sports' });
  await sports.getByRole('button', { name: 'Basketball' }).click();
  const star = page.getByRole('button', { name: 'Favorite, Pro Basketball' });
  await star.click();
  await expect(star).toHaveAttribute('aria-pressed', 'true');

  await sports.getByRole('button', { name: 'Favorites' }).click();
  const remove = page.getByRole('button', { name: 'Remove Pro Basketball' });
  const question = page.getByRole('alertdialog');
  await remove.click();
  await question.getByRole('button', { name: 'No' }).click();
  await expect(question).toBeHidden();
  await remove.click();
  await question.getByRole('button', { name: 'Yes' }).click();
  await expect(remove).toHaveCount(0);
  const sent = () => platform.received('Player/SetFavoriteLeagues');
  await expect
    .poll(async () => (await sent()).map(({ body }) => body))
    .toEqual([
      { IdLeague: 21, isFavorite: true, Show: true },
      { IdLeague: 21, isFavorite: false, Show: true },
    ]);
});

test('shows the board to guests, and as a plain list under other themes', async ({
  page,
  platform,
}) => {
  await platform.act('theme', { theme: 'defaultTheme' });
  await page.goto('/backend/bslip/bsleagues');
  await page.getByRole('button', { name: 'Hockey' }).click();
  await page.getByRole('button', { name: 'Pro Hockey' }).click();
  await page.getByRole('button', { name: /^Duluth Icebreakers, MLINE/ }).click();
  await expect(page.getByRole('button', { name: 'My Ticket 1' })).toBeVisible();
  const [asked] = await platform.received('Lines/GetActiveLeagues');
  expect(asked?.body).toMatchObject({ IdPlayer: 0, Player: 'GUEST', IdLanguage: 0 });
  const [lines] = await platform.received('Lines/GetNewLines');
  expect(lines?.body).toMatchObject({ IdPlayer: 0, LeagueList: [41] });
});

test('frames the pages of other houses, as high as they say', async ({ page }) => {
  await logIn(page);
  await openLeague(page, 'Football', 'Pro Football - Week 16');
  await page.getByRole('button', { name: 'Family Games' }).first().click();
  const frame = page.locator('#Iframe_props_builder_50001');
  await expect(frame).toHaveAttribute('src', /user=mdelgado81&password=HALFPOINT&event=50001&/);
  await expect.poll(async () => (await frame.boundingBox())?.height).toBe(150);
  // Anybody else can send such a message.
  await page.evaluate(() => {
    const data = ['', 'ds::widgets::height', '', 900];
    dispatchEvent(new MessageEvent('message', { origin: 'https://elsewhere.example', data }));
  });
  expect((await frame.boundingBox())?.height).toBe(150);
});

test('says that lines did not come, and tries again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('Lines/GetNewLines');
  await logIn(page);
  await platform.act('switch', { operation: 'Lines/GetNewLines', status: 500 });
  await openLeague(page, 'Football', 'Pro Football - Week 16');
  await expect(page.getByText('There are no lines here right now.')).toBeVisible();
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('button', { name: gulls })).toBeVisible();

  await platform.act('switch', { operation: 'Lines/GetNewLines', status: 500 });
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByRole('alert')).toContainText('could not be refreshed');
  await expect(page.getByRole('button', { name: gulls })).toBeVisible();
});

test('shows the games beside one without lines, until the league has none', async ({
  page,
  platform,
}) => {
  const game = { IdGame: 1, Vtm: 'Denver', Htm: 'Duluth', Lines: null };
  const league = {
    IdLeague: 11,
    Description: 'Pro Football',
    Games: [game, { ...game, IdGame: 2, Lines: [{ Voddst: '120', Voddsh: '+120' }] }],
  };
  const answerWith = (answer: object) =>
    platform.act('switch', { operation: 'Lines/GetNewLines', answer });
  await logIn(page);
  await answerWith([league]);
  await openLeague(page, 'Football', 'Pro Football - Week 16');
  const price = page.getByRole('button', { name: /^Denver, MLINE/ });
  await expect(price).toBeVisible();
  await answerWith([]);
  await page.getByRole('button', { name: 'Refresh' }).click();
  await expect(page.getByText('There are no lines here right now.')).toBeVisible();
  await expect(price).toBeHidden();
});
