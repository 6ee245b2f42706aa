/*
 * Answers the cashier's calls for Directa24: it lists banks by country, books deposits and
 * payouts, and gives back the details of a booked transaction. Both requests check the form
 * against the bank tables before they call book, so a form that fails there books nothing. Once a
 * transaction exists, its form is kept under the transaction object, and the details call reads it
 * from there, falling back on the player's own details for several fields. Deposits and payouts
 * have separate bank tables, and their status codes differ too: a broken limit is -8 for one and
 * -9 for the other.
 */
import type {
  AstroPayBanksDto,
  Directa24Bankpayout,
  Directa24DetailsDto,
  Directa24RequestDto,
  Directa24ResultDto,
} from '../../src/app/Cashier/Models/directa24.ts';
import {
  EnumPaymentMethodTolo,
  EnumTransactionType,
  TlStatusCodeGenericsEnum as Origin,
} from '../../src/app/Cashier/Models/ids.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { statesOf } from '../places.ts';
import { book, paymentPage, playerOf, transactionOf } from './counter.ts';
import { isPayout, type Transaction } from './transaction.ts';

type Request = Directa24RequestDto;
const method = EnumPaymentMethodTolo.Directa24;

/** What the player wrote into the form. */
const forms = new WeakMap<Transaction, Request>();

interface Bank extends AstroPayBanksDto {
  /** The client knows nothing of it, and sends it back all the same. */
  readonly code: string;
}

type Row = readonly [code: string, name: string, picture: string];

/** By their countries. Two branches of one bank read alike. */
const takers: Readonly<Record<string, readonly Row[]>> = {
  AR: [
    ['AR-PN', 'Banco del Puerto Norte', 'puerto'],
    ['AR-SUR', 'Banca Sur', 'sur'],
  ],
  BR: [['BR-IPE', 'Banco Ipê', 'ipe']],
  CL: [['CL-SUR', 'Banca Sur', 'sur']],
  CO: [['CO-VAL', 'Banco del Valle', 'valle']],
  MX: [
    ['MX-PN', 'Banco del Puerto Norte', 'puerto'],
    ['MX-AG', 'Agave Banca', 'agave'],
    ['MX-VAL', 'Banco del Valle', 'valle'],
    ['MX-VAL-2', 'Banco del Valle', 'valle'],
    ['MX-FAR', 'Faro Ahorro y Crédito Popular', 'faro'],
    ['MX-SUR', 'Banca Sur', 'sur'],
  ],
  PE: [
    ['PE-PN', 'Banco del Puerto Norte', 'puerto'],
    ['PE-FAR', 'Faro Ahorro y Crédito Popular', 'faro'],
  ],
};

/** Each country numbers its own from 1. */
const payers: Readonly<Record<string, readonly Directa24Bankpayout[]>> = {
  AR: numbered(['Banco del Puerto Norte', '027'], ['Banca Sur', '044']),
  MX: numbered(
    ['Agave Banca', '112'],
    ['Banco del Valle', '127'],
    ['Banco del Valle', '136'],
    ['Faro Ahorro y Crédito Popular', '137'],
  ),
  PE: numbered(['Banco del Puerto Norte', '003'], ['Faro Ahorro y Crédito Popular', '009']),
};

/**
 * Must stay a function declaration: the table above calls it while the module loads, which works
 * only because declarations are hoisted.
 */
function numbered(...banks: (readonly [string, string])[]): Directa24Bankpayout[] {
  // The id is the place in the list, so a row put in the middle shifts the ids after it. In MX the
  // two rows named Banco del Valle get 2 and 3, and only the id and the code tell them apart.
  return banks.map(([BankName, Code], place) => ({ IdBank: place + 1, BankName, Code }));
}

/**
 * A country without a row, or none at all, gives an empty list, so a deposit from there finds no
 * bank and is turned down.
 */
function takersOf({ origin }: Call<unknown>, country = ''): Bank[] {
  const picture = (name: string): string => `${origin}/pictures/banks/${name}.svg`;
  return (takers[country] ?? []).map(([code, name, file]) => ({ name, logo: picture(file), code }));
}

/**
 * The form carries the id as text, so '2' has to be compared with String(2). It takes a partial
 * form because the details may have none, and then no bank is found.
 */
function payerOf({ CountryCode = '', IdBank }: Partial<Request>): Directa24Bankpayout | undefined {
  return payers[CountryCode]?.find((bank) => String(bank.IdBank) === IdBank);
}

/** The provider knows the bank and the state of the country alone. */
function deposit(call: Call<Request>): Directa24ResultDto {
  const { CountryCode, BankDetails, StateCode, IdCurrency, BirthDate } = call.body;
  // The form's type does not declare the code, hence the cast. A missing one becomes an empty
  // text, which no row has.
  const { code = '' } = (BankDetails ?? {}) as Partial<Bank>;
  const isKnown =
    takersOf(call, CountryCode).some((bank) => bank.code === code) &&
    statesOf(CountryCode).some((state) => state.code === StateCode);
  // The birth date has to be present, but its value is not looked at.
  if (!isKnown || !BirthDate) return { StatusCode: -3, IdTypeStatusCode: Origin.Provider };
  // The outcome is a word, a broken limit or the transaction. The word must be ruled out first,
  // since the in operator throws on a string.
  const found = book(call, EnumTransactionType.Deposit, method, IdCurrency);
  if (typeof found === 'string') return { StatusCode: -9, IdTypeStatusCode: Origin.Tolo };
  if ('limit' in found)
    return { StatusCode: -8, IdTypeStatusCode: Origin.Tolo, ErrorCode: found.limit };
  forms.set(found, call.body);
  return { StatusCode: 1, IdTransaction: found.id, Link: paymentPage(call, found) };
}

function payout(call: Call<Request>): Directa24ResultDto {
  // Only the bank is checked here, by country and id together, as each country counts from 1.
  if (!payerOf(call.body)) return { StatusCode: -3 };
  const found = book(call, EnumTransactionType.Payout, method, call.body.IdCurrency);
  if (found === 'busy') return { StatusCode: -10 };
  if (found === 'no funds') return { StatusCode: -12 };
  if ('limit' in found) return { StatusCode: -9, ErrorCode: found.limit };
  forms.set(found, call.body);
  return { StatusCode: 1, IdTransaction: found.id };
}

function detailsOf(call: Call): Directa24DetailsDto {
  const transaction = transactionOf(call);
  const own = playerOf(call).details;
  // Without a kept form each field below comes from the player or stays undefined.
  const form: Partial<Request> = forms.get(transaction) ?? {};
  const common = {
    Email: form.Email ?? own.Email,
    Cpf: form.Curp,
    IdCountry: form.CountryCode ?? own.Country?.CountryCode,
  };
  if (isPayout(transaction))
    return {
      ...common,
      Name: form.BeneficiaryName,
      LastName: form.BeneficiaryLastName,
      BankName: payerOf(form)?.BankName,
      BankAccount: form.BankAccount,
    };
  // A name from the form stands for the whole name, so the last name is emptied rather than joined
  // to the player's own.
  return {
    ...common,
    Name: form.Name ?? own.Name,
    LastName: form.Name ? '' : own.LastName,
    Address: form.Address ?? own.Address1,
    City: form.City ?? own.City,
    Description: form.Description,
    BankName: form.BankDetails?.name ?? 'Banco del Valle',
    BirthDate: form.BirthDate ?? own.DateOfBirth,
    DocumentUrl: `${call.origin}/outside/document.html`,
    LinkResponse: paymentPage(call, transaction),
  };
}

export const directa24: Readonly<Record<string, Operation>> = {
  'Player/Directa24GetBanksByCountry': get((call) => {
    // The result is dropped; the call is made for its effect alone, before the list is built.
    playerOf(call);
    return takersOf(call, call.query['Country']);
  }),
  'Player/Directa24GetBanksPayout': get((call) => {
    playerOf(call);
    return payers[call.query['IsoCountry'] ?? ''] ?? [];
  }),
  'Player/Directa24RequestDeposit': post(deposit),
  'Player/Directa24RequestPayout': post(payout),
  'Player/Directa24GetDetails': get(detailsOf),
};
