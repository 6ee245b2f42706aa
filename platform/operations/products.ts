/*
 * Gives a signed-in player the addresses, tokens and hashes needed to enter products run by
 * others. Each operation identifies the player first, through playerOf, and the tokens are built
 * from the player's id. InitProduct leaves the choice of product to launch, and the two casinos
 * share one builder that differs only in its provider number.
 */
import type {
  InitProductRequest,
  PlayerDocument,
  RequestBetConnections,
  RequestSha256,
} from '../../src/app/models/product-launch.ts';
import { ProductEnum } from '../../src/app/models/product.ts';
import { gamePage } from '../casino/providers.ts';
import { type Operation, post } from '../operation.ts';
import { launch, wordWithHash } from '../products/launch.ts';
import { regionalHorses } from '../products/sites.ts';
import { playerOf } from './player.ts';

/** Names the address of one casino. */
function casino(provider: number): Operation {
  // The provider is fixed when the record is built; the player's name and the origin come from
  // each call.
  return post((call) => {
    const { name } = playerOf(call);
    return { Url: gamePage(call.origin, { provider: String(provider), player: name }) };
  });
}

/** What opens for a site that names no product. */
const withoutRequest = { SiteId: '', ProductId: regionalHorses.VenAmericanosId };

/** The ways into the products of other houses. */
export const productOperations: Readonly<Record<string, Operation>> = {
  'Player/InitProduct': post<InitProductRequest | undefined>((call) =>
    launch(playerOf(call), call.body ?? withoutRequest, call.origin),
  ),
  'Player/RegisterDocument': post<PlayerDocument>((call) => {
    // A later registration replaces the document from an earlier one.
    playerOf(call).document = call.body.Document;
    return 1;
  }),
  'Player/GetAccessCasinoTomHorn': casino(ProductEnum.TomHorn),
  'Player/GetAccessCasinoVivoGaming': casino(ProductEnum.VivoGaming),
  'Player/GetLiveToken': post((call) => `live-${playerOf(call).id}`),
  'Player/GetAccessBetConnectionsSports': post<RequestBetConnections>(
    (call) => `${call.body.SiteId}-${playerOf(call).id}`,
  ),
  'Player/GenerateSha256': post<RequestSha256>((call) => {
    // The account isn't needed for the hash; the call only makes sure that an unsigned request is
    // refused.
    playerOf(call);
    return wordWithHash(call.body.Word ?? '', new Date());
  }),
};
