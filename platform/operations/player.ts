/*
 * Answers what a signed-in player asks about the account: login, balances, preferences, details,
 * bets, points and favorite leagues. Almost every operation starts with playerOf, which turns the
 * request's credentials into the account or refuses with a 401; only the forgotten password works
 * without them. There is no separate step for saving: an operation changes the account object that
 * the world holds, and the next request reads it from there.
 */
import type { PlayerRedeemPointsDto } from '../../src/app/models/bonus-points.ts';
import type { RequestPlayerHistory } from '../../src/app/models/history.ts';
import type { ActiveLeaguesModel } from '../../src/app/models/leagues-menu.ts';
import type { PlayerForgotPassDto } from '../../src/app/models/login.ts';
import type { PlayerInfoDetailsDto, RequestState } from '../../src/app/models/player-details.ts';
import type {
  PlayerTransferDto,
  RequestPlayerInfo,
  RequestPlayerInfoDto,
  RequestUpdatePlayerOptionInitDefault,
  RequestUpdatePlayerPitcher,
} from '../../src/app/models/player.ts';
import type { DefaultBetAmount } from '../../src/app/models/wager.ts';
import { cents } from '../../src/app/odds/whole-amounts.ts';
import { type Account, findAccount, sessionUser } from '../accounts.ts';
import { brands } from '../brands.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { fillableWagers } from '../sportsbook/fill.ts';
import { gradedBets, openBets, weekOf } from '../sportsbook/history.ts';
import { amountAtRisk, available } from '../sportsbook/ledger.ts';
import { freePlayTerms, teasers } from '../sportsbook/terms.ts';

/** The player whom the request is signed by. */
export function playerOf({ world, credentials }: Call<unknown>): Account {
  // The object found is the one kept in world.accounts, not a copy, so what callers assign to it
  // lasts beyond the request.
  const account = findAccount(world.accounts, credentials);
  if (!account) throw new Refusal(401);
  return account;
}

/**
 * The available amount and the amount at risk are worked out anew for every answer; the other
 * amounts are read from the account as they stand.
 */
function balances(account: Account): PlayerTransferDto {
  return {
    CurrentBalance: account.balance,
    Available: available(account),
    AmountAtRisk: amountAtRisk(account),
    Currency: 'USD',
    FreePlay: account.freePlay,
    FreePlayOddsLimit: freePlayTerms.oddsLimit,
    FreePlayMaxPayout: freePlayTerms.maxPayout,
    LineStyle: account.lineStyle,
    IdLanguage: account.idLanguage,
    IdTimeZone: account.idTimeZone,
    PitcherDefault: account.pitcherDefault,
  };
}

/** Stores one preference of the record that comes in, and nothing else of it. */
function updateOf(store: (account: Account, info: PlayerTransferDto) => void): Operation {
  return post<RequestPlayerInfoDto>((call) => {
    const account = playerOf(call);
    // The preference is stored before the balances are put together, so the answer already shows
    // the new value.
    store(account, call.body.PlayerInfo);
    return balances(account);
  });
}

/**
 * Ids count from 1 in the order of the names: Eastern is 1 and Pacific is 4. Accounts store these
 * ids, so a new zone belongs at the end, or the stored ones would change their meaning.
 */
const timeZones = ['Eastern', 'Central', 'Mountain', 'Pacific'].map((name, index) => ({
  IdTimeZone: index + 1,
  TimeZoneDesc: `${name} Time`,
}));

const countries = [
  { Country: 'United States', CountryCode: 'US' },
  { Country: 'Costa Rica', CountryCode: 'CR' },
  { Country: 'Mexico', CountryCode: 'MX' },
];

/**
 * The keys are the CountryCode values of the countries above, and the two lists have to be kept in
 * step. A country without an entry here gets no states.
 */
const states: Readonly<Record<string, readonly string[]>> = {
  US: ['Colorado', 'Florida', 'Minnesota', 'Nevada', 'Oregon'],
  CR: ['Alajuela', 'Cartago', 'Limón', 'San José'],
  MX: ['Jalisco', 'Nuevo León', 'Sinaloa'],
};

const saveDetails = post<PlayerInfoDetailsDto>((call) => {
  // The whole record is replaced, not merged, so a field that the request leaves out is gone
  // afterwards. The e-mail address that forgotPassword compares is part of it.
  playerOf(call).details = call.body;
  return '1';
});

function forgotPassword({ world, body }: Call<PlayerForgotPassDto>): string {
  const account = world.accounts.find(({ name }) => name === body.Player);
  // An unknown player and a wrong address get the same answer, so the reply doesn't tell which
  // names exist. The comparison is exact, including letter case.
  if (!account || account.details.Email !== body.Email) return '-2';
  const brand = brands.find(({ idSite }) => idSite === Number(body.SiteId));
  world.mails.push({
    at: new Date().toISOString(),
    to: body.Email,
    subject: 'Your new password',
    text: `Set a new password for ${account.name} on the web site: https://${brand?.domain}/password`,
  });
  // Results are strings here, "1" for done and "-2" for no match, whereas redeemPoints answers
  // with numbers.
  return '1';
}

function redeemPoints(call: Call<PlayerRedeemPointsDto>): number {
  const account = playerOf(call);
  const amount = Number(call.body.Amount);
  // Written as a negation so that an amount that isn't a number is turned down as well, along with
  // zero, negative amounts and more than the player has.
  if (!(amount > 0) || amount > account.points) return 0;
  account.points = cents(account.points - amount);
  // Ten points are worth one unit of free play, rounded down to the hundredth. Redeeming 125.55 of
  // 200 points leaves 74.45 and adds floor(1255.5) / 100 = 12.55.
  account.freePlay = cents(account.freePlay + Math.floor(amount * 10) / 100);
  return 1;
}

export const playerOperations: Readonly<Record<string, Operation>> = {
  'Player/PlayerLogin': post((call) => sessionUser(playerOf(call))),
  'Player/InsertPlayerAppIps': post((call) => playerOf(call) && 1),
  'Guest/PlayerForgotPassword': post(forgotPassword),

  'Player/GetPlayerInfo': post<RequestPlayerInfo>((call) => balances(playerOf(call))),
  'Player/UpdatePlayerLanguage': updateOf((account, { IdLanguage = 0 }) => {
    account.idLanguage = Number(IdLanguage);
  }),
  'Player/UpdatePlayerLineStyle': updateOf((account, { LineStyle = 'E' }) => {
    // A record without a LineStyle sets the style back to "E" rather than leaving the old one.
    account.lineStyle = LineStyle;
  }),
  'Player/UpdatePlayerTimeZone': updateOf((account, { IdTimeZone = 1 }) => {
    // Without an IdTimeZone, 1 is stored, the Eastern entry of timeZones.
    account.idTimeZone = Number(IdTimeZone);
  }),
  'Player/UpdatePlayerPitcherDefault': post<RequestUpdatePlayerPitcher>((call) => {
    playerOf(call).pitcherDefault = Number(call.body.PlayerPitcher);
    return 1;
  }),
  'Player/UpdatePlayerOptionInitDefault': post<RequestUpdatePlayerOptionInitDefault>((call) => {
    playerOf(call).startRoute = call.body.Routedefault ?? '';
    return 1;
  }),
  'Player/GetTimeZones': post((call) => playerOf(call) && timeZones),

  'Player/GetPlayerInfoDetails': post((call) => playerOf(call).details),
  'Player/UpdatePlayerInfoDetails': saveDetails,
  'Player/UpdatePlayerInfoDetailsGenericAccount': saveDetails,
  'Player/GetCountries': post((call) => playerOf(call) && countries),
  'Player/GetStates': post<RequestState>((call) => {
    // Called for its refusal alone; the states are the same for every player.
    playerOf(call);
    return (states[call.body.countryCode] ?? []).map((State) => ({ State }));
  }),

  'Player/GetPlayerHistory': post<RequestPlayerHistory>((call) =>
    weekOf(playerOf(call), Number(call.body.Week), new Date()),
  ),
  'Player/GetOpenBets': post<RequestPlayerInfo>((call) =>
    openBets(playerOf(call), call.body?.IdSport),
  ),
  'Player/GetGradedBets': post<RequestPlayerHistory>((call) =>
    gradedBets(playerOf(call), Number(call.body.Week), new Date(), call.body.IdSport),
  ),
  'Player/GetFillOpen': post((call) =>
    fillableWagers({ board: call.world.board, account: playerOf(call) }),
  ),

  'Player/GetProfileTeaser': post((call) => playerOf(call) && teasers),
  'Player/GetProfileTeaserInfoByGroupSite': get(
    (call) => playerOf(call) && [{ TeaserProfiles: teasers }],
  ),
  'Player/GetBetslipPlayerDefaultsAmounts': get((call) => playerOf(call).defaultAmounts),
  'Player/InsertUpdateBetslipPlayerDefaultsAmounts': post<readonly DefaultBetAmount[]>((call) => {
    // The list that comes in takes the place of the former one as a whole.
    playerOf(call).defaultAmounts = call.body;
    return 1;
  }),

  'Player/GetCurrentPoints': get((call) => playerOf(call).points),
  'Player/RedeemPlayerPoints': post(redeemPoints),

  'Player/GetFavoriteLeaguesByPlayer': get((call) =>
    [...playerOf(call).favoriteLeagues].map((idLeague) => ({ idLeague })),
  ),
  'Player/SetFavoriteLeagues': post<ActiveLeaguesModel>((call) => {
    const { favoriteLeagues } = playerOf(call);
    const { IdLeague, isFavorite } = call.body;
    // Here the flag tells what the player wants from now on, the reverse of the casino's favorite
    // games, where it tells the mark before the tap. Sending the same request twice changes
    // nothing more.
    if (isFavorite) favoriteLeagues.add(IdLeague);
    else favoriteLeagues.delete(IdLeague);
    return 1;
  }),
};
