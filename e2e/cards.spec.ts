/*
 * Drives card deposits in a browser against a platform the tests can steer, and looks at what a
 * card leaves behind, what the player is told, and who takes the card. Where trouble is wanted,
 * platform.act sets it before the press it is meant for. The form is then filled and submitted,
 * and the page is compared with the transactions the platform has booked.
 */
import type { Page } from '@playwright/test';
import { available, doubt, facts, openMethod, pressTwice, submit, sure, refusal } from './pay.ts';
import { expect, logIn, test } from './play.ts';

const pays = 'cashier/Player/DepositCreditCard';
const asks = 'cashier/Player/GetCheckActionCreditCard';

/**
 * Needs a chosen card, as these fields follow Use Card. The amount is fixed because the balance
 * checks build on it: 1,240.50 and one payment of 150 make 1,390.50.
 */
async function fill(page: Page, code = '017'): Promise<void> {
  await page.getByLabel('Amount (USD)').fill('150');
  await page.getByLabel('CVV').fill(code);
  await sure(page).check();
}

test('a card that is stored and pays leaves nothing of itself anywhere', async ({
  page,
  platform,
}) => {
  const number = '4000120034001890';
  // Differs from the last four digits of the number, 1890, because the page names the card by
  // those. With equal digits the search below would find the code where only the card is meant.
  const code = '0890';
  const said: string[] = [];
  const sent: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  page.on('request', (request) => sent.push(`${request.url()} ${request.postData() ?? ''}`));
  // What the printer would get, with what stands in its fields.
  await page.addInitScript(() => {
    window.print = () => {
      const fields = [...document.querySelectorAll('input')].map(({ value }) => value);
      const text = new XMLSerializer().serializeToString(document.body);
      // Written to the top window, since page.evaluate reads the storage of the main frame,
      // whichever frame prints. Typed values are properties and not markup, so the serialized body
      // alone would lack them.
      top?.sessionStorage.setItem('printed', text + fields.join());
    };
  });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Credit Card');

  await page.getByRole('button', { name: 'New Card' }).click();
  await page.getByLabel('Card Number').fill('4000 1200 3400 1890');
  await expect(page.getByLabel('Card Number')).toHaveValue(number);
  // A month of 13 is brought down to the last valid one: the stored card reads 12 / 49 further
  // down.
  await page.getByLabel('MM').fill('13');
  await page.getByLabel('YY').fill('49');
  await page.getByLabel('Address').fill('14 Foundry Street');
  await page.getByLabel('Country').selectOption('United States');
  await page.getByLabel('State').selectOption('Colorado');
  await page.getByLabel('City').fill('Wolverton');
  await page.getByLabel('Postal Code').fill('80203');
  await page.getByRole('button', { name: 'Save' }).click();
  await page.getByRole('button', { name: '1890 Use Card' }).click();
  await expect(facts(page)).toContainText('12 / 49');
  await fill(page, code);
  // The field has to be there before the press, as the request is later expected to carry its
  // value as Csid.
  await expect(page.locator('input[name="csid"]')).toHaveCount(1);
  await submit(page).click();
  await expect(page.getByText('Payment made successfully')).toBeVisible();
  await expect(available(page)).toContainText('1,390.50');
  await page.getByRole('button', { name: 'Export Details' }).click();
  const printed = () => page.evaluate(() => sessionStorage.getItem('printed') ?? '');
  // Waits until printing is done. The printed text then lies in sessionStorage and is searched
  // below as part of the storage, which storageState alone would not cover.
  await expect.poll(printed).toContain('1890');

  // The packed card leaves in the two requests that need it, and each is packed anew.
  const packed = sent.flatMap((one) => /"ControlData":"([^"]+)"/.exec(one)?.[1] ?? []);
  expect(packed).toHaveLength(2);
  const state = await page.context().storageState({ indexedDB: true });
  // The packed card is cut out of the requests only, where it has to occur; everywhere else
  // finding it fails the test.
  const places = {
    storage: JSON.stringify(state) + (await page.evaluate(() => JSON.stringify(sessionStorage))),
    console: said.join('\n'),
    requests: sent.join('\n').replaceAll(/"ControlData":"[^"]+"/g, ''),
    history: page.url() + (await page.evaluate(() => JSON.stringify(history.state))),
    notes: JSON.stringify(await platform.received()),
    page: await page.content(),
  };
  for (const [place, text] of Object.entries(places)) {
    expect(text, place).not.toContain(number);
    // The word boundaries keep 0890 from matching inside a longer run of digits, such as an id.
    expect(text, place).not.toMatch(new RegExp(`\\b${code}\\b`));
    for (const data of packed) expect(text, place).not.toContain(data);
  }
  // The default stands in when no request was noted, so that the comparison fails with a readable
  // message instead of the destructuring.
  const [{ body } = { body: undefined }] = await platform.received(pays);
  expect(body).toMatchObject({ Csid: expect.stringContaining('device'), Amount: '150' });

  await page.getByRole('button', { name: 'New Request' }).click();
  await expect(page.getByLabel('CVV')).toHaveValue('');
  // Typed again so that the page has a code to lose when the player goes back.
  await page.getByLabel('CVV').fill(code);
  await page.goBack();
  await expect(page.locator('input[name="Cvv"]')).toHaveCount(0);
});

test('a deposit by card is told as what became of it, and charges the card once', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(pays, 'CONTENT_LENGTH_MISMATCH');
  await logIn(page);
  await openMethod(page, 'Deposits', 'Credit Card');
  await page.getByRole('button', { name: '1017 Use Card' }).click();
  const cvv = page.getByLabel('CVV');
  await fill(page, '1.2');
  await submit(page).click();
  await expect(page.getByRole('alert')).toHaveText('Invalid CVV');
  await cvv.fill('018');
  await submit(page).click();
  await expect(refusal(page)).toContainText('Invalid CVV Code: 2-21');
  // A refusal leaves the code in its field, while the doubtful outcomes in the loop below empty
  // it.
  await expect(cvv).toHaveValue('018');
  expect(await platform.transactions()).toEqual([]);

  // The first answer has two codes, which the text joins to 0-17; the other two cases leave
  // nothing to read. Only the lost answer belongs to a booked payment, so three double presses end
  // in one transaction.
  for (const [trouble, text] of [
    [{ answer: { IdTypeStatusCode: 0, StatusCode: -17 } }, /crediting the funds.*Code: 0-17/],
    [{ answer: null }, 'The answer got lost'],
    [{ losesAnswer: true }, 'The answer got lost'],
  ] as const) {
    await fill(page);
    await platform.act('switch', { operation: pays, ...trouble });
    await pressTwice(submit(page));
    await expect(doubt(page)).toContainText(text);
    await expect(cvv).toHaveValue('');
  }
  expect(await platform.transactions()).toMatchObject([{ amount: 150, state: 2 }]);
  await expect(available(page)).toContainText('1,390.50');
  await page.getByRole('button', { name: 'Cancel' }).click();
  await expect(page.getByRole('button', { name: 'New Card' })).toBeVisible();
});

test('the server says who takes the cards, and is asked again where it does not', async ({
  page,
  platform,
}) => {
  await platform.act('processor', { id: 28 });
  // Spoils the first question only. Try Again asks once more and gets the platform's own answer,
  // which follows from the processor set above.
  await platform.act('switch', { operation: asks, answer: { StatusCode: 2 } });
  await logIn(page);
  await openMethod(page, 'Deposits', 'Credit Card');
  await page.getByRole('button', { name: 'Try Again' }).click();
  await expect(page.getByText('Contact customer service for more information')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Click Here' })).toHaveCount(0);
});
