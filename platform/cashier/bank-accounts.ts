/*
 * Answers a player's requests about their saved bank accounts, and tells where to transfer
 * deposits and which fields a new account needs. Reading and writing both go through the list in
 * the world's cashier, where each account stands beside its owner's name. The two exported
 * functions are generic, so they serve any list of numbered accounts of that shape. Each request
 * needs a session and otherwise ends in a refusal.
 */
import type {
  AccountDepositModel,
  AccountRestrictionsModel,
} from '../../src/app/Cashier/Models/accounts.ts';
import { TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { playerOf, told } from './counter.ts';
import { bankCurrencyOf, listed, type Numbered, type Owned } from './saved-accounts.ts';

const { Usd, Mxn } = TlIdCurrencyEnum;

export function accountsOf<A extends Numbered>(call: Call<unknown>, all: readonly Owned<A>[]): A[] {
  const { name } = playerOf(call);
  return all.filter(({ player }) => player === name).map(({ account }) => account);
}

/** Puts the account in the place of the one with its number; without it that one is gone. */
export function keep<A extends Numbered>(
  call: Call<Numbered>,
  all: Owned<A>[],
  account?: (Id: number) => A,
): void {
  const { name: player } = playerOf(call);
  const { Id } = call.body;
  // Owner and number must both fit, so another player's account gives the same 404 as one that
  // doesn't exist.
  const place = all.findIndex((one) => one.player === player && one.account.Id === Id);
  if (Id && place < 0) throw new Refusal(404);
  // Numbers are unique across all players and start at 401; when the highest is 405, the next is
  // 406.
  const next = 1 + Math.max(400, ...all.map((one) => one.account.Id));
  const kept = account ? [{ player, account: account(Id || next) }] : [];
  // Without an Id the splice starts past the end, so it removes nothing and only appends.
  all.splice(Id ? place : all.length, 1, ...kept);
}

/** Each country has its own way to number accounts, and one bank asks for little. */
function rulesOf(bank: number, country: string): AccountRestrictionsModel {
  const asksAll = bank !== 2;
  return {
    Country: true,
    State: true,
    Bank: true,
    Currency: true,
    Address: asksAll,
    Alias: true,
    TypeIdentification: true,
    Identification: true,
    TypeAccount: true,
    AccountNumber: true,
    Email: asksAll,
    Swift: country !== 'MX',
    SinpeOrClabe: country === 'MX' || country === 'CR',
    PropetaryName: true,
    PropetaryAddress: asksAll,
    Description: asksAll,
  };
}

/** Where players transfer their deposits to. */
const ofSite: readonly AccountDepositModel[] = [
  { Id: 11, Alias: 'House account USD', Account: '0090011201', CurrencyId: bankCurrencyOf(Usd) },
  { Id: 12, Alias: 'House account MXN', Account: '0090011202', CurrencyId: bankCurrencyOf(Mxn) },
];

export const bankAccounts: Readonly<Record<string, Operation>> = {
  'Player/GetAccountsDeposit': post((call) => accountsOf(call, call.world.cashier.bankAccounts)),
  'Player/GetBankAccountSite': post(told(ofSite)),
  'Player/AddUpdateAccountDeposit': post<AccountDepositModel>((call) => {
    // The Id comes after the spread, so the number that keep assigns replaces the 0 of a new
    // account.
    keep(call, call.world.cashier.bankAccounts, (Id) => listed({ ...call.body, Id }));
    return '1';
  }),
  'Player/DeleteAccountDeposit': post<AccountDepositModel>((call) => {
    keep(call, call.world.cashier.bankAccounts);
    return 1;
  }),
  'Player/GetRestrictionsAccount': get((call) => {
    playerOf(call);
    // A missing bank becomes NaN, which is not 2, so all the details are asked for.
    return rulesOf(Number(call.query['BankId']), call.query['CountryId'] ?? '');
  }),
};
