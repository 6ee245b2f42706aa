/*
 * Takes a new player from the form to an account. QuickPlayerInsert checks the header, files an
 * applicant in the world and mails a code; QuickSignUpVerifiedAccount turns the applicant into an
 * account once that code comes back in time. Applicants stay in their list afterwards, and their
 * ids become the account ids. Mails are never really sent but pushed to the world's list, whose
 * length also feeds the next code.
 */
import { sha256 } from '../../src/app/device/sha256.ts';
import type {
  GetSite,
  QuickSignUpDto,
  QuickSignUpNotificationDto,
  QuickSignUpResult,
  QuickSignUpVerifiedDto,
  QuickSignUpVerifiedResultDto,
  SiteByPlayerForCountryCurrency,
} from '../../src/app/models/signup.ts';
import { newAccount } from '../accounts.ts';
import { brands, buildSettings } from '../brands.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { countries, statesOf } from '../places.ts';
import type { World } from '../world.ts';

/**
 * In milliseconds, to be added to Date.now().
 */
const minutes = 60_000;
const codeLasts = 10 * minutes;

/** Where somebody can sign up from. */
const served = ['CR', 'MX', 'US'];

/**
 * Describes the form's fields in their order. The list is built while the module loads, which
 * works because the function column is hoisted from below.
 */
const columns: readonly SiteByPlayerForCountryCurrency[] = [
  column('First Name', 'FirstName'),
  column('Last Name', 'LastName'),
  column('Country', 'Country'),
  column('State', 'State', false),
  column('Phone Number', 'PhoneNumber'),
  column('Date of Birth', 'DateOfBirth'),
  column('Email', 'Email'),
  column('Email Confirmation', 'EmailConfirmation'),
  column('Password', 'Password'),
  column('Password Confirmation', 'PasswordConfirmation'),
  column('Promotional Code', 'PromotionalCode', false),
  column('Terms and Conditions', 'termsAndConditions'),
];

/**
 * Fields are mandatory unless told otherwise. The key completes the translation path: "Email"
 * becomes "signupColumns.Email".
 */
function column(name: string, key: string, mandatoryField = true): SiteByPlayerForCountryCurrency {
  return { name, pathLanguage: `signupColumns.${key}`, mandatoryField };
}

/** The header proves that the request comes from a client of the site. */
function checkHeader(
  { credentials = '' }: Call<unknown>,
  { IP, SiteDomain }: QuickSignUpDto,
): void {
  const brand = brands.find(({ domain }) => domain === SiteDomain);
  const separator = brand && buildSettings(brand).SignUpSeparator;
  const expected = sha256(`${IP}${separator}${SiteDomain}`);
  // A SHA-256 hash in hex has 64 characters, and the header carries one more at either end, hence
  // 66; the slice removes those two before comparing. An unknown domain is refused whatever the
  // hash.
  if (!brand || credentials.length !== 66 || credentials.slice(1, -1) !== expected) {
    throw new Refusal(401);
  }
}

function insert(call: Call<QuickSignUpDto>): QuickSignUpResult {
  const { world, body } = call;
  checkHeader(call, body);
  const email = body.Email ?? '';
  // Only finished accounts block an address. One that still waits for its code goes on below and
  // may be sent again.
  if (world.accounts.some(({ details }) => details.Email === email)) {
    return { Id: -2, MsjError: 'This e-mail address has an account already.' };
  }
  // Whoever didn't get the answer sends the form again.
  const place = world.applicants.findIndex((applicant) => applicant.email === email);
  // When nobody is found the index is -1, which reads as undefined, and the request counts as a
  // new applicant.
  const waiting = world.applicants[place];
  if (waiting) {
    // Id and player name stay as they were, but the newest form replaces the old one, and it is
    // this form that verify makes the account from.
    world.applicants.splice(place, 1, { ...waiting, request: body });
    sendCode(world, waiting.id);
    return { Id: waiting.id, Player: waiting.player, MsjError: '' };
  }
  // The first applicant gets 8001 and the third 8003. The ids stay unique because entries are
  // replaced one for one and never removed here.
  const id = 8001 + world.applicants.length;
  const player = `VP${id}`;
  world.applicants.push({ id, player, email, request: body, code: '', expires: 0 });
  // Has to follow the push, since sendCode looks the applicant up in the list. Until it runs, the
  // expiry of 0 keeps any code from being accepted.
  sendCode(world, id);
  return { Id: id, Player: player, MsjError: '' };
}

/**
 * Codes have four digits, from 1000 to 9999. Applicant 8001 with no mails so far gets 1000 + 56007
 * % 9000 = 3007; after one mail it would be 3138. An unknown id gives false and sends nothing.
 */
function sendCode(world: World, id: number): boolean {
  const applicant = world.applicants.find((candidate) => candidate.id === id);
  if (!applicant) return false;
  // The codes follow one another, so that a new one is never the old one.
  applicant.code = String(1000 + ((applicant.id * 7 + world.mails.length * 131) % 9000));
  applicant.expires = Date.now() + codeLasts;
  send(world, applicant.email, 'Your code', `${applicant.code} is your code. It lasts 10 minutes.`);
  return true;
}

function verify({ world, body }: Call<QuickSignUpVerifiedDto>): QuickSignUpVerifiedResultDto {
  const applicant = world.applicants.find(({ id }) => id === body.IdPlayer);
  // The code must be equal as a string and the time not yet up. An unknown applicant falls through
  // to the same "-1" as a wrong code.
  const isRight = applicant?.code === body.Code && Date.now() < (applicant?.expires ?? 0);
  if (!applicant || !isRight) return { result: '-1' };
  // Uses the code up: a second attempt with it fails until a new one is sent.
  applicant.expires = 0;
  // An applicant can ask for another code after verifying; the check keeps that from creating the
  // account twice.
  if (!world.accounts.some(({ id }) => id === applicant.id)) {
    world.accounts.push(newAccount(applicant.id, applicant.player, applicant.request));
  }
  return { result: '1' };
}

function send(world: World, to: string, subject: string, text: string): void {
  world.mails.push({ at: new Date().toISOString(), to, subject, text });
}

function welcome({ world, body }: Call<GetSite>): boolean {
  const account = world.accounts.find(({ name }) => name === body.player);
  // The welcome goes out only once verify has made the account, because the name is looked up
  // among accounts and not applicants.
  if (!account) return false;
  send(world, account.details.Email ?? '', 'Welcome', `Your account name is ${account.name}.`);
  return true;
}

const path = 'SignUpAdministrator/';

/** New accounts, from the form to the code. */
export const signUpOperations: Readonly<Record<string, Operation>> = {
  [`${path}getCountryForSignUp`]: get(() =>
    countries
      .filter(({ code }) => served.includes(code))
      .map(({ code, name }) => ({ idCountry: code, country: name })),
  ),
  [`${path}getCurrenciesBySiteDomainCountry`]: get(() => [{ idCurrency: 1 }, { idCurrency: 2 }]),
  [`${path}ColumnsBySitePlayerCountryCurrency`]: post(() => columns),
  [`${path}GetLineTypesByCountry`]: get(() => [{ Id: 1, Description: 'American' }]),
  [`${path}GetCountryStates`]: get(({ query }) =>
    statesOf(query['idCountry']).map(({ name }) => ({ state: name })),
  ),
  [`${path}GetDocumentsClaims`]: get(() => []),
  [`${path}SelectGoogleRecaptcha`]: post(({ world }) =>
    world.hasCaptcha ? [{ SiteKey: 'demo' }] : [],
  ),
  [`${path}GetSignUpMessage`]: post(() => ({ messageSite: 'Welcome' })),
  [`${path}QuickPlayerInsert`]: post(insert),
  [`${path}SendNotificationQuickSignUpConfirm`]: post<QuickSignUpNotificationDto>(
    ({ world, body }) => sendCode(world, body.IdPlayer),
  ),
  [`${path}QuickSignUpVerifiedAccount`]: post(verify),
  [`${path}GetImageDataForNotification`]: post(welcome),
};
