import type { GameDto, RequestGamesCategory } from '../../src/app/models/casino.ts';
import type { RequestBetsoftBonusCash } from '../../src/app/models/casino-bonus.ts';
import type {
  InitProductRequest,
  InitProductResponse,
} from '../../src/app/models/product-launch.ts';
import { guest } from '../brands.ts';
import { bonusOf, banks } from '../casino/bonuses.ts';
import { disabledVersion, homeSelection } from '../casino/games.ts';
import { categoriesOf } from '../casino/lobby.ts';
import { gamePage } from '../casino/providers.ts';
import { sessionUser } from '../accounts.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { playerOf } from './player.ts';

/** Whose favourites they are. The guest of the sites may look at theirs, and do nothing else. */
function favoritesOf(call: Call<unknown>): ReadonlySet<number> {
  const isGuest = call.credentials === `${guest.GuestPlayer}:${guest.GuestPlayerPass}`;
  return isGuest ? new Set(homeSelection) : playerOf(call).favoriteGames;
}

function launch(call: Call<InitProductRequest>): InitProductResponse {
  const { ChildGame, ProductId, SiteId } = call.body;
  const account = playerOf(call);
  const mayPlay = sessionUser(account).Products?.some(({ Id }) => Id === ProductId);
  if (!mayPlay) return { ErrorCode: -1 };
  const address = gamePage(call.origin, {
    provider: String(ProductId),
    game: String(ChildGame?.SourceId ?? ''),
    lang: account.idLanguage === 1 ? 'es' : 'en',
    site: String(SiteId),
    player: account.name,
  });
  return { ErrorCode: 0, Url: Buffer.from(address).toString('base64') };
}

function bonuses(kind: 'cash' | 'rounds', bank: number): Operation {
  return post<RequestBetsoftBonusCash>((call) => {
    const { favoriteGames } = playerOf(call);
    return call.body.BankId === bank ? [bonusOf(kind, favoriteGames, new Date())] : [];
  });
}

const noBonuses = post((call) => playerOf(call) && []);

export const casinoOperations: Readonly<Record<string, Operation>> = {
  'Player/GetAllGamesCategory': post<RequestGamesCategory>((call) =>
    categoriesOf(call.body, favoritesOf(call)),
  ),
  'Player/GetDisabledCasinoGames': get(
    (call) => playerOf(call) && [{ idGameDevice: disabledVersion }],
  ),
  // The request tells what the mark was before the player's tap.
  'Player/InsertUpdateFavoriteGameByPlayer': post<GameDto>((call) => {
    const { favoriteGames } = playerOf(call);
    if (call.body.IsFavorite) favoriteGames.delete(call.body.Id);
    else favoriteGames.add(call.body.Id);
    return true;
  }),
  'Player/GetBanksProvidersBySite': post((call) => ({
    ...banks,
    Token: `casino-${playerOf(call).id}`,
  })),
  'Player/InitProduct': post(launch),

  'Player/GetBonusActiveBetsoftCash': bonuses('cash', banks.BetsoftBankId),
  'Player/GetBonusActiveBetsoftRounds': noBonuses,
  'Player/GetBonusActiveNucleusCash': noBonuses,
  'Player/GetBonusActiveNucleusRounds': bonuses('rounds', banks.NucleusBankId),
};
