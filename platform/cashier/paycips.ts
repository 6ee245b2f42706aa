/*
 * Serves PayCips: deposits by card and payouts to a bank. A deposit opens and checks the card,
 * books the payment and settles it as approved within the same call. A payout checks the bank and
 * is only booked, so it stays open. Each refusal becomes a negative status code, and success is 1
 * with the transaction's id.
 */
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import type {
  PayCipsBanksDto,
  PayCipsCardRequestDto,
  PayCipsRequestPayoutDto,
} from '../../src/app/Cashier/Models/paycips.ts';
import {
  type GenericResultDto,
  TransactionStatus,
} from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { type CardProblem, problemOf } from './bank.ts';
import { openCard } from './card-data.ts';
import { book, sessionOf, told, transactionOf } from './counter.ts';
import { settle } from './desk.ts';

const { PayCips } = EnumPaymentMethodTolo;

/**
 * The id tells apart two banks that share the same `Country` text, so `payout` compares ids and
 * not names.
 */
interface Bank extends PayCipsBanksDto {
  readonly IdBank: number;
}

/** Two of them read alike. */
const banks: readonly Bank[] = [
  { IdBank: 40_012, Country: 'Banco del Puerto Norte' },
  { IdBank: 40_021, Country: 'Caja Montes Azules' },
  { IdBank: 40_127, Country: 'Caja Montes Azules' },
  { IdBank: 40_044, Country: 'Banca Ribera' },
];

/**
 * Typed over all of `CardProblem`, so a problem added there won't compile until it has a code
 * here.
 */
const refused: Readonly<Record<CardProblem, number>> = {
  invalid: -15,
  refused: -16,
  fraud: -18,
  'no funds': -19,
  expired: -20,
  'wrong code': -21,
};

/** The card is charged at once. */
function deposit(call: Call<PayCipsCardRequestDto>): GenericResultDto {
  // The card is opened and examined before `book`, so a bad card leaves no booked payment behind.
  const card = openCard(call.body, sessionOf(call).site);
  if (!card) return { StatusCode: -3 };
  const problem = problemOf(card);
  if (problem) return { StatusCode: refused[problem] };
  const found = book(call, EnumTransactionType.Deposit, PayCips, call.body.IdCurrency);
  // Shares -16 with a refused card. It has to come before the `in` test, which would throw on a
  // string.
  if (typeof found === 'string') return { StatusCode: -16 };
  if ('limit' in found) return { StatusCode: -7, Message: found.limit };
  settle(call.world, found, TransactionStatus.Approved);
  return { StatusCode: 1, IdTransaction: found.id };
}

function payout(call: Call<PayCipsRequestPayoutDto>): GenericResultDto {
  const { Bank, IdCurrency } = call.body;
  // The cast adds the id that the request's type lacks; it checks nothing at run time. Through
  // `?.` a missing bank compares as undefined, matches none and ends in -3.
  const isKnown = banks.some(({ IdBank }) => IdBank === (Bank as Bank | undefined)?.IdBank);
  if (!isKnown) return { StatusCode: -3 };
  const found = book(call, EnumTransactionType.Payout, PayCips, IdCurrency);
  if (found === 'busy') return { StatusCode: -8 };
  if (found === 'no funds') return { StatusCode: -9 };
  if ('limit' in found) return { StatusCode: -7, Message: found.limit };
  return { StatusCode: 1, IdTransaction: found.id };
}

/**
 * The details operation looks the transaction up but passes none of its fields on: its answer is
 * an empty object.
 */
export const payCips: Readonly<Record<string, Operation>> = {
  'Player/PayCipsCardRequestDeposit': post(deposit),
  'Player/PayCipsRequestPayout': post(payout),
  'Player/PayCipsGetBanks': get(told(banks)),
  'Player/PayCipsGetDetails': get(
    (call) => transactionOf(call, Number(call.query['pIdTransaction'])) && {},
  ),
};
