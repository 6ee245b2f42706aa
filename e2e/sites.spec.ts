import { devices, type Page } from '@playwright/test';
import { expect, logIn, test } from './play.ts';

/** Logs in who has every product; their client speaks Spanish. */
async function enter(page: Page): Promise<void> {
  await logIn(page, 'lsolano', 'mediopunto');
  await expect(page).toHaveURL(/backend/);
}

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
const frame = (page: Page) => page.locator('app-product-frame iframe');
/** The page of the other house. */
const site = (page: Page) => frame(page).contentFrame();
const heightOf = async (page: Page) => (await frame(page).boundingBox())?.height;

/** What the other house was told, in its order. */
async function told(page: Page): Promise<Record<string, string>> {
  await expect(site(page).getByRole('heading')).toBeVisible();
  const names = await site(page).locator('dt').allTextContents();
  const values = await site(page).locator('dd').allTextContents();
  return Object.fromEntries(names.map((name, index) => [name, values[index] ?? '']));
}

test('opens each site of the menu for its player', async ({ page }) => {
  const player = { user: 'lsolano', password: 'mediopunto' };
  const ways = {
    'Apuestas en vivo': { customerId: 'lsolano', idPlayer: '7002', skin: 'vesper' },
    Caballos: { siteid: 'Tolo', DSSWP: 'lsolano', NGL: 'mediopunto', XFP: 'dark' },
    'Zezazu Zedar': { access: '101-7002' },
    'Crea tus Props': { ...player, theme: 'dark', language: 'es-es', currency: 'USD' },
  };
  await enter(page);
  for (const [name, values] of Object.entries(ways)) {
    await button(page, 'Más productos').click();
    await button(page, name).click();
    await expect(page.getByRole('heading', { name })).toBeVisible();
    await expect.poll(() => told(page)).toMatchObject(values);
    await page.goBack();
    await expect(page).toHaveURL(/bsleagues/);
  }
});

test('has a studio frame its games by its own script, in the page and in the lobby', async ({
  page,
}) => {
  const values = { partner: 'demo-partner', token: 'tv-7002', language: 'es' };
  await enter(page);
  await page.goto('/backend/betGamesTV');
  await expect.poll(() => told(page)).toMatchObject(values);

  // The page stays behind the lobby, with its frame.
  await button(page, 'Más productos').click();
  await button(page, 'Casino').click();
  await button(page, 'BetGames TV').click();
  await expect(page.locator('app-casino-lobby app-product-frame iframe')).toBeVisible();

  await page.goto('/backend/casinoLobby');
  await button(page, 'BetGames TV').click();
  await expect.poll(() => told(page)).toMatchObject(values);
  // Chosen again it has one frame, and no second one below it.
  await button(page, 'Platinum').click();
  // This one loads twice: nobody can read it in two steps.
  await expect(site(page).getByText('MEDIOPUNTO')).toBeVisible();
  await button(page, 'BetGames TV').click();
  await expect.poll(() => told(page)).toMatchObject(values);
  await expect(frame(page)).toHaveCount(1);
});

test('loads the Platinum casino a second time when it shows it', async ({ page }) => {
  const loads: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('password=MEDIOPUNTO')) loads.push(request.url());
  });
  await enter(page);
  await page.goto('/backend/casinoLobby');
  await button(page, 'Platinum').click();
  await expect(site(page).getByRole('heading')).toBeVisible();
  await expect.poll(() => loads.length).toBe(2);
});

const tall = [
  { path: 'betConnSports', more: 0 },
  { path: 'PropsBuilder', more: 60 },
];
for (const { path, more } of tall) {
  test(`gives the site of ${path} the height that it tells, and nobody else`, async ({ page }) => {
    await enter(page);
    await page.goto(`/backend/${path}`);
    const content = site(page).locator('main');
    await expect(content).toBeVisible();
    const own = more + (await content.evaluate((element) => element.clientHeight));
    await expect.poll(() => heightOf(page)).toBe(own);

    await site(page).getByRole('button', { name: 'Another height' }).click();
    await expect.poll(() => heightOf(page)).toBe(1234 + more);

    await site(page).getByRole('button', { name: 'Nonsense' }).click();
    // Another window of the same site, and this one.
    await page.evaluate(
      (address) => {
        const tell = "parent.postMessage(JSON.stringify({ resize: { h: 77 } }), '*');";
        const list = "parent.postMessage(['', 'ds::widgets::height', '', 77], '*');";
        const other = document.createElement('iframe');
        other.srcdoc = `<script>${tell}${list}</script>`;
        document.body.append(other);
        const second = document.createElement('iframe');
        second.src = address;
        document.body.append(second);
        postMessage(JSON.stringify({ resize: { h: 78 } }), '*');
        postMessage(['', 'ds::widgets::height', '', 78], '*');
      },
      (await frame(page).getAttribute('src')) ?? '',
    );
    await expect(page.frameLocator('body > iframe').last().locator('main')).toBeVisible();
    await page.waitForTimeout(300);
    expect(await heightOf(page)).toBe(1234 + more);
  });
}

test('shows the alerts of a site while its player is there', async ({ page }) => {
  await enter(page);
  await page.goto('/backend/betConnSports');
  await site(page).getByRole('button', { name: 'An alert' }).click();
  const alert = page.getByRole('alertdialog');
  await expect(alert).toContainText('Your bet was placed.');
  await alert.getByRole('button').click();
  await expect(alert).toBeHidden();

  // Nothing of it runs on. The next page has a frame from the same address.
  await button(page, 'Más productos').click();
  await button(page, 'Póker').click();
  await expect(page.locator('.lobbyBetc')).toHaveCount(0);
  await site(page).getByRole('button', { name: 'An alert' }).click();
  await page.waitForTimeout(300);
  await expect(alert).toBeHidden();
});

test('says that a site did not open, and tries again', async ({
  page,
  platform,
  expectedErrors,
}) => {
  const ways = {
    livewager: 'Player/GenerateSha256',
    betConnSports: 'Player/GetAccessBetConnectionsSports',
    betGamesTV: 'Player/InitProduct',
  };
  expectedErrors.push(...Object.values(ways));
  await enter(page);
  for (const [path, operation] of Object.entries(ways)) {
    await platform.act('switch', { operation, status: 500 });
    await page.goto(`/backend/${path}`);
    await expect(page.getByRole('alert')).toContainText('Ha ocurrido un error');
    for (const [index, answer] of [null, { Token: 'a' }].entries()) {
      await platform.act('switch', { operation, answer });
      await button(page, 'Intentar de nuevo').click();
      const asked = async () => (await platform.received(operation)).length;
      await expect.poll(asked).toBe(index + 2);
    }
    await button(page, 'Intentar de nuevo').click();
    await expect(site(page).getByRole('heading')).toBeVisible();
  }
});

test('leads guests on, to no page but one of the client', async ({ page }) => {
  for (const path of ['livewager', 'racebook', 'betGamesTV', 'PropsBuilder', 'venHorses']) {
    await page.goto(`/backend/${path}?returnUrl=//elsewhere.example`);
    await expect(page).toHaveURL(/bsleagues$/);
  }
  await page.goto('/backend/betConnSports?returnUrl=/backend/esports&UseDemoPlayer=true');
  await expect(page).toHaveURL(/esports$/);
});

test.describe('on a computer', () => {
  const { viewport, userAgent, isMobile, hasTouch } = devices['Desktop Chrome'];
  test.use({ viewport, userAgent, isMobile, hasTouch });

  test('frames the horses of one region, which phones open in a window', async ({
    page,
    platform,
  }) => {
    await page.clock.install();
    await enter(page);
    for (const [path, ProductId] of [
      ['venHorses', 91],
      ['venAmericanas', 92],
    ] as const) {
      const isLaunched = page.waitForResponse('**/Player/InitProduct');
      await page.goto(`/backend/${path}`);
      await isLaunched;
      await page.clock.runFor(4500);
      await expect
        .poll(() => told(page))
        .toMatchObject({ provider: String(ProductId), player: 'lsolano' });
      const launches = await platform.received('Player/InitProduct');
      expect(launches.at(-1)?.body).toEqual({ SiteId: 101, ProductId });
    }
  });
});
