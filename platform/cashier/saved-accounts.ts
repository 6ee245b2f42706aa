/*
 * Supplies the bank accounts that players start with, and the lists of identity papers and account
 * types their forms choose from. Two template accounts are written out, and the second builds on
 * the first. `ownedBy` copies a list of accounts for each of two players with distinct ids and the
 * owner's name, then passes each copy through `listed` for its display fields. Currencies are
 * reshaped from the cashier's table into the form that bank accounts use.
 */
import type { AccountDepositModel } from '../../src/app/Cashier/Models/accounts.ts';
import type {
  CurrencyDto,
  TypeAccountModel,
  TypeIdentificationModel,
} from '../../src/app/Cashier/Models/banks.ts';
import { TlIdCurrencyEnum } from '../../src/app/Cashier/Models/ids.ts';
import { type Currency, currencyOf } from './methods.ts';

const { Usd, Mxn } = TlIdCurrencyEnum;

export const identifications: readonly TypeIdentificationModel[] = [
  { Code: 'ID', Description: 'Identity card' },
  { Code: 'PASS', Description: 'Passport' },
  { Code: 'DRV', Description: 'Driving licence' },
];
export const accountTypes: readonly TypeAccountModel[] = [
  { Code: 'CHK', Description: 'Checking account' },
  { Code: 'SAV', Description: 'Savings account' },
];

/**
 * `spoken` falls back to the description: the Mexican peso reads 'PESO MEXICANO', while the sol
 * has no words of its own and reads 'Peruvian sol'. All but the sol share the dollar sign.
 */
export const bankCurrency = ({
  id,
  Code,
  Description,
  spoken = Description,
}: Currency): CurrencyDto => ({
  Id: id,
  Description,
  Currency: spoken,
  Symbol: Code === 'PEN' ? 'S/' : '$',
});

/** What the server keeps of an account, and the client knows nothing of. */
interface Kept extends AccountDepositModel {
  readonly VerifiedBy?: string;
}

/** A bank account of a player. */
export interface Owned<A extends Numbered> {
  /**
   * The login name, which is apart from the holder's name inside the account.
   */
  readonly player: string;
  readonly account: A;
}
/**
 * The least that `ownedBy` needs, so that other kinds of account can pass through it too.
 */
export interface Numbered {
  readonly Id: number;
}
export type SavedAccount = Owned<Kept>;

/**
 * An unknown id stays undefined instead of failing in `bankCurrency`.
 */
export const bankCurrencyOf = (id: number) => {
  const found = currencyOf(id);
  return found && bankCurrency(found);
};

/**
 * The holder's name written here is a default: `ownedBy` overwrites it for each player.
 */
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
 * Whatever isn't overridden comes from `own`, the address and identification included, so a change
 * there shows up here too.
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
  // The order counts, since the index shifts the ids: the first player keeps 401 to 403, the
  // second gets 411 to 413. Ids in one list must therefore not lie exactly ten apart, or two
  // players' accounts would share one.
  const owners = { mdelgado81: 'Marcos Delgado', lsolano: 'Lucía Solano' };
  // Each account is a new object, though nested ones such as `Bank` stay shared between the
  // copies. `listed` runs last and sees the final id and name.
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
export function listed(account: Kept): Kept {
  // An account number ending in 0017 is shown as the bank's name followed by `**0017`. One of four
  // characters or fewer appears whole, and a missing one leaves just the asterisks. Without a
  // `CurrencyId` the short `Currency` is undefined as well.
  const { Bank, Account = '', CurrencyId } = account;
  return {
    ...account,
    Details: `${Bank?.Name ?? 'Account'} **${Account.slice(-4)}`,
    Currency: CurrencyId && { Id: CurrencyId.Id },
  };
}
