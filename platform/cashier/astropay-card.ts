/*
 * Handles deposits and payouts by AstroPay card. A deposit opens the card, checks it, books the
 * amount and settles it within one call; a payout is booked without being settled here, and its
 * form is kept for the later request for details. Outcomes go back as a StatusCode: 1 with the
 * transaction's number, or a negative one for the reason.
 */
import type {
  AstroPayCardDetailsDto,
  AstroPayCardRequestDto,
} from '../../src/app/Cashier/Models/astropay-card.ts';
import { EnumPaymentMethodTolo, EnumTransactionType } from '../../src/app/Cashier/Models/ids.ts';
import {
  type GenericResultDto,
  TransactionStatus,
} from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { type CardProblem, problemOf } from './bank.ts';
import { openCard } from './card-data.ts';
import { book, playerOf, sessionOf, transactionOf } from './counter.ts';
import { settle } from './desk.ts';
import type { Transaction } from './transaction.ts';

type Request = AstroPayCardRequestDto;

/** What the player wrote into the form of a payout. */
const forms = new WeakMap<Transaction, Request>();

/**
 * Keyed by CardProblem, so a problem added to that type won't compile until it has a code here.
 */
const refused: Readonly<Record<CardProblem, number>> = {
  refused: -10,
  'no funds': -10,
  invalid: -13,
  'wrong code': -14,
  expired: -15,
  fraud: -16,
};

/** The card is charged at once. */
function deposit(call: Call<Request>): GenericResultDto {
  const card = openCard(call.body, sessionOf(call).site);
  if (!card) return { StatusCode: -3 };
  // The card is checked before anything is booked, so a bad one leaves no transaction.
  const problem = problemOf(card);
  if (problem) return { StatusCode: refused[problem] };
  const found = book(call, EnumTransactionType.Deposit, EnumPaymentMethodTolo.AstroPayCard);
  if (typeof found === 'string') return { StatusCode: -10 };
  if ('limit' in found) return { StatusCode: -7, Message: found.limit };
  settle(call.world, found, TransactionStatus.Approved);
  return { StatusCode: 1, IdTransaction: found.id };
}

function payout(call: Call<Request>): GenericResultDto {
  const found = book(call, EnumTransactionType.Payout, EnumPaymentMethodTolo.AstroPayCard);
  if (found === 'busy') return { StatusCode: -8 };
  if (found === 'no funds') return { StatusCode: -9 };
  if ('limit' in found) return { StatusCode: -7, Message: found.limit };
  // Kept under the transaction object itself, which is how the details find it again.
  forms.set(found, call.body);
  return { StatusCode: 1, IdTransaction: found.id };
}

export const astroPayCard: Readonly<Record<string, Operation>> = {
  'Player/AstroPayCardRequestDeposit': post(deposit),
  'Player/AstroPayCardRequestPayout': post(payout),
  'Player/AstroPayCardGetDetails': get((call): AstroPayCardDetailsDto => {
    const own = playerOf(call).details;
    // A deposit has no form here, so name and phone come from the player's account, while Document
    // and Country stay undefined. The email is the account's in either case.
    const { Name, PhoneNumber, Document, Country } = forms.get(transactionOf(call)) ?? {};
    return {
      Name: Name ?? `${own.Name} ${own.LastName}`,
      Email: own.Email,
      PhoneNumber: PhoneNumber ?? own.Phone,
      Document,
      Country,
    };
  }),
};
