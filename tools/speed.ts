import { chromium, devices, type Page } from '@playwright/test';
import { allGames } from '../platform/casino/games.ts';
import { gameRecord } from '../platform/casino/lobby.ts';
import { createPlatform } from '../platform/server.ts';
import { linesOf } from '../platform/sportsbook/lines.ts';
import { createWorld } from '../platform/world.ts';
import { build } from './build.ts';
import { findChromium } from './chromium.ts';
import { reportStart } from './speed-of-start.ts';

/** How quickly the client answers a finger, on a phone whose processor is this many times slower. */
const slowness = 4;
const games = 1000;

const server = createPlatform(build());
await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
const { port } = server.address() as { port: number };
const browser = await chromium.launch({ executablePath: findChromium() });
const address = `http://speed.localhost:${port}/`;
console.log(`Processor slowed ${slowness} times. Milliseconds of a start at 1.6 Mbit/s:`);
await reportStart(browser, address, slowness);

const page = await browser.newPage({ ...devices['Pixel 7'] });
await page.goto(address);
await page.getByLabel('Username').fill('mdelgado81');
await page.getByLabel('Password').fill('halfpoint');
await page.getByRole('button', { name: 'Login' }).tap();
await page.waitForURL(/bsleagues/);
await page.waitForLoadState('networkidle');
const protocol = await page.context().newCDPSession(page);
await protocol.send('Emulation.setCPUThrottlingRate', { rate: slowness });
console.log('Milliseconds from the tap to its picture:');

for (const name of ['Settings', 'Player History', 'My Account', 'Sports']) {
  await page.getByRole('button', { name: 'More Products' }).tap();
  const entry = page.locator('ion-menu').getByRole('button', { name, exact: true });
  const sign = name === 'Sports' ? 'app-bs-leagues .node' : 'app-plain-page h1';
  await report(`menu, ${name}`, sign, () => entry.tap());
  await page.waitForTimeout(600);
}

const [league] = linesOf(createWorld().board, [11], { origin: '' });
const crowd = Array.from({ length: games }, (_, index) => {
  const game = league?.Games[index % league.Games.length];
  return { ...game, IdGame: 900_000 + index };
});
await control('switch', {
  operation: 'Lines/GetNewLines',
  answer: [{ ...league, Games: crowd }],
});
await page.getByRole('button', { name: 'FEATURED LEAGUES' }).tap();
const opener = page.getByRole('button', { name: 'Pro Football - Week 16' }).first();
// Some 90 of them are this script's: it has the browser keep a copy of the answer, which is 2 MB long.
await report(`${games} games, first prices`, 'button.price', () => opener.tap());
await page.waitForTimeout(1000);
for (const place of [1, 8, 15]) {
  const price = page.locator('button.price').nth(place);
  await report('a price, its mark', '.price[aria-pressed="true"]', () => price.tap());
  await page.waitForTimeout(1000);
}
await reportScrolling('app-bs-lines .scroller');

const slots = allGames.filter(({ versions }) => versions.some(({ DeviceId }) => DeviceId === 5));
const shelf = Array.from({ length: games }, (_, index) => ({
  ...gameRecord(slots[index % slots.length]!, new Set()),
  Id: 900_000 + index,
  // Each game has a picture of its own, made of pixels.
  ImageUrl: `UltraPlay/default.png?${index}`,
}));
const categories = {
  operation: 'Player/GetAllGamesCategory',
  answer: [{ Id: 1, Description: 'Slots', Games: shelf }],
};
// The lobby asks for itself and for the first provider.
for (const answer of [categories, categories]) await control('switch', answer);
await page.getByRole('button', { name: 'More Products' }).tap();
await page.locator('ion-menu').getByRole('button', { name: 'Casino Lobby' }).tap();
await page.waitForTimeout(2000);
const category = page.getByRole('button', { name: 'Slots', exact: true }).first();
await report(`${games} casino games, first pictures`, '.game-tile', () => category.tap());
await page.waitForTimeout(1000);
await reportScrolling('app-casino-lobby ion-content .inner-scroll');
await page.goBack();

const payments = Array.from({ length: games }, (_, index) => ({
  IdTransaction: 5_120_000 + index,
  PaymentMethodName: ['Skrill', 'Credit Card', 'Cash'][index % 3],
  IdTransactionType: 1 + (index % 2),
  IdTransStatus: 1 + (index % 7),
  Amount: 10 + index,
  Currency: { Code: 'USD' },
}));
await control('switch', { operation: 'cashier/Player/GetTransactionReport', answer: payments });
await page.getByRole('button', { name: 'Cashier' }).tap();
const opensReport = page.getByRole('button', { name: 'Transactions Report' });
await report(`${games} transactions, first rows`, '.transaction', () => opensReport.tap());
await page.waitForTimeout(1000);
const number = page.getByLabel('Transaction', { exact: true });
await number.tap();
for (const key of ['7', '3', 'Backspace', 'Backspace']) {
  const press = () => number.press(key);
  await report(`a key in the number field (${key}), its rows`, '.transaction', press, 'keydown');
  await page.waitForTimeout(1000);
}
await reportScrolling('app-backend-cashier ion-content .inner-scroll');
await page.goBack();

// On a wide screen the slip stands beside the lines, and is priced anew for each pick.
await page.setViewportSize({ width: 1280, height: 800 });
await page.getByRole('button', { name: 'Clear selections' }).tap();
await page.getByRole('button', { name: 'Refresh' }).tap();
await page.getByRole('button', { name: 'My Ticket' }).tap();
await page.waitForTimeout(2000);
for (const place of [0, 7, 13, 20]) {
  const price = page.locator('app-bs-lines button.price:visible').nth(place);
  await page.waitForTimeout(1500);
  await control('switch', { operation: 'Wager/WagerListCompile', delay: 400 });
  const time = timeToPrices(page);
  await price.tap();
  console.log(`  a pick, the priced slip (without the request): ${await time}`);
}

await browser.close();
server.close();

/** Prints the time from the act's tap or key to the end of the first frame that shows another such element, or text. */
async function report(
  what: string,
  selector: string,
  act: () => Promise<void>,
  event: 'click' | 'keydown' = 'click',
): Promise<void> {
  const time = page.evaluate(
    ([wanted, begins]) =>
      new Promise<number>((resolve) => {
        const inSight = (): Element[] =>
          [...document.querySelectorAll(wanted)].filter((element) =>
            element.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
          );
        const begin = (tap: Event): void => {
          const before = new Map(inSight().map((element) => [element, element.textContent]));
          const look = (): void => {
            const isThere = inSight().some(
              (element) => before.get(element) !== element.textContent,
            );
            if (isThere) resolve(performance.now() - tap.timeStamp);
            else next();
          };
          // A frame is on screen once the next task runs.
          const next = (): void => void requestAnimationFrame(() => setTimeout(look));
          next();
        };
        addEventListener(begins, begin, { capture: true, once: true });
      }),
    [selector, event] as const,
  );
  await act();
  console.log(`  ${what}: ${Math.round(await time)}`);
}

async function control(action: string, record: object): Promise<void> {
  await fetch(`http://127.0.0.1:${port}/control/${action}?world=speed.localhost`, {
    method: 'POST',
    headers: { 'Content-Type': 'application/json' },
    body: JSON.stringify(record),
  });
}

/** From the next tap to the slip that can be bet, less the time that its request was out. */
function timeToPrices(on: Page): Promise<number> {
  return on.evaluate(
    () =>
      new Promise<number>((resolve) => {
        performance.clearResourceTimings();
        const request = (): PerformanceEntry | undefined =>
          performance
            .getEntriesByType('resource')
            .find(({ name }) => name.endsWith('WagerListCompile'));
        const begin = (tap: Event): void => {
          const look = (): void => {
            const isPriced = request() && document.querySelector('.slip .main-button:enabled');
            if (!isPriced) return void requestAnimationFrame(look);
            setTimeout(() => {
              const waited = request()?.duration ?? 0;
              resolve(Math.round(performance.now() - tap.timeStamp - waited));
            });
          };
          requestAnimationFrame(look);
        };
        addEventListener('click', begin, { capture: true, once: true });
      }),
  );
}

/** Flings the list as a thumb does, and watches the frames meanwhile. */
async function reportScrolling(list: string): Promise<void> {
  const watching = page.evaluate(
    (duration) =>
      new Promise<number[]>((resolve) => {
        const times: number[] = [];
        const begin = performance.now();
        let last = begin;
        const step = (now: number): void => {
          times.push(now - last);
          last = now;
          if (now - begin < duration) requestAnimationFrame(step);
          else resolve(times.slice(2));
        };
        requestAnimationFrame(step);
      }),
    5000,
  );
  for (let fling = 0; fling < 10; fling++) {
    await touch('touchStart', 700);
    for (let y = 660; y > 200; y -= 50) await touch('touchMove', y);
    await touch('touchEnd');
    await page.waitForTimeout(400);
  }
  const frames = await watching;
  // A tap on a list that still moves only stops it.
  await page.waitForTimeout(3000);
  // Two turns of the screen are 33.3 ms.
  const slow = frames.filter((time) => time > 34).length;
  const way = Math.round(await page.locator(list).evaluate(({ scrollTop }) => scrollTop));
  const longest = Math.round(Math.max(...frames));
  console.log(
    `  scrolling past them: longest frame ${longest}; ${slow} of ${frames.length} over 33, on ${way} px`,
  );
}

async function touch(type: 'touchStart' | 'touchMove' | 'touchEnd', y = 0): Promise<void> {
  const touchPoints = type === 'touchEnd' ? [] : [{ x: 200, y }];
  await protocol.send('Input.dispatchTouchEvent', { type, touchPoints });
}
