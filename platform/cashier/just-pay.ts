/*
 * Answers the calls for JustPay: deposits, payouts to a saved bank account, and the listing,
 * saving and deleting of those accounts. The accounts live in the world's cashier and are reached
 * through accountsOf and keep, and a form is turned into its stored shape on the way in. A payout
 * has to name a saved account, which is then remembered under the transaction object so that the
 * details call can find it.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  BankAccountModel,
  JustPayResultDto,
  PayoutTransactionJustPay,
  RequestJustPayDetails,
} from '../../src/app/Cashier/Models/just-pay.ts';
import type { GenericResultDto } from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { accountsOf, keep } from './bank-accounts.ts';
import { book, paymentPage, told, transactionOf } from './counter.ts';
import { banks, currencyBy, listed } from './just-pay-accounts.ts';
import { accountTypes, identifications } from './saved-accounts.ts';
import type { Transaction } from './transaction.ts';

const { JustPay } = EnumPaymentMethodTolo;

/** Types come by their descriptions, and are kept by their codes. */
function stored({ Currency, ...account }: BankAccountModel, Id: number): BankAccountModel {
  // A text that matches no description is kept as it came, so an unlisted code such as 'DNI'
  // survives an edit.
  const codeOf = (types: typeof accountTypes, text: string | undefined) =>
    types.find(({ Description }) => Description === text)?.Code ?? text;
  // The form's Currency is taken out and becomes CurrencyId; if its code is unknown, the
  // CurrencyId that was sent stays. Id comes after the spread, so it wins over one in the form.
  // Details are made anew from the bank and the last four digits: 19100774182 at Banco Andino
  // reads 'Banco Andino **4182'.
  return listed({
    ...account,
    Id,
    CurrencyId: currencyBy(Currency?.Code) ?? account.CurrencyId,
    TypeAccountId: codeOf(accountTypes, account.TypeAccountId),
    TypeIdentificationId: codeOf(identifications, account.TypeIdentificationId),
  });
}

function save(call: Call<BankAccountModel>): GenericResultDto {
  const { Bank, CountryId } = call.body;
  // The id alone is not enough, as 1 exists in both PE and CL. Bank 2 with country CL is refused,
  // because that id is listed for PE only.
  const isBank = banks.some(
    ({ id, country }) => id === Bank?.id && country === CountryId?.idISOCountry,
  );
  if (!isBank) return { StatusCode: -5 };
  keep(call, call.world.cashier.justPayAccounts, (Id) => stored(call.body, Id));
  return { StatusCode: 1 };
}

/** Which account a payout goes to. */
const targets = new WeakMap<Transaction, BankAccountModel>();

export const justPay: Readonly<Record<string, Operation>> = {
  'Player/GeneratePayJustPay': post<RequestJustPayDetails>((call): JustPayResultDto => {
    const { amount: Amount, BonusSelected, IdCurrency } = call.body;
    // The form spells it amount, while the body handed to book has Amount. The rest of the call
    // goes along unchanged.
    const wish = { ...call, body: { Amount, BonusSelected } };
    const found = book(wish, EnumTransactionType.Deposit, JustPay, IdCurrency);
    if (typeof found === 'string') return { StatusCode: -9 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    return { StatusCode: 1, IdTransaction: found.id, Url: paymentPage(call, found) };
  }),
  'Player/JustPayPayoutRequest': post<PayoutTransactionJustPay>((call): GenericResultDto => {
    const { amount: Amount, Bank, Currency } = call.body;
    const own = accountsOf(call, call.world.cashier.justPayAccounts);
    const target = own.find(({ Id }) => Id === Bank?.Id);
    // The currency must be that of the account: paying out in USD to account 601, which is held in
    // PEN, gives -5 before anything is booked.
    if (!target || target.CurrencyId?.Id !== Currency?.Id) return { StatusCode: -5 };
    const wish = { ...call, body: { Amount } };
    const found = book(wish, EnumTransactionType.Payout, JustPay, Currency?.Id);
    if (found === 'busy') return { StatusCode: -9 };
    if (found === 'no funds') return { StatusCode: -11 };
    if ('limit' in found) return { StatusCode: -8, Message: found.limit };
    // Only payouts are entered here, so the details of a deposit come out as an empty object.
    targets.set(found, target);
    return { StatusCode: 1, IdTransaction: found.id };
  }),
  'Player/GetBanksJustPay': get(told(banks)),
  'Player/GetBanksAccountsJustPay': post((call) =>
    accountsOf(call, call.world.cashier.justPayAccounts),
  ),
  'Player/InsertNewBankAccountJustPay': post(save),
  'Player/EditBankAccountJustPay': post(save),
  'Player/DeleteBankAccountJustPay': post<BankAccountModel>((call): GenericResultDto => {
    // Without a function to build the account, keep removes it.
    keep(call, call.world.cashier.justPayAccounts);
    return { StatusCode: 1 };
  }),
  'Player/JustPayGetDetails': get((call) => targets.get(transactionOf(call)) ?? {}),
};
