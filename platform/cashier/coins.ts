/*
 * Takes deposits and payouts in coins and checks the addresses for them. One table of shapes
 * drives it all: it says which coins are known, builds addresses and tests them, so a new coin
 * needs its entry there. Amounts, limits and funds are left to the shared booking, whose outcomes
 * become status codes here.
 */
import { createHash } from 'node:crypto';
import type {
  CryptoCheckAddressDto,
  CryptoCheckAddressResultDto,
  RequestCryptoDepositDto,
  RequestCryptoPayoutDto,
  ResultCryptoDepositDto,
} from '../../src/app/Cashier/Models/crypto.ts';
import {
  EnumPaymentMethodTolo as Id,
  EnumTransactionType,
} from '../../src/app/Cashier/Models/ids.ts';
import type { GenericResultDto } from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, type Operation, post } from '../operation.ts';
import { book, playerOf } from './counter.ts';
import { isOpen } from './transaction.ts';

/** What the addresses of a coin begin with, and how many characters follow. */
const shapes: Readonly<Record<number, readonly [start: string, rest: number]>> = {
  [Id.BitCoins]: ['bc1q', 38],
  [Id.Ethereum]: ['0x', 40],
  [Id.BitCoinCash]: ['bitcoincash:q', 41],
  [Id.Dash]: ['X', 33],
  [Id.LiteCoin]: ['ltc1q', 38],
};
const coins = Object.keys(shapes).map(Number);

/**
 * Hashes coin and owner, so the same pair gives the same address each time. The digest has 64 hex
 * characters, enough for the longest rest of 41; a bitcoin address gets 4 + 38 = 42 characters.
 */
function addressOf(coin: number, owner: string): string {
  const [start, rest] = shapes[coin] ?? ['', 0];
  return start + createHash('sha256').update(`${coin} ${owner}`).digest('hex').slice(0, rest);
}

/** Addresses that payouts may go to: each is right for its coin, and wrong for the others. */
export const wallets = coins.map((coin) => ({ coin, address: addressOf(coin, 'wallet') }));

function isAddress(coin: number, address = ''): boolean {
  const [start, rest] = shapes[coin] ?? ['', 0];
  // An unknown coin has a rest of 0 and is refused first, since its pattern would otherwise accept
  // an empty address.
  return !!rest && new RegExp(`^${start}[0-9a-zA-Z]{${rest}}$`).test(address);
}

/** A second deposit waits until the coins of the first one have come. */
function hasOpenDeposit(call: Call<unknown>, coin: number): boolean {
  const { name } = playerOf(call);
  return call.world.cashier.transactions.some(
    (one) =>
      one.player === name &&
      one.type === EnumTransactionType.Deposit &&
      one.method === coin &&
      isOpen(one),
  );
}

export const coinOperations: Readonly<Record<string, Operation>> = {
  'Player/RequestCryptoDeposit': post<RequestCryptoDepositDto>((call): ResultCryptoDepositDto => {
    const { IdPaymentMethod: coin, IdCurrency } = call.body;
    // Has to come before the booking, which would not know that a coin without a shape gets no
    // address.
    if (!coins.includes(coin)) return { StatusCode: -6 };
    if (hasOpenDeposit(call, coin)) return { StatusCode: -9 };
    const found = book(call, EnumTransactionType.Deposit, coin, IdCurrency);
    if (typeof found === 'string') return { StatusCode: -9 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    // The address is derived from the transaction's reference, so it belongs to this deposit and
    // not to the player.
    return { StatusCode: 1, IdTransaction: found.id, Address: addressOf(coin, found.reference) };
  }),
  'Player/CheckIfAddressIsValid': post<CryptoCheckAddressDto>(
    (call): CryptoCheckAddressResultDto => {
      playerOf(call);
      return { IsValid: isAddress(call.body.IdPaymentMethod, call.body.Address) };
    },
  ),
  'Player/RequestCryptoPayOut': post<RequestCryptoPayoutDto>((call): GenericResultDto => {
    const { IdPaymentMethod: coin, IdCurrency, Address } = call.body;
    // Checked before booking, because a booked payout takes the money from the balance at once.
    if (!isAddress(coin, Address)) return { StatusCode: -6 };
    const found = book(call, EnumTransactionType.Payout, coin, IdCurrency);
    if (found === 'busy') return { StatusCode: -8 };
    if (found === 'no funds') return { StatusCode: -9 };
    // Both texts are handled above, so what is left is either a broken limit or the booked
    // transaction.
    if ('limit' in found) return { StatusCode: -7, ErrorCode: found.limit };
    return { StatusCode: 1, IdTransaction: found.id };
  }),
};
