import { ProductEnum } from '../../../models/product';
import type { InitProductResponse } from '../../../models/product-launch';
import type { ConfigSite } from '../../../models/site-config';
import { isWebAddress } from '../../../ui/outside-page';
import { textIn } from '../product-launch/launch-address';
import type { Site } from '../product-launch/product-launch';

/** The server wants to know the player's document before it lets them in. */
export const needsDocument = -3;

/** They don't work in a frame. */
const besideTheClient: readonly number[] = [63, 26, 27, 28];
/** They lead back to the client, and have to be told where it is. */
const withWayHome: readonly number[] = [ProductEnum.EvolutionGaming, ProductEnum.LiveDealer];

/** How a product is to open, by the route that it stands on. */
export interface Manner {
  readonly ChangeUrlSite?: boolean;
  readonly LoadInOtherWindow?: boolean;
}

/** Where a product opens after the server's answer, on a client that is served under the host name. */
export function launchSite(
  product: number,
  { ErrorCode, Url }: InitProductResponse,
  { ErrorLoadProductUrl }: Pick<ConfigSite, 'ErrorLoadProductUrl'>,
  { ChangeUrlSite, LoadInOtherWindow }: Manner,
  hostName: string,
): Site {
  if (ErrorCode === needsDocument) return { refusal: 'Generics.GeneralError' };
  if (ErrorCode !== 0 || !Url) return {};
  const told = textIn({ Url });
  const address = isWebAddress(told) ? told : ErrorLoadProductUrl;
  const home = withWayHome.includes(product) ? `&homeUrl=https://${hostName}` : '';
  const isBeside = LoadInOtherWindow || besideTheClient.includes(product);
  return {
    address: address && address + home,
    ...(isBeside && { opens: 'beside' }),
    ...(ChangeUrlSite && { opens: 'instead' }),
    loadsTwice: product === ProductEnum.Platinum,
  };
}
