/*
 * Takes deposits and payouts over Zelle. A request books the transaction, marks it as requested
 * and keeps the submitted form beside it; the details operation later tells where the money goes,
 * and a last one lets the player declare a deposit as sent. Deposits and payouts share one path
 * and differ in whose name and account are shown: the receiver's for a deposit, the player's for a
 * payout.
 */
import type { RequestMessagePayment } from '../../src/app/Cashier/Models/check-action.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import { TransactionStatus } from '../../src/app/Cashier/Models/transactions.ts';
import type {
  ZelleDetailsDto,
  ZelleRequestDto,
  ZelleResultDto,
} from '../../src/app/Cashier/Models/zelle.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { checkAction } from './check-actions.ts';
import { book, declareSent, playerOf, transactionOf } from './counter.ts';
import { isPayout, type Transaction } from './transaction.ts';

/** What the player wrote into the form of a payout. */
const forms = new WeakMap<Transaction, ZelleRequestDto>();

/** Who takes the players' deposits. Their memo tells which one it is. */
const receiver = { name: 'Harbor Receiving LLC', account: 'receiving@harbor.example' };
/**
 * The request and the details both build the memo here, so the player reads the same text twice:
 * id 512 gives 'HP-512'.
 */
const memoOf = ({ id }: Transaction): string => `HP-${id}`;

function transfer(call: Call<ZelleRequestDto>, type: EnumTransactionType): ZelleResultDto {
  const found = book(call, type, EnumPaymentMethodTolo.Zelle);
  // Both strings have to be ruled out before the limit is looked for, since 'in' throws on a
  // string.
  if (found === 'busy') return { StatusCode: -7 };
  if (found === 'no funds') return { StatusCode: -9 };
  if ('limit' in found) return { StatusCode: -6, Message: found.limit };
  // It waits for the player to say that the money is on its way.
  found.state = TransactionStatus.Requested;
  // The key is the transaction object itself, so a copy with the same id would not find its form.
  forms.set(found, call.body);
  // Read after the state was set, so the answer already carries Requested.
  const { id, state, amount } = found;
  return {
    StatusCode: 1,
    IdTransaction: id,
    IdTransStatus: state,
    Amount: amount,
    ...(!isPayout(found) && {
      ZelleNameSend: receiver.name,
      ZelleAccountSend: receiver.account,
      ZelleDesctiptionSend: memoOf(found),
    }),
  };
}

export const zelle: Readonly<Record<string, Operation>> = {
  'Player/GetCheckActionZelle': post<RequestMessagePayment>(checkAction),
  'Player/GetCheckActionDolarDolar': post<RequestMessagePayment>(checkAction),
  'Player/RequestZelleTransaction': post<ZelleRequestDto>((call) =>
    transfer(call, EnumTransactionType.Deposit),
  ),
  'Player/RequestZellePayoutTransaction': post<ZelleRequestDto>((call) =>
    transfer(call, EnumTransactionType.Payout),
  ),
  'Player/ZelleGetDetails': get((call): ZelleDetailsDto => {
    const transaction = transactionOf(call);
    if (!isPayout(transaction)) {
      const { name, account } = receiver;
      return { ZelleName: name, ZelleAccount: account, ZelleDesctiption: memoOf(transaction) };
    }
    const { Name, LastName, Email } = playerOf(call).details;
    // Without a form, or with one that names no account, the payout goes to the player's email,
    // and the description stays undefined if none was given.
    const { Account = Email, Description } = forms.get(transaction) ?? {};
    return {
      ZelleName: `${Name} ${LastName}`,
      ZelleAccount: Account,
      ZelleDesctiption: Description,
    };
  }),
  'Player/ProccessDepositZelleTransaction': post(declareSent),
};
