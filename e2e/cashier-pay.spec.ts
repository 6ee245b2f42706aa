/*
 * Takes Skrill deposits and payouts through the cashier and checks that the player's page and the
 * platform's books tell the same story. What differs between the two directions lies in a Way, so
 * the tests at the end run once for each. A request ends in one of three manners: accepted,
 * refused with the form kept, or in doubt with the form emptied. Tests set trouble through
 * platform.act before the press it concerns, and expected browser errors are announced in
 * expectedErrors before they occur.
 */
import type { Locator, Page } from '@playwright/test';
import { available, facts, home, leaveUnanswered, pressTwice, refusal } from './pay.ts';
import { expect, logIn, type Platform, test } from './play.ts';

/**
 * Holds what the shared tests need to run either direction without knowing which one it is. The
 * operation serves three ends: switching the platform's answer, waiting for the request and
 * counting what arrived.
 */
interface Way {
  readonly name: string;
  readonly operation: string;
  readonly send: string;
  /** Fills in the form of a good request. */
  fill(page: Page): Promise<void>;
  /** How the platform refuses it, and what the player reads of that. */
  readonly refusals: readonly (readonly [answer: object, text: string])[];
}

/**
 * Reports refusals through Status, where the payout uses StatusCode. The code -3 reaches the
 * player as the reference 003.
 */
const deposit: Way = {
  name: 'deposit',
  operation: 'cashier/Player/SkrillDeposit',
  send: 'Submit',
  fill: async (page) => {
    await page.getByLabel('USD Amount').fill('150');
    await page.getByLabel("I'm sure").check();
  },
  refusals: [
    [{ Status: 'ErrorL2' }, 'Exceeded the daily limit'],
    [{ Status: '-3' }, 'Error in process, Try Again Ref # 003'],
  ],
};

/**
 * Needs an account besides the amount, and has a second step: the request is booked at once, but
 * still waits for a code sent by mail.
 */
const payout: Way = {
  name: 'payout',
  operation: 'cashier/Player/SkrillPayoutRequest',
  send: 'Send',
  fill: async (page) => {
    await page.getByLabel('Skrill Account').fill('marcos.delgado@bets.example');
    await page.getByLabel('Amount (USD)').fill('150');
    await page.getByLabel('Description').fill('Winnings');
    await page.getByLabel("I'm sure").check();
  },
  refusals: [
    [{ StatusCode: -8, Message: 'ErrorL3' }, 'Exceeds the weekly limit'],
    [{ StatusCode: -10 }, 'Error in process, Try Again Cod #: -10'],
  ],
};

/** An answer whose status is there, but empty. */
const nameless = { Status: null, StatusCode: null };
const limits = 'cashier/Player/GetLimitsOfCustomerByPaymentMethod';
const opens = 'cashier/Player/GetSessionToken';
const confirms = 'cashier/Player/ConfirmPayoutTransaction';
/**
 * Filters by text because the page may show other alerts, such as a refusal, and only this one
 * says that the outcome is unknown.
 */
const doubt = (page: Page) => page.getByRole('alert').filter({ hasText: 'The answer got lost' });
const code = (page: Page) => page.getByLabel('Enter Confirmation Code');

/**
 * Starts from any page that shows the Cashier button and returns the button that sends the form.
 * The exact name matters for payouts, since "Send" would otherwise also match "Send New Code".
 */
async function openMethod(page: Page, way: Way): Promise<Locator> {
  await page.getByRole('button', { name: 'Cashier' }).click();
  // Deposits are what the cashier shows first, so only a payout has to change the side.
  if (way === payout) await page.getByRole('button', { name: 'Withdrawals' }).click();
  await page.getByRole('button', { name: 'Skrill' }).click();
  return page.getByRole('button', { name: way.send, exact: true });
}

/**
 * Takes the first run of digits in the newest mail, so it must be called after the request that
 * sends the code. Without a mail or digits it gives an empty string, and the step that uses the
 * code fails.
 */
async function sentCode(platform: Platform): Promise<string> {
  const mail = (await platform.mails()).at(-1);
  return /\d+/.exec(mail?.text ?? '')?.[0] ?? '';
}

test('a deposit is held against the limits, paid at the provider, and then in the balance', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push(limits);
  // Without limits the first press asks for them again.
  await platform.act('switch', { operation: limits, status: 500 });
  await logIn(page);
  const submit = await openMethod(page, deposit);
  const amount = page.getByLabel('USD Amount');
  // Pressed on an empty form to see the checks in their order: first the missing amount, then the
  // unticked box, and last the limits.
  await submit.click();
  await expect(page.getByRole('alert')).toHaveText("It's Mandatory");
  await expect(amount).toBeFocused();
  // One cent under the minimum of 20, so the limit itself is tested and not just a small number.
  await amount.fill('19.99');
  await submit.click();
  await expect(page.getByText('Please confirm deposit checkbox')).toBeVisible();
  await expect(page.getByLabel("I'm sure")).toBeFocused();
  await page.getByLabel("I'm sure").check();
  await submit.click();
  await expect(page.getByText('Min deposit is 20 USD')).toBeVisible();
  await expect(page.getByRole('alert')).toHaveText('Minimum Deposit: 20 USD');
  // Typed with a separator, yet the request further down must carry plain 1000.
  await amount.fill('1,000');
  await page.getByRole('button', { name: 'Pick your Bonus' }).click();
  await page.getByLabel('50% Reload').check();
  // Only one bonus can be chosen, so this one takes the tick from the first. The request then
  // names the bonus with Id 2.
  await page.getByLabel('Free Play').check();
  await expect(page.getByLabel('50% Reload')).not.toBeChecked();
  await submit.click();

  const link = page.getByRole('link', { name: 'Click here to complete the payment' });
  const [provider] = await Promise.all([page.waitForEvent('popup'), link.click()]);
  // Already booked with state 1 before anything is paid at the provider.
  const [transaction] = await platform.transactions();
  expect(transaction).toMatchObject({ amount: 1000, offer: 'Free Play 25 USD', state: 1 });
  await expect(facts(page)).toContainText(String(transaction?.id));
  const [{ body } = { body: undefined }] = await platform.received(deposit.operation);
  expect(body).toMatchObject({ Amount: '1000', BonusSelected: { Id: 2, UsePromotion: true } });

  // Opening the deposit moves no money; the balance grows by 1,000 to 2,240.50 only after Pay.
  await expect(available(page)).toContainText('1,240.50');
  await provider.getByRole('button', { name: 'Pay', exact: true }).click();
  await expect(provider.getByText('Transaction completed successfully')).toBeVisible();
  await expect(available(provider)).toContainText('2,240.50');
  await provider.close();
  // Closing the popup does not reliably give the page a focus event here, so the test sends one;
  // the new balance is expected after it.
  await page.evaluate(() => dispatchEvent(new Event('focus')));
  await expect(available(page)).toContainText('2,240.50');
  await page.getByRole('button', { name: 'New Request' }).click();
  await expect(amount).toHaveValue('');
  await expect(page.getByLabel("I'm sure")).not.toBeChecked();
});

test('a payout leaves when its code was confirmed, whatever got lost on the way', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('ConfirmPayoutTransaction', 'CONTENT_LENGTH_MISMATCH');
  await logIn(page);
  const send = await openMethod(page, payout);
  await payout.fill(page);
  // Spoils the account after a good fill, so that the alert can only concern the email.
  await page.getByLabel('Skrill Account').fill('marcos.delgado');
  await send.click();
  await expect(page.getByRole('alert')).toHaveText('Not a valid email');
  await page.getByLabel('Skrill Account').fill('marcos.delgado@bets.example');
  await send.click();
  await expect(facts(page)).toContainText(/Status\s*Requested\s*Total Payout\s*150.00/);
  // The payout is taken off when it is requested and not when it is confirmed: 1,240.50 less 150.
  await expect(available(page)).toContainText('1,090.50');

  const confirm = page.getByRole('button', { name: 'Confirmation Code' });
  await code(page).fill('1');
  await confirm.click();
  await expect(page.getByRole('alert')).toHaveText('Invalid Code');
  // Leaves open whether the code was accepted, so the page speaks of doubt and empties the field.
  await platform.act('switch', { operation: confirms, status: 500 });
  await confirm.click();
  await expect(doubt(page)).toBeVisible();
  await expect(code(page)).toHaveValue('');

  // Read before a new code is requested, as sentCode looks at the newest mail only.
  const first = await sentCode(platform);
  await page.getByRole('button', { name: 'Send New Code' }).click();
  await expect(page.getByText('Sent Successfully')).toBeVisible();
  const second = await sentCode(platform);
  expect(second).not.toBe(first);
  await code(page).fill(second);
  // The cashier's session has ended: another one opens, and the payout still waits for its code.
  await platform.act('switch', { operation: confirms, status: 401 });
  await confirm.click();
  await expect(page.getByRole('alert')).toHaveText(/Try Again/);
  // One session from opening the cashier and one after the 401.
  expect(await platform.received(opens)).toHaveLength(2);
  // The code is still in its field after the 401, so pressing is enough. The double press must
  // send a single request.
  await pressTwice(confirm);
  await expect(page.getByText('Code Confirmed Successfully')).toBeVisible();
  await expect(facts(page)).not.toContainText('Requested');
  // One each for the wrong code, the 500, the 401 and the final double press.
  expect(await platform.received(confirms)).toHaveLength(4);
  expect(await platform.transactions()).toMatchObject([{ amount: 150, state: 1 }]);
  await page.getByRole('button', { name: 'Go To Report' }).click();
  await expect(page.getByRole('heading', { name: 'Transactions Report' })).toBeVisible();
});

test('a confirmation is told as what became of it, also to a player who has left', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('CONTENT_LENGTH_MISMATCH');
  await logIn(page);
  const send = await openMethod(page, payout);
  // Goes from an empty form to the pressed confirmation. It does not wait for the outcome, since
  // one caller expects a doubt and the other leaves before any answer comes.
  const confirm = async (): Promise<void> => {
    await payout.fill(page);
    await send.click();
    await code(page).fill(await sentCode(platform));
    await page.getByRole('button', { name: 'Confirmation Code' }).click();
  };
  await platform.act('switch', { operation: confirms, losesAnswer: true });
  await confirm();
  await expect(doubt(page)).toBeVisible();
  // The confirmation took effect although its answer was lost, which only the platform's books can
  // show.
  const [{ id, state } = { id: 0, state: 0 }] = await platform.transactions();
  expect(state).toBe(1);

  // Closes the first payout, and the test then goes through the cashier again to request a second
  // one.
  await platform.act('settle', { id, state: 3 });
  await home(page).click();
  await page.getByRole('button', { name: 'Skrill' }).click();
  await platform.act('switch', { operation: confirms, delay: 60_000 });
  // Listening starts before the press, or a quick request would slip by. Awaiting it later proves
  // that the confirmation is on its way when the player leaves.
  const isOut = page.waitForRequest(`**/${confirms}`);
  await confirm();
  await isOut;
  await leaveUnanswered(page, platform);
  await expect(page.getByRole('alertdialog')).toContainText(/# \d+\s*Code Confirmed Successfully/);
  // The second payout is the last in the list, behind the one settled above.
  expect((await platform.transactions()).at(-1)).toMatchObject({ state: 1, amount: 150 });
});

for (const way of [deposit, payout]) {
  test(`a ${way.name} is told as what became of it`, async ({ page, platform, expectedErrors }) => {
    // The shared beginning covers both operations, SkrillDeposit and SkrillPayoutRequest.
    expectedErrors.push('/Player/Skrill', 'CONTENT_LENGTH_MISMATCH');
    await logIn(page);
    const send = await openMethod(page, way);
    const { operation } = way;
    // The labels differ, "USD Amount" for deposits and "Amount (USD)" for payouts; the optional
    // part of the pattern matches both.
    const amount = page.getByLabel(/Amount\s*(\(USD\))?\s*$/).first();
    await way.fill(page);
    // Filled once before the loop, because a refusal keeps the form: the amount stays, shown as
    // 150.00, and the next press sends it again.
    for (const [answer, text] of way.refusals) {
      await platform.act('switch', { operation, answer });
      await send.click();
      await expect(refusal(page)).toContainText(text);
      await expect(amount).toHaveValue('150.00');
    }
    // A 400 counts as a refusal, since the request was turned down; a 500 below leaves the outcome
    // open.
    await platform.act('switch', { operation, status: 400 });
    await send.click();
    await expect(refusal(page)).toContainText(/Try Again\s*$/);
    await expect(doubt(page)).toBeHidden();

    // None of these says what became of the request, so each ends in doubt with an emptied form.
    // That is why the form is filled again on every pass.
    for (const trouble of [{ status: 500 }, { answer: null }, { answer: nameless }]) {
      await way.fill(page);
      await platform.act('switch', { operation, ...trouble });
      await send.click();
      await expect(doubt(page)).toBeVisible();
      await expect(amount).toHaveValue('');
    }
    expect(await platform.transactions()).toEqual([]);

    await way.fill(page);
    // Here the platform books the request and only the answer gets lost, so one transaction stands
    // behind the same message of doubt.
    await platform.act('switch', { operation, losesAnswer: true });
    await pressTwice(send);
    await expect(doubt(page)).toBeVisible();
    expect(await platform.transactions()).toHaveLength(1);
    // Checked for payouts only, since a deposit changes no balance until it is paid at the
    // provider.
    if (way === payout) await expect(available(page)).toContainText('1,090.50');
    await page.getByRole('button', { name: 'Go To Report' }).click();
    await expect(page.getByRole('heading', { name: 'Transactions Report' })).toBeVisible();
  });

  test(`a ${way.name} whose page was left is told elsewhere, but to nobody else`, async ({
    page,
    platform,
  }) => {
    await page.setViewportSize({ width: 1280, height: 800 });
    await logIn(page);
    const { operation } = way;
    // Returns while the request is out and its answer held back, so the caller can leave the page
    // in between.
    const request = async (): Promise<void> => {
      const send = await openMethod(page, way);
      await way.fill(page);
      await platform.act('switch', { operation, delay: 60_000 });
      const isOut = page.waitForRequest(`**/${operation}`);
      await send.click();
      await isOut;
    };
    await request();
    await leaveUnanswered(page, platform);
    const alert = page.getByRole('alertdialog');
    await expect(alert).toContainText(
      /Payment Information\s*150.00 USD\s*Your request was accepted/,
    );
    expect(await platform.transactions()).toHaveLength(1);
    await alert.getByRole('button', { name: 'OK' }).click();
    await expect(alert).toBeHidden();

    // This time the answer stays out until another player has logged in.
    await request();
    await page.goBack();
    // Sent straight to the element, because a normal click would first require it to be visible
    // and reachable.
    await page.getByLabel('Logout').dispatchEvent('click');
    await expect(page).toHaveURL(/\/home$/);
    await page.getByLabel('Username').fill('tpark');
    await page.getByLabel('Password').fill('pickem');
    await page.getByRole('button', { name: 'Login' }).click();
    await openMethod(page, way);
    // The next player must not find the amount the first one entered.
    await expect(page.getByLabel(/Amount\s*(\(USD\))?\s*$/).first()).toHaveValue('');
    await platform.act('release');
    // Two because the request of the first half counts as well. The pause after it gives a late
    // message time to appear, since its absence would otherwise be confirmed too early.
    await expect.poll(() => platform.received(operation)).toHaveLength(2);
    await page.waitForTimeout(1000);
    await expect(alert).toBeHidden();
    await expect(page.locator('ion-toast')).toHaveCount(0);
  });
}
