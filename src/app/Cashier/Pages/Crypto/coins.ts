import { inject } from '@angular/core';
import type { CoinsDto } from '../../Models/crypto';
import { EnumPaymentMethodTolo as Id } from '../../Models/ids';
import { CashierDataService } from '../../Services/cashier-data.service';

/** Each coin has an access code of its own for each way. */
interface Coin extends Omit<CoinsDto, 'Img'> {
  readonly deposit: string;
  readonly payout: string;
}

const coins: readonly Coin[] = [
  coin(1, Id.BitCoins, 'Bitcoin', 'BTC', 'depBtc', 'payoutBitCoin'),
  coin(2, Id.Ethereum, 'Ethereum', 'ETH', 'depEth', 'payoutEthereum'),
  coin(3, Id.BitCoinCash, 'Bitcoin Cash', 'BAB', 'depBab', 'payoutBtcCash'),
  coin(4, Id.Dash, 'Dash', 'DASH', 'depDash', 'payoutDash'),
  coin(5, Id.LiteCoin, 'Litecoin', 'LITE', 'depLite', 'payoutLiteCoin'),
];

function coin(
  id: number,
  IdPaymentMethod: number,
  Name: string,
  Description: string,
  deposit: string,
  payout: string,
): Coin {
  return { Id: id, IdPaymentMethod, Name, Description, deposit, payout };
}

/** The coins that the player may use, in the order of the table. Called where a page injects. */
export function offeredCoins(way: 'deposit' | 'payout'): readonly CoinsDto[] {
  const data = inject(CashierDataService);
  return coins
    .filter((one) => data.checkAccess(one.IdPaymentMethod, one[way]))
    .map(({ Id, IdPaymentMethod, Name, Description }) => ({
      Id,
      IdPaymentMethod,
      Name,
      Description,
      Img: data.GetImgOfPaymentMethod(IdPaymentMethod),
    }));
}
