/*
 * Drives the cashier in a browser: crypto deposits and payouts, a list of payment providers and a
 * row of banners. Most tests steer the platform with `platform.act` before the click that is to
 * meet the change, then compare the screen with what `platform.received` and
 * `platform.transactions` report. A screen that claims success is thus held against what arrived
 * and what was stored. `expectedErrors` is filled ahead of the failures that a test provokes on
 * purpose. QR codes are read from a screenshot, so what counts is the picture and not the data
 * behind it.
 */
import type { Locator, Page } from '@playwright/test';
import { decodeQR } from 'qr/decode.js';
import { wallets } from '../platform/cashier/coins.ts';
import { EnumPaymentMethodTolo as Id } from '../src/app/Cashier/Models/ids.ts';
import { confirm, doubt, facts, openMethod, pressTwice, submit, sure, refusal } from './pay.ts';
import { expect, logIn, test } from './play.ts';

const deposits = 'cashier/Player/RequestCryptoDeposit';
const payouts = 'cashier/Player/RequestCryptoPayOut';
const checks = 'cashier/Player/CheckIfAddressIsValid';
const providers = 'cashier/Player/FastChargesGetProvidersInformation';

const coin = (page: Page) => page.getByLabel('Select Coin');
const address = (page: Page) => page.getByLabel('Address', { exact: true });
const amount = (page: Page) => page.getByLabel(/^Amount/);
const confirmed = (page: Page) => page.getByRole('img', { name: 'The address is valid' });

/**
 * An id without a wallet gives an empty string and no exception, so a wrong id only shows further
 * on, in the form.
 */
const walletOf = (id: number): string => wallets.find((one) => one.coin === id)?.address ?? '';

/** What a camera reads on the screen. */
async function read(page: Page, code: Locator): Promise<string> {
  // A message would lie on it.
  await expect(page.locator('ion-toast')).toHaveCount(0);
  // Base64 makes the picture a plain string, which passes into the page as an argument and fits a
  // data URL.
  const picture = (await code.screenshot()).toString('base64');
  const image = await page.evaluate(async (source) => {
    const drawn = new Image();
    drawn.src = `data:image/png;base64,${source}`;
    // Width and height are known only once the picture is decoded; read earlier, they could still
    // be 0.
    await drawn.decode();
    const { width, height } = drawn;
    const canvas = new OffscreenCanvas(width, height).getContext('2d');
    canvas?.drawImage(drawn, 0, 0);
    // The pixels, four numbers each, are spread into a plain array for the way back from the page.
    // They become bytes again below, before `decodeQR` gets them.
    return { width, height, data: [...(canvas?.getImageData(0, 0, width, height).data ?? [])] };
  }, picture);
  return decodeQR({ ...image, data: Uint8Array.from(image.data) });
}

test('a deposit in a coin names the address that takes it, as a text and for a camera', async ({
  page,
  platform,
  context,
  expectedErrors,
}) => {
  // Belongs to the Dash deposit at the end of this test, whose answer is cut off.
  expectedErrors.push('CONTENT_LENGTH_MISMATCH');
  // `navigator.clipboard.readText()` below needs this permission.
  await context.grantPermissions(['clipboard-read']);
  await logIn(page);
  await openMethod(page, 'Deposits', 'Crypto');
  await submit(page).click();
  // A list of texts also fixes the number of alerts: two fields are mandatory, no more and no
  // fewer.
  await expect(page.getByRole('alert')).toHaveText(["It's Mandatory", "It's Mandatory"]);
  await coin(page).selectOption('Bitcoin');
  await page.getByRole('button', { name: 'Pick your Bonus' }).click();
  await page.getByLabel('Free Play').check();
  await amount(page).fill('150');
  // The coin changes after the bonus and the amount were chosen. The amount has to survive this,
  // while the request checked below has no field for a bonus.
  await coin(page).selectOption('Litecoin');
  await submit(page).click();
  await expect(page.getByText('Please confirm deposit checkbox')).toBeVisible();
  await page.getByLabel('transaction in Litecoin').check();
  // Two presses must make one deposit; the list compared below has a single entry, and a second
  // transaction would fail it.
  await pressTwice(submit(page));

  await expect(page.getByText('Successfully generated request')).toBeVisible();
  expect(await platform.transactions()).toMatchObject([{ method: Id.LiteCoin, amount: 150 }]);
  // The default stands in when no request came, so the comparison fails with a readable difference
  // instead of a TypeError.
  const [{ body } = { body: {} }] = await platform.received(deposits);
  // The form sends the amount as the text '150', though the platform lists it as the number 150.
  // `toEqual` also rejects fields that are not named here.
  expect(body).toEqual({ IdCurrency: 1, IdSite: 101, Amount: '150', IdPaymentMethod: Id.LiteCoin });
  // The name matches in part, so the beginning of the address finds the button that carries all of
  // it.
  const taker = page.getByRole('button', { name: 'ltc1' });
  await taker.click();
  const text = (await taker.textContent())?.trim() ?? '';
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe(text);
  expect(await read(page, page.locator('app-qr-code'))).toBe(text);

  await page.getByRole('button', { name: 'New Request' }).click();
  await expect(coin(page)).toHaveValue('');
  // The first Litecoin deposit is still pending, so a second one is refused. The one in Dash gets
  // through, but its answer is lost. Each case has its own place on the screen, which is why the
  // locator functions are part of the table.
  for (const [name, place, word] of [
    ['Litecoin', refusal, 'transactions of this payment method pending'],
    ['Dash', doubt, 'The answer got lost'],
  ] as const) {
    await coin(page).selectOption(name);
    await amount(page).fill('150');
    await sure(page).check();
    // Set for Dash alone and just before its submit, or the Litecoin request would lose its answer
    // and the refusal would never show.
    if (name === 'Dash') await platform.act('switch', { operation: deposits, losesAnswer: true });
    await submit(page).click();
    await expect(place(page)).toContainText(word);
  }
  // After a lost answer the form is empty, so one more press cannot repeat a deposit that may have
  // gone through.
  await expect(amount(page)).toHaveValue('');
  // The first Litecoin deposit and the one in Dash: a lost answer still leaves a transaction, a
  // refusal leaves none.
  expect(await platform.transactions()).toHaveLength(2);
});

test('a payout goes to an address that was confirmed for its coin, letter by letter', async ({
  page,
  platform,
  expectedErrors,
}) => {
  // The address check is made to fail with status 500 further down, and the last payout loses its
  // answer.
  expectedErrors.push(checks, 'CONTENT_LENGTH_MISMATCH');
  const right = walletOf(Id.BitCoins);
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'Crypto');
  await coin(page).selectOption('Bitcoin');
  await amount(page).fill('150');
  await sure(page).check();
  await address(page).fill(right);
  // Leaving the field starts the check of the address; filling it alone does not bring the mark.
  await address(page).blur();
  await expect(confirmed(page)).toBeVisible();

  // Within this test the name hides the imported `refusal`, and it is a locator here, not a
  // function of the page.
  const refusal = page.getByText('Please check if your address is valid');
  // One letter less is another address, so the mark has to go at once, before any new check.
  await address(page).fill(right.slice(0, -1));
  await expect(confirmed(page)).toBeHidden();
  await address(page).press('Enter');
  await expect(refusal).toBeVisible();
  // Waiting until the message has gone keeps it from satisfying the same expectation after the
  // Ethereum attempt.
  await expect(refusal).toBeHidden();
  await address(page).fill(right);
  await address(page).blur();
  await expect(confirmed(page)).toBeVisible();
  // The text is unchanged, but it was confirmed as a Bitcoin address, and that says nothing about
  // Ethereum.
  await coin(page).selectOption('Ethereum');
  await expect(confirmed(page)).toBeHidden();
  await amount(page).press('Enter');
  await expect(refusal).toBeVisible();

  // The right one is confirmed when another one stands there already.
  await coin(page).selectOption('Bitcoin');
  // The delay holds the answer for the right address back until the field below has another text.
  await platform.act('switch', { operation: checks, delay: 1000 });
  // Listening starts before the blur that sends the request, and is awaited only after the address
  // was replaced.
  const isAnswered = page.waitForResponse(`**/${checks}`);
  await address(page).focus();
  await address(page).blur();
  await address(page).fill(walletOf(Id.Dash));
  await isAnswered;
  await expect(confirmed(page)).toBeHidden();
  // The third outcome of a check: neither valid nor invalid. The player gets a message of its own,
  // and no payout is sent.
  await platform.act('switch', { operation: checks, status: 500 });
  await address(page).press('Enter');
  await expect(page.getByText('The address could not be checked')).toBeVisible();
  // Sums up the attempts so far: with a shortened address, with the wrong coin and with a failed
  // check, Enter sent nothing.
  expect(await platform.received(payouts)).toEqual([]);

  await address(page).fill(right);
  // Submit meets an address that is not confirmed yet. Half a second keeps the check open while
  // the second press comes, and still only one payout may follow.
  await platform.act('switch', { operation: checks, delay: 500 });
  await pressTwice(submit(page));
  await expect(page.getByText('Successful payout request')).toBeVisible();
  expect(await platform.received(payouts)).toHaveLength(1);
  // The `s` flag lets the dot run across line breaks between the facts.
  await expect(facts(page)).toContainText(/Amount\s*150.00 USD.*Bitcoin/s);
  expect(await read(page, page.locator('app-qr-code'))).toBe(right);
  await confirm(page, platform);

  await page.getByRole('button', { name: 'New Request' }).click();
  // A new request keeps the coin but not the address, which has to be entered and confirmed again.
  await expect(coin(page).locator(':checked')).toHaveText('Bitcoin');
  await expect(address(page)).toHaveValue('');
  await coin(page).selectOption('Dash');
  await address(page).fill(walletOf(Id.Dash));
  await amount(page).fill('150');
  await sure(page).check();
  await platform.act('switch', { operation: payouts, losesAnswer: true });
  await submit(page).click();
  await expect(doubt(page)).toBeVisible();
  await expect(address(page)).toHaveValue('');
  await expect(coin(page).locator(':checked')).toHaveText('Dash');
  // The Bitcoin payout and the one in Dash, which was stored although its answer never arrived.
  expect(await platform.transactions()).toHaveLength(2);
});

test('a payout is held against the limits of the currency that it is paid in', async ({ page }) => {
  await logIn(page, 'lsolano', 'mediopunto');
  await page.getByRole('button', { name: 'Cajero' }).click();
  await page.getByRole('button', { name: 'Retiros' }).click();
  await page.getByRole('button', { name: 'Cripto' }).click();
  await page.getByLabel('Seleccione la moneda').selectOption('Dash');
  await page.getByLabel('Dirección', { exact: true }).fill(walletOf(Id.Dash));
  // 999 is one below the minimum of 1,000 MXN named in the message. The label shows that the
  // amount is meant in pesos, so the limit has to be the one for pesos too.
  await page.getByLabel('Monto (MXN)').fill('999');
  await page.getByLabel('Confirmo que quiero').check();
  await page.getByRole('button', { name: 'Enviar' }).click();
  await expect(page.getByText('Retiro mínimo 1,000 MXN')).toBeVisible();
});

test('listed providers show what their server wrote, and nothing that could act', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(providers);
  // Has to be set before the method opens, since opening it asks for the providers; the failure
  // brings the 'Try again' button used below.
  await platform.act('switch', { operation: providers, status: 500 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'More +');
  // Each piece that could run, which is the click handler, the script, the failing image and the
  // `javascript:` link, would set the title to 'acted'. One look at the title at the end covers
  // them all. The bold text and the link to the terms are the parts that have to remain.
  const markup = `<p onclick="document.title='acted'">Pay <b>in cash</b></p>
    <script>document.title = 'acted'</script><img src="data:," onerror="document.title='acted'">
    <a href="javascript:document.title='acted'">Trap</a> <a href="/outside/coin.html">Terms</a>`;
  const accounts = [
    { Account: 'K-1', QrInformation: 'pay:K-1' },
    { Account: 'K-2', QrInformation: '' },
  ];
  const provider = {
    DisplayName: 'Kiosk',
    Description: markup,
    Description2: '',
    Account: accounts,
  };
  await platform.act('switch', { operation: providers, answer: [provider] });
  await page.getByRole('button', { name: 'Try again' }).click();
  // The description is drawn once for each of the two accounts, hence the `first()` in the steps
  // below.
  await expect(page.getByText('in cash')).toHaveCount(2);
  // Only K-1 has something to encode. A second code for K-2 would make the locator ambiguous, and
  // the screenshot would fail.
  expect(await read(page, page.locator('app-qr-code'))).toBe('pay:K-1');
  await page.getByText('in cash').first().click();
  await page.getByText('Trap').first().click();
  const link = page.getByRole('link', { name: 'Terms' }).first();
  // The wait for the popup has to stand before the click, or a fast one would be missed. The link
  // opens a page of its own though the markup names no target.
  const [terms] = await Promise.all([page.waitForEvent('popup'), link.click()]);
  await expect(terms).toHaveTitle('About the coin');
  expect(await page.title()).not.toBe('acted');

  const home = page.locator('.next').getByRole('button', { name: 'Home' });
  await home.click();
  // Leaving and opening the method again makes the page ask anew. An empty list gets a message,
  // and `null` in place of a list must not stop the page from working.
  await platform.act('switch', { operation: providers, answer: [] });
  await page.getByRole('button', { name: 'More +' }).click();
  await expect(page.getByText('No provider information')).toBeVisible();
  await home.click();
  await platform.act('switch', { operation: providers, answer: null });
  await page.getByRole('button', { name: 'More +' }).click();
  await expect(page.getByRole('button', { name: 'Withdrawals' })).toBeVisible();
});

test('banners move when the player moves them', async ({ page }) => {
  await logIn(page);
  await openMethod(page, 'Deposits', 'Bank Deposit');
  const slides = page.getByRole('img', { name: 'slide' });
  const mark = (number: number) => page.getByRole('button', { name: `slide ${number}` });
  // Both signs have to agree: the picture is at least nine tenths in view, and its button is
  // marked as current. Numbers start at 1, `nth` at 0.
  const shows = async (number: number): Promise<void> => {
    await expect(slides.nth(number - 1)).toBeInViewport({ ratio: 0.9 });
    await expect(mark(number)).toHaveAttribute('aria-current', 'true');
  };
  await shows(1);
  const next = page.getByRole('button', { name: 'Next' });
  await next.click();
  // The second click does not wait for the first move to end; both have to count, from 1 to 3.
  await next.click();
  await shows(3);
  // There are three banners and the row is a ring: next after 3 is 1, and previous before 1 is 3.
  await next.click();
  await shows(1);
  await page.getByRole('button', { name: 'Previous' }).click();
  await shows(3);
  await mark(2).click();
  await shows(2);
});
