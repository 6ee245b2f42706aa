import { type Browser, devices } from '@playwright/test';

/** A phone in the street that has never seen the client. */
const network = {
  offline: false,
  latency: 150,
  downloadThroughput: 1_600_000 / 8,
  uploadThroughput: 750_000 / 8,
};
const starts = 5;

interface Start {
  readonly logo: number;
  readonly login: number;
  readonly shift: number;
}

/** Prints when the logo and the login page can be seen, in the middle one of a few starts. */
export async function reportStart(
  browser: Browser,
  address: string,
  slowness: number,
): Promise<void> {
  const found: Start[] = [];
  while (found.length < starts) {
    const page = await browser.newPage({ ...devices['Pixel 7'] });
    const protocol = await page.context().newCDPSession(page);
    await protocol.send('Network.emulateNetworkConditions', network);
    await protocol.send('Emulation.setCPUThrottlingRate', { rate: slowness });
    await page.addInitScript(watch);
    // Whatever else asks the page meanwhile would slow it.
    const words = page.waitForEvent('console', (message) => message.text().startsWith('{"logo"'));
    await page.goto(address, { waitUntil: 'commit' });
    found.push(JSON.parse((await words).text()) as Start);
    await page.close();
  }
  const middle = (what: keyof Start): number =>
    found.map((start) => start[what]).sort((one, other) => one - other)[starts >> 1] ?? 0;
  console.log(`  the brand's logo: ${Math.round(middle('logo'))}`);
  console.log(`  the login page: ${Math.round(middle('login'))}`);
  console.log(`  its layout shift: ${middle('shift').toFixed(3)}`);
}

/** Runs in the page, from before its first line. */
function watch(): void {
  const start = { logo: 0, login: 0, shift: 0 };
  new PerformanceObserver((shifts) => {
    for (const entry of shifts.getEntries())
      start.shift += (entry as { value?: number }).value ?? 0;
  }).observe({ type: 'layout-shift', buffered: true });

  const isThere = (selector: string): boolean =>
    !!document
      .querySelector(selector)
      ?.checkVisibility({ visibilityProperty: true, opacityProperty: true });
  const look = (): void => {
    const now = performance.now();
    if (isThere('img.logo')) start.logo ||= now;
    const isCovered = !!document.getElementById('splash');
    const hasLetters = [...document.fonts].every(
      ({ display, status }) => display !== 'block' || status !== 'loading',
    );
    if (!isCovered && hasLetters && isThere('.login .main-button:enabled')) start.login = now;
    if (!start.login) return void requestAnimationFrame(() => setTimeout(look));
    // What comes later must not move the page.
    setTimeout(() => console.log(JSON.stringify(start)), 1500);
  };
  requestAnimationFrame(() => setTimeout(look));
}
