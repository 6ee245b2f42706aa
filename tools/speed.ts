import { chromium, devices, type Page } from '@playwright/test';
import { createPlatform } from '../platform/server.ts';
import { build } from './build.ts';
import { findChromium } from './chromium.ts';

/** How quickly the client answers a finger, on a phone whose processor is this many times slower. */
const slowness = 4;

const server = createPlatform(build());
await new Promise<void>((listening) => server.listen(0, '127.0.0.1', listening));
const { port } = server.address() as { port: number };
const browser = await chromium.launch({ executablePath: findChromium() });
const page = await browser.newPage({ ...devices['Pixel 7'] });

await page.goto(`http://speed.localhost:${port}/`);
await page.getByLabel('Username').fill('mdelgado81');
await page.getByLabel('Password').fill('halfpoint');
await page.getByRole('button', { name: 'Login' }).click();
await page.waitForURL(/bsleagues/);
await page.waitForLoadState('networkidle');
const protocol = await page.context().newCDPSession(page);
await protocol.send('Emulation.setCPUThrottlingRate', { rate: slowness });

console.log(`Milliseconds from the tap, processor slowed ${slowness} times:`);
for (const name of ['Settings', 'Player History', 'My Account', 'Settings', 'Player History']) {
  await page.getByRole('button', { name: 'More Products' }).tap();
  const entry = page.locator('ion-menu').getByRole('button', { name });
  await entry.hover();
  const time = answerTime(page, `ion-router-outlet h1`, name);
  await entry.tap();
  console.log(`  ${name}: ${Math.round(await time)}`);
  await page.waitForTimeout(600);
}

await browser.close();
server.close();

/** From the next tap to the end of the first frame that shows the text. */
function answerTime(on: Page, selector: string, text: string): Promise<number> {
  return on.evaluate(
    ([place = '', wanted = '']) =>
      new Promise<number>((resolve) => {
        const isShown = (): boolean =>
          [...document.querySelectorAll(place)].some(
            (element) =>
              element.textContent.trim() === wanted &&
              element.checkVisibility({ visibilityProperty: true, opacityProperty: true }),
          );
        const begin = (tap: Event): void => {
          const look = (): void => {
            if (!isShown()) return void requestAnimationFrame(look);
            // The frame is on screen once the next task runs.
            setTimeout(() => resolve(performance.now() - tap.timeStamp));
          };
          requestAnimationFrame(look);
        };
        addEventListener('click', begin, { capture: true, once: true });
      }),
    [selector, text],
  );
}
