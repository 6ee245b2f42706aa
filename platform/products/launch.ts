import { createHash } from 'node:crypto';
import { ProductEnum } from '../../src/app/models/product.ts';
import type {
  InitProductRequest,
  InitProductResponse,
} from '../../src/app/models/product-launch.ts';
import { type Account, sessionUser } from '../accounts.ts';
import { gamePage, outsideOrigin } from '../casino/providers.ts';

const base64 = (text: string): string => Buffer.from(text, 'latin1').toString('base64');

/** Answers whoever wants to open a product, or one of its games. */
export function launch(
  account: Account,
  { ChildGame, ProductId, SiteId }: InitProductRequest,
  origin: string,
): InitProductResponse {
  const mayPlay = sessionUser(account).Products?.some(({ Id }) => Id === ProductId);
  if (!mayPlay) return { ErrorCode: -1 };
  const address = gamePage(origin, {
    provider: String(ProductId),
    game: String(ChildGame?.SourceId ?? ''),
    lang: account.idLanguage === 1 ? 'es' : 'en',
    site: String(SiteId),
    player: account.name,
  });
  const opened = { ErrorCode: 0, Url: base64(address) };
  return ChildGame ? opened : { ...opened, ...peculiarities(ProductId, account, origin) };
}

/** Products that open in another way than most. */
function peculiarities(product: number, account: Account, origin: string): InitProductResponse {
  switch (product) {
    case ProductEnum.Hipismo:
      return account.document ? {} : { ErrorCode: -3, Url: '' };
    case ProductEnum.GamingArtTech:
      return {
        Scripts: [
          { Name: 'Nsoft', ImportType: 1 },
          { Name: 'NsoftResizeUrl', ImportType: 0 },
        ],
      };
    case ProductEnum.BetGames:
      return {
        Url: base64([outsideOrigin(origin), 'demo-partner', `tv-${account.id}`].join('-#-')),
      };
    case 96:
      return { Url: '%no base64%' };
    case 103:
      return { ErrorCode: -2, Url: '' };
    default:
      return {};
  }
}

/** A hash with the marks that an address must not take as they are, and the time that it was made at. */
export function wordWithHash(word: string, now: Date): string {
  const stamp = String(+now);
  for (let salt = 0; ; salt++) {
    const hash = createHash('sha256').update(`${word}${stamp}${salt}`).digest('base64');
    if (hash.includes('+') && hash.includes('/')) return `${hash}^${stamp}`;
  }
}
