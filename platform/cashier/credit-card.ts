/*
 * Keeps the players' stored cards and charges them, or sends the player to the processor's own
 * page. Cards are saved and paid with packed data, which is opened first, then held against the
 * bank's verdict, and only then stored or booked. A charge here is settled in the same call, while
 * a payment opened from the processor's page stays open until it is settled elsewhere. Most
 * answers pair two codes: who refused, and why.
 */
import {
  CardProcessor,
  type CreditCardActionResult,
  type CreditCardInfoDto,
  type CreditCardRequestV2Dto,
} from '../../src/app/Cashier/Models/credit-card.ts';
import {
  EnumPaymentMethodTolo,
  EnumTransactionType,
  TlIdCurrencyEnum,
  TlStatusCodeGenericsEnum as Origin,
} from '../../src/app/Cashier/Models/ids.ts';
import {
  type GenericResultDto,
  TransactionStatus,
} from '../../src/app/Cashier/Models/transactions.ts';
import { type Call, get, type Operation, post } from '../operation.ts';
import { Refusal } from '../refusal.ts';
import { type CardProblem, problemOf } from './bank.ts';
import { isCardNumber, openSecurityCode, openWalletCard } from './card-data.ts';
import { book, paymentPage, playerOf, sessionOf } from './counter.ts';
import { request, settle } from './desk.ts';
import { listed, type StoredCard } from './wallet.ts';

const done: GenericResultDto = { StatusCode: 1 };
const answer = (IdTypeStatusCode: number, StatusCode: number): GenericResultDto => ({
  IdTypeStatusCode,
  StatusCode,
});

/**
 * The list is new but the cards in it are the world's own objects, so a change to one of them
 * lasts.
 */
function ownCards(call: Call<unknown>): StoredCard[] {
  const { name } = playerOf(call);
  return call.world.cashier.cards.filter(({ player }) => player === name);
}

/** Who takes the player's cards, as `/control` has chosen. */
function processorOf(call: Call): CreditCardActionResult {
  const session = sessionOf(call);
  const { cashier } = call.world;
  if (cashier.cardProcessor !== CardProcessor.OwnPage) {
    return { StatusCode: 1, IdProvider: cashier.cardProcessor };
  }
  // The processor's page has no credentials of the player, so this random key stands for the
  // session until the page sends it back.
  const guest = crypto.randomUUID();
  cashier.guests.set(guest, session);
  return {
    StatusCode: 1,
    IdProvider: CardProcessor.OwnPage,
    LinkRedirect: `${call.origin}/outside/payment.html?guest=${guest}`,
    ContactEmail: 'help@cards.example',
    ContactPhone: '555 0177',
  };
}

/** The others show only when they pay. */
const refusedNew: Partial<Record<CardProblem, GenericResultDto>> = {
  fraud: answer(Origin.Srubber, -6),
  invalid: answer(Origin.Tolo, -6),
  expired: answer(Origin.Tolo, -7),
};

function save(call: Call<CreditCardInfoDto>): GenericResultDto {
  const { account, site } = sessionOf(call);
  const { Id, Address } = call.body;
  const card = openWalletCard(call.body, site);
  const own = ownCards(call);
  const stored = own.find(({ id }) => id === Id);
  // A known Id must be one of the player's own cards, and its number may be absent. Without an Id
  // the number must have 15 or 16 digits.
  if (!card || (Id ? !stored : !isCardNumber(card.number))) return answer(Origin.Tolo, -3);
  if (stored) {
    // Only the address of a stored card can change; its number and expiry stay as they were.
    stored.details = { Address };
    return done;
  }
  // Compared with the player's own cards only, so two players may store the same number.
  if (own.some(({ number }) => number === card.number)) return answer(Origin.Tolo, -5);
  const problem = problemOf(card);
  // A card that the bank would refuse for lack of funds has no entry here, so it is stored all the
  // same.
  const refusal = problem && refusedNew[problem];
  if (refusal) return refusal;
  const { cards } = call.world.cashier;
  // Numbers run across all players from 301; with 302 as the highest, the new card gets 303.
  const id = 1 + Math.max(300, ...cards.map((one) => one.id));
  cards.push({ ...card, id, player: account.name, details: { Address } });
  return done;
}

function remove(call: Call<CreditCardInfoDto>): GenericResultDto {
  const { cards } = call.world.cashier;
  const stored = ownCards(call).find(({ id }) => id === call.body.Id);
  if (!stored) return answer(Origin.Tolo, -2);
  // Looks the card up again by identity, because its place among the player's cards differs from
  // its place in the whole list.
  cards.splice(cards.indexOf(stored), 1);
  return done;
}

const refusedPayments: Readonly<Record<CardProblem, GenericResultDto>> = {
  fraud: answer(Origin.Srubber, -6),
  invalid: answer(Origin.Provider, -18),
  expired: answer(Origin.Provider, -22),
  refused: answer(Origin.Provider, -5),
  'no funds': answer(Origin.Provider, -19),
  'wrong code': answer(Origin.Provider, -21),
};

/** The card is charged at once. */
function deposit(call: Call<CreditCardRequestV2Dto>): GenericResultDto {
  const { site } = sessionOf(call);
  const { Amount, CreditCardInfo, IdCurrency, Ip } = call.body;
  const stored = ownCards(call).find(({ id }) => id === CreditCardInfo.Id);
  // Compared as JSON text, so the card must come back just as it was listed, with the same fields
  // in the same order. A changed expiry year is enough to refuse it.
  const isAsListed = JSON.stringify(CreditCardInfo) === JSON.stringify(stored && listed(stored));
  if (!stored || !isAsListed) return answer(Origin.Tolo, -8);
  const opened = openSecurityCode(call.body, site);
  // This also catches data that could not be opened, since the address is then undefined.
  if (opened?.ip !== Ip) return answer(Origin.Tolo, -15);
  // Amounts are compared as text, so 150 and 150.00 would not match.
  if (opened.amount !== Amount) return answer(Origin.Provider, -16);
  // The bank is asked before the booking, so a declined card leaves no transaction behind.
  const problem = problemOf({ ...stored, code: opened.code });
  if (problem) return refusedPayments[problem];
  const method = EnumPaymentMethodTolo.CreditCard;
  const found = book(call, EnumTransactionType.Deposit, method, IdCurrency);
  if (typeof found === 'string') return answer(Origin.Tolo, -14);
  if ('limit' in found) return { ...answer(Origin.Tolo, -7), ErrorCode: found.limit };
  // Booking only records the wish to pay; this step approves it and brings the money to the
  // balance.
  settle(call.world, found, TransactionStatus.Approved);
  return { ...done, IdTransaction: found.id };
}

interface Visit {
  readonly guest: string;
  readonly amount: string;
}

/** A player on the processor's own page has said how much they want to pay. */
function openPayment(call: Call<Visit>): string {
  const { guest, amount } = call.body;
  const session = call.world.cashier.guests.get(guest);
  if (!session) throw new Refusal(404);
  // Uses the desk directly, because the shared booking would look for the player's credentials,
  // and this call has only the guest key.
  const found = request(call.world, session.account, {
    site: session.site,
    type: EnumTransactionType.Deposit,
    method: EnumPaymentMethodTolo.CreditCard,
    currency: TlIdCurrencyEnum.Usd,
    amount: Number(amount),
  });
  // The page gets no details: a broken limit and any other refusal both end in 409.
  if (typeof found === 'string' || 'limit' in found) throw new Refusal(409);
  return paymentPage(call, found);
}

export const creditCard: Readonly<Record<string, Operation>> = {
  'Player/GetCheckActionCreditCard': get(processorOf),
  'Player/GetCreditCardsInfo': get((call) => ownCards(call).map(listed)),
  'Player/AddUpdateCreditCard': post(save),
  'Player/DeleteCreditCard': post(remove),
  'Player/DepositCreditCard': post(deposit),
  'Provider/Open': post(openPayment),
};
