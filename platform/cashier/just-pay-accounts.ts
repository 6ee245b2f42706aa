import type { BankAccountModel, BanksDetails } from '../../src/app/Cashier/Models/just-pay.ts';
import { currencies } from './methods.ts';
import { bankCurrency, type Owned, ownedBy } from './saved-accounts.ts';

/** Two of them read alike, and have the same number in their countries. */
export const banks: readonly BanksDetails[] = [
  { id: 1, name: 'Banco Andino', country: 'PE' },
  { id: 2, name: 'Caja Montes Azules', country: 'PE' },
  { id: 1, name: 'Banco Andino', country: 'CL' },
  { id: 3, name: 'Banca Ribera', country: 'CL' },
];

export function currencyBy(code: string | undefined) {
  const found = currencies.find(({ Code }) => Code === code);
  return found && bankCurrency(found);
}

const peru: BankAccountModel = {
  Id: 601,
  IsActive: 1,
  CountryId: { Country: 'Peru', idISOCountry: 'PE' },
  StateId: { State: 'Lima', idISOState: 'LIM' },
  // The list of banks knows more of it.
  Bank: { id: 1, name: 'Banco Andino' },
  Account: '19100774182',
  Email: 'mdelgado81@example.com',
  CurrencyId: currencyBy('PEN'),
  PropetaryName: 'Marcos Delgado',
  TypeAccountId: 'SAV',
  // None that the lists know.
  TypeIdentificationId: 'DNI',
  Identification: '07741820',
};

/** Two of them read alike, and differ in their currency. */
export function openJustPayAccounts(): Owned<BankAccountModel>[] {
  const accounts: BankAccountModel[] = [
    peru,
    { ...peru, Id: 602, CurrencyId: currencyBy('USD') },
    {
      ...peru,
      Id: 603,
      CountryId: { Country: 'Chile', idISOCountry: 'CL' },
      StateId: { State: 'Santiago', idISOState: 'RM' },
      Bank: banks[3],
      Account: '00220095511',
      CurrencyId: currencyBy('CLP'),
      TypeIdentificationId: 'PASS',
    },
  ];
  return ownedBy(accounts, listed);
}

export function listed(account: BankAccountModel): BankAccountModel {
  const { Bank, Account = '' } = account;
  return { ...account, Details: `${Bank?.name ?? ''} **${Account.slice(-4)}` };
}
