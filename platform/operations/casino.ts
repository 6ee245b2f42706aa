/*
 * Answers the casino lobby's requests: the games by category, the player's favorites, the bonus
 * banks and the active bonuses. The lobby itself also opens for the shared guest login, while the
 * other operations go through playerOf and refuse whoever isn't a player. Favorites live in a set
 * on the account, which the bonuses read too.
 */
import type { GameDto, RequestGamesCategory } from '../../src/app/models/casino.ts';
import type { RequestBetsoftBonusCash } from '../../src/app/models/casino-bonus.ts';
import { guest } from '../brands.ts';
import { bonusOf, banks } from '../casino/bonuses.ts';
import { disabledVersion, homeSelection } from '../casino/games.ts';
import { categoriesOf, type Visitor } from '../casino/lobby.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { playerOf } from './player.ts';

/** Whose lobby it is. The guest of the sites may look at theirs, and do nothing else. */
function visitorOf(call: Call<unknown>): Visitor {
  const isGuest = call.credentials === `${guest.GuestPlayer}:${guest.GuestPlayerPass}`;
  if (!isGuest) return playerOf(call);
  // The guest's favorites are a fresh set for every call, so nothing done to it reaches the next
  // visitor.
  return {
    favoriteGames: new Set(homeSelection),
    idLanguage: call.world.language === 'es' ? 1 : 0,
  };
}

/**
 * Builds an operation that answers for one bank only. A request that names another bank gets an
 * empty list, not an error.
 */
function bonuses(kind: 'cash' | 'rounds', bank: number): Operation {
  return post<RequestBetsoftBonusCash>((call) => {
    const { favoriteGames } = playerOf(call);
    return call.body.BankId === bank ? [bonusOf(kind, favoriteGames, new Date())] : [];
  });
}

/**
 * An account is truthy, so a signed request gets the empty list, and an unsigned one is refused
 * inside playerOf.
 */
const noBonuses = post((call) => playerOf(call) && []);

export const casinoOperations: Readonly<Record<string, Operation>> = {
  'Player/GetAllGamesCategory': post<RequestGamesCategory>((call) =>
    categoriesOf(call.body, visitorOf(call)),
  ),
  'Player/GetDisabledCasinoGames': get(
    (call) => playerOf(call) && [{ idGameDevice: disabledVersion }],
  ),
  // The request tells what the mark was before the player's tap.
  'Player/InsertUpdateFavoriteGameByPlayer': post<GameDto>((call) => {
    const { favoriteGames } = playerOf(call);
    // A game that was marked is taken out, and an unmarked one is put in.
    if (call.body.IsFavorite) favoriteGames.delete(call.body.Id);
    else favoriteGames.add(call.body.Id);
    return true;
  }),
  'Player/GetBanksProvidersBySite': post((call) => ({
    ...banks,
    Token: `casino-${playerOf(call).id}`,
  })),

  'Player/GetBonusActiveBetsoftCash': bonuses('cash', banks.BetsoftBankId),
  'Player/GetBonusActiveBetsoftRounds': noBonuses,
  'Player/GetBonusActiveNucleusCash': noBonuses,
  'Player/GetBonusActiveNucleusRounds': bonuses('rounds', banks.NucleusBankId),
};
