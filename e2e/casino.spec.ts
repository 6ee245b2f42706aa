/*
 * Walks through the casino lobby: finding and opening games, favourites, bonuses, rights of
 * access, and players sent by an outside site. Most tests set the platform's layout or failures
 * first, because the lobby asks its questions while it opens. They then tap through it and look at
 * pressed buttons, at the address of a game's frame, or at what the platform was asked. Where
 * something must stay away, the tests first wait for something that does appear.
 */
import type { Page } from '@playwright/test';
import { expect, goBackByPhone, logIn, type Platform, test } from './play.ts';

const lobby = '/backend/casinoLobby';

/** Logs in and opens the lobby by its address, as a reload does. */
async function enter(page: Page): Promise<void> {
  // The backend address shows that the login is through; loading the lobby earlier could cut it
  // off.
  await logIn(page);
  await expect(page).toHaveURL(/backend/);
  await page.goto(lobby);
}

/**
 * Confined to the lobby, since buttons of the same name may stand in the menu or bars around it.
 */
const button = (page: Page, name: string | RegExp) =>
  page.locator('app-casino-lobby').getByRole('button', { name, exact: true });
const askedGames = (platform: Platform) => platform.received('Player/GetAllGamesCategory');

test('is two taps from the menu to a game, and stays through a reload', async ({
  page,
  platform,
  expectedErrors,
}) => {
  // The game needs what didn't come with the lobby.
  expectedErrors.push('GetBanksProvidersBySite');
  await platform.act('switch', { operation: 'Player/GetBanksProvidersBySite', status: 500 });
  await logIn(page);
  await page.getByRole('button', { name: 'More Products' }).click();
  await page.getByRole('button', { name: 'Casino Lobby' }).click();
  // The providers failed to load with the lobby, so opening a game has to get them after all.
  await button(page, 'Tidal Sevens Deluxe').click();
  const game = page.getByRole('dialog', { name: 'Tidal Sevens Deluxe' });
  await expect(game.locator('iframe')).toHaveAttribute('src', /token=casino-7001/);
  // The back key closes the game and leaves the lobby standing behind it.
  await goBackByPhone(page);
  await expect(game).toBeHidden();

  // What the site grants is known a while after the lobby has opened.
  await platform.act('switch', { operation: 'Guest/GetAccessSite', delay: 2000 });
  await page.reload();
  await expect(button(page, 'Tidal Sevens Deluxe')).toBeVisible();
  // While the rights are unknown the lobby must wait; taking unknown for refused would send the
  // player away here.
  await expect(page).toHaveURL(/casinoLobby$/);
});

test('shows what was tapped last', async ({ page }) => {
  await enter(page);
  await button(page, 'Table Games').click();
  await button(page, 'Blue Lantern').click();
  await expect(button(page, 'Lucky Ferry')).toBeVisible();
  // Tapped right after another choice, so answers for the earlier taps may still be arriving.
  await button(page, 'Octave').click();
  // This provider has categories of the same names, which may have come already.
  await button(page, 'Table Games').first().click();
  await expect(button(page, 'Salon Blackjack')).toBeVisible();
  // Gives a late answer time to arrive; the second look then proves that it did not replace the
  // games tapped last.
  await page.waitForTimeout(500);
  await expect(button(page, 'Salon Blackjack')).toBeVisible();
  await expect(button(page, 'Octave')).toHaveAttribute('aria-pressed', 'false');

  // Returns to the starting state, with Northreel pressed as the provider.
  await page.getByRole('button', { name: 'Lobby', exact: true }).click();
  await expect(button(page, 'Northreel')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(page, 'Night Orchard')).toBeVisible();
});

test('keeps a game among the favourites until they are shown anew, and finds what it has', async ({
  page,
  platform,
}) => {
  await platform.act('lobby', { layout: 2 });
  await enter(page);
  const search = page.getByLabel('Search').first();
  // Case does not matter: "S" is found in "Jackpots", and "tABLE" is not.
  await search.fill('S');
  await expect(button(page, 'Jackpots')).toBeVisible();
  await search.fill('tABLE');
  await expect(button(page, 'Jackpots')).toBeHidden();
  await search.fill('');
  await expect(button(page, 'Jackpots')).toBeVisible();
  // It has games for computers alone.
  await expect(button(page, 'Video Poker')).toBeHidden();

  await button(page, 'Favorites').click();
  // Removes the favourite: the button is no longer pressed, but the game stays in view for now.
  await button(page, 'Favorites, Paper Dragon').click();
  await expect(button(page, 'Favorites, Paper Dragon')).toHaveAttribute('aria-pressed', 'false');
  // Leaving and returning shows the favourites anew, and only now is the game gone.
  await button(page, 'Back to Lobby').click();
  await button(page, 'Favorites').click();
  await expect(button(page, 'Nine Lanterns')).toBeVisible();
  await expect(button(page, 'Paper Dragon')).toBeHidden();
  // Searching and changing views work on what is already there, without a second question for the
  // games.
  expect(await askedGames(platform)).toHaveLength(1);
});

test('opens bonus games with their bonus, and tells a failure from no bonuses', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('GetBonusActive', 'GetBanksProviders');
  // Two of the answers fail, and the test presses Try again twice before it opens a bonus.
  for (const name of ['GetBanksProvidersBySite', 'GetBonusActiveNucleusRounds']) {
    await platform.act('switch', { operation: `Player/${name}`, status: 500 });
  }
  await enter(page);
  await button(page, 'Bonuses').click();
  const again = button(page, 'Try again');
  await again.click();
  const cash = button(page, 'Winter Cash Bonus');
  // What did arrive is shown although another part is still missing, so one failure does not hide
  // the rest.
  await expect(cash).toBeVisible();
  await again.click();
  await cash.click();
  await expect(button(page, 'Midnight Rails')).toBeVisible();
  const rounds = button(page, 'Free Rounds on Paper Dragon');
  await rounds.click();
  // Opening one bonus closes the other, so the game tapped next belongs to the free rounds.
  await expect(cash).toHaveAttribute('aria-expanded', 'false');
  await button(page, 'Paper Dragon').click();
  // The address must name the kind of bonus, the game and the bonus itself, as the game is opened
  // under it.
  await expect(page.locator('dialog iframe')).toHaveAttribute(
    'src',
    /bonus=rounds&gameId=paper-dragon&bonusId=rounds-7310/,
  );
  await page.getByRole('button', { name: 'Close' }).click();

  // Both kinds answer with an empty list. That is no failure, so the text below appears and not
  // another offer to try again.
  for (const name of ['BetsoftCash', 'NucleusRounds']) {
    await platform.act('switch', { operation: `Player/GetBonusActive${name}`, answer: [] });
  }
  // Leaves the bonuses and comes back, so that they are asked for again.
  await button(page, 'Table Games').click();
  await button(page, 'Bonuses').click();
  await expect(page.getByText('NO BONUSES AVAILABLE')).toBeVisible();
});

test('offers another try where nothing came, and shows nothing to whoever has no casino', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('GetAllGamesCategory');
  const operation = 'Player/GetAllGamesCategory';
  await platform.act('lobby', { layout: 3 });
  await platform.act('switch', { operation, status: 500 });
  await enter(page);
  await button(page, 'Try again').click();
  await platform.act('switch', { operation, status: 500 });
  // Another provider means another question for games, so a failure after the first success is
  // covered too.
  await page.getByLabel('Select provider').selectOption('Octave');
  await button(page, 'Try again').click();
  await expect(button(page, 'Winter Fox')).toBeVisible();

  const answer = { AccessCasino: false };
  await platform.act('switch', { operation: 'Guest/GetAccessSite', answer });
  // An address that begins with two slashes leads to another host, so it is not followed and the
  // player lands on a page of the client.
  await page.goto(`${lobby}?returnUrl=//example.com`);
  await expect(page).toHaveURL(/bsleagues$/);
  // Set again for the second page load, which asks for the rights anew.
  await platform.act('switch', { operation: 'Guest/GetAccessSite', answer });
  // A path within the client is followed.
  await page.goto(`${lobby}?returnUrl=/backend/openbets`);
  await expect(page).toHaveURL(/openbets$/);

  // Poker is of the casino's kind, but not in its lobby: nothing leads there.
  const user = { IdPlayer: 7001, Player: 'mdelgado81', Password: btoa('halfpoint') };
  // The casino is enabled, but the only product is poker, so the flag alone must not open the way
  // to the lobby.
  const poker = { ...user, EnableCasino: true, Products: [{ Id: 68, CategoryId: 4 }] };
  await platform.act('switch', { operation: 'Player/PlayerLogin', answer: poker });
  await platform.act('switch', {
    operation: 'SiteAdmin/GetMenuEditableButtonsByRoutes',
    answer: [
      { route: 'routes.cashier', translate: 'Generics.Cashier' },
      { route: 'routes.mainBetslip', translate: 'Generics.Sports' },
      { route: 'routes.casinoLobby', translate: 'MainMenu.CasinoLobby' },
    ],
  });
  await logIn(page);
  const wayIn = page.getByRole('button', { name: 'Casino Lobby' });
  // Waits until the menu is drawn, because a count of zero would also hold on an empty page. The
  // menu names the lobby, yet its button must be missing.
  await expect(page.getByRole('button', { name: 'Sports', exact: true })).toBeVisible();
  await expect(wayIn).toHaveCount(0);
  // The second way in is checked likewise, once Poker shows that the list is there.
  await page.getByRole('button', { name: 'More Products' }).click();
  await expect(page.getByRole('button', { name: 'Poker' })).toBeVisible();
  await expect(wayIn).toHaveCount(0);
});

/** Of the casino: poker has such links, too. */
const outsideLink = (page: Page, name: string) =>
  page
    .getByRole('heading', { name: 'Links of an outside site' })
    .locator('+ .choices')
    .getByRole('link', { name });

test('lets in whom an outside site sends, and remembers nobody', async ({
  page,
  platform,
  expectedErrors,
}) => {
  expectedErrors.push('PlayerLogin');
  await page.goto('/control');
  await outsideLink(page, 'Its player').click();
  await button(page, 'Octave').click();
  await button(page, 'Winter Fox').click();
  await expect(page.locator('dialog iframe')).toHaveAttribute('src', /site=115&player=mdelgado81/);
  await page.getByRole('button', { name: 'Close' }).click();
  // A player sent from outside is not stored, unlike one who would be found again after a reload.
  expect(await page.evaluate(() => localStorage.getItem('UserInfo'))).toBeNull();

  await page.getByRole('button', { name: 'Open Bets' }).click();
  // Within the same page the player stays known: going back shows the lobby without a second
  // login, as the single entry in logins proves.
  await page.goBack();
  await expect(button(page, 'Octave')).toBeVisible();
  // The token has left the address, so neither a reload nor the history can use it again.
  await expect(page).not.toHaveURL(/Token/);
  const logins = () => platform.received('Player/PlayerLogin');
  expect(await logins()).toMatchObject([{ body: { IpAddress: '10.0.0.10' } }]);
  // A reload loses what was held in memory, and with no token and nothing stored the player has no
  // access.
  await page.reload();
  await expect(page.getByText('Your account does not have access')).toBeVisible();

  await platform.act('switch', { operation: 'Player/PlayerLogin', status: 500 });
  await page.goto('/control');
  await outsideLink(page, 'Its player').click();
  // A failed login is not a refusal: the token is still at hand, and another try lets the player
  // in.
  await button(page, 'Try again').click();
  await expect(button(page, 'Octave')).toBeVisible();
  await page.goto('/control');
  // An old token is refused, which gives the text for missing access and not the offer to try
  // again.
  await outsideLink(page, 'An old token').click();
  await expect(page.getByText('Your account does not have access')).toBeVisible();
});
