/*
 * Covers the ways in and out of the site: login, logout, a login by the phone's recognition,
 * sign-up, a forgotten password, the language and the captcha. The tests act through the visible
 * forms and then look at what the visitor does not see, such as the browser's storage, the
 * requests that reached the platform and the mails it sent. Failures are set up before the press
 * that meets them, and dialogs get their listener before the click that opens them.
 */
import type { Mail } from '../platform/mail.ts';
import { expect, logIn, type Platform, test } from './play.ts';

/**
 * Mails are listed oldest first. Without one the result is undefined, so callers go on with `?.`.
 */
const newest = async (platform: Platform): Promise<Mail | undefined> =>
  (await platform.mails()).at(-1);

test('logs a player in, keeps them through a reload, and lets them leave for good', async ({
  page,
  platform,
}) => {
  await logIn(page);
  await expect(page).toHaveURL(/\/backend\/bslip\/bsleagues$/);
  // The whole storage becomes one string, so a text is found under whatever key it lies.
  const storage = await page.evaluate(() => JSON.stringify(localStorage));
  expect(storage).toContain('mdelgado81');
  expect(storage).not.toContain('halfpoint');
  // Nothing on the screen tells when this log has been sent, hence the polling.
  await expect.poll(() => platform.received('Guest/InsertPlayerAppLog')).toHaveLength(1);

  await page.reload();
  // A page of the same context shares the storage, so this tab is logged in without a form, and
  // has to notice when the other one logs out.
  const otherTab = await page.context().newPage();
  await otherTab.goto('/backend/openbets');
  await expect(otherTab.getByText('PARLAY').first()).toBeVisible();
  await page.bringToFront();
  await page.goto('/backend/plogout');
  await expect(page).toHaveURL(/\/home$/);
  // Nobody touches this tab: it leaves by itself once the player has logged out in the first one.
  await expect(otherTab).toHaveURL(/\/home$/);
  await expect(page.getByLabel('Password')).toHaveValue('');
  expect(await page.evaluate(() => localStorage.getItem('UserInfo'))).toBeNull();

  // Whoever has come back stays, also on the way through what lies behind.
  await logIn(page);
  await expect(page).toHaveURL(/bsleagues$/);
  // The way back leads over the two visits to the home page to the list from before the logout.
  // None of these steps may end the new login, which the name on the page proves afterwards.
  for (const address of [/home$/, /home$/, /bsleagues$/]) {
    await page.goBack();
    await expect(page).toHaveURL(address);
  }
  await expect(page.getByText('mdelgado81').last()).toBeVisible();
});

test('tells a wrong password from a server that is out of reach', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('Player/PlayerLogin');
  const alert = page.getByRole('alertdialog');
  await logIn(page, 'mdelgado81', 'guess');
  await expect(alert).toContainText('Invalid user or password.');
  await alert.getByRole('button', { name: 'OK' }).click();
  // The dialog has to be gone before the next attempt, or its old text could be taken for the new
  // answer.
  await expect(alert).toBeHidden();

  await platform.act('switch', { operation: 'Player/PlayerLogin', status: 500 });
  // The form still holds name and password, so pressing again is enough.
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(alert).toContainText('Error in process, try again');
  await alert.getByRole('button', { name: 'OK' }).click();
  await expect(alert).toBeHidden();

  // Announced only here, so that a lost connection earlier in the test would still count as an
  // error.
  expectedErrors.push('ERR_INTERNET_DISCONNECTED');
  await page.context().setOffline(true);
  await page.getByRole('button', { name: 'Login' }).click();
  await expect(alert).toContainText('Error in process, try again');
  const log = await platform.received('Guest/InsertPlayerAppLog');
  // Three attempts failed, but only two are logged, because the last one had no connection to send
  // a log through. The typed password appears in neither, not even as the wrong one.
  expect(log.map(({ body }) => body)).toMatchObject([
    { loginFail: true, player: 'mdelgado81', wrongPass: null },
    { loginFail: true, wrongPass: null },
  ]);
  expect(JSON.stringify(log)).not.toContain('guess');
});

test('lets a player in by what the phone recognises, and nobody else', async ({ page }) => {
  await logIn(page);
  await expect(page).toHaveURL(/bsleagues$/);
  // Switches recognition on directly in the storage and keeps the other fields of the stored user,
  // which the later login still needs.
  await page.evaluate(() => {
    const user = JSON.parse(localStorage.getItem('UserInfo') ?? '{}') as object;
    localStorage.setItem('UserInfo', JSON.stringify({ ...user, FingerPrint: true }));
  });
  await page.goto('/backend/plogout');
  const prompt = page.getByRole('dialog');
  // Cancelling leaves the player logged out at the home page. After the reload the prompt comes
  // again, and OK logs in without a password being typed.
  await prompt.getByRole('button', { name: 'Cancel' }).click();
  await expect(page).toHaveURL(/\/home$/);

  await page.reload();
  await prompt.getByRole('button', { name: 'OK' }).click();
  await expect(page).toHaveURL(/bsleagues$/);
});

test('opens an account, from the form to the first login', async ({ page, platform }) => {
  // The code in the address has to come out as `PromotionalCode` in the request below.
  await page.goto('/signup?pc=WINTER');
  const send = page.getByRole('button', { name: 'Sign Me Up' });
  await send.click();
  await expect(page.getByText("It's mandatory").first()).toBeVisible();

  await page.getByLabel('First Name').fill('Ida');
  await page.getByLabel('Last Name').fill('Ferrer');
  // The country comes first: the states on offer and the +506 in the phone label depend on it.
  await page.getByLabel('Country', { exact: true }).selectOption('Costa Rica');
  await page.getByLabel('State', { exact: true }).selectOption('Cartago');
  await page.getByLabel('Phone Number +506').fill('8888-1234');
  await page.getByLabel('Date of Birth').fill('1990-05-07');
  await page.getByLabel('Email', { exact: true }).fill('ida@example.info');
  await page.getByLabel('Confirm your email').fill('ida@example.info');
  await page.getByLabel('Password', { exact: true }).fill('secreto');
  // One letter short of the password, so the form has to stop here.
  await page.getByLabel('Confirm your password').fill('secret');
  await page.getByRole('checkbox').check();
  await send.click();
  await expect(page.getByText('Passwords do not match')).toBeVisible();
  await page.getByLabel('Confirm your password').fill('secreto');
  await send.click();

  await expect(page.getByRole('heading', { name: 'Hello Ida' })).toBeVisible();
  const [sent] = await platform.received('SignUpAdministrator/QuickPlayerInsert');
  // What was typed is sent in another shape: the phone number loses its hyphen, the country gives
  // its dialling code, and the date becomes midnight in UTC.
  expect(sent?.body).toMatchObject({
    PhoneNumber: '88881234',
    CountryCode: '506',
    DateBirth: '1990-05-07T00:00:00.000Z',
    PromotionalCode: 'WINTER',
    State: { state: 'Cartago' },
  });

  // The box for the first digit takes all four at once, as when a code is pasted. No button is
  // pressed; the complete code is checked by itself.
  const first = page.getByLabel('1', { exact: true });
  await first.fill('0000');
  await expect(page.getByText('Incorrect code')).toBeVisible();
  // The text of the mail begins with the code, so its first four characters are enough.
  const code = (await newest(platform))?.text.slice(0, 4) ?? '';
  await first.fill(code);
  await expect(page.getByText('Thanks for joining')).toBeVisible();

  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page).toHaveURL(/bsleagues$/);
  expect((await newest(platform))?.subject).toBe('Welcome');
});

test('mails a link for a forgotten password', async ({ page, platform }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Forgot your password?' }).click();
  const dialog = page.locator('ion-modal');
  await dialog.getByLabel('Username').fill('mdelgado81');
  // The username exists but the address is not the one on file, and the answer does not say which
  // of the two is wrong.
  await dialog.getByLabel('Email').fill('somebody@example.com');
  await dialog.getByRole('button', { name: 'Send' }).click();
  await expect(dialog.getByRole('alert')).toContainText('Data does not match.');
  await dialog.getByLabel('Email').fill('mdelgado81@example.com');
  await dialog.getByRole('button', { name: 'Send' }).click();
  await expect(dialog.getByRole('status')).toContainText('Please check your Email');
  expect((await newest(platform))?.text).toContain('https://');
});

test('shows the sign-up page of the brand in a frame', async ({ page }) => {
  await page.goto('/');
  await page.getByRole('button', { name: 'Regístrate' }).click();
  await expect(page.getByTitle('Join Now')).toHaveAttribute('src', /\/signup$/);
});

test('speaks the language of the site', async ({ page, platform }) => {
  // The site's language applies when the address names none; `lang=en` below goes before it.
  await platform.act('language', { language: 'es' });
  await page.goto('/');
  await expect(page.getByRole('button', { name: 'Ingresar' })).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('lang', 'es');
  await page.goto('/signup');
  await expect(page.getByLabel('Nombre')).toBeVisible();
  await page.goto('/signup?lang=en');
  await expect(page.getByLabel('First Name')).toBeVisible();
});

test('lets nobody sign up who leaves the captcha unanswered', async ({ page, platform }) => {
  await platform.act('captcha', { isOn: true });
  // The form is cut down to a single column, so that the captcha is the thing that holds the
  // sign-up back.
  await page.route('**/ColumnsBySitePlayerCountryCurrency', (route) =>
    route.fulfill({ json: [{ name: 'First Name', pathLanguage: 'signupColumns.FirstName' }] }),
  );
  await page.goto('/signup');
  // The captcha shows as a native dialog, which blocks the page until it is answered. The listener
  // therefore has to be there before the click, and `once` lets the second attempt answer
  // differently.
  page.once('dialog', (dialog) => void dialog.dismiss());
  await page.getByRole('button', { name: 'Sign Me Up' }).click();
  await expect(page.getByText('Please confirm that you are a person')).toBeVisible();
  page.once('dialog', (dialog) => void dialog.accept());
  await page.getByRole('button', { name: 'Sign Me Up' }).click();
  await expect(page.getByRole('button', { name: 'Verify my code' })).toBeVisible();
});
