import {
  available,
  confirm,
  doubt,
  facts,
  home,
  openDetails,
  openMethod,
  pressTwice,
  submit,
  sure,
  refusal,
} from './pay.ts';
import { expect, logIn, test } from './play.ts';

const paypal = 'cashier/Player/RequestPayPalTransaction';
const cardDeposit = 'cashier/Player/AstroPayCardRequestDeposit';
const cardPayout = 'cashier/Player/AstroPayCardRequestPayout';
const amounts = 'cashier/Player/GetPresetAmount';
const countries = 'cashier/Player/GetCountries';

test('a PayPal deposit has one of the offered amounts, and is paid by e-mail', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(amounts, 'CONTENT_LENGTH_MISMATCH');
  await platform.act('switch', { operation: amounts, status: 500 });
  await logIn(page);
  await openMethod(page, 'Deposits', 'PayPal');
  const [amount, email] = [
    page.getByLabel('Deposit Amount'),
    page.getByLabel('PayPal Sender Email'),
  ];
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await page.getByRole('button', { name: 'Try again' }).click();
  const fill = async (): Promise<void> => {
    await page.getByLabel('PayPal Sender Name').fill('Marcos Delgado');
    await email.fill('marcos@bets.example');
    await amount.selectOption('100.00');
    await sure(page).check();
  };
  await expect(amount.getByRole('option', { name: '25.00' })).toBeAttached();
  await send.click();
  await expect(page.getByRole('alert')).toHaveText(Array(3).fill("It's Mandatory"));

  await fill();
  await platform.act('switch', { operation: paypal, losesAnswer: true });
  await pressTwice(send);
  await expect(doubt(page)).toContainText('The answer got lost');
  expect(await platform.transactions()).toMatchObject([{ amount: 100, state: 1 }]);
  await expect(email).toHaveValue('');

  await fill();
  await send.click();
  await expect(page.getByText('Shortly you will receive an email')).toContainText(
    'marcos@bets.example',
  );
  const { body } = (await platform.received(paypal)).at(-1) ?? {};
  expect(body).toMatchObject({ Amount: { Amount: 100 }, IdSite: 101, Name: 'Marcos Delgado' });
  const mail = (await platform.mails()).at(-1);
  expect(mail?.to).toBe('marcos@bets.example');
  await page.goto(/http\S+/.exec(mail?.text ?? '')?.[0] ?? '');
  await page.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(available(page)).toContainText('1,340.50');
});

test('a PayPal payout names who is paid', async ({ page, platform }) => {
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'PayPal');
  const send = page.getByRole('button', { name: 'Send', exact: true });
  await page.getByLabel('PayPal Receiver Name').fill('Ana Delgado');
  await page.getByLabel('PayPal Receiver Email').fill('ana@bets');
  await page.getByLabel('Amount (USD)').fill('150');
  await sure(page).check();
  await send.click();
  await expect(page.getByRole('alert')).toHaveText('Not a valid email');
  await page.getByLabel('PayPal Receiver Email').fill('ana@bets.agency');
  await pressTwice(send);
  await expect(facts(page)).toContainText(/Requested\s*Total Payout\s*150.00/);
  await confirm(page, platform);
  expect(await platform.received(paypal)).toMatchObject([
    { body: { Amount: { Amount: '150' }, DestinationEmail: 'ana@bets.agency' } },
  ]);
  expect(await platform.transactions()).toMatchObject([{ amount: 150, state: 1 }]);
  const details = await openDetails(page);
  await expect(details).toContainText(/Name\s*Ana Delgado\s*Destination Email\s*ana@bets.agency/);
  await expect(details).not.toContainText('Origin');
});

test('an AstroPay Card is charged once, and leaves nothing behind', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('CONTENT_LENGTH_MISMATCH');
  const said: string[] = [];
  page.on('console', (message) => said.push(message.text()));
  const sent: string[] = [];
  page.on('request', (request) => {
    sent.push(request.url() + (request.url().endsWith(cardDeposit) ? '' : request.postData()));
  });
  await logIn(page);
  await openMethod(page, 'Deposits', 'AstroPay Card');
  const number = page.getByLabel('Card Number');
  const fill = async (code: string): Promise<void> => {
    await number.fill('4000 1200 3400 1017');
    await page.getByLabel('MM').fill('13');
    await page.getByLabel('YYYY').fill('2049');
    await page.getByLabel('CVV').fill(code);
    await page.getByLabel('USD Amount').fill('150');
    await sure(page).check();
  };
  await fill('01.8');
  await expect(page.getByLabel('CVV')).toHaveValue('018');
  await expect(page.getByLabel('MM')).toHaveValue('12');
  await submit(page).click();
  await expect(refusal(page)).toContainText('Invalid CVV');
  await expect(number).toHaveValue('4000120034001017');

  // The card was charged, but the balance was not raised.
  await platform.act('switch', { operation: cardDeposit, answer: { StatusCode: -12 } });
  await submit(page).click();
  await expect(doubt(page)).toContainText(/may have been charged.*crediting funds\s+-12/s);
  await expect(number).toHaveValue('');
  expect(await platform.transactions()).toEqual([]);

  await fill('017');
  await platform.act('switch', { operation: cardDeposit, losesAnswer: true });
  await pressTwice(submit(page));
  await expect(doubt(page)).toContainText('The answer got lost');
  await expect(available(page)).toContainText('1,390.50');
  await expect(number).toHaveValue('');

  await fill('017');
  await submit(page).click();
  await expect(facts(page)).toContainText(/150.00 USD\s*Payment Method\s*AstroPay Card/);
  await expect(available(page)).toContainText('1,540.50');
  expect(await platform.transactions()).toHaveLength(2);

  const kept = await page.evaluate(() =>
    JSON.stringify([{ ...localStorage }, { ...sessionStorage }]),
  );
  const notes = JSON.stringify(await platform.received(cardDeposit));
  const traces = [kept, notes, await page.content(), ...said, ...sent].join('\n');
  expect(notes).toContain('"Amount":"150"');
  expect(traces).not.toMatch(/4000120034001017|ControlData/);
  await page.getByRole('button', { name: 'New Request' }).click();
  await expect(number).toHaveValue('');
});

test('a payout by AstroPay Card carries the chosen country whole', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(countries);
  await platform.act('switch', { operation: countries, status: 500 });
  await logIn(page);
  await openMethod(page, 'Withdrawals', 'AstroPay Card');
  const fill = async (): Promise<void> => {
    await page.getByLabel('Phone Number').fill('555 0142');
    await page.getByLabel('Name', { exact: true }).fill('Marcos Delgado');
    await page.getByLabel('Document number').fill('C01477920');
    await page.getByLabel('Amount (USD)').fill('150');
    await sure(page).check();
  };
  await fill();
  await submit(page).click();
  await expect(page.getByLabel('Country')).toBeFocused();
  expect(await platform.received(cardPayout)).toEqual([]);
  await page.getByRole('button', { name: 'Try again' }).click();
  await page.getByLabel('Country').selectOption('Mexico');
  await pressTwice(submit(page));
  await expect(page.getByText('Successful payout request')).toBeVisible();
  await confirm(page, platform);
  expect(await platform.received(cardPayout)).toMatchObject([
    { body: { Country: { Country: 'Mexico', idISOCountry: 'MX' }, PhoneNumber: '5550142' } },
  ]);

  await page.getByRole('button', { name: 'New Request' }).click();
  await fill();
  await page.getByLabel('Country').selectOption('Mexico');
  await submit(page).click();
  await expect(refusal(page)).toContainText('you still have transactions of this payment method');
  await expect(page.getByLabel('Amount (USD)')).toHaveValue('150.00');
  expect(await platform.transactions()).toHaveLength(1);
  await home(page).click();
  const details = await openDetails(page);
  await expect(details).toContainText(/5550142\s*Document number\s*C01477920\s*Country\s*Mexico/);
});
