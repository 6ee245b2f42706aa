/*
 * Answers with pictures and a short HTML text on how to pay by the method that the request names.
 * Links start with the call's own origin, so they lead back to the server that was asked.
 */
import type {
  BannerInfoByPaymentMethodLangDto,
  PaymentBannersRequest,
} from '../../src/app/Cashier/Models/banners.ts';
import { type Operation, post } from '../operation.ts';
import { playerOf } from './counter.ts';
import { nameOf } from './methods.ts';

const pictures = ['reload', 'quick', 'weekend'];

/** What the house shows beside each method. */
export const banners: Readonly<Record<string, Operation>> = {
  'Player/GetPaymentBanners': post<PaymentBannersRequest>(
    (call): BannerInfoByPaymentMethodLangDto => {
      // Called only for its check: without a session it throws before anything is built.
      playerOf(call);
      return {
        BannerPromos: pictures.map((name) => ({
          UrlImage: `${call.origin}/pictures/banners/${name}.svg`,
        })),
        InfoContent:
          `<h3>How to pay by ${nameOf(call.body.IdPaymentMethod)}</h3>` +
          '<ol><li>Ask for the payment here.</li><li>Pay it <b>within 24 hours</b>.</li></ol>' +
          `<p><a href="${call.origin}/outside/coin.html">What others say about it</a></p>`,
      };
    },
  ),
};
