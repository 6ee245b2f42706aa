/*
 * Answers the cashier's requests about bank accounts: listing, saving and deleting them, and
 * telling which fields a form has to ask for. The accounts of all players share one array in the
 * world's cashier, each entry paired with its player's name, and playerOf tells whose entries a
 * call concerns. accountsOf filters that array for reading; saving and deleting both go through
 * keep, which changes it in place. openBankAccounts supplies accounts to begin with.
 */
import type {
  AccountDepositModel,
  AccountRestrictionsModel,
} from '../../src/app/Cashier/Models/accounts.ts';
import { TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { playerOf } from './counter.ts';
import { accountTypes, bankCurrency, identifications } from './lists.ts';
import { currencyOf } from './methods.ts';

/** What the server keeps of an account, and the client knows nothing of. */
interface Kept extends AccountDepositModel {
  readonly VerifiedBy?: string;
}

/** A bank account of a player. */
export interface Owned<A extends Numbered> {
  /**
   * The login name, such as lsolano, as playerOf gives it, not the name of the owner that the bank
   * knows.
   */
  readonly player: string;
  readonly account: A;
}
/**
 * A number is all that accountsOf and keep need to know of an account, so they work for other
 * kinds of account too.
 */
interface Numbered {
  readonly Id: number;
}
export type SavedAccount = Owned<Kept>;

const { Usd, Mxn } = TlIdCurrencyEnum;

/**
 * Undefined when the currency isn't known; the account then simply has no CurrencyId.
 */
const bankCurrencyOf = (id: number) => {
  const found = currencyOf(id);
  return found && bankCurrency(found);
};

const own: Kept = {
  Id: 401,
  Alias: 'Savings',
  Bank: { Id: 1, Name: 'Foundry Savings Bank' },
  CountryId: { Country: 'United States', idISOCountry: 'US' },
  StateId: { State: 'Colorado', idISOState: 'CO' },
  CurrencyId: bankCurrencyOf(Usd),
  TypeAccountId: accountTypes[1],
  TypeIdentificationId: identifications[1],
  Identification: 'C01477920',
  Account: '0052840017',
  Address: '14 Foundry Street',
  Email: 'mdelgado81@example.com',
  Swift: 'FSBKUS55',
  PropetaryName: 'Marcos Delgado',
  PropetaryAddress: '14 Foundry Street',
  Description: 'Payouts to my own account',
  Fee: { Fee: 15, FeePercentage: 1.5 },
  VerifiedBy: 'branch 12',
};
/**
 * What isn't set here, such as the address and the identification, is taken over from own.
 */
const harbour: Kept = {
  ...own,
  Id: 402,
  Alias: 'Pesos',
  Bank: { Id: 2, Name: 'Banco del Puerto Norte' },
  CountryId: { Country: 'Mexico', idISOCountry: 'MX' },
  StateId: { State: 'Sinaloa', idISOState: 'SIN' },
  // Not the one that its bank lists first.
  CurrencyId: bankCurrencyOf(Mxn),
  Account: '7730014417',
  Sinpe_Clabe: '002730077300144174',
  Fee: { Fee: 250, FeePercentage: 1.5 },
};

/** Two players have accounts, each in their own name. */
export function ownedBy<A extends Numbered & { readonly PropetaryName?: string }>(
  accounts: readonly A[],
  listed: (account: A) => A,
): Owned<A>[] {
  // The order of the owners decides the numbers: the first keeps 401 to 403, the second gets 411
  // to 413. Steps of ten leave room for ten consecutive numbers per player before two accounts
  // would share one.
  const owners = { mdelgado81: 'Marcos Delgado', lsolano: 'Lucía Solano' };
  return Object.entries(owners).flatMap(([player, PropetaryName], index) =>
    accounts.map((account) => ({
      player,
      account: listed({ ...account, Id: account.Id + 10 * index, PropetaryName }),
    })),
  );
}

/** Two of them read alike, and differ in their currency. */
export const openBankAccounts = (): SavedAccount[] =>
  ownedBy([own, harbour, { ...harbour, Id: 403, CurrencyId: bankCurrencyOf(Usd) }], listed);

/** As the player reads it in a list. */
function listed(account: Kept): Kept {
  // Account 0052840017 at Foundry Savings Bank reads "Foundry Savings Bank **0017". A number of
  // four digits or fewer appears whole, and without a bank the text starts with "Account".
  const { Bank, Account = '', CurrencyId } = account;
  return {
    ...account,
    Details: `${Bank?.Name ?? 'Account'} **${Account.slice(-4)}`,
    Currency: CurrencyId && { Id: CurrencyId.Id },
  };
}

/**
 * Drops the pairing with the player and hands out the very objects that the array holds, so
 * changing one changes the stored account.
 */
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
  // A body without an Id, or with 0, asks for a new account; any other Id must exist already.
  const { name: player } = playerOf(call);
  const { Id } = call.body;
  // Name and number must both match, so the number of another player's account ends in the same
  // 404 as an unknown one.
  const place = all.findIndex((one) => one.player === player && one.account.Id === Id);
  if (Id && place < 0) throw new Refusal(404);
  // Counts over all players, since the numbers are shared: after 413 comes 414, and in an empty
  // array the first is 401. The number of a deleted account is given again if it was the highest.
  const next = 1 + Math.max(400, ...all.map((one) => one.account.Id));
  const kept = account ? [{ player, account: account(Id || next) }] : [];
  // For a known Id this takes out one entry and puts in the new one, or nothing when deleting. At
  // the end of the array there is nothing to take out, so a new account is just appended.
  all.splice(Id ? place : all.length, 1, ...kept);
}

/** Each country has its own way to number accounts, and one bank asks for little. */
function rulesOf(bank: number, country: string): AccountRestrictionsModel {
  // Bank 2 is the one that asks for little. A missing BankId becomes NaN, which differs from 2, so
  // the full set of fields is asked for.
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
  'Player/GetBankAccountSite': post((call) => playerOf(call) && ofSite),
  'Player/AddUpdateAccountDeposit': post<AccountDepositModel>((call) => {
    // Id comes after the body so that a new account gets its number. listed then works out Details
    // and Currency afresh, whatever the client sent in them.
    keep(call, call.world.cashier.bankAccounts, (Id) => listed({ ...call.body, Id }));
    return '1';
  }),
  'Player/DeleteAccountDeposit': post<AccountDepositModel>((call) => {
    keep(call, call.world.cashier.bankAccounts);
    return 1;
  }),
  'Player/GetRestrictionsAccount': get((call) => {
    playerOf(call);
    return rulesOf(Number(call.query['BankId']), call.query['CountryId'] ?? '');
  }),
};
