/*
 * Bets on e-sports matches through the slip, while prices move, limits refuse and answers come
 * late or never. A test picks prices in the lobby, opens the slip and enters amounts; `moveOdd`
 * changes a price on the platform, and the page learns of it only with `sendLines`. The result is
 * checked on both sides, by the tickets in the slip and by the bets that `booked` finds. The count
 * of requests for `operation` shows that no bet was sent twice.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, goBackByPhone, logIn, type Platform, pressOften, test } from './play.ts';

/**
 * `odd` is for the platform and `name` for the button. The pattern ends before the price, so it
 * still fits after the price has moved.
 */
const harbor = { odd: 110102, name: /^Glass Harbor, Match Winner/ };
const rook = { odd: 110101, name: /^Rook Theory, Match Winner/ };
const breakfast = { odd: 120101, name: /^Second Breakfast, Match Winner/ };

async function openLobby(page: Page): Promise<void> {
  await logIn(page);
  await page.getByRole('button', { name: 'More Products' }).click();
  await page.locator('ion-menu').getByRole('button', { name: 'eSports' }).click();
}

/** Picks prices in the lobby, and opens the slip on them. */
async function openSlip(page: Page, ...picks: { name: RegExp }[]): Promise<Locator> {
  await openLobby(page);
  // A match can be offered in more than one place in the lobby; the first button will do.
  for (const { name } of picks) await page.getByRole('button', { name }).first().click();
  await page.getByRole('button', { name: 'BET SLIP' }).click();
  return page.locator('app-e-sports-car');
}

/** Tickets and amounts of the e-sports bets in the books that weren't there at the start. */
async function booked(platform: Platform) {
  const wagers = await platform.wagers();
  // Keeps only e-sports bets placed after `start`, so bets already in the books do not count. The
  // ticket is worded as the slip shows it, so that both lists can be compared directly.
  return wagers
    .filter(({ lines, placed }) => lines[0]?.IdSport === 'ESPRT' && +new Date(placed) > start)
    .map(({ ticket, risk, win }) => ({ ticket: `Ticket # ${ticket}`, amounts: [risk, win] }));
}
/**
 * Set anew before each test; `booked` would otherwise count the bets of the test before.
 */
let start = 0;
test.beforeEach(() => {
  start = Date.now();
});

const operation = 'Wager/InserteSportBet';
/**
 * Reads what is there at this moment and does not wait, so a test first waits for something that
 * comes with the answer.
 */
const tickets = (slip: Locator) => slip.locator('.ticket-number').allTextContents();

/** One bet that goes through, one above the limit, and one whose price has moved since it was drawn. */
async function fill(slip: Locator, platform: Platform): Promise<void> {
  // At the price of this line, a risk of 135 wins 100, which is the pair that the first test looks
  // for in the books.
  await slip.getByLabel('Risk, Rook Theory').fill('135');
  await slip.getByLabel('Risk, Glass Harbor').fill('600');
  await slip.getByLabel('Win, Second Breakfast').fill('50');
  // The price moves on the platform only. No lines are sent, so the slip still shows the old price
  // when the bet goes out.
  await platform.act('moveOdd', breakfast);
}

test('books each line for itself, once, and keeps what was refused', async ({ page, platform }) => {
  const slip = await openSlip(page, rook, harbor, breakfast);
  await fill(slip, platform);
  await pressOften(slip.getByRole('button', { name: 'Place bet' }));
  await expect(slip.getByText('Maximum bet amount: 500')).toBeVisible();
  await expect(slip.getByText('The line has changed.')).toBeVisible();
  // All three lines travel in one request, and the repeated presses add no other.
  expect(await platform.received(operation)).toHaveLength(1);
  const first = await booked(platform);
  // One line was booked. The other two were refused, each for its own reason, and stay in the
  // slip.
  expect(first.map(({ amounts }) => amounts)).toEqual([[135, 100]]);
  expect(await tickets(slip)).toEqual(first.map(({ ticket }) => ticket));

  // The next lines bring the price: nothing is sent before the player has taken it.
  await platform.act('sendLines');
  await expect(slip.getByRole('button', { name: 'Ok!' })).toBeVisible();
  await slip.getByLabel('Risk, Glass Harbor').fill('20');
  await slip.getByRole('button', { name: 'Place bet' }).click();
  const alert = page.getByRole('alertdialog');
  // The number counts the lines still in the slip: Rook Theory is booked and gone, so Glass Harbor
  // is 1 and Second Breakfast is 2.
  await expect(alert).toContainText('# 2 - The line has changed.');
  await alert.getByRole('button', { name: 'OK' }).click();
  await slip.getByRole('button', { name: 'Ok!' }).click();
  // Enter in an amount field must not place the bet, even now that everything is in order; on the
  // button it does.
  await slip.getByLabel('Risk, Glass Harbor').press('Enter');
  expect(await platform.received(operation)).toHaveLength(1);
  await slip.getByRole('button', { name: 'Place bet' }).press('Enter');
  await expect(slip.locator('.ticket')).toHaveCount(2);
  const all = await booked(platform);
  // The bet from the first round is the oldest and is dropped from the comparison, since the slip
  // shows only the tickets of the latest round.
  expect(await tickets(slip)).toEqual(all.slice(1).map(({ ticket }) => ticket));
  await expect(slip.getByText('Please select')).toBeHidden();
});

test('bets on a live match at the price of now, though the hub tells these matches once', async ({
  page,
  platform,
}) => {
  await openLobby(page);
  await page.getByRole('button', { name: 'Live Matches 3' }).click();
  await platform.act('moveOdd', { ...harbor, value: 135 });
  await platform.act('sendLines');
  const strip = page.locator('app-live-area');
  // The name includes the new price, so the click waits until the lines have brought it.
  await strip.getByRole('button', { name: 'Glass Harbor, Match Winner +135' }).click();
  await page.getByRole('button', { name: 'BET SLIP' }).click();
  await page.getByLabel('Risk, Glass Harbor').fill('20');
  await page.getByRole('button', { name: 'Place bet' }).click();
  await expect(page.locator('.ticket')).toHaveCount(1);
  // At +135 a risk of 20 wins 20 × 1.35 = 27. The old price would give another amount.
  expect((await booked(platform)).map(({ amounts }) => amounts)).toEqual([[20, 27]]);
});

test('the back key of a phone closes the slip, and then leaves the lobby', async ({ page }) => {
  const slip = await openSlip(page, harbor);
  await expect(slip.locator('.slip')).toBeFocused();
  await goBackByPhone(page);
  // Focus returns to the button that opened the slip, and the 1 shows that the pick is still in
  // it.
  await expect(page.getByRole('button', { name: 'BET SLIP 1' })).toBeFocused();
  await expect(slip).toBeHidden();
  await expect(page).toHaveURL(/esports$/);
  await goBackByPhone(page);
  await expect(page).not.toHaveURL(/esports$/);
});

test('bets nothing again when the answer is lost', async ({ page, platform, expectedErrors }) => {
  expectedErrors.push(operation);
  const slip = await openSlip(page, rook, harbor, breakfast);
  await fill(slip, platform);
  await platform.act('switch', { operation, losesAnswer: true });
  await pressOften(slip.getByRole('button', { name: 'Place bet' }));
  await expect(slip.getByRole('alert')).toContainText('may have been placed or not');
  // Without amount fields there is nothing left to send again, whichever of the bets went through.
  await expect(slip.getByLabel('Risk')).toHaveCount(0);
  expect(await platform.received(operation)).toHaveLength(1);
  const [bet] = await booked(platform);
  await slip.getByRole('button', { name: 'Pending Bets' }).click();
  // Takes the bare number out of 'Ticket # …'. The list of pending bets is where the player can
  // find out what was booked.
  const number = bet?.ticket.replace(/\D/g, '') ?? '';
  await expect(page.locator('app-pending-bets')).toContainText(number);
});

// The same course twice: the answer finds the player on another page, or back in a lobby that was
// opened anew.
for (const isBack of [false, true]) {
  const where = isBack ? 'has come back to the lobby' : 'is at another page';
  test(`tells a player who ${where} what became of their bets`, async ({ page, platform }) => {
    const slip = await openSlip(page, rook, harbor, breakfast);
    await fill(slip, platform);
    // Longer than the test would wait: the answer stays out until `release`, so the player has
    // left for certain when it comes.
    await platform.act('switch', { operation, delay: 60_000 });
    await slip.getByRole('button', { name: 'Place bet' }).click();
    // The request has to be on its way before the page is left, or there would be nothing to
    // report.
    await expect(page.locator('ion-loading')).toBeVisible();
    await page.goBack();
    if (isBack) await page.goForward();
    await platform.act('release');
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText('Your bet was placed. #');
    await expect(alert).toContainText('Bet not placed - Glass Harbor: Maximum bet amount: 500');
    await alert.getByRole('button', { name: 'OK' }).click();

    // It waits in the slip, too.
    if (!isBack) await page.goForward();
    await page.getByRole('button', { name: 'BET SLIP' }).click();
    await expect(slip.getByText('Maximum bet amount: 500')).toBeVisible();
    // Coming back to the slip must not send the bets a second time.
    expect(await platform.received(operation)).toHaveLength(1);
    expect(await tickets(slip)).toEqual((await booked(platform)).map(({ ticket }) => ticket));
  });
}

test('shows at once which price a refused bet missed', async ({ page, platform }) => {
  const slip = await openSlip(page, harbor);
  await slip.getByLabel('Risk, Glass Harbor').fill('20');
  // Holds the bet while the price changes, so that the new lines are on the page before the
  // refusal is.
  await platform.act('switch', { operation, delay: 60_000 });
  await slip.getByRole('button', { name: 'Place bet' }).click();
  await expect(page.locator('ion-loading')).toBeVisible();
  await platform.act('moveOdd', { ...harbor, value: 100 });
  await platform.act('sendLines');
  await platform.act('release');
  await expect(slip.getByText('+110 =>')).toBeVisible();
  // The slip already counts with the new price: at +100 a risk of 20 wins 20, where the old +110
  // would have given 22.
  await expect(slip.getByLabel('Win, Glass Harbor')).toHaveValue('20');
  expect(await booked(platform)).toEqual([]);
});

test('leaves the player to type while prices move', async ({ page, platform }) => {
  const slip = await openSlip(page, harbor, breakfast);
  const [risk, win] = [slip.getByLabel('Risk, Glass Harbor'), slip.getByLabel('Win, Glass Harbor')];
  await platform.act('moveOdd', { ...harbor, value: 150 });
  await platform.act('sendLines');
  await slip.getByLabel('Risk, Second Breakfast').fill('30');
  // The last switch is that of Second Breakfast, the line picked last. Only 25 are available as
  // free play, so the 30 are cut down.
  await slip.getByRole('switch', { name: 'Use Free Play Available: 25' }).last().click();
  await expect(slip.getByLabel('Risk, Second Breakfast')).toHaveValue('25');

  await win.fill('1');
  await platform.act('moveOdd', { ...harbor, value: 200 });
  await platform.act('sendLines');
  // The new price has to be on the screen before typing goes on; otherwise the keys could come
  // first and prove nothing.
  await expect(slip.getByText('+150 =>')).toBeVisible();
  await win.press('0');
  await win.press('0');
  // The two zeros join the 1 from before the move, which shows that the new price did not
  // overwrite the field. The risk follows from it: 100 at +200 takes 50.
  await expect(win).toHaveValue('100');
  await expect(risk).toHaveValue('50');

  // Now the other way round: the risk is typed and the win follows, 20 at +210 giving 42.
  await risk.fill('2');
  await platform.act('moveOdd', { ...harbor, value: 210 });
  await platform.act('sendLines');
  await risk.press('0');
  await expect(risk).toHaveValue('20');
  await expect(win).toHaveValue('42');
  // The other line keeps its amount through all these moves.
  await expect(slip.getByLabel('Risk, Second Breakfast')).toHaveValue('25');
});
